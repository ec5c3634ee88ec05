/** Ends the build with this one sentence. */
exports.stop = (sentence) => {
  throw Object.assign(new Error(sentence), { name: 'ConfigError' });
};
