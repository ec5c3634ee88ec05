import type { ReactNode } from 'react';

/** Android has no layer above its modals: a message that comes while a sheet is open stands behind it. */
export const WindowOverlay = ({ children }: { children?: ReactNode }) => children;
