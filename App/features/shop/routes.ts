import type { RouteTable } from '@/shell/routes';
import type { ShopScreens } from './screens';

const sheet = { stacks: ['Main'], presentation: 'transparentModal' } as const;

export const shopRoutes: RouteTable<ShopScreens> = {
  Shop: {
    getComponent: async () => (await import('./tab/ShopScreen')).ShopScreen,
    stacks: ['ShopTab'],
  },
  ShopProductDetailsScreen: {
    getComponent: async () => (await import('./tab/ShopProductDetailsScreen')).ShopProductDetailsScreen,
    stacks: ['Main'],
    presentation: 'fullScreenModal',
  },
  ChangePortingTime: {
    getComponent: async () => (await import('./porting/ChangePortingTimeScreen')).ChangePortingTimeScreen,
    ...sheet,
  },
  ChangePortingTimeNotReady: {
    getComponent: async () =>
      (await import('./porting/ChangePortingTimeNotReadyScreen')).ChangePortingTimeNotReadyScreen,
    ...sheet,
  },
  PendingOrderScreen: {
    getComponent: async () => (await import('./orders/PendingLogisticsOrder')).PendingLogisticsOrder,
    stacks: ['ProfileTab'],
  },
};
