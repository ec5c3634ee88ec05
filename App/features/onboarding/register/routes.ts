/*
 * Maps the names of the registration screens to loaders. Each `getComponent` imports its module
 * when it is called and picks the screen out of it by its exported name, so this table by itself
 * loads no screen. The parameters that go with a name are in `RegisterScreens`.
 */
import type { RouteTable } from '@/shell/routes';
import type { RegisterScreens } from './screens';

/**
 * Shared by the whole table: these screens are listed for this stack alone. `as const` keeps the
 * literal 'Onboarding' instead of widening it to `string`.
 */
const stacks = ['Onboarding'] as const;

/** The wizard that introduces a new user to the app and to the subscriptions known to the operator. */
export const registerRoutes: RouteTable<RegisterScreens> = {
  'Onboarding.Register.AppIntroWizard': {
    getComponent: async () => (await import('./intro/AppIntroWizardScreen')).AppIntroWizardScreen,
    stacks,
  },
  'Onboarding.Register.SubscriptionListing': {
    getComponent: async () => (await import('./listing/SubscriptionListing')).SubscriptionListing,
    stacks,
  },
  'Onboarding.Register.SubscriptionChooseWhatsMissing': {
    getComponent: async () =>
      (await import('./claim/SubscriptionChooseWhatsMissingScreen')).SubscriptionChooseWhatsMissingScreen,
    stacks,
  },
  'Onboarding.Register.ClaimIsUser': {
    getComponent: async () => (await import('./claim/ClaimIsUserScreen')).ClaimIsUserScreen,
    stacks,
  },
  'Onboarding.Register.ClaimIsUserConfirm': {
    getComponent: async () => (await import('./claim/ClaimIsUserConfirmScreen')).ClaimIsUserConfirmScreen,
    stacks,
  },
  'Onboarding.Register.RegisterSubscriptionMissing': {
    getComponent: async () =>
      (await import('./missing/RegisterSubscriptionMissingScreen')).RegisterSubscriptionMissingScreen,
    stacks,
  },
  'Onboarding.Register.ChangeMbbUser': {
    getComponent: async () => (await import('./ChangeMbbUserScreen')).ChangeMbbUserScreen,
    stacks,
  },
};
