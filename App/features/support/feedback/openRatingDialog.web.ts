/** Whoever uses the app in a browser has not got it from a store. */
export const openRatingDialog = async (_appLinks: object): Promise<boolean> => false;
