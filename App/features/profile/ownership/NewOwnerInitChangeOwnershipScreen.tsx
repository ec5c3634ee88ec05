import { SlothAnimationMemoed } from '@/artwork/SlothAnimationMemoed';
import { failureText } from '@/foundation/failureText';
import { formatPhoneNumber } from '@/foundation/formatting';
import type { SubscriptionListItem } from '@/foundation/records';
import { findSubscriptionByMsisdn, isEligibleForChangeOwnershipSplit } from '@/foundation/subscriptions';
import { useStrings } from '@/localization';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { DoubleLoaderView } from '@/ui/boxes/cards';
import { ErrorMessage, InfoMessage } from '@/ui/boxes/InfoMessage';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { OfSubscription } from '@/ui/screen/SubscriptionScaffold';
import { withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import { NewOwnerChangeOwnership } from './NewOwnerChangeOwnership';
import { TransferOffer } from './TransferOffer';
import { describeStage } from './transfer';
import { useOwnershipStart } from './useOwnershipStart';

/** Lets the user of a subscription ask its owner for it. */
export const NewOwnerInitChangeOwnershipScreen = withSubscriptionSelector(
  ({
    navigation,
    subscription,
    openSubscriptionSelector,
    openSubscriptionSelectorAccessibilityHint,
  }: OfSubscription) => {
    const { title } = useStrings().NewOwnerChangeOwnership;
    return (
      <ContentWrapper
        navigation={navigation}
        firstNavbarTitle={formatPhoneNumber(subscription?.msisdn)}
        onFirstNavbarTitlePress={openSubscriptionSelector}
        firstNavbarAccessibilityHint={openSubscriptionSelectorAccessibilityHint}
        secondNavbarTitle={title}
        firstTitle={title}
        render={() => subscription && <Request key={subscription.id} subscription={subscription} />}
      />
    );
  },
  isEligibleForChangeOwnershipSplit,
);

function Request({ subscription }: { subscription: SubscriptionListItem }) {
  const strings = useStrings();
  const start = useOwnershipStart(subscription.id);
  const { data: subscriptions } = useGetV2SubscriptionlistQuery();
  switch (start.step) {
    case 'failed':
      return <ErrorMessage message={failureText(start.error)} onRetry={start.refetch} />;
    case 'loading':
      return <DoubleLoaderView />;
    case 'inProgress': {
      const { stage, transfer } = start;
      // An offer of the owner can be accepted here, too, as its notice on the feed may have been dismissed. But the
      // number that it was made to may be somebody else's.
      const isOffered = findSubscriptionByMsisdn(subscriptions, transfer?.newOwnerMsisdn)?.isSubscriptionUser;
      return stage === 'asksNewOwner' && transfer && isOffered ? (
        <TransferOffer transfer={transfer} subscriptionId={subscription.id} />
      ) : (
        <InfoMessage graphic={<SlothAnimationMemoed />} message={describeStage(stage, strings)} />
      );
    }
    case 'ready':
      return (
        <NewOwnerChangeOwnership
          transferType="split"
          subscriptionId={subscription.id}
          subscriptionName={subscription.name}
          subscriptionMsisdn={subscription.msisdn}
          subscriptionOwner={subscription.ownername ?? ''}
          subscriptionCosts={start.details.allCosts ?? []}
          binding={start.details.bindings?.[0]}
        />
      );
  }
}
