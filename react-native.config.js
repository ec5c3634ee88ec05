// The services' kits are built into a phone's app only with the file or the keys that they need, as prebuild/firebase.js
// and prebuild/chat.js check them.
const defaults = require('./build.defaults.json');

const isGiven = (key) => Boolean(process.env[key] ?? defaults[key]);
const kits = {
  '@react-native-firebase/app': { android: 'GOOGLE_SERVICES_ANDROID', ios: 'GOOGLE_SERVICES_IOS' },
  '@react-native-firebase/analytics': { android: 'GOOGLE_SERVICES_ANDROID', ios: 'GOOGLE_SERVICES_IOS' },
  '@react-native-firebase/messaging': { android: 'GOOGLE_SERVICES_ANDROID', ios: 'GOOGLE_SERVICES_IOS' },
  'react-native-freshchat-sdk': { android: 'FRESHCHAT_APP_ID', ios: 'FRESHCHAT_APP_ID' },
};

const leaveOut = (needs) => {
  const missing = Object.entries(needs).filter(([, key]) => !isGiven(key));
  return { platforms: Object.fromEntries(missing.map(([platform]) => [platform, null])) };
};

// An iPhone's web view shows PDF files by itself.
const forAndroid = ['react-native-blob-util', 'react-native-pdf'].map((kit) => [kit, { platforms: { ios: null } }]);

module.exports = {
  dependencies: Object.fromEntries([
    ...Object.entries(kits).map(([kit, needs]) => [kit, leaveOut(needs)]),
    ...forAndroid,
  ]),
};
