/** A phone calls by itself. */
export const NumberToDial = (_props: { number: string | null | undefined }) => null;
