/** Browsers say their live regions by themselves. */
export const useSpoken = (_text: string | undefined) => {};
