import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { formatPhoneNumber } from '../../../foundation/formatting';
import { openRoute } from '../../../foundation/navigation';
import { useStrings } from '../../../localization';
import { SelectTierPage } from '../offerings/SelectTierPage';
import type { ChangePlanScreens } from './screens';

type Props = NativeStackScreenProps<ChangePlanScreens, 'ChangeSubscriptionSelectTierScreen'>;

export function ChangeSubscriptionSelectTierScreen({ route, navigation }: Props) {
  const { subscription, ...choice } = route.params;
  const { id: subscriptionId, msisdn, isBusinessSubscription } = subscription;
  return (
    <SelectTierPage
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(msisdn)}
      offering={choice.changeToOffering}
      isBusinessSubscription={isBusinessSubscription}
      nextButtonText={useStrings().OrderSubscription.offeringDetails.confirmButtonChange}
      chosenTier={choice.subscriptionServiceOfferingItem}
      gotoNext={(subscriptionServiceOfferingItem) => {
        navigation.setParams({ subscriptionServiceOfferingItem });
        openRoute('ChangeSubscriptionConfirm', {
          ...choice,
          subscriptionId,
          isBusinessSubscription,
          subscriptionServiceOfferingItem,
        });
      }}
    />
  );
}
