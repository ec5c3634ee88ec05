import type { RouteTable } from '../../shell/routes';

export const simRoutes: RouteTable = {
  EsimUsageLocationScreen: {
    getComponent: async () => (await import('./activation/EsimUsageLocationScreen')).EsimUsageLocationScreen,
    stacks: ['FeedTab'],
  },
  SimTypeSelectionScreen: {
    getComponent: async () => (await import('./activation/SimTypeSelectionScreen')).SimTypeSelectionScreen,
    stacks: ['FeedTab'],
  },
  RemoveSimScreen: {
    getComponent: async () => (await import('./activation/RemoveSimScreen')).RemoveSimScreen,
    stacks: ['FeedTab'],
  },
  SkipRemoveSimScreen: {
    getComponent: async () => (await import('./activation/SkipRemoveSimScreen')).SkipRemoveSimScreen,
    stacks: ['FeedTab'],
  },
  ChooseCorrectSimInSettingsScreen: {
    getComponent: async () =>
      (await import('./activation/ChooseCorrectSimInSettingsScreen')).ChooseCorrectSimInSettingsScreen,
    stacks: ['FeedTab'],
  },
  ActivateEsimQrCodeScreen: {
    getComponent: async () => (await import('./activation/ActivateEsimQrCodeScreen')).ActivateEsimQrCodeScreen,
    stacks: ['FeedTab'],
  },
  ActivateEsimScreen: {
    getComponent: async () => (await import('./activation/ActivateESimScreen')).ActivateESimScreen,
    stacks: ['Main'],
    presentation: 'fullScreenModal',
  },
};
