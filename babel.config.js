module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    // Leaves out the animations' source text, which only phones need: they run it in a second engine.
    plugins: isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    // Metro understands import() by itself, Jest does not.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
