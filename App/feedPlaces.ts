import type { FunctionComponent } from 'react';
import type { FeedPlaces } from './features/feed/places';
import { lazyScreen } from './shell/lazyScreen';

const lazyCard = <Props extends object>(getComponent: () => Promise<FunctionComponent<Props>>) =>
  lazyScreen({ getComponent }).Screen as FunctionComponent<Props>;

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
