/** Only a browser can be told to ask before the app is closed. */
export const useReasonToStay = (_reason: 'held' | 'sending', _applies: boolean) => {};
