/*
 * Gathers what the page of one plan needs before it can be drawn: the subscription, its present
 * costs, the offering and the customer. They load side by side, and `PlanToChangeTo` draws one of
 * three things from them: an error, the finished page or a loader. A failure to get the
 * subscription, the costs or the offering wins over whatever else has arrived.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { formatPhoneNumber } from '../../../foundation/formatting';
import { getPrice, getSubscriptionOfferingTypeMonthlyCost } from '../../../foundation/prices';
import { useStrings } from '../../../localization';
import { useGetV2SubscriptionlistQuery } from '../../../session/api/generated/subscriptions';
import { useSubscriptionById } from '../../../session/hooks';
import { usePromiseMemo } from '../../../session/requestHooks';
import { getCustomer } from '../../../session/state/customer';
import { useAppDispatch, useAppSelector } from '../../../session/store';
import { LoaderView } from '../../../ui/cards';
import { SectionInfoBox } from '../../../ui/infoBox';
import { ContentWrapper } from '../../../ui/scaffold';
import { ChangeSubscriptionDetail } from './ChangeSubscriptionDetail';
import { hasCustomerLegalAddress } from './customerAddress';
import { fetchSubscriptionCost, fetchSubscriptionOfferingById } from './planRequests';
import type { ChangePlanScreens } from './screens';

type Props = NativeStackScreenProps<ChangePlanScreens, 'ChangeSubscriptionDetail'>;

/** One plan that a subscription can be changed to; another plan starts it afresh. */
export function ChangeSubscriptionDetailScreen(props: Props) {
  const { subscriptionId, changeToOffering, offeringId } = props.route.params;
  // A new key remounts the component. The loads inside are given no dependencies, so without it
  // they would keep the results of the plan before. An offering in hand goes before a bare id:
  // subscription 12 with offering 34 gives '12 34'.
  return <PlanToChangeTo key={`${subscriptionId} ${changeToOffering?.id ?? offeringId}`} {...props} />;
}

function PlanToChangeTo({ route, navigation }: Props) {
  const { subscriptionId, extraMetaData, updatedSubscriptionUser } = route.params;
  const { Errors } = useStrings();
  const { subscription, isMissing } = useListedSubscription(subscriptionId);
  const [costs, costsError] = usePromiseMemo(() => fetchSubscriptionCost(subscriptionId));
  const { offering, offeringError } = useOffering(route.params);
  const isCustomerReady = useCustomer();

  if (costsError || offeringError || isMissing) {
    return <ContentWrapper navigation={navigation} render={() => <SectionInfoBox text={Errors.server_error} />} />;
  }
  if (subscription && costs && offering && isCustomerReady) {
    const currentPrice = getPrice(getSubscriptionOfferingTypeMonthlyCost(costs), subscription.isBusinessSubscription);
    return (
      <ChangeSubscriptionDetail
        navigation={navigation}
        subscription={subscription}
        offering={offering}
        currentPrice={currentPrice}
        extraMetaData={extraMetaData}
        updatedSubscriptionUser={updatedSubscriptionUser}
      />
    );
  }
  // What has arrived already fills the titles while the rest still loads.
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
  // An absent subscription counts as missing once nothing is being fetched and there is data or an
  // error. During a fetch it may still turn up, so the loader stays.
  return { subscription, isMissing: !subscription && !isFetching && Boolean(data || isError) };
}

/** The one that the caller holds, or else the one of the id. */
function useOffering({ subscriptionId, changeToOffering, offeringId }: Props['route']['params']) {
  const { error } = useStrings().ChangeSubscription;
  const [found, offeringError] = usePromiseMemo(async () => {
    // No request is made for an offering that the caller holds; `found` then stays undefined and
    // isn't needed.
    if (changeToOffering) return undefined;
    const offering = await fetchSubscriptionOfferingById(subscriptionId, offeringId ?? '');
    // Turns an id that isn't on offer into an error; otherwise the page would go on showing its
    // loader.
    if (!offering) throw new Error(error);
    return offering;
  });
  return { offering: changeToOffering ?? found, offeringError };
}

/** A customer whose address is not known yet is loaded first; the change can go on without. */
function useCustomer(): boolean {
  const customer = useAppSelector((state) => state.customer);
  const dispatch = useAppDispatch();
  // The address isn't looked at again after the load: true says that the wait is over, not that an
  // address was found.
  const [isReady] = usePromiseMemo(async () => {
    if (!hasCustomerLegalAddress(customer)) await dispatch(getCustomer());
    return true;
  });
  return Boolean(isReady);
}
