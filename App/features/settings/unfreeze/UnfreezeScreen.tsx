import { formatPhoneNumber } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { canUnfreezeSubscription, isSubscriptionActive, shouldPresentUnfreezeOption } from '@/foundation/subscriptions';
import { useStrings } from '@/localization';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { useIsInUnfreezeOrder, useSubscriptionById } from '@/session/store/hooks';
import { Body } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { useFrozenNotice } from '@/ui/boxes/useStatusNotice';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { useKeptRecord } from '@/ui/forms/useKeptRecord';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SettingsScreenProps } from '../screens';

/** Asks an owner whether a frozen subscription is to be reopened. */
export function UnfreezeScreen({ navigation, route }: SettingsScreenProps<'UnfreezeScreen'>) {
  const { SubscriptionDetails, UnfreezeScreen: texts } = useStrings();
  const { subscriptionId } = route.params;
  const { isFetching, error, refetch } = useGetV2SubscriptionlistQuery();
  const subscription = useKeptRecord(useSubscriptionById(subscriptionId), subscriptionId);
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={SubscriptionDetails.info.title}
      firstTitle={`${texts.reopen}\n${formatPhoneNumber(subscription?.msisdn)}`}
      render={() => {
        if (subscription) return <Reopening subscription={subscription} />;
        return isFetching ? <Loader /> : <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
      }}
    />
  );
}

type OfSubscription = { subscription: SubscriptionListItem };

function Reopening({ subscription }: OfSubscription) {
  const { Settings, UnfreezeScreen: texts } = useStrings();
  const frozenNotice = useFrozenNotice(subscription);
  const isReopening = useIsInUnfreezeOrder(subscription.id);
  if (isSubscriptionActive(subscription)) return <SectionInfoBox text={texts.isOpen} />;
  // The subscription is being reopened already, or can't be reopened in the app.
  if (isReopening || !shouldPresentUnfreezeOption(subscription)) {
    return <SectionInfoBox text={frozenNotice ?? Settings.not_allowed} />;
  }
  if (canUnfreezeSubscription(subscription)) return <Question subscription={subscription} />;
  return <SectionInfoBox centered text={texts.ownersOnly(subscription.ownername)} />;
}

function Question({ subscription: { id: subscriptionId, msisdn } }: OfSubscription) {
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
