import type { ReactNode } from 'react';

/** Browsers need no root for gestures, so their library waits for the first screen that uses one. */
export const GestureRoot = ({ children }: { children?: ReactNode }) => children;
