/** Where the documents lie that have been opened, apart from what the user has saved. */
export async function openPdfFolder() {
  // Nobody needs the file system before there is a document.
  const { Directory, Paths } = await import('expo-file-system');
  return new Directory(Paths.cache, 'pdf');
}

export async function deletePdfCopies(): Promise<void> {
  const folder = await openPdfFolder();
  if (folder.exists) folder.delete();
}
