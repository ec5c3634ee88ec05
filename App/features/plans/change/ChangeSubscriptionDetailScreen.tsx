import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { formatPhoneNumber } from '@/foundation/formatting';
import { getPrice, getSubscriptionOfferingTypeMonthlyCost } from '@/foundation/prices';
import { useGetCustomerQuery } from '@/session/queries/generated/customer';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { usePromise } from '@/session/requests/requestHooks';
import { useIsOtpLogin, useSubscriptionById } from '@/session/store/hooks';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { ChangeSubscriptionDetail } from './ChangeSubscriptionDetail';
import { loadPlanToChangeTo } from './planRequests';
import type { ChangePlanScreens } from './screens';

type Props = NativeStackScreenProps<ChangePlanScreens, 'ChangeSubscriptionDetail'>;

/** A plan that a subscription can be changed to. Without the key, the first one would stay when another is opened. */
export function ChangeSubscriptionDetailScreen(props: Props) {
  const { subscriptionId, changeToOffering, offeringId } = props.route.params;
  return <PlanToChangeTo key={`${subscriptionId} ${changeToOffering?.id ?? offeringId}`} {...props} />;
}

function PlanToChangeTo({ route, navigation }: Props) {
  const { subscriptionId, changeToOffering, extraMetaData, updatedSubscriptionUser, withSimBinding } = route.params;
  const list = useGetV2SubscriptionlistQuery();
  const subscription = useSubscriptionById(subscriptionId);
  const plan = usePromise(() => loadPlanToChangeTo(route.params));
  // Fills `customer` in the store, which belongs to its agreed interface though no screen reads it. Not waited for.
  useGetCustomerQuery(undefined, { skip: useIsOtpLogin() });

  if (subscription && plan.state) {
    const { offering, costs } = plan.state;
    const currentPrice = getSubscriptionOfferingTypeMonthlyCost(costs);
    return (
      <ChangeSubscriptionDetail
        navigation={navigation}
        subscription={subscription}
        offering={offering}
        currentPrice={currentPrice && getPrice(currentPrice, subscription.isBusinessSubscription)}
        extraMetaData={extraMetaData}
        updatedSubscriptionUser={updatedSubscriptionUser}
        withSimBinding={withSimBinding ?? false}
        onSimBindingToggle={(isOn) => navigation.setParams({ withSimBinding: isOn })}
      />
    );
  }
  const isWaiting = plan.busy || (!subscription && list.isFetching);
  const retry = () => {
    if (!subscription) list.refetch();
    return plan.refresh();
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(subscription?.msisdn)}
      secondNavbarTitle={changeToOffering?.name}
      firstTitle={changeToOffering?.name}
      render={() =>
        isWaiting ? (
          <LoaderView />
        ) : (
          <SectionEndpointErrorWithInfoBox error={plan.error ?? list.error} onRetry={retry} />
        )
      }
    />
  );
}
