module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    // Phones run worklets from their source text, which browsers would carry along for nothing.
    plugins: isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    // Metro understands import() by itself, Jest does not.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
