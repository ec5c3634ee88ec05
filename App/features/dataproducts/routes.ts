import type { RouteTable } from '@/shell/routes';
import { giftingRoutes } from './gifting/routes';
import type { DataProductScreens } from './screens';

const orderSheet = { stacks: ['Main'], presentation: 'transparentModal' } as const;

export const dataProductRoutes: RouteTable<DataProductScreens> = {
  OvrinScreen: {
    getComponent: async () => (await import('./ovrin/OvrinScreen')).OvrinScreen,
    stacks: ['FeedTab'],
    link: { path: 'products/ovrin' },
  },
  OvrinOrderConfirm: {
    getComponent: async () => (await import('./ovrin/OvrinOrderConfirmScreen')).OvrinOrderConfirmScreen,
    ...orderSheet,
  },
  LuskoConfirm: {
    getComponent: async () => (await import('./LuskoCancelConfirmScreen')).LuskoCancelConfirmScreen,
    ...orderSheet,
  },
  'Subscription.Details.TopUp': {
    getComponent: async () => (await import('./topUps/TopUpsScreen')).TopUpsScreen,
    stacks: ['FeedTab'],
    link: { path: 'products/topups' },
  },
  'Subscription.Detail.ConfirmTopUp': {
    getComponent: async () => (await import('./topUps/ConfirmTopUpScreen')).ConfirmTopUpScreen,
    ...orderSheet,
  },
  'Subscription.Details.VoiceRoamingPackages': {
    getComponent: async () => (await import('./voiceRoaming/VoiceRoamingPackagesScreen')).VoiceRoamingPackagesScreen,
    stacks: ['FeedTab'],
    link: { path: 'products/voiceroamingpackage' },
  },
  'Subscription.Details.ConfirmVoiceRoamingPackage': {
    getComponent: async () =>
      (await import('./voiceRoaming/ConfirmVoiceRoamingPackageScreen')).ConfirmVoiceRoamingPackageScreen,
    ...orderSheet,
  },
  'Subscription.Details.VoiceRoamingUsageScreen': {
    getComponent: async () => (await import('./voiceRoaming/VoiceRoamingUsageScreen')).VoiceRoamingUsageScreen,
    stacks: ['FeedTab'],
  },
  'Subscription.Details.DataRoamingPackages': {
    getComponent: async () => (await import('./dataRoaming/DataRoamingPackagesScreen')).DataRoamingPackagesScreen,
    stacks: ['FeedTab', 'ShopTab'],
    link: { path: 'products/dataroamingpackages' },
  },
  'Subscription.Details.ConfirmDataRoamingPackage': {
    getComponent: async () =>
      (await import('./dataRoaming/ConfirmDataRoamingPackageScreen')).ConfirmDataRoamingPackageScreen,
    ...orderSheet,
  },
  ...giftingRoutes,
};
