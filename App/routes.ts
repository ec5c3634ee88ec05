import { companyRoutes } from './features/company/routes';
import { dataProductRoutes } from './features/dataproducts/routes';
import { feedRoutes } from './features/feed/routes';
import { invoiceRoutes } from './features/invoices/routes';
import { onboardingRoutes } from './features/onboarding/routes';
import { planRoutes } from './features/plans/routes';
import { familyRoutes } from './features/profile/family/routes';
import { kycRoutes } from './features/profile/kyc/routes';
import { ownershipRoutes } from './features/profile/ownership/routes';
import { profileRoutes } from './features/profile/routes';
import { subscriptionUserRoutes } from './features/profile/subscriptionUser/routes';
import { settingsRoutes } from './features/settings/routes';
import { valueAddedRoutes } from './features/settings/valueAdded/routes';
import { shopRoutes } from './features/shop/routes';
import { saleRoutes } from './features/shop/sale/routes';
import { simRoutes } from './features/sim/routes';
import { supportRoutes } from './features/support/routes';
import { usageRoutes } from './features/usage/routes';
import { devMenuRoutes } from './shell/devMenu/routes';
import type { RouteTable } from './shell/routes';

/** Every screen of the app. */
export const routes: RouteTable = {
  ...onboardingRoutes,
  ...feedRoutes,
  ...usageRoutes,
  ...dataProductRoutes,
  ...settingsRoutes,
  ...valueAddedRoutes,
  ...companyRoutes,
  ...simRoutes,
  ...invoiceRoutes,
  ...supportRoutes,
  ...planRoutes,
  ...profileRoutes,
  ...ownershipRoutes,
  ...subscriptionUserRoutes,
  ...familyRoutes,
  ...kycRoutes,
  ...saleRoutes,
  ...shopRoutes,
  ...devMenuRoutes,
  EmojiSheet: {
    getComponent: async () => (await import('./ui/emoji/EmojiBottomSheetScreen')).EmojiBottomSheetScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
};
