const fs = require('node:fs');
const path = require('node:path');
const hermes = require('@expo/metro-config/build/serializer/hermesArtifacts');

const ownCode = path.resolve(__dirname, '../App') + path.sep;

/**
 * Writes the phones' JavaScript to `folder` before it becomes bytecode, and beside it the ids of the app's own modules.
 * From these the journeys in `phones` run the app in Node, which can't read the bytecode.
 */
exports.keepPlainCode = (folder, serializer) => {
  const keep = (name, text) => {
    const file = path.join(folder, name);
    fs.mkdirSync(path.dirname(file), { recursive: true });
    fs.writeFileSync(file, text);
  };
  const { transformJsAssetToHermesBytecodeAsync: toBytecode } = hermes;
  hermes.transformJsAssetToHermesBytecodeAsync = (root, script, map) => {
    keep(script.filename, script.source);
    return toBytecode(root, script, map);
  };
  const { customSerializer: serialize } = serializer;
  serializer.customSerializer = (entry, preModules, graph, options) => {
    const { platform } = graph.transformOptions;
    const own = [...graph.dependencies.keys()].filter((file) => file.startsWith(ownCode));
    const ids = own.map((file) => [
      path.relative(ownCode, file),
      options.createModuleId(file, { platform, environment: 'client' }),
    ]);
    keep(`modules.${platform}.json`, JSON.stringify(Object.fromEntries(ids)));
    return serialize(entry, preModules, graph, options);
  };
};
