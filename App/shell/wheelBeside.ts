/** Only in a browser is there room beside the screens. */
export const followWheelBeside = () => () => {};
