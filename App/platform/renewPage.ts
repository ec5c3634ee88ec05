export async function renewPage(): Promise<void> {}
