import { StyleSheet, View } from 'react-native';
import type { SubscriptionListItem } from '@/foundation/records';
import { isSubscriptionActive } from '@/foundation/subscriptions';
import { Permission } from '@/foundation/vocabulary';
import { type StringTypes, useStrings } from '@/localization';
import { useIsFullLoginOffered } from '@/session/store/hooks';
import { useIsScreenReaderEnabled } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { FullLoginButton } from '@/ui/boxes/FullLoginButton';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { getCannotChangeReason, getEndNotice } from '../offerings/cannotChangeReason';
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

/** These concern the subscription or its owner, though they come with each plan. Others may concern that plan alone. */
const generalVerdicts: (Permission | undefined)[] = [
  Permission.missingRole,
  Permission.noMoreChangesAllowed,
  Permission.invalidSubscriptionStatus,
  Permission.insufficientRemainingCredit,
];

/**
 * Why the subscription can't be changed, told above the list of plans. The reason against a single plan is left out
 * there: it would pass for one against them all.
 */
export function getRestriction(
  subscription: SubscriptionListItem,
  offerings: readonly Offering[],
  strings: StringTypes,
): string | undefined {
  const refused = getNotChangeableOfferings(offerings);
  const general = refused.find(({ changeInfo }) => generalVerdicts.includes(changeInfo?.canChange));
  if (general) return getCannotChangeReason(subscription, general, strings);
  return refused.length > 0 && refused.length === offerings.length ? strings.ChangeSubscription.error : undefined;
}

function Restriction({
  subscription,
  offerings,
}: {
  subscription: SubscriptionListItem;
  offerings: readonly Offering[];
}) {
  const strings = useStrings();
  const isFullLoginOffered = useIsFullLoginOffered();
  // If the subscription isn't active, or ends, the page says so below. A full login wouldn't change that.
  if (!isSubscriptionActive(subscription) || getEndNotice(subscription, strings.ChangeSubscription)) return null;
  if (isFullLoginOffered) return <FullLoginBox />;
  const restriction = getRestriction(subscription, offerings, strings);
  if (!restriction) return null;
  return <InfoBox testID="cannotChange" text={restriction} />;
}

/** For a customer who came with a one-time code: she may be the owner, who can change the plan after a full login. */
export function FullLoginBox() {
  const { change_subscription_restriction_title, change_subscription_restriction_description } = useStrings().OTP;
  return (
    <InfoBox title={change_subscription_restriction_title} text={change_subscription_restriction_description}>
      <FullLoginButton />
    </InfoBox>
  );
}

const styles = StyleSheet.create({ plan: { marginTop: paddingAndMargin.sm, gap: paddingAndMargin.md } });
