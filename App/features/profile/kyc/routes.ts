import type { RouteTable } from '@/shell/routes';
import type { KycScreens } from './screens';

const stacks = ['KycStack'] as const;

/** What customers go through when the operator has to know them better, a stack of its own over the tabs. */
export const kycRoutes: RouteTable<KycScreens> = {
  KycDialogScreen: {
    getComponent: async () => (await import('./KycDialogScreen')).KycDialogScreen,
    stacks,
  },
  KycFormScreen: {
    getComponent: async () => (await import('./KycFormScreen')).KycFormScreen,
    stacks,
  },
  KycResultScreen: {
    getComponent: async () => (await import('./KycResultScreen')).KycResultScreen,
    stacks,
  },
};
