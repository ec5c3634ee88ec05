import { reload } from './pageExit.web';

/**
 * For code that can't be had: while the page was open a new release may have taken its place. Where the site answers, the
 * page begins anew with that. Settles only when it stays.
 */
export async function renewPage(): Promise<void> {
  const isReached = await fetch('/', { cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );
  if (isReached) await reload();
}
