import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { OfferingList, trackChangeSubscriptionImpression } from '@/features/plans';
import { formatBytes } from '@/foundation/dataAmounts';
import { failureText } from '@/foundation/failureText';
import { openRoute } from '@/foundation/navigation';
import { getPrice } from '@/foundation/prices';
import type { SubscriptionListItem } from '@/foundation/records';
import { isMbbSubscription, isThrottled, isUnlimitedSubscription } from '@/foundation/subscriptions';
import { Permission } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { TopUp } from '@/session/queries/generated/subscriptions';
import { useFreshData } from '@/session/requests/useFreshData';
import { Body, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { ErrorMessage, InfoMessage } from '@/ui/boxes/InfoMessage';
import { ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { Illustration } from '@/ui/icons/Illustration';
import { OrderItemContainer } from '@/ui/rows/orderRow';
import { Section, SectionBorder, SectionContent } from '@/ui/rows/sections';
import type { OfSubscription } from '@/ui/screen/SubscriptionScaffold';
import { withSubscriptionSelector } from '@/ui/sheet/withSubscriptionSelector';
import { ProductScreen } from '../ProductScreen';
import { PurchaseRefusal } from '../PurchaseRefusal';
import { trackTopUpsImpression } from '../tracking';
import { loadPlans, loadTopUps, type PlanSuggestion } from './loadTopUps';

type SubscriptionProps = { subscription: SubscriptionListItem };

/** Extra data for the period, to be bought once. */
export const TopUpsScreen = withSubscriptionSelector((props: OfSubscription) => {
  const { subscription } = props;
  const { title, title_mbb } = useStrings().TopUps;
  return (
    <ProductScreen
      {...props}
      title={subscription && isMbbSubscription(subscription) ? title_mbb : title}
      navBarRender={() =>
        subscription && (
          <View style={styles.dataLeft}>
            <DataLeft subscription={subscription} />
          </View>
        )
      }
    >
      {(chosen) => <TopUps subscription={chosen} />}
    </ProductScreen>
  );
});

function DataLeft({ subscription }: SubscriptionProps) {
  const { subTitle, subTitleUnlimited } = useStrings().TopUps;
  if (subscription.dataLookupFailed) return null;
  if (isUnlimitedSubscription(subscription.subscriptionType)) {
    return isThrottled(subscription) ? <Body>{subTitleUnlimited}</Body> : null;
  }
  return <Body>{subTitle(formatBytes(subscription.totalRemainingData), { fontWeight: FontWeight.SemiBold })}</Body>;
}

function TopUps({ subscription }: SubscriptionProps) {
  const { none_available } = useStrings().TopUps;
  const topUps = useFreshData(subscription, loadTopUps);
  const suggestion = useFreshData(subscription, loadPlans);
  const hasPlans = Boolean(suggestion.data?.plans.length);
  const isLoading = topUps.isLoading || (!topUps.data?.length && suggestion.isLoading);
  const showsPlans = hasPlans && !isLoading;
  useEffect(() => {
    if (showsPlans) trackChangeSubscriptionImpression();
  }, [showsPlans]);
  useEffect(() => {
    if (!isLoading) trackTopUpsImpression();
  }, [isLoading]);

  const retryAll = () => Promise.all([topUps.refetch(), suggestion.refetch()]);
  if (isLoading) return <Loader size="large" />;
  if (!topUps.data?.length && !hasPlans) {
    return topUps.error ? (
      <ErrorMessage withBackButton message={failureText(topUps.error)} onRetry={retryAll} />
    ) : (
      <InfoMessage withBackButton graphic={<Illustration type="Waiting" />} message={none_available} />
    );
  }
  return (
    <>
      {topUps.error && <SectionEndpointErrorWithInfoBox error={topUps.error} onRetry={topUps.refetch} />}
      {topUps.data && <TopUpList subscription={subscription} topUps={topUps.data} />}
      {suggestion.data && hasPlans && <SuggestedPlans subscription={subscription} suggestion={suggestion.data} />}
    </>
  );
}

type TopUpListProps = SubscriptionProps & { topUps: TopUp[] };

function TopUpList({ subscription, topUps }: TopUpListProps) {
  if (!topUps.length) return null;
  return (
    <>
      <Restriction subscription={subscription} topUps={topUps} />
      <Section>
        {topUps.map((topUp) => (
          <TopUpRow key={topUp.id} subscription={subscription} topUp={topUp} />
        ))}
      </Section>
    </>
  );
}

/** Explains the first one that can't be bought; the others may still be for sale. */
function Restriction({ subscription, topUps }: TopUpListProps) {
  const refused = topUps.find(({ canOrder }) => canOrder !== Permission.allowed);
  if (!refused) return null;
  return (
    <>
      <PurchaseRefusal about="top_ups" subscription={subscription} verdict={refused.canOrder} />
      <SectionBorder />
    </>
  );
}

function TopUpRow({ subscription, topUp }: SubscriptionProps & { topUp: TopUp }) {
  const { buy_button_label } = useStrings().TopUps;
  const { id: subscriptionId, isBusinessSubscription } = subscription;
  const order = () =>
    openRoute('Subscription.Detail.ConfirmTopUp', {
      topUp,
      subscriptionId,
      isBusinessSubscription,
      isMbbSubscription: isMbbSubscription(subscription),
    });
  return (
    <OrderItemContainer
      label={topUp.name}
      price={getPrice(topUp.initialFee, isBusinessSubscription)}
      buttonType={ButtonType.Secondary}
      buttonLabel={buy_button_label}
      allowed={topUp.canOrder === Permission.allowed}
      onOrder={order}
      testID={String(topUp.id)}
    />
  );
}

function SuggestedPlans({ subscription, suggestion }: SubscriptionProps & { suggestion: PlanSuggestion }) {
  const texts = useStrings().ChangeSubscription;
  const { id: subscriptionId, name, isBusinessSubscription } = subscription;
  const { plans, planPrice } = suggestion;
  return (
    <>
      <Section seperator={false}>
        <SectionContent style={styles.suggestion}>
          <Title>{texts.title}</Title>
          <Body>{texts.upgrade_subscription}</Body>
          {planPrice
            ? texts.current_subscription_with_cost(name, getPrice(planPrice, isBusinessSubscription))
            : texts.current_subscription(name)}
        </SectionContent>
      </Section>
      <SectionBorder />
      <Section>
        <SectionContent>
          <OfferingList
            offerings={plans}
            currentSubscription={subscription}
            offeringSelected={(changeToOffering) =>
              openRoute('ChangeSubscriptionDetail', { subscriptionId, changeToOffering })
            }
          />
        </SectionContent>
      </Section>
    </>
  );
}

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  dataLeft: { marginTop: sm },
  suggestion: { paddingVertical: lg, gap: sm },
});
