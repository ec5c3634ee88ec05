import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { formatPhoneNumber } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { useGetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsAndOfferingIdQuery as useOfferingDetails } from '@/session/queries/generated/subscriptions';
import type { Offering } from '../offerings/offering';
import { addDetails } from '../offerings/offeringRules';
import { SelectTierPage } from '../offerings/SelectTierPage';
import type { ChangePlanScreens } from './screens';

type Props = NativeStackScreenProps<ChangePlanScreens, 'ChangeSubscriptionSelectTierScreen'>;

export function ChangeSubscriptionSelectTierScreen({ route, navigation }: Props) {
  const { subscription, ...choice } = route.params;
  const { id: subscriptionId, msisdn, isBusinessSubscription } = subscription;
  // The query is kept up to date. The price in the route may be outdated if the customer goes on only the next day.
  const { data: details } = useOfferingDetails({ subscriptionId, offeringId: choice.changeToOffering.id });
  const changeToOffering = details ? addDetails(choice.changeToOffering, details as Offering) : choice.changeToOffering;
  return (
    <SelectTierPage
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(msisdn)}
      offering={changeToOffering}
      isBusinessSubscription={isBusinessSubscription}
      nextButtonText={useStrings().OrderSubscription.offeringDetails.confirmButtonChange}
      chosenTier={choice.subscriptionServiceOfferingItem}
      gotoNext={(subscriptionServiceOfferingItem) => {
        navigation.setParams({ subscriptionServiceOfferingItem });
        openRoute('ChangeSubscriptionConfirm', {
          ...choice,
          changeToOffering,
          subscriptionId,
          isBusinessSubscription,
          subscriptionServiceOfferingItem,
        });
      }}
    />
  );
}
