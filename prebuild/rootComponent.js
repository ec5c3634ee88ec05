// The native entries start the component that App/main.tsx registers, not the framework's usual "main".
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const { addCode, changeCode } = require('./nativeCode');

const nameOnAndroid = (name) => `getMainComponentName(): String = "${name}"`;

/** Expo's scenes read the name of the component from this property. */
const onIphones = {
  tag: 'root-component',
  before: /var reactNativeFactory:/,
  code: '  let reactNativeFactoryModuleName = "TavikGateway"',
};

module.exports = (project) =>
  withAppDelegate(
    withMainActivity(project, (file) => changeCode(file, nameOnAndroid('main'), nameOnAndroid('TavikGateway'))),
    (file) => addCode(file, onIphones),
  );
