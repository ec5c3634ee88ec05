const fs = require('node:fs');
const path = require('node:path');
const hermes = require('@expo/metro-config/build/serializer/hermesArtifacts');

/** Keeps in this folder what the phones' bytecode is made from: the checks start it in Node (see phones/). */
exports.keepPlainCode = (folder) => {
  const { transformJsAssetToHermesBytecodeAsync: toBytecode } = hermes;
  hermes.transformJsAssetToHermesBytecodeAsync = (root, script, map) => {
    const file = path.join(folder, script.filename);
    fs.mkdirSync(path.dirname(file), { recursive: true });
    fs.writeFileSync(file, script.source);
    return toBytecode(root, script, map);
  };
};
