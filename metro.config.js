const { getDefaultConfig } = require('expo/metro-config');
const { withDeferredSharedChunk } = require('./metro/sharedChunk');

const config = getDefaultConfig(__dirname);
// A module runs when something of it is first used, so the start pays for the first screen alone.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
config.transformer.asyncRequireModulePath = require.resolve('./metro/asyncRequire');
config.serializer.customSerializer = withDeferredSharedChunk(config.serializer.customSerializer);
module.exports = config;
