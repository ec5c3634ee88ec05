import type { ReactNode } from 'react';

/** Nothing covers the app's own views here, so what is drawn last is seen. */
export const WindowOverlay = ({ children }: { children?: ReactNode }) => children;
