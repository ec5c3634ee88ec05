/** In a browser the app comes from no store, so there is nowhere to rate it. */
export const openRatingDialog = async (_appLinks: object): Promise<boolean> => false;
