/** There are no pictures for Androids, as their settings look different from phone to phone. */
export const SimListPicture = () => null;
export const SetupQuestionPictures = () => null;
