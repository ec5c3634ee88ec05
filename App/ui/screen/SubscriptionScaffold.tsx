import { formatPhoneNumber } from '@/foundation/formatting';
import { useEmojiFromUserSettings, useSubscriptionById } from '@/session/store/hooks';
import type { WithSubscriptionSelectorProps } from '../sheet/withSubscriptionSelector';
import { ContentWrapper, type ContentWrapperProps } from './ContentWrapper';

/** What the screen of a subscription is given by the navigator and by `withSubscriptionSelector`. */
export type OfSubscription = Partial<WithSubscriptionSelectorProps> & Pick<ContentWrapperProps, 'navigation'>;

type SubscriptionScaffoldProps = Pick<
  ContentWrapperProps,
  'navigation' | 'navBarRender' | 'refresh' | 'isRefreshing' | 'testID' | 'render' | 'rows'
> & {
  title?: string;
  /** Missing until the customer has chosen one. */
  subscriptionId?: number;
  /** Where the user may choose another subscription. */
  selector?: Partial<WithSubscriptionSelectorProps>;
};

/** The scaffold of a screen about one subscription, whose number and emoji stand in the bar. */
export function SubscriptionScaffold({ title, subscriptionId, selector, ...rest }: SubscriptionScaffoldProps) {
  const msisdn = useSubscriptionById(subscriptionId)?.msisdn;
  const emoji = useEmojiFromUserSettings(subscriptionId);
  return (
    <ContentWrapper
      {...rest}
      firstNavbarTitle={formatPhoneNumber(msisdn)}
      onFirstNavbarTitlePress={selector?.openSubscriptionSelector}
      firstNavbarAccessibilityHint={selector?.openSubscriptionSelectorAccessibilityHint}
      secondNavbarTitle={title}
      firstTitle={title}
      emoji={emoji}
    />
  );
}
