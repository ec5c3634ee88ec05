import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { formatPhoneNumber } from '../../../foundation/formatting';
import { getPrice, getSubscriptionOfferingTypeMonthlyCost } from '../../../foundation/prices';
import { useStrings } from '../../../localization';
import { useGetCustomerQuery } from '../../../session/api/generated/customer';
import { useGetV2SubscriptionlistQuery } from '../../../session/api/generated/subscriptions';
import { api } from '../../../session/endpoints';
import { useSubscriptionById } from '../../../session/hooks';
import { usePromise, usePromiseMemo } from '../../../session/requestHooks';
import { LoaderView } from '../../../ui/cards';
import { SectionInfoBox } from '../../../ui/infoBox';
import { ContentWrapper } from '../../../ui/scaffold';
import { ChangeSubscriptionDetail } from './ChangeSubscriptionDetail';
import { fetchSubscriptionOfferingById } from './planRequests';
import type { ChangePlanScreens } from './screens';

type Props = NativeStackScreenProps<ChangePlanScreens, 'ChangeSubscriptionDetail'>;

/** One plan that a subscription can be changed to; another plan starts it afresh. */
export function ChangeSubscriptionDetailScreen(props: Props) {
  const { subscriptionId, changeToOffering, offeringId } = props.route.params;
  return <PlanToChangeTo key={`${subscriptionId} ${changeToOffering?.id ?? offeringId}`} {...props} />;
}

function PlanToChangeTo({ route, navigation }: Props) {
  const { subscriptionId, extraMetaData, updatedSubscriptionUser } = route.params;
  const { Errors } = useStrings();
  const { subscription, isMissing } = useListedSubscription(subscriptionId);
  const costs = usePromise(() => api.costs(subscriptionId).GET());
  const { offering, offeringError } = useOffering(route.params);
  // For whoever goes on to order; this page doesn't wait for it.
  useGetCustomerQuery();

  if (costs.error || offeringError || isMissing) {
    return <ContentWrapper navigation={navigation} render={() => <SectionInfoBox text={Errors.server_error} />} />;
  }
  if (subscription && !costs.isLoading && offering) {
    const price = getSubscriptionOfferingTypeMonthlyCost(costs.state);
    return (
      <ChangeSubscriptionDetail
        navigation={navigation}
        subscription={subscription}
        offering={offering}
        currentPrice={costs.state ? getPrice(price, subscription.isBusinessSubscription) : null}
        extraMetaData={extraMetaData}
        updatedSubscriptionUser={updatedSubscriptionUser}
      />
    );
  }
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(subscription?.msisdn)}
      secondNavbarTitle={offering?.name}
      firstTitle={offering?.name}
      render={() => <LoaderView />}
    />
  );
}

function useListedSubscription(subscriptionId: number) {
  const { data, isError, isFetching } = useGetV2SubscriptionlistQuery();
  const subscription = useSubscriptionById(subscriptionId);
  return { subscription, isMissing: !subscription && !isFetching && Boolean(data || isError) };
}

/** The one that the caller holds, or else the one of the id. */
function useOffering({ subscriptionId, changeToOffering, offeringId }: Props['route']['params']) {
  const { error } = useStrings().ChangeSubscription;
  const [found, offeringError] = usePromiseMemo(async () => {
    if (changeToOffering) return undefined;
    const offering = await fetchSubscriptionOfferingById(subscriptionId, offeringId ?? '');
    if (!offering) throw new Error(error);
    return offering;
  });
  return { offering: changeToOffering ?? found, offeringError };
}
