import { formatPhoneNumber } from '../../../foundation/formatting';
import { openRoute } from '../../../foundation/navigation';
import type { SubscriptionListItem } from '../../../foundation/records';
import { canUnfreezeSubscription, getIsInUnfreezeOrder } from '../../../foundation/subscriptions';
import { useStrings } from '../../../localization';
import { useSubscriptionById } from '../../../session/hooks';
import { useAppSelector } from '../../../session/store';
import { Body } from '../../../ui/base/text';
import { FontWeight, paddingAndMargin } from '../../../ui/base/tokens';
import { SectionInfoBox } from '../../../ui/infoBox';
import { Button, ButtonType } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionContent } from '../../../ui/sections';
import type { SettingsScreenProps } from '../screens';

/** Asks an owner whether a frozen subscription is to be reopened. */
export function UnfreezeScreen({ navigation, route }: SettingsScreenProps<'UnfreezeScreen'>) {
  const { SubscriptionDetails, UnfreezeScreen: texts } = useStrings();
  const subscription = useSubscriptionById(route.params.subscriptionId);
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={SubscriptionDetails.info.title}
      firstTitle={`${texts.reopen}\n${formatPhoneNumber(subscription?.msisdn)}`}
      render={() =>
        subscription && canUnfreezeSubscription(subscription) ? (
          <Question subscription={subscription} />
        ) : (
          <SectionInfoBox centered text={texts.ownersOnly(subscription?.ownername)} />
        )
      }
    />
  );
}

function Question({ subscription: { id: subscriptionId, msisdn } }: { subscription: SubscriptionListItem }) {
  'use no memo'; // The clock decides, too.
  const { UnfreezeScreen: texts, SubscriptionDetails } = useStrings();
  const orders = useAppSelector(({ subscriptionList }) => subscriptionList.unfreezeOrders);
  if (getIsInUnfreezeOrder(orders, subscriptionId)) {
    return <SectionInfoBox text={SubscriptionDetails.inactive.in_unfreeze_order} />;
  }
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
