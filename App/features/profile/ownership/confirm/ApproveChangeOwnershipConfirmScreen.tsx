import { OrderConfirm, OrderSuccessTitleAndDescription } from '@/features/ordering';
import { popToFeed } from '@/foundation/navigation';
import { isUnanswered } from '@/foundation/requestErrors';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { noteAnswer, noteStage } from '../knownStage';
import type { OwnershipScreenProps } from '../screens';
import { trackOwnerApproveChangeOwnershipFailed, trackOwnerApprovedChangeOwnership } from '../tracking';
import { Question } from './Question';

/** The owner's yes, given with BankID. */
export function ApproveChangeOwnershipConfirmScreen({
  navigation,
  route,
}: OwnershipScreenProps<'OwnerApproveChangeOwnershipConfirm'>) {
  const { subscriptionId, subscriptionMsisdn, newOwnerName } = route.params;
  const texts = useStrings().OwnerApproveChangeOwnership.confirm;
  return (
    <OrderConfirm
      withBankId
      navigation={navigation}
      isChange
      endpoint={api.changeOwnershipSplitApprove(subscriptionId).withMethod('POST')}
      confirmContent={() => (
        <Question title={texts.confirmTitle} text={texts.confirmDescription(newOwnerName, subscriptionMsisdn)} />
      )}
      successContent={() => (
        <OrderSuccessTitleAndDescription
          title={texts.successTitle}
          infoMessage={texts.successBody(newOwnerName, subscriptionMsisdn)}
        />
      )}
      trackOrderSuccess={trackOwnerApprovedChangeOwnership}
      // No stage comes after this one, so it counts whatever the operator still shows: `undefined` says that.
      handleOrderSuccess={() => noteAnswer(subscriptionId, undefined, 'approved')}
      onError={(text, responseCode, failure) => {
        trackOwnerApproveChangeOwnershipFailed(text, responseCode);
        // The approval may have arrived all the same. It has if the operator shows nothing under way any more.
        if (isUnanswered(failure)) noteStage(subscriptionId, 'none', 'approved');
      }}
      onSuccessClose={popToFeed}
    />
  );
}
