const { getDefaultConfig } = require('expo/metro-config');
const defaults = require('./build.defaults.json');
const { withDeferredSharedChunk } = require('./metro/sharedChunk');

const config = getDefaultConfig(__dirname);
// A module runs when something of it is first used, so the start pays for the first screen alone.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
config.transformer.asyncRequireModulePath = require.resolve('./metro/asyncRequire');
config.serializer.customSerializer = withDeferredSharedChunk(config.serializer.customSerializer);
// Build values are written into the code, so code that was kept from a build with others would bring those back.
config.cacheVersion = JSON.stringify(Object.keys(defaults).map((key) => process.env[key]));
module.exports = config;
