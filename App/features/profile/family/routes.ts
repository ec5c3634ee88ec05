/*
 * Registers the two family screens with their stacks; a screen's module is imported only when its
 * getComponent is called.
 */
import type { RouteTable } from '@/shell/routes';
import type { FamilyScreens } from './screens';

export const familyRoutes: RouteTable<FamilyScreens> = {
  FamilyScreen: {
    getComponent: async () => (await import('./FamilyScreen')).FamilyScreen,
    stacks: ['FeedTab'],
  },
  FamilyWizard: {
    getComponent: async () => (await import('./wizard/FamilyWizard')).FamilyWizard,
    stacks: ['Main'],
  },
};
