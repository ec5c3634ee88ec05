import { createContext } from 'react';

/**
 * Whether the screen belongs to the tab that is selected, even while a sheet or modal covers the tabs. True outside the
 * tabs.
 */
export const tabInUseContext = createContext(true);
