// On Android, a customer may leave the login page to fetch a code, and come back by the app's icon. That would close
// the page; the launcher of expo-web-browser brings it back instead. With this launcher, though, Back on the first
// screen would end the app and not just leave it, hence the other condition.
const { withMainActivity, withPlugins } = require('expo/config-plugins');
const { changeCode } = require('./nativeCode');

const isOldAndroid = 'if (Build.VERSION.SDK_INT <= Build.VERSION_CODES.R)';
const isFirstScreen = 'if (isTaskRoot)';

module.exports = (project) =>
  withMainActivity(withPlugins(project, [['expo-web-browser', { experimentalLauncherActivity: true }]]), (file) =>
    changeCode(file, isOldAndroid, isFirstScreen),
  );
