/** A page is loaded anew by whoever looks at it. */
export async function restart(_isOver: boolean): Promise<void> {}

export const isLaunchOver = async (): Promise<boolean> => false;
