import { SlothAnimationMemoed } from '@/artwork/SlothAnimationMemoed';
import { failureText } from '@/foundation/failureText';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { DoubleLoaderView } from '@/ui/boxes/cards';
import { SectionErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { InfoMessage } from '@/ui/boxes/InfoMessage';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { OwnershipScreenProps } from './screens';
import { TransferOffer } from './TransferOffer';
import { describeStage } from './transfer';
import { type TransferKey, useOwnershipTransfer } from './useOwnershipTransfer';

/** Lets the person whom an owner has named take the subscription over, or not. */
export function NewOwnerApproveChangeOwnershipScreen({
  navigation,
  route,
}: OwnershipScreenProps<'NewOwnerApproveChangeOwnership'>) {
  const { NewOwnerChangeOwnership: texts, Navigation } = useStrings();
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      secondNavbarTitle={texts.title}
      firstTitle={texts.title}
      render={() => <Offer {...route.params} />}
    />
  );
}

function Offer({ subscriptionId: idOfRoute, encodedid }: TransferKey) {
  const strings = useStrings();
  const { NewOwnerChangeOwnership: texts, Errors } = strings;
  const { data: transfer, error, isLoading, refetch } = useOwnershipTransfer({ subscriptionId: idOfRoute, encodedid });
  if (isLoading) return <DoubleLoaderView />;
  if (!transfer) {
    return <SectionErrorWithInfoBox error={error ? failureText(error) : Errors.request_error} onRetry={refetch} />;
  }

  // A link with an `encodedid` may name another subscription beside it. What the page shows is what is taken over.
  const subscriptionId = transfer.subscriptionId ?? (encodedid ? undefined : idOfRoute);
  if (!subscriptionId || transfer.type === 'split') return <SectionErrorWithInfoBox error={Errors.general_error} />;
  if (transfer.stage !== 'asksNewOwner') {
    return <InfoMessage graphic={<SlothAnimationMemoed />} message={describeStage(transfer.stage, strings)} />;
  }
  if (transfer.loggedInUserIsSubscriptionOwner) {
    return <SectionInfoBox varededuMood={VarededuMood.Pensive} text={texts.loggedInUserIsSubscriptionOwner} />;
  }
  return <TransferOffer transfer={transfer} subscriptionId={subscriptionId} encodedid={encodedid} />;
}
