// React Native measures texts by the advance widths of their letters. Since Android 15 the view breaks lines by what is
// drawn, which can be wider: "Turn off" or "Juli 2026" would need a second line that has no room, and lose their last
// word.
const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const byAdvance = {
  add: true,
  parent: AndroidConfig.Styles.getAppThemeGroup(),
  name: 'android:useBoundsForWidth',
  value: 'false',
  targetApi: '35',
};

module.exports = (project) =>
  withAndroidStyles(project, (file) => {
    file.modResults = AndroidConfig.Styles.assignStylesValue(file.modResults, byAdvance);
    return file;
  });
