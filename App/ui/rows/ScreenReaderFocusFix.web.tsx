/** In a browser it would only be a Tab stop without a name. */
export const ScreenReaderFocusFix = () => null;
