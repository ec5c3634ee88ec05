import type { ReactNode } from 'react';
import type { SubscriptionListItem } from '@/foundation/records';
import type { ContentWrapperProps } from '@/ui/screen/ContentWrapper';
import { type OfSubscription, SubscriptionScaffold } from '@/ui/screen/SubscriptionScaffold';

type ProductScreenProps = OfSubscription &
  Pick<ContentWrapperProps, 'navBarRender' | 'refresh' | 'testID'> & {
    title: string;
    /** Draws the products once there is a subscription to sell them to. */
    children: (subscription: SubscriptionListItem) => ReactNode;
  };

/** The frame of the screens that sell something to a subscription. */
export const ProductScreen = ({
  title,
  subscription,
  children,
  navigation,
  navBarRender,
  refresh,
  testID,
  ...selector
}: ProductScreenProps) => (
  <SubscriptionScaffold
    {...{ title, navigation, navBarRender, refresh, testID, selector }}
    subscriptionId={subscription?.id}
    render={() => subscription && children(subscription)}
  />
);
