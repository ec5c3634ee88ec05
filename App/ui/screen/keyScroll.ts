/** Phones scroll by touch; their keyboards go from control to control. */
export const keyScroll = {};
