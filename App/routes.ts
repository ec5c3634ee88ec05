import type { NavigatorScreenParams } from '@react-navigation/native';
import { companyRoutes } from './features/company/routes';
import type { CompanyScreens } from './features/company/screens';
import { dataProductRoutes } from './features/dataproducts/routes';
import type { DataProductScreens } from './features/dataproducts/screens';
import { feedRoutes } from './features/feed/routes';
import type { FeedScreens } from './features/feed/screens';
import { invoiceRoutes } from './features/invoices/routes';
import type { InvoiceScreens } from './features/invoices/screens';
import { onboardingRoutes } from './features/onboarding/routes';
import type { OnboardingScreens } from './features/onboarding/screens';
import type { ChangePlanScreens } from './features/plans/change/screens';
import { planRoutes } from './features/plans/routes';
import { familyRoutes } from './features/profile/family/routes';
import type { FamilyScreens } from './features/profile/family/screens';
import { kycRoutes } from './features/profile/kyc/routes';
import type { KycScreens } from './features/profile/kyc/screens';
import { ownershipRoutes } from './features/profile/ownership/routes';
import type { OwnershipScreens } from './features/profile/ownership/screens';
import { profileRoutes } from './features/profile/routes';
import type { ProfileScreens } from './features/profile/screens';
import { subscriptionUserRoutes } from './features/profile/subscriptionUser/routes';
import type { SubscriptionUserScreens } from './features/profile/subscriptionUser/screens';
import { settingsRoutes } from './features/settings/routes';
import type { SettingsScreens } from './features/settings/screens';
import { valueAddedRoutes } from './features/settings/valueAdded/routes';
import type { ValueAddedScreens } from './features/settings/valueAdded/screens';
import { shopRoutes } from './features/shop/routes';
import { saleRoutes } from './features/shop/sale/routes';
import type { SaleScreens } from './features/shop/sale/screens';
import type { ShopScreens } from './features/shop/screens';
import { simRoutes } from './features/sim/routes';
import type { SimScreens } from './features/sim/screens';
import { supportRoutes } from './features/support/routes';
import type { SupportScreens } from './features/support/screens';
import { usageRoutes } from './features/usage/routes';
import type { UsageScreens } from './features/usage/screens';
import { type DevMenuScreens, devMenuRoutes } from './shell/devMenu/routes';
import type { RouteTable } from './shell/routes';
import type { EmojiSheetParams } from './ui/emoji/EmojiBottomSheetScreen';

type SharedScreens = { EmojiSheet: EmojiSheetParams };

/** A flow of screens is opened by its name, like a screen. Its params say with which of its own screens it begins. */
type Flows = {
  NewSubSaleStack: NavigatorScreenParams<SaleScreens>;
  KycStack: NavigatorScreenParams<KycScreens>;
};

declare global {
  namespace ReactNavigation {
    /** Every screen of the app, with what it is told. */
    interface RootParamList
      extends OnboardingScreens,
        FeedScreens,
        UsageScreens,
        DataProductScreens,
        SettingsScreens,
        ValueAddedScreens,
        CompanyScreens,
        SimScreens,
        InvoiceScreens,
        SupportScreens,
        ChangePlanScreens,
        ProfileScreens,
        OwnershipScreens,
        SubscriptionUserScreens,
        FamilyScreens,
        KycScreens,
        SaleScreens,
        ShopScreens,
        DevMenuScreens,
        SharedScreens,
        Flows {}
  }
}

const sharedRoutes: RouteTable<SharedScreens> = {
  EmojiSheet: {
    getComponent: async () => (await import('./ui/emoji/EmojiBottomSheetScreen')).EmojiBottomSheetScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
};

/** Every screen of the app. */
export const routes = {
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
  ...sharedRoutes,
};
