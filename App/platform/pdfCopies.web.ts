/** A browser forgets a document with the screen that shows it. */
export const deletePdfCopies = async (): Promise<void> => {};
