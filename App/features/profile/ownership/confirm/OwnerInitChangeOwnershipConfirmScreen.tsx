import { OrderConfirm, OrderConfirmContent, OrderSuccessTitleAndDescription } from '@/features/ordering';
import { popToFeed } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { noteStage } from '../knownStage';
import type { OwnershipScreenProps } from '../screens';
import { trackOwnerRequestChangeOwnershipFailed, trackOwnerRequestedChangeOwnership } from '../tracking';
import { ownerRequest } from './requests';

/** Sends the owner's invitation to the new one. */
export function OwnerInitChangeOwnershipConfirmScreen({
  navigation,
  route,
}: OwnershipScreenProps<'OwnerInitChangeOwnershipConfirm'>) {
  const { subscriptionId, subscriptionName, subscriptionMsisdn } = route.params;
  const texts = useStrings().OwnerInitChangeOwnership.confirm;
  return (
    <OrderConfirm
      navigation={navigation}
      isChange
      endpoint={ownerRequest(route.params)}
      confirmContent={() => (
        <OrderConfirmContent
          iconType="User"
          title={texts.confirmTitle}
          description={texts.confirmDescription(subscriptionName, subscriptionMsisdn)}
        />
      )}
      successContent={() => (
        <OrderSuccessTitleAndDescription title={texts.successTitle} infoMessage={texts.successBody} />
      )}
      trackOrderSuccess={trackOwnerRequestedChangeOwnership}
      handleOrderSuccess={() => noteStage(subscriptionId, 'none', 'asksNewOwner')}
      onError={trackOwnerRequestChangeOwnershipFailed}
      onSuccessClose={popToFeed}
    />
  );
}
