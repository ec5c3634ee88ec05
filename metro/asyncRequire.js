// What Metro turns import() into. In a browser the pieces share code that is loaded with the first of them that needs
// it; see sharedChunks.js.
const asyncRequire = require('expo/internal/async-require-module');

module.exports = Object.assign((id, paths, name) => {
  const shared = (globalThis.__sharedChunks ?? []).filter(({ pieces }) => pieces.includes(id));
  if (!shared.length) return asyncRequire(id, paths, name);
  asyncRequire.prefetch(id, paths);
  return Promise.all(shared.map(({ address }) => globalThis.__loadBundleAsync(address))).then(() =>
    asyncRequire(id, paths, name),
  );
}, asyncRequire);
