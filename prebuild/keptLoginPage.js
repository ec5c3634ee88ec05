// Started by an Android's icon, the app would end the login page on top of it, which somebody may have left to fetch a
// code. The launcher of expo-web-browser brings the page back instead. With it, though, Android would end the app at
// Back from the first screen, where it is only to be left.
const { withMainActivity, withPlugins } = require('expo/config-plugins');
const { changeCode } = require('./nativeCode');

const isOldAndroid = 'if (Build.VERSION.SDK_INT <= Build.VERSION_CODES.R)';
const isFirstScreen = 'if (isTaskRoot)';

module.exports = (project) =>
  withMainActivity(withPlugins(project, [['expo-web-browser', { experimentalLauncherActivity: true }]]), (file) =>
    changeCode(file, isOldAndroid, isFirstScreen),
  );
