/** Not in browsers, where `announceScreens` and `ModalLayer` move the focus. */
export const useInitialFocus = () => ({});
