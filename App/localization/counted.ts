/** A number with its noun: one day, 0 days, 2 days. */
export const counted = (count: number, one: string, many: string) => `${count} ${count === 1 ? one : many}`;
