import { reload } from './pageExit.web';

/**
 * Call it when a part of the app's code can't be loaded: a new release may have replaced it since the page was opened.
 * Loads the page anew to get that, unless the site can't be reached. Settles only if the page stays.
 */
export async function renewPage(): Promise<void> {
  const isReached = await fetch('/', { cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );
  if (isReached) await reload();
}
