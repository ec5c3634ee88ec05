const crypto = require('node:crypto');
const path = require('node:path');

/**
 * A browser export puts what several pieces share in a chunk of its own, which the page would load at its start: every
 * new screen would slow the first one down. This takes it out of the page and leaves its address for asyncRequire.js.
 */
function deferSharedChunk({ artifacts }, baseUrl) {
  const scripts = artifacts.filter(({ type }) => type === 'js');
  const named = (name) => scripts.find(({ filename }) => path.basename(filename).startsWith(name));
  const shared = named('__common');
  const runtime = named('__expo-metro-runtime');
  if (!shared || !runtime) return;

  const before = runtime.filename;
  runtime.source = `globalThis.__sharedChunk=${JSON.stringify(`${baseUrl}/${shared.filename}`)};\n${runtime.source}`;
  const hash = crypto.createHash('md5').update(runtime.source).digest('hex');
  runtime.filename = before.replace(/-[0-9a-f]+\.js$/, `-${hash}.js`);
  shared.metadata.isAsync = true;
  for (const { metadata } of scripts) {
    metadata.requires = metadata.requires
      ?.filter((name) => name !== shared.filename)
      .map((name) => (name === before ? runtime.filename : name));
  }
}

exports.withDeferredSharedChunk = (serialize) => async (entry, preModules, graph, options) => {
  const result = await serialize(entry, preModules, graph, options);
  const { platform, customTransformOptions } = graph.transformOptions;
  const baseUrl = String(customTransformOptions?.baseUrl ?? '').replace(/\/$/, '');
  if (platform === 'web' && Array.isArray(result?.artifacts)) deferSharedChunk(result, baseUrl);
  return result;
};
