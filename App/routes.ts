import type { FunctionComponent } from 'react';
import { companyRoutes } from './features/company/routes';
import { dataProductRoutes } from './features/dataproducts/routes';
import type { FeedPlaces } from './features/feed/places';
import { feedRoutes } from './features/feed/routes';
import { invoiceRoutes } from './features/invoices/routes';
import { onboardingRoutes } from './features/onboarding/routes';
import { orderingRoutes } from './features/ordering/routes';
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
import { lazyScreen } from './shell/lazyScreen';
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
  ...orderingRoutes,
  ...profileRoutes,
  ...ownershipRoutes,
  ...subscriptionUserRoutes,
  ...familyRoutes,
  ...kycRoutes,
  ...saleRoutes,
  ...shopRoutes,
  ...devMenuRoutes,
  EmojiSheet: {
    getComponent: async () => (await import('./ui/emoji/EmojiSheet')).EmojiBottomSheetScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
};

const lazyCard = <Props extends object>(getComponent: () => Promise<FunctionComponent<Props>>) =>
  lazyScreen({ getComponent, stacks: [] }).Screen as FunctionComponent<Props>;

/** What other features show on the home feed, loaded when the feed first shows it. */
export const feedPlaces: FeedPlaces = {
  ChildCompaniesCard: lazyCard(async () => (await import('./features/company/ChildCompaniesCard')).ChildCompaniesCard),
  CompanyLinksCards: lazyCard(async () => (await import('./features/company/CompanyLinksCards')).CompanyLinksCards),
  DeviceInstallmentPlansCardsContainer: lazyCard(
    async () =>
      (await import('./features/invoices/instalments/DeviceInstallmentPlansCardsContainer'))
        .DeviceInstallmentPlansCardsContainer,
  ),
  EsimActivatedCard: lazyCard(async () => (await import('./features/sim/cards/EsimActivatedCard')).EsimActivatedCard),
  FamilyCard: lazyCard(async () => (await import('./features/profile/family/FamilyCard')).FamilyCard),
  FeatureFeedback: lazyCard(async () => (await import('./features/support/feedback/FeatureFeedback')).FeatureFeedback),
  trackFeedbackDismissed(tag) {
    import('./features/support/feedback/tracking').then(
      ({ trackFeedbackDismissed }) => trackFeedbackDismissed(tag),
      () => {},
    );
  },
  ESimCard: lazyCard(async () => (await import('./features/sim/cards/ESimCard')).ESimCard),
  TavikJuniorCard: lazyCard(async () => (await import('./features/settings/junior/TavikJuniorCard')).TavikJuniorCard),
  VasCard: lazyCard(async () => (await import('./features/settings/valueAdded/VasCard')).VasCard),
};
