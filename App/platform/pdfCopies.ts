/** Holds the documents that have been opened. What the customer has saved lies elsewhere. */
export async function openPdfFolder() {
  // Loaded here and not at the start of the app, which doesn't need it.
  const { Directory, Paths } = await import('expo-file-system');
  return new Directory(Paths.cache, 'pdf');
}

export async function deletePdfCopies(): Promise<void> {
  const folder = await openPdfFolder();
  if (folder.exists) folder.delete();
}
