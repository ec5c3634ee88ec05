export type StringTypes = Record<string, never>;
