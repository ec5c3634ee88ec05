import type { RouteTable } from '../routes';
import { isDevMode } from '../ScreenNameDevToast';

/** Nothing in a build for customers. */
export const devMenuRoutes: RouteTable = isDevMode()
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
