/** `loadLater` goes on after this time, even if the first screen never appears. */
const patienceMs = 10_000;

let showFirstScreen = () => {};
const firstScreen = new Promise<void>((resolve) => {
  showFirstScreen = resolve;
});

export const noteFirstScreen = (): void => showFirstScreen();

/**
 * Loads a kit that the customer never notices, such as the telemetry, only after the first screen has appeared: it
 * would slow down the start. Calls made earlier wait for the kit, and are dropped if it can't be loaded.
 */
export function loadLater<Kit>(load: () => Promise<Kit>): (tell: (kit: Kit) => unknown) => void {
  const patience = new Promise((resolve) => setTimeout(resolve, patienceMs));
  const kit = Promise.race([firstScreen, patience]).then(load);
  kit.catch(() => {});
  return (tell) => {
    kit.then(tell).catch(() => {});
  };
}
