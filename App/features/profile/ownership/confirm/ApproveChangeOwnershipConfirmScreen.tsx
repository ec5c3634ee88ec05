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
      // Whatever the operator still shows, nothing comes after this.
      handleOrderSuccess={() => noteAnswer(subscriptionId, undefined, 'approved')}
      onError={(text, responseCode, failure) => {
        trackOwnerApproveChangeOwnershipFailed(text, responseCode);
        // If nothing is under way any more, her yes has arrived all the same.
        if (isUnanswered(failure)) noteStage(subscriptionId, 'none', 'approved');
      }}
      onSuccessClose={popToFeed}
    />
  );
}
