const { CodeGenerator } = require('expo/config-plugins');

/** Writes code before or after the line that `before` or `after` finds, and over what an earlier build wrote there. */
exports.addCode = (file, { tag, before, after, code }) => {
  const place = { anchor: before ?? after, offset: before ? 0 : 1, comment: '//' };
  const { contents: src } = file.modResults;
  file.modResults.contents = CodeGenerator.mergeContents({ src, newSrc: code, tag, ...place }).contents;
  return file;
};

/**
 * Replaces code, unless an earlier build has done so. Fails if the project holds neither, as may happen after an update
 * of Expo.
 */
exports.changeCode = (file, usual, changed) => {
  const { contents } = file.modResults;
  if (!contents.includes(usual) && !contents.includes(changed))
    throw new Error(`The native code does not hold ${usual}`);
  file.modResults.contents = contents.replace(usual, changed);
  return file;
};
