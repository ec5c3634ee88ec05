const endpoint = /url: [`"]([^`"]+)[`"][\s\S]*?(?:provides|invalidates)Tags: \["(\w+)"\]/g;

/**
 * Leaves out each address that has the same tag as the one above it. A branch in which all have one tag becomes that
 * tag.
 */
function shorten({ '': own, ...below }, above) {
  const tag = own ?? above;
  const branches = Object.entries(below).map(([segment, branch]) => [segment, shorten(branch, tag)]);
  const [[, first] = []] = branches;
  if (!own && typeof first === 'string' && branches.every(([, branch]) => branch === first)) return first;
  const others = branches.filter(([, branch]) => branch !== tag);
  return others.length ? { ...(own && own !== above && { '': own }), ...Object.fromEntries(others) } : tag;
}

/** The tags of the endpoints as a tree of path segments, from the generated catalogues. */
export function addressTagsOf(catalogues) {
  const tree = {};
  for (const [, url, tag] of catalogues.flatMap((source) => [...source.matchAll(endpoint)])) {
    const segments = url
      .replace(/\$\{[^}]*\}/g, '*')
      .toLowerCase()
      .split('/')
      .filter(Boolean);
    let branch = tree;
    for (const segment of segments) branch = branch[segment] ??= {};
    branch[''] ??= tag;
  }
  return Object.fromEntries(Object.entries(tree).map(([segment, branch]) => [segment, shorten(branch)]));
}
