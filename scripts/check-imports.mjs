// Imports inside App/ point up this list, never down, and never run in a circle.
// Type imports and import() do not count: they load nothing on the way.
import fs from 'node:fs';
import path from 'node:path';

const ranks = [
  ['App/platform'],
  ['App/foundation'],
  ['App/ui/base', 'App/artwork'],
  ['App/localization'],
  // What all rooms of the session need.
  ['App/session/contract', 'App/session/storeRef', 'App/session/currentSession'],
  ['App/session/http'],
  ['App/session/login'],
  ['App/session/configuration'],
  ['App/session/requests'],
  ['App/session/state'],
  ['App/session/queries'],
  ['App/session/store'],
  ['App/session/accepted'],
  ['App/session'],
  ['App/ui/icons'],
  ['App/ui/controls'],
  ['App/ui/rows'],
  ['App/ui/text'],
  // These import each other: boxes show texts of the editors, whose pages may consist of boxes.
  ['App/ui/boxes', 'App/cms'],
  ['App/ui/screen'],
  ['App/ui/changes'],
  ['App/ui/forms'],
  ['App/ui/sheet'],
  ['App/ui/pager'],
  ['App/ui/emoji'],
  ['App/ui'],
  ['App/shell'],
  ['App/features'],
  ['App/main.tsx', 'App/routes.ts', 'App/feedPlaces.ts'],
];
/**
 * The longest matching place wins, whatever its row: App/session/storeRef.ts also starts with
 * App/session/store and App/session, but gets the row of App/session/storeRef. A file that no
 * place matches gets -1, so it may not import ranked files, while any file may import it.
 */
const rankOf = (file) => {
  let best = { length: 0, rank: -1 };
  ranks.forEach((places, rank) => {
    for (const place of places) {
      if (file.startsWith(place) && place.length > best.length) best = { length: place.length, rank };
    }
  });
  return best.rank;
};

const files = fs
  .readdirSync('App', { recursive: true })
  .map((name) => path.posix.join('App', name))
  .filter((name) => /\.tsx?$/.test(name) && !/\.(test|d)\.tsx?$/.test(name));
const known = new Set(files);
/**
 * Tries the endings in turn, the bare name last for targets that already carry one. What is no
 * known source file, such as a picture, gives undefined, which the caller filters out.
 */
const resolve = (from, target) => {
  const base = target.startsWith('@/') ? `App/${target.slice(2)}` : path.posix.join(path.posix.dirname(from), target);
  return ['.ts', '.tsx', '/index.ts', '/index.tsx', ''].map((end) => base + end).find((name) => known.has(name));
};
/**
 * The clause before "from" may span lines but holds no quote, parenthesis or semicolon, so a match
 * can't run on into a later statement. It is optional, so that import './x' counts too.
 */
const importLine = /^(?:import|export)\s+(?!type\b)(?:[^'"();]*?\sfrom\s+)?['"]((?:\.|@\/)[^'"]+)['"]/gm;

const graph = new Map();
const problems = [];
// The bundler takes any x.ts before it looks for an x.web.tsx.
for (const file of files) {
  const plain = file.replace(/\.(web|ios|android|native)\.tsx$/, '.ts');
  if (plain !== file && known.has(plain)) problems.push(`${file} is never loaded beside ${plain}; name that one .tsx`);
}
for (const file of files) {
  const targets = [...fs.readFileSync(file, 'utf8').matchAll(importLine)]
    .map((m) => resolve(file, m[1]))
    .filter(Boolean);
  graph.set(file, targets);
  for (const target of targets) {
    // Equal ranks pass, so places of one row may import each other.
    if (rankOf(target) > rankOf(file)) problems.push(`${file} imports ${target}, which stands below it`);
    const [, feature] = file.match(/^App\/features\/([^/]+)\//) ?? [];
    const [, other, rest] = target.match(/^App\/features\/([^/]+)\/(.*)/) ?? [];
    // Files of all features share one rank, so the check above can't keep features apart.
    if (feature && other && feature !== other && !/^index\.tsx?$/.test(rest)) {
      problems.push(`${file} reaches into ${target}; take it from the feature's index.ts`);
    }
  }
}

/**
 * No entry means not visited yet, "open" means on the current trail, "done" means finished with
 * all that it imports.
 */
const state = new Map();
const visit = (file, trail) => {
  if (state.get(file) === 'done') return;
  if (state.get(file) === 'open') {
    // If the trail is a, b, c and c imports b, this reports b > c > b; a only led there.
    problems.push(`a circle: ${[...trail.slice(trail.indexOf(file)), file].join(' > ')}`);
    return;
  }
  state.set(file, 'open');
  for (const target of graph.get(file)) visit(target, [...trail, file]);
  state.set(file, 'done');
};
for (const file of files) visit(file, []);

for (const problem of problems) console.error(problem);
console.log(`imports: ${files.length} files, ${problems.length} problems`);
process.exit(problems.length ? 1 : 0);
