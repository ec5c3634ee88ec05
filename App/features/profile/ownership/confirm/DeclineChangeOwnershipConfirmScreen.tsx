import { OrderConfirm, OrderSuccessTitleAndDescription } from '@/features/ordering';
import { popToFeed } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { noteAnswer, noteStage } from '../knownStage';
import type { OwnershipScreenProps } from '../screens';
import { trackDeclineChangeOwnershipFailed, trackDeclinedChangeOwnership } from '../tracking';
import { Question } from './Question';

/** The no of either party. */
export function DeclineChangeOwnershipConfirmScreen({
  navigation,
  route,
}: OwnershipScreenProps<'DeclineChangeOwnershipConfirm'>) {
  const { subscriptionId, encodedid, isOwner, newOwnerName } = route.params;
  const { OwnerApproveChangeOwnership, OrderConfirm: sheet } = useStrings();
  const texts = OwnerApproveChangeOwnership.decline;
  return (
    <OrderConfirm
      navigation={navigation}
      isChange
      cancelButtonLabel={sheet.goBackButton}
      endpoint={api.changeOwnershipDecline(subscriptionId).withMethod('POST')}
      confirmContent={() => (
        <Question
          title={texts.confirmTitle}
          text={isOwner ? texts.ownerConfirmDescription : texts.userConfirmDescription}
        />
      )}
      successContent={() => (
        <OrderSuccessTitleAndDescription title={texts.successTitle} infoMessage={texts.successBody(newOwnerName)} />
      )}
      trackOrderSuccess={() => trackDeclinedChangeOwnership(isOwner)}
      handleOrderSuccess={() => {
        noteAnswer(subscriptionId, undefined, 'none');
        if (encodedid) noteStage(encodedid, undefined, 'none');
      }}
      onError={(text, responseCode) => trackDeclineChangeOwnershipFailed(isOwner, text, responseCode)}
      onSuccessClose={popToFeed}
    />
  );
}
