import { formatPhoneNumber } from '../../../foundation/formatting';
import { openRoute } from '../../../foundation/navigation';
import type { SubscriptionListItem } from '../../../foundation/records';
import { canUnfreezeSubscription } from '../../../foundation/subscriptions';
import { useStrings } from '../../../localization';
import { useIsInUnfreezeOrder, useSubscriptionById } from '../../../session/hooks';
import { Button, ButtonType } from '../../../ui/Button';
import { Body } from '../../../ui/base/text';
import { FontWeight, paddingAndMargin } from '../../../ui/base/tokens';
import { ContentWrapper } from '../../../ui/ContentWrapper';
import { SectionInfoBox } from '../../../ui/InfoBox';
import { Section, SectionContent } from '../../../ui/sections';
import type { SettingsScreenProps } from '../screens';

/** Asks an owner whether a frozen subscription is to be reopened. */
export function UnfreezeScreen({ navigation, route }: SettingsScreenProps<'UnfreezeScreen'>) {
  const { SubscriptionDetails, UnfreezeScreen: texts } = useStrings();
  const { subscriptionId } = route.params;
  const subscription = useSubscriptionById(subscriptionId);
  // Once it is open, the owner who has just asked for it must not read that only owners can.
  const isReopening = useIsInUnfreezeOrder(subscriptionId);
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={SubscriptionDetails.info.title}
      firstTitle={`${texts.reopen}\n${formatPhoneNumber(subscription?.msisdn)}`}
      render={() =>
        isReopening ? (
          <SectionInfoBox text={SubscriptionDetails.inactive.in_unfreeze_order} />
        ) : subscription && canUnfreezeSubscription(subscription) ? (
          <Question subscription={subscription} />
        ) : (
          subscription &&
          !subscription.isSubscriptionOwner && (
            <SectionInfoBox centered text={texts.ownersOnly(subscription.ownername)} />
          )
        )
      }
    />
  );
}

function Question({ subscription: { id: subscriptionId, msisdn } }: { subscription: SubscriptionListItem }) {
  const texts = useStrings().UnfreezeScreen;
  return (
    <Section>
      <SectionContent style={{ paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.md }}>
        <Body>{texts.areYouSure(formatPhoneNumber(msisdn), { fontWeight: FontWeight.SemiBold })}</Body>
        <Button
          type={ButtonType.Secondary}
          label={texts.reopen}
          onPress={() => openRoute('UnfreezeConfirmScreen', { subscriptionId })}
          testID="confirm-unfreeze"
        />
      </SectionContent>
    </Section>
  );
}
