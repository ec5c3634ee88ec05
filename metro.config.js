const fs = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const defaults = require('./build.defaults.json');
const { keepPlainCode } = require('./metro/plainCode');
const { withSharedChunks } = require('./metro/sharedChunks');

const config = getDefaultConfig(__dirname);
// A module runs when something of it is first used, so the start pays for the first screen alone.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// These libraries have one file for `import` and another for `require`. Without this the bundle would hold both.
config.resolver.resolveRequest = (context, name, platform) => {
  const isESMImport = context.isESMImport || ['@reduxjs/toolkit', 'immer', 'redux', 'reselect'].includes(name);
  return context.resolveRequest({ ...context, isESMImport }, name, platform);
};
config.transformer.asyncRequireModulePath = require.resolve('./metro/asyncRequire');
config.serializer.customSerializer = withSharedChunks(config.serializer.customSerializer);
// Build values and the version are written into the code, so what Metro has cached from a build with others must not be
// used again.
const buildValues = Object.entries(defaults).map(([key, value]) => process.env[key] ?? value);
config.cacheVersion = JSON.stringify([buildValues, fs.readFileSync(`${__dirname}/app.config.ts`, 'utf8')]);
if (process.env.PHONES_DIST) keepPlainCode(process.env.PHONES_DIST, config.serializer);
module.exports = config;
