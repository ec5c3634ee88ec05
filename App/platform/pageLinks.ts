import { Linking } from 'react-native';

/**
 * What a web view does with the links of its page: those of other apps go to the phone. By itself it would first ask
 * whether an app is there, and phones answer that with no for every app that the build does not name.
 */
export const pageLinks = (isShownHere: RegExp, shouldLoad: (address: string) => boolean = () => true) => ({
  originWhitelist: ['*'],
  onShouldStartLoadWithRequest({ url }: { url: string }): boolean {
    if (isShownHere.test(url)) return shouldLoad(url);
    Linking.openURL(url).catch(() => {});
    return false;
  },
});
