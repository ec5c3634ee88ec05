// Metro turns each import() into a call of this. In a browser, code that several imported pieces share lies in chunks
// of its own (see sharedChunks.js), which are loaded with the first piece that needs them.
const asyncRequire = require('expo/internal/async-require-module');

module.exports = Object.assign((id, paths, name) => {
  const shared = (globalThis.__sharedChunks ?? []).filter(({ pieces }) => pieces.includes(id));
  if (!shared.length) return asyncRequire(id, paths, name);
  asyncRequire.prefetch(id, paths);
  return Promise.all(shared.map(({ address }) => globalThis.__loadBundleAsync(address))).then(() =>
    asyncRequire(id, paths, name),
  );
}, asyncRequire);
