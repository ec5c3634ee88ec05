// The app's own settings, with the gallery in the place of the app.
const config = require('../../metro.config');

const resolve =
  config.resolver.resolveRequest ?? ((context, name, platform) => context.resolveRequest(context, name, platform));

module.exports = {
  ...config,
  resolver: {
    ...config.resolver,
    resolveRequest: (context, name, platform) =>
      resolve(context, name === './App/main' ? './e2e/gallery/main' : name, platform),
  },
};
