import { createContext } from 'react';

/** Whether the screen's tab is the one in use, also while something stands over it; true outside the tabs. */
export const tabInUseContext = createContext(true);
