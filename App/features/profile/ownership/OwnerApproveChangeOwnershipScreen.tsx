import { failureText } from '@/foundation/failureText';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { DoubleLoaderView } from '@/ui/boxes/cards';
import { SectionErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { OwnershipScreenProps } from './screens';
import { TransferReview } from './TransferReview';
import { describeStage } from './transfer';
import { useOwnershipTransfer } from './useOwnershipTransfer';

/** Lets the owner hand the subscription over to whoever has asked for it, or not. */
export function OwnerApproveChangeOwnershipScreen({
  navigation,
  route,
}: OwnershipScreenProps<'OwnerApproveChangeOwnership'>) {
  const { OwnerApproveChangeOwnership: texts, Navigation } = useStrings();
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      secondNavbarTitle={texts.title}
      firstTitle={texts.title}
      render={() => <Request subscriptionId={route.params.subscriptionId} />}
    />
  );
}

function Request({ subscriptionId }: { subscriptionId: number }) {
  const strings = useStrings();
  const { data: transfer, error, isLoading, refetch } = useOwnershipTransfer({ subscriptionId });
  if (isLoading) return <DoubleLoaderView />;
  if (!transfer) {
    return (
      <SectionErrorWithInfoBox error={error ? failureText(error) : strings.Errors.request_error} onRetry={refetch} />
    );
  }
  const { stage, type } = transfer;
  if (stage === 'none' || stage === 'approved') {
    return <SectionInfoBox varededuMood={VarededuMood.Pensive} text={describeStage(stage, strings, type)} />;
  }
  return <TransferReview transfer={transfer} subscriptionId={subscriptionId} />;
}
