import { StyleSheet } from 'react-native';
import { formatPhoneNumber } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { getPrice } from '@/foundation/prices';
import type { SubscriptionListItem } from '@/foundation/records';
import { isSubscriptionActive } from '@/foundation/subscriptions';
import { useDecisionWait } from '@/foundation/useDecisionWait';
import { Permission, ReadMoreValues, SimBindingToggle } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useGetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsAndOfferingIdQuery } from '@/session/queries/generated/subscriptions';
import { useIsFullLoginOffered } from '@/session/store/hooks';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { InfoBox, SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { useStatusNotice } from '@/ui/boxes/useStatusNotice';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { getCannotChangeReason, getEndNotice } from '../offerings/cannotChangeReason';
import { getHardcodedFeaturesAndLimitations } from '../offerings/features';
import { OfferingDetails } from '../offerings/OfferingDetails';
import type { Offering } from '../offerings/offering';
import { addDetails, getSimBindingOffer, getTieredSubscriptionServiceOffering } from '../offerings/offeringRules';
import { CostChange } from './CostChange';
import { FullLoginBox } from './CurrentPlan';
import type { ChangePlanScreens } from './screens';
import { trackReadMore } from './tracking';
import { useFamilyCheck } from './useFamilyCheck';
import { usePlanOrder } from './usePlanOrder';

type DetailProps = Pick<ChangePlanScreens['ChangeSubscriptionDetail'], 'extraMetaData' | 'updatedSubscriptionUser'> & {
  subscription: SubscriptionListItem;
  offering: Offering;
  /** What the current plan costs a month: for companies, without VAT. Null when that isn't known. */
  currentPrice: number | null;
  withSimBinding: boolean;
  onSimBindingToggle: (isOn: boolean) => void;
};

export function ChangeSubscriptionDetail({
  navigation,
  ...props
}: DetailProps & { navigation: { goBack: () => void } }) {
  const { subscription, offering } = props;
  const {
    data: details,
    error,
    isFetching,
    refetch,
  } = useGetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsAndOfferingIdQuery(
    { subscriptionId: subscription.id, offeringId: offering.id },
    { refetchOnMountOrArgChange: true },
  );
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={formatPhoneNumber(subscription.msisdn)}
      secondNavbarTitle={offering.name}
      firstTitle={offering.name}
      testID="changeSubscriptionDetailScrollView"
      render={() => {
        if (details) return <PlanDetails {...props} details={details as Offering} isFetching={isFetching} />;
        return isFetching ? <LoaderView /> : <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
      }}
    />
  );
}

function PlanDetails({
  subscription,
  offering,
  details,
  isFetching,
  currentPrice,
  withSimBinding,
  onSimBindingToggle,
  ...further
}: DetailProps & { details: Offering; isFetching: boolean }) {
  const strings = useStrings();
  const { confirmButtonContinue, confirmButtonChange } = strings.OrderSubscription.offeringDetails;
  const { id: subscriptionId, isBusinessSubscription, isSubscriptionOwner, customerNumber } = subscription;

  const tieredService = getTieredSubscriptionServiceOffering(details);
  // Ordered as this page describes it. The list of plans may lack the annual agreement, for example.
  const plan = addDetails(offering, details);
  const price = getPrice(plan.price, isBusinessSubscription);
  const isUpgrade = (currentPrice ?? 0) < price;
  // The agreement that was chosen may no longer be offered.
  const agreement = withSimBinding ? getSimBindingOffer(details) : undefined;

  const canOrder = plan.changeInfo?.canChange === Permission.allowed;
  const statusNotice = useStatusNotice(subscription);
  const notice =
    getEndNotice(subscription, strings.ChangeSubscription) ??
    (isSubscriptionActive(subscription) ? undefined : statusNotice);
  const isLoginOffered = useIsFullLoginOffered() && !canOrder && !notice && !isBusinessSubscription;

  const family = useFamilyCheck(
    isSubscriptionOwner
      ? {
          customerNumber,
          fromSubscriptionId: subscriptionId,
          toOfferingId: tieredService?.subscriptionServiceOfferings?.[0]?.id ?? offering.id,
        }
      : undefined,
  );
  const { pending } = usePlanOrder(subscriptionId);
  // The button waits while the details are loaded anew: a renewed agreement may have raised the fee that they name.
  const isFeeAwaited = useDecisionWait(isFetching);
  // The current costs are about to change then, so the new plan isn't compared with them.
  const isChanging = pending !== undefined || subscription.status === 'changePending';
  const mustWait = canOrder && pending === 'renewal';

  const goOn = () => {
    const choice = { ...further, changeToOffering: plan, isUpgrade, withSimBinding: agreement !== undefined };
    if (tieredService) openRoute('ChangeSubscriptionSelectTierScreen', { ...choice, subscription });
    else openRoute('ChangeSubscriptionConfirm', { ...choice, subscriptionId, isBusinessSubscription });
  };
  return (
    <Section>
      <SectionContent style={styles.details}>
        {family.warning && <InfoBox text={family.warning} />}
        <CostChange
          plan={plan}
          price={price - (agreement?.discount ?? 0)}
          currentPrice={isChanging ? null : currentPrice}
        />
        <OfferingDetails
          {...getHardcodedFeaturesAndLimitations(offering, subscription, strings)}
          strings={strings}
          offering={details}
          buttonLabel={tieredService ? confirmButtonContinue : confirmButtonChange}
          canOrder={canOrder && !mustWait}
          isWaiting={family.isAwaited || isFeeAwaited}
          cannotOrderText={
            canOrder || isLoginOffered ? undefined : (notice ?? getCannotChangeReason(subscription, plan, strings))
          }
          selectedSimBindingOption={agreement ? SimBindingToggle.WithSimBinding : SimBindingToggle.WithoutSimBinding}
          onSimBindingToggle={(option) => onSimBindingToggle(option === SimBindingToggle.WithSimBinding)}
          trackReadMore={() => trackReadMore('ChangeSubscriptionDetail', ReadMoreValues.Simbinding)}
          onConfirmPress={goOn}
        >
          {mustWait && <RenewalUnderWay />}
          {isLoginOffered && <FullLoginBox />}
        </OfferingDetails>
      </SectionContent>
    </Section>
  );
}

function RenewalUnderWay() {
  const { rebind, order } = useStrings().SimBinding;
  const { title, info } = rebind.pendingChange;
  return <InfoBox title={title} text={`${info} ${order.success_info}`} />;
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ details: { paddingVertical: lg, gap: md } });
