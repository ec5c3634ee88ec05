// Adds push messages and event analytics on each platform for which the build is given Firebase's file. By the same
// rule react-native.config.js links the kit's native code.
const fs = require('node:fs');
const { AndroidConfig, withAndroidManifest, withAppDelegate, withPlugins } = require('expo/config-plugins');
const { stop } = require('./stop');

/** Each of the service's files names the app that it was made for. */
function isFileGiven(key, file, mark) {
  if (!file) return false;
  if (!fs.existsSync(file)) stop(`${key} names "${file}", which does not exist.`);
  if (mark.test(fs.readFileSync(file, 'utf8'))) return true;
  return stop(`${key} names "${file}", which is not the service's file for this app and platform.`);
}

/** Android draws only the outline of a notification's icon. The default, the app's icon, would be a blank shape. */
const withNoticeIcon = (project) =>
  withAndroidManifest(project, (file) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    const key = 'com.google.firebase.messaging.default_notification_icon';
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      key,
      '@drawable/splashscreen_logo',
      'resource',
    );
    return file;
  });

/**
 * Firebase's plugin adds its start only to a new project for iPhones. In one that was made without it, the plugin
 * merely warns, and Firebase would never start.
 */
const withStart = (project) =>
  withAppDelegate(project, (file) => {
    if (file.modResults.contents.includes('FirebaseApp.configure()')) return file;
    return stop('Firebase can only be added to a new project for iPhones: leave out --no-clean.');
  });

function withPushOnIphones(project) {
  // Xcode changes this to "production" when it signs the app for the store.
  project.ios.entitlements = { ...project.ios.entitlements, 'aps-environment': 'development' };
  const forceStaticLinking = ['RNFBApp', 'RNFBAnalytics', 'RNFBMessaging'];
  return withPlugins(project, [
    withStart,
    ['expo-build-properties', { ios: { useFrameworks: 'static', forceStaticLinking } }],
    // Without the advertising ID: the app never asks customers whether it may follow them to other apps.
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
  ]);
}

module.exports = (project) => {
  const { android, ios } = project;
  const { GOOGLE_SERVICES_ANDROID, GOOGLE_SERVICES_IOS } = project.extra;
  const androidMark = RegExp(`"package_name":\\s*"${android.package}"`);
  const iosMark = RegExp(`<key>BUNDLE_ID</key>\\s*<string>${ios.bundleIdentifier}</string>`);
  const hasAndroid = isFileGiven('GOOGLE_SERVICES_ANDROID', GOOGLE_SERVICES_ANDROID, androidMark);
  const hasIos = isFileGiven('GOOGLE_SERVICES_IOS', GOOGLE_SERVICES_IOS, iosMark);
  if (!hasAndroid && !hasIos) return project;

  // The kit's own plugin changes both platforms, and fails on one without its file.
  const untouched = { android: { ...project.mods?.android }, ios: { ...project.mods?.ios } };
  const changed = withPlugins(project, [['@react-native-firebase/app', { ios: { disableSPM: true } }]]);
  if (hasAndroid) android.googleServicesFile = GOOGLE_SERVICES_ANDROID;
  else changed.mods.android = untouched.android;
  if (hasIos) ios.googleServicesFile = GOOGLE_SERVICES_IOS;
  else changed.mods.ios = untouched.ios;
  return withPlugins(changed, [...(hasAndroid ? [withNoticeIcon] : []), ...(hasIos ? [withPushOnIphones] : [])]);
};
