const { getDefaultConfig } = require('expo/metro-config');
const defaults = require('./build.defaults.json');
const { keepPlainCode } = require('./metro/plainCode');
const { withSharedChunks } = require('./metro/sharedChunks');

const config = getDefaultConfig(__dirname);
// A module runs when something of it is first used, so the start pays for the first screen alone.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// One copy of the store's libraries, however one of them asks for another.
config.resolver.resolveRequest = (context, name, platform) => {
  const isESMImport = context.isESMImport || ['@reduxjs/toolkit', 'immer', 'redux', 'reselect'].includes(name);
  return context.resolveRequest({ ...context, isESMImport }, name, platform);
};
config.transformer.asyncRequireModulePath = require.resolve('./metro/asyncRequire');
config.serializer.customSerializer = withSharedChunks(config.serializer.customSerializer);
// Build values are written into the code, so code that was kept from a build with others would bring those back.
config.cacheVersion = JSON.stringify(Object.keys(defaults).map((key) => process.env[key]));
if (process.env.PHONES_DIST) keepPlainCode(process.env.PHONES_DIST, config.serializer);
module.exports = config;
