import type { ReactNode } from 'react';
import { formatPhoneNumber } from '../../foundation/formatting';
import type { SubscriptionListItem } from '../../foundation/records';
import { useEmojiFromUserSettings } from '../../session/hooks';
import { ContentWrapper, type ContentWrapperProps } from '../../ui/scaffold';
import type { WithSubscriptionSelectorProps } from '../../ui/sheet/withSubscriptionSelector';

/** What a screen of a subscription's product is given by its route and by the selector. */
export type OfSubscription = Partial<WithSubscriptionSelectorProps> & Pick<ContentWrapperProps, 'navigation'>;

type ProductScreenProps = OfSubscription &
  Pick<ContentWrapperProps, 'navBarRender' | 'refresh' | 'isRefreshing' | 'testID'> & {
    title: string;
    /** Draws the products once there is a subscription to sell them to. */
    children: (subscription: SubscriptionListItem) => ReactNode;
  };

/** The frame of the screens that sell something to a subscription. */
export function ProductScreen({
  title,
  subscription,
  openSubscriptionSelector,
  openSubscriptionSelectorAccessibilityHint,
  children,
  navigation,
  navBarRender,
  refresh,
  isRefreshing,
  testID,
}: ProductScreenProps) {
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(subscription?.msisdn)}
      onFirstNavbarTitlePress={openSubscriptionSelector}
      firstNavbarAccessibilityHint={openSubscriptionSelectorAccessibilityHint}
      secondNavbarTitle={title}
      firstTitle={title}
      emoji={useEmojiFromUserSettings(subscription?.id)}
      navBarRender={navBarRender}
      refresh={refresh}
      isRefreshing={isRefreshing}
      testID={testID}
      render={() => subscription && children(subscription)}
    />
  );
}
