import type { RouteTable } from '@/shell/routes';
import type { ValueAddedScreens } from './screens';

const stacks = ['FeedTab'] as const;

export const valueAddedRoutes: RouteTable<ValueAddedScreens> = {
  VasDetailScreen: {
    getComponent: async () => (await import('./VasDetailScreen')).VasDetailScreen,
    stacks,
    link: { path: 'services/vas', withoutSubscription: true },
  },
  VasOverviewScreen: { getComponent: async () => (await import('./VasOverviewScreen')).VasOverviewScreen, stacks },
  OrderVasConfirmScreen: {
    getComponent: async () => (await import('./OrderVasConfirmScreen')).OrderVasConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
  ContactHelpScreen: { getComponent: async () => (await import('./ContactHelpScreen')).ContactHelpScreen, stacks },
  PolicyContractScreen: {
    getComponent: async () => (await import('./PolicyContractScreen')).PolicyContractScreen,
    stacks,
  },
  ZivedovuradadorReportDamageScreen: {
    getComponent: async () => (await import('./ReportDamageScreen')).ReportDamageScreen,
    stacks,
  },
  ZivedovuradadorTerminateInsuranceScreen: {
    getComponent: async () => (await import('./TerminateInsuranceScreen')).TerminateInsuranceScreen,
    stacks,
  },
};
