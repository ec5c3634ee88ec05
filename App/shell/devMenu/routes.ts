import type { RouteTable } from '../routes';
import { isDevMode } from '../ScreenNameDevToast';

export type DevMenuScreens = {
  DevMenu: { showEsimMockMenu?: boolean } | undefined;
  AndroidTextInputTestScreen: undefined;
};

export const devMenuRoutes: Partial<RouteTable<DevMenuScreens>> = isDevMode()
  ? {
      DevMenu: {
        getComponent: async () => (await import('./DevMenuScreen')).DevMenuScreen,
        stacks: ['Welcome', 'Onboarding', 'Main'],
        presentation: 'transparentModal',
      },
      AndroidTextInputTestScreen: {
        getComponent: async () => (await import('./AndroidTextInputTest')).AndroidTextInputTest,
        stacks: ['Welcome', 'Onboarding', 'SupportTab'],
      },
    }
  : {};
