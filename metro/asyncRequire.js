// What Metro turns import() into. In a browser the pieces share code that is loaded before the first of them; see
// sharedChunk.js.
const asyncRequire = require('expo/internal/async-require-module');

let shared;

function loadShared() {
  const path = globalThis.__sharedChunk;
  shared ??= globalThis.__loadBundleAsync(path).catch((error) => {
    shared = undefined;
    throw error;
  });
  return shared;
}

module.exports = Object.assign(
  (...piece) => (globalThis.__sharedChunk ? loadShared().then(() => asyncRequire(...piece)) : asyncRequire(...piece)),
  asyncRequire,
);
