/** How long the services wait for a first screen that never comes. */
const patienceMs = 10_000;

let showFirstScreen = () => {};
const firstScreen = new Promise<void>((resolve) => {
  showFirstScreen = resolve;
});

export const noteFirstScreen = (): void => showFirstScreen();

/**
 * Loads a kit that only watches the app once the first screen stands. What it is told before waits for it; where it
 * can't be had, nobody notices.
 */
export function loadLater<Kit>(load: () => Promise<Kit>): (tell: (kit: Kit) => unknown) => void {
  const patience = new Promise((resolve) => setTimeout(resolve, patienceMs));
  const kit = Promise.race([firstScreen, patience]).then(load);
  kit.catch(() => {});
  return (tell) => {
    kit.then(tell).catch(() => {});
  };
}
