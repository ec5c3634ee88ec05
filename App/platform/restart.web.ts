/** Not needed in a browser, where the customer can load the page anew. */
export async function restart(_isLaunchHandled: boolean): Promise<void> {}

export const wasLaunchHandled = async (): Promise<boolean> => false;
