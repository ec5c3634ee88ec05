// What the build values ask of the phones' projects. The native halves of the services' kits come along by
// react-native.config.js.
const fs = require('node:fs');
const { AndroidConfig, withAndroidManifest, withPlugins } = require('expo/config-plugins');

/** Ends the build with this one sentence. */
function stop(sentence) {
  throw Object.assign(new Error(sentence), { name: 'ConfigError' });
}

/** A build reads its values several times. */
let isWarned = false;

function checkRelease({ ENV, DEV_MODE, ...values }) {
  if (ENV !== 'prod') return;
  const local = Object.keys(values).filter((key) => values[key].includes('//localhost'));
  if (local.length) stop(`A release can't talk to localhost: set ${local.join(', ')}.`);
  if (DEV_MODE === '0' || isWarned) return;
  isWarned = true;
  console.warn('Anybody can open the developer menu of this release: DEV_MODE is not "0".');
}

function checkCrashReports({ BUGSNAG_API_KEY, BUGSNAG_SEND_ERRORS }) {
  if (BUGSNAG_SEND_ERRORS !== '1' || /^[0-9a-f]{32}$/i.test(BUGSNAG_API_KEY)) return;
  stop('Crash reports need a BUGSNAG_API_KEY of 32 hexadecimal digits.');
}

/** Each of the service's files names the app that it was made for. */
function isFileGiven(key, file, mark) {
  if (!file) return false;
  if (!fs.existsSync(file)) stop(`${key} names "${file}", which does not exist.`);
  if (mark.test(fs.readFileSync(file, 'utf8'))) return true;
  return stop(`${key} names "${file}", which is not the service's file for this app and platform.`);
}

/** Push messages and event analytics, on each platform that has its file. */
function withFirebase(project, { GOOGLE_SERVICES_ANDROID, GOOGLE_SERVICES_IOS }) {
  const { android, ios } = project;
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
}

/** Notices take only the outline of a picture, and show a robot where there is none. */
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

function withPushOnIphones(project) {
  // Signing for the store makes "production" of it.
  project.ios.entitlements = { ...project.ios.entitlements, 'aps-environment': 'development' };
  const forceStaticLinking = ['RNFBApp', 'RNFBAnalytics', 'RNFBMessaging'];
  return withPlugins(project, [
    ['expo-build-properties', { ios: { useFrameworks: 'static', forceStaticLinking } }],
    // The app asks nobody whether it may follow them to other apps.
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
  ]);
}

const chatKeys = ['FRESHCHAT_APP_ID', 'FRESHCHAT_APP_KEY', 'FRESHCHAT_DOMAIN'];

/** An iPhone ends an app that reaches for these without saying why. */
const chatReasons = {
  en: {
    NSCameraUsageDescription: 'Lets you send a picture in the chat.',
    NSMicrophoneUsageDescription: 'Lets you send a voice message in the chat.',
    NSPhotoLibraryUsageDescription: 'Lets you send a picture in the chat.',
  },
  nb: {
    NSCameraUsageDescription: 'Lar deg sende et bilde i chatten.',
    NSMicrophoneUsageDescription: 'Lar deg sende en talemelding i chatten.',
    NSPhotoLibraryUsageDescription: 'Lar deg sende et bilde i chatten.',
  },
};

function withChat(project, values) {
  const missing = chatKeys.filter((key) => !values[key]);
  if (missing.length === chatKeys.length) return project;
  if (missing.length) stop(`The customer chat needs ${missing.join(' and ')} too.`);
  Object.assign(project.ios.infoPlist, chatReasons.en);
  Object.assign(project.locales.nb.ios, chatReasons.nb);
  return project;
}

module.exports = (project) => {
  checkRelease(project.extra);
  checkCrashReports(project.extra);
  return withChat(withFirebase(project, project.extra), project.extra);
};
