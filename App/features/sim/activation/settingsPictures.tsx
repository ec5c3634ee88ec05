/** Only iPhones have pictures: the settings of Androids look different from phone to phone. */
export const SimListPicture = () => null;
export const SetupQuestionPictures = () => null;
