import type { RouteTable } from '@/shell/routes';
import type { SettingsScreens } from './screens';

const tabs = ['FeedTab', 'ShopTab'] as const;

export const settingsRoutes: RouteTable<SettingsScreens> = {
  SubscriptionSettings: {
    getComponent: async () => (await import('./hub/SubscriptionSettingsScreen')).SubscriptionSettingsScreen,
    stacks: tabs,
    link: { path: 'settings/services' },
  },
  SubscriptionBarring: {
    getComponent: async () => (await import('./services/SubscriptionBarringScreen')).SubscriptionBarringScreen,
    stacks: tabs,
    link: { path: 'settings/barring' },
  },
  SubscriptionMobileServices: {
    getComponent: async () =>
      (await import('./services/SubscriptionMobileServicesScreen')).SubscriptionMobileServicesScreen,
    stacks: tabs,
  },
  DuvureduveveSettings: {
    getComponent: async () => (await import('./services/DuvureduveveSettingsScreen')).DuvureduveveSettingsScreen,
    stacks: tabs,
  },
  B2BAdditionalServices: {
    getComponent: async () => (await import('./services/B2BAdditionalServicesScreen')).B2BAdditionalServicesScreen,
    stacks: tabs,
  },
  SubscriptionSettingsDetail: {
    getComponent: async () =>
      (await import('./detail/SubscriptionSettingsDetailScreen')).SubscriptionSettingsDetailScreen,
    stacks: tabs,
  },
  'SubscriptionSettings.BillShock': {
    getComponent: async () => (await import('./billShock/BillShockSettingsScreen')).BillShockSettingsScreen,
    stacks: tabs,
  },
  'SubscriptionSettings.BillShock.Detail': {
    getComponent: async () => (await import('./billShock/BillShockSettingsDetailScreen')).BillShockSettingsDetailScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
  PhoneBookScreen: {
    getComponent: async () => (await import('./phoneBook/PhoneBookScreen')).PhoneBookScreen,
    stacks: tabs,
  },
  UnfreezeScreen: {
    getComponent: async () => (await import('./unfreeze/UnfreezeScreen')).UnfreezeScreen,
    stacks: ['FeedTab'],
  },
  UnfreezeConfirmScreen: {
    getComponent: async () => (await import('./unfreeze/UnfreezeConfirmScreen')).UnfreezeConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
  'Subscription.Details.PayAsYouGo': {
    getComponent: async () => (await import('./payAsYouGo/PayAsYouGoSettingsScreen')).PayAsYouGoSettingsScreen,
    stacks: ['FeedTab'],
  },
  SubscriptionCostControlSettings: {
    getComponent: async () =>
      (await import('./costControl/SubscriptionCostControlSettingsScreen')).SubscriptionCostControlSettingsScreen,
    stacks: tabs,
  },
  SmsCopy: {
    getComponent: async () => (await import('./smsCopy/SmsCopyScreen')).SmsCopyScreen,
    stacks: tabs,
  },
  VoicemailPinScreen: {
    getComponent: async () => (await import('./voicemailPin/VoicemailPinScreen')).VoicemailPinScreen,
    stacks: tabs,
  },
  SubscriptionServiceScreen: {
    getComponent: async () => (await import('./tiers/SubscriptionServiceScreen')).SubscriptionServiceScreen,
    stacks: ['FeedTab'],
    link: { path: 'abonnement/:subscriptionId/tjenester/:subscriptionServiceId/aktivering' },
  },
  SubscriptionServiceChangeOrderConfirmScreen: {
    getComponent: async () =>
      (await import('./tiers/SubscriptionServiceChangeOrderConfirmScreen')).SubscriptionServiceChangeOrderConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
  Personalize: {
    getComponent: async () => (await import('./personalize/PersonalizeScreen')).PersonalizeScreen,
    stacks: ['FeedTab'],
  },
  TavikJuniorScreen: {
    getComponent: async () => (await import('./junior/TavikJuniorScreen')).TavikJuniorScreen,
    stacks: ['FeedTab'],
    link: { path: 'subscriptions/tavikjunior' },
  },
  ChangePhoneAllowed: {
    getComponent: async () => (await import('./junior/ChangePhoneAllowedScreen')).ChangePhoneAllowedScreen,
    stacks: ['FeedTab'],
  },
};
