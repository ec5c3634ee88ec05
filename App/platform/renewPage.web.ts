/** A newer version may have taken the place of the files that this page would load. */
export async function renewPage(): Promise<void> {
  if ((await fetch('/', { cache: 'no-store' })).ok) window.location.reload();
}
