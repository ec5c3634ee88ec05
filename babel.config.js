module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    // The code of animations is included a second time, as text for the phones' second engine. Browsers need none of
    // that.
    plugins: isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    // Metro understands import() by itself, Jest does not.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
