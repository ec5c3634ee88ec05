/** A phone dials the number itself, so it needn't be shown. */
export const NumberToDial = (_props: { number: string | null | undefined }) => null;
