import type { RouteTable } from '../../../shell/routes';

export const familyRoutes: RouteTable = {
  FamilyScreen: {
    getComponent: async () => (await import('./FamilyScreen')).FamilyScreen,
    stacks: ['FeedTab'],
  },
  FamilyWizard: {
    getComponent: async () => (await import('./wizard/FamilyWizard')).FamilyWizard,
    stacks: ['Main'],
  },
};
