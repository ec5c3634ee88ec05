import { StyleSheet, View } from 'react-native';
import type { SubscriptionListItem } from '../../../foundation/records';
import { isSubscriptionActive } from '../../../foundation/subscriptions';
import { Permission } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import { useIsFullLoginOffered } from '../../../session/hooks';
import { useIsScreenReaderEnabled } from '../../../ui/base/appearance';
import { Body } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { FullLoginButton } from '../../../ui/FullLoginButton';
import { InfoBox } from '../../../ui/InfoBox';
import { getCannotChangeReason } from '../offerings/cannotChangeReason';
import type { Offering } from '../offerings/offering';
import { getNotChangeableOfferings } from '../offerings/offeringOrder';
import type { PlanChoice } from './planRequests';

type CurrentPlanProps = { subscription: SubscriptionListItem; choice?: PlanChoice };

/** What the subscription has now, and what stands in the way of a change. */
export const CurrentPlan = ({ subscription, choice }: CurrentPlanProps) => (
  <View style={styles.plan}>
    <PlanSentence subscription={subscription} choice={choice} />
    <Restriction subscription={subscription} offerings={choice?.allOfferings ?? []} />
  </View>
);

function PlanSentence({ subscription: { name }, choice }: CurrentPlanProps) {
  const texts = useStrings().ChangeSubscription;
  const isScreenReaderOn = useIsScreenReaderEnabled();
  const price = choice?.currentPrice ?? undefined;
  if (price === undefined) return texts.current_subscription(name);
  return (
    <Body>
      {texts.current_subscription_with_cost(name, price)}
      <Body bold>{isScreenReaderOn ? texts.accessible_post_price : texts.post_price}</Body>
    </Body>
  );
}

/** Verdicts on the subscription or its owner, whichever plan they come with. The others speak of one plan alone. */
const generalVerdicts: (Permission | undefined)[] = [
  Permission.missingRole,
  Permission.noMoreChangesAllowed,
  Permission.invalidSubscriptionStatus,
  Permission.insufficientRemainingCredit,
];

/** The offering to explain above the list, since its verdict concerns more than itself. */
export function findRestriction(offerings: readonly Offering[]): Offering | undefined {
  const refused = getNotChangeableOfferings(offerings);
  const general = refused.find(({ changeInfo }) => generalVerdicts.includes(changeInfo?.canChange));
  return general ?? (refused.length === offerings.length ? refused[0] : undefined);
}

function Restriction({
  subscription,
  offerings,
}: {
  subscription: SubscriptionListItem;
  offerings: readonly Offering[];
}) {
  const { OTP, ChangeSubscription } = useStrings();
  if (useIsFullLoginOffered()) {
    return (
      <InfoBox title={OTP.change_subscription_restriction_title} text={OTP.change_subscription_restriction_description}>
        <FullLoginButton />
      </InfoBox>
    );
  }
  const refused = findRestriction(offerings);
  // What stands below tells of a subscription that is not active.
  if (!refused || !isSubscriptionActive(subscription)) return null;
  return <InfoBox testID="cannotChange" text={getCannotChangeReason(subscription, refused, ChangeSubscription)} />;
}

const styles = StyleSheet.create({ plan: { marginTop: paddingAndMargin.sm, gap: paddingAndMargin.md } });
