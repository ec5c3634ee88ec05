/** Phones have all of the app's code from the start. */
export async function renewPage(): Promise<void> {}
