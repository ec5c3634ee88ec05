import type { ComponentType } from 'react';
import type { CallbackRegistry } from '@/foundation/callbackRegistry';
import type { SubscriptionListItem } from '@/foundation/records';
import type { IconType } from '@/ui/icons/Icon';

// Places on the feed for cards that other features own. App/feedPlaces.ts, which may import them all, fills these.

/** What each place tells the component that stands in it. */
interface PlaceProps {
  ChildCompaniesCard: { customerId: number };
  CompanyLinksCards: { customerId: number; customerName: string };
  DeviceInstallmentPlansCardsContainer: { refreshRegistry: CallbackRegistry };
  EsimActivatedCard: { subscription: SubscriptionListItem };
  ESimCard: { subscription: SubscriptionListItem };
  FamilyCard: object;
  FeatureFeedback: {
    tag: string;
    title: string;
    icon?: IconType;
    iconSize: number;
    onRatingChanged?: () => void;
    onInputFocus?: () => void;
    /** Called when the user is done with it. */
    hideCard?: () => void;
  };
  TavikJuniorCard: { subscriptionId: number };
  VasCard: { customerNumber?: string | null; isOwner?: boolean };
}
type PlaceName = keyof PlaceProps;

export type FeedPlaces = { [Name in PlaceName]?: ComponentType<PlaceProps[Name]> } & {
  /** Told when the user puts a request for feedback away unanswered. */
  trackFeedbackDismissed?: (tag: string) => void;
};

let places: FeedPlaces = {};

/** Handed in once, when the app starts. */
export function provideFeedPlaces(provided: FeedPlaces): void {
  places = provided;
}

export const getFeedPlaces = (): FeedPlaces => places;

/** Draws what another feature shows on the feed; an empty place takes no room. */
export function Place<Name extends PlaceName>({ name, ...props }: { name: Name } & PlaceProps[Name]) {
  const Component = places[name] as ComponentType<object> | undefined;
  return Component ? <Component {...props} /> : null;
}
