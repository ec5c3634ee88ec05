/** Only an iPhone has settings that look alike on every phone. */
export const SimListPicture = () => null;
export const SetupQuestionPictures = () => null;
