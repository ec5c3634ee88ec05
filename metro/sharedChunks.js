const crypto = require('node:crypto');
const path = require('node:path');
const filenames = require('@expo/metro-config/build/serializer/computeChunkFilenames');

/**
 * Makes a browser's start lighter, and nothing else: the app runs as well without it. To take it out, delete this file
 * and asyncRequire.js with the three lines of metro.config.js that name them or `withSharedChunks`, and change the
 * limits in scripts/bundles.mjs.
 *
 * Expo puts all code that several pieces share (a piece is what one import() loads) into one chunk, which the page
 * would load at its start: every new screen would slow down the first one. This takes the chunk out of the page and
 * splits it in two: the home feed with all that it needs, which comes in one go, and what only other screens share. A
 * list in the first script tells asyncRequire.js which pieces need which chunk.
 */
const chunkNames = { feed: '/__feed.js', others: '/__common.js' };

const opensFeed = /\/App\/(shell\/TabNavigator|features\/feed\/FeedScreen)\.tsx$/;
const holdsCards = /\/App\/feedPlaces\.ts$/;
/** Code that is shared by fewer pieces than this is put into each of them instead. */
const fewest = 4;

const isLater = (dependency) => Boolean(dependency.data.data.asyncType);
const importedBy = (module) => [...module.dependencies.values()].filter(({ absolutePath }) => absolutePath);

/**
 * Each piece by its path, with all the modules that it can't run without; and the pieces that make up the home feed.
 */
function findPieces({ dependencies }) {
  const pieces = new Map();
  const feed = [];
  for (const module of dependencies.values()) {
    for (const { absolutePath } of importedBy(module).filter(isLater)) {
      pieces.set(absolutePath, new Set([dependencies.get(absolutePath)]));
      if (opensFeed.test(absolutePath) || holdsCards.test(module.path)) feed.push(absolutePath);
    }
  }
  for (const modules of pieces.values()) {
    for (const module of modules) {
      for (const dependency of importedBy(module)) {
        if (!isLater(dependency)) modules.add(dependencies.get(dependency.absolutePath));
      }
    }
  }
  return { pieces, feed };
}

function partSharedChunk({ chunks, chunksByPath }) {
  const others = [...chunks].find(({ name }) => name === chunkNames.others);
  if (!others) return;
  const { pieces, feed } = findPieces(others.graph);
  if (!feed.length) return;
  const chunk = new others.constructor(chunkNames.feed, new Set(), others.graph, others.options, false, true);
  for (const required of others.requiredChunks) chunk.requiredChunks.add(required);
  const feedChunks = new Set([
    others,
    ...feed.map((piece) => chunksByPath.get(piece)).filter(({ isAsync }) => isAsync),
  ]);
  for (const module of feed.flatMap((piece) => [...pieces.get(piece)])) {
    for (const { deps } of feedChunks) if (deps.delete(module)) chunk.deps.add(module);
  }
  for (const { path: name } of chunk.deps) chunksByPath.set(name, chunk);
  for (const emptied of feedChunks) if (!emptied.deps.size) chunks.delete(emptied);
  chunks.add(chunk);

  for (const module of others.deps) {
    const users = [...pieces.keys()].filter((piece) => pieces.get(piece).has(module));
    const homes = users.map((piece) => chunksByPath.get(piece));
    if (users.length >= fewest || !homes.every(({ isAsync }) => isAsync)) continue;
    for (const { deps } of homes) deps.add(module);
    others.deps.delete(module);
  }
}

// Expo calls this when the chunks are made and not yet written: the only moment to rearrange them.
const { precomputeChunkFilenames } = filenames;
filenames.precomputeChunkFilenames = (options) => {
  partSharedChunk(options);
  return precomputeChunkFilenames(options);
};

function deferSharedChunks({ artifacts }, graph, idOf, baseUrl) {
  const { pieces, feed } = findPieces(graph);
  // The gallery of building blocks has no feed, and keeps Expo's one shared chunk.
  if (!feed.length) return;
  const scripts = artifacts.filter(({ type }) => type === 'js');
  const named = (name) => scripts.find(({ filename }) => path.basename(filename).startsWith(path.parse(name).name));
  const shared = Object.values(chunkNames).map(named).filter(Boolean);
  const runtime = named('/__expo-metro-runtime.js');
  if (!runtime || !shared.length) return;

  const notes = shared.map(({ filename, metadata }) => {
    const held = new Set(metadata.modulePaths);
    const users = [...pieces].filter(([, modules]) => [...modules].some((module) => held.has(module.path)));
    return { address: `${baseUrl}/${filename}`, pieces: users.map(([piece]) => idOf(piece)) };
  });
  const before = runtime.filename;
  runtime.source = `globalThis.__sharedChunks=${JSON.stringify(notes)};\n${runtime.source}`;
  const hash = crypto.createHash('md5').update(runtime.source).digest('hex');
  runtime.filename = before.replace(/-[0-9a-f]+\.js$/, `-${hash}.js`);
  for (const { metadata } of shared) metadata.isAsync = true;
  for (const { metadata } of scripts) {
    metadata.requires = metadata.requires
      ?.filter((name) => !shared.some(({ filename }) => filename === name))
      .map((name) => (name === before ? runtime.filename : name));
  }
}

exports.withSharedChunks = (serialize) => async (entry, preModules, graph, options) => {
  const result = await serialize(entry, preModules, graph, options);
  const { platform, customTransformOptions } = graph.transformOptions;
  if (platform !== 'web' || !Array.isArray(result?.artifacts)) return result;
  const environment = customTransformOptions?.environment ?? 'client';
  const idOf = (modulePath) => options.createModuleId(modulePath, { platform, environment });
  deferSharedChunks(result, graph, idOf, String(customTransformOptions?.baseUrl ?? '').replace(/\/$/, ''));
  return result;
};
