type Close = () => unknown;

const layers: Close[] = [];
const followers = new Set<() => void>();
const tell = () => {
  for (const follower of followers) follower();
};

/** The dialogs and sheets that a step back closes, one at a time, before it leads away from their screen. */
export const openLayers = {
  count: () => layers.length,
  closeNewest: () => layers.at(-1)?.(),
  /** Answers with a function that removes it. */
  add(close: Close) {
    layers.push(close);
    tell();
    return () => {
      layers.splice(layers.indexOf(close), 1);
      tell();
    };
  },
  follow(follower: () => void) {
    followers.add(follower);
    return () => void followers.delete(follower);
  },
};
