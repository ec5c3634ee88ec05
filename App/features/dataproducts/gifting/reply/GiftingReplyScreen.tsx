import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Event, eventTracker } from '@/foundation/analytics';
import { formatBytes } from '@/foundation/dataAmounts';
import type { SubscriptionListItem } from '@/foundation/records';
import { findSubscriptionByMsisdn } from '@/foundation/subscriptions';
import { FontWeight, GiftingContext } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { useEmojiFromUserSettings } from '@/session/store/hooks';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { isValidNorwegianMobileNumber } from '@/ui/forms/rules';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { GiftingFetchContainer, getGiftableBytes } from '../GiftingFetchContainer';
import { canReceiveGift } from '../giftChecks';
import { GIFTING_MINIMUM_MB, getDonorName, notEnoughData } from '../giftingRules';
import type { GiftingScreenProps } from '../screens';
import { useCheck } from '../useCheck';
import { useSubscriptionInTelemetry } from '../useSubscriptionInTelemetry';

type Navigation = GiftingScreenProps<'GiftingReply'>['navigation'];

/** Anybody can write a link to this page: nothing but valid phone numbers is taken from it. */
const readMsisdn = (value: unknown): string | undefined =>
  typeof value === 'string' && isValidNorwegianMobileNumber(value) ? value : undefined;

/** Answers somebody who has asked for data in an SMS. */
export function GiftingReplyScreen({ navigation, route }: GiftingScreenProps<'GiftingReply'>) {
  const { GiftingReply, Gifting, GiftingConfirm } = useStrings();
  const { data: subscriptions, isError, error, refetch } = useGetV2SubscriptionlistQuery();
  const requesterMsisdn = readMsisdn(route.params?.requesterMsisdn);
  const donorMsisdn = readMsisdn(route.params?.donorMsisdn);
  const donor = donorMsisdn ? findSubscriptionByMsisdn(subscriptions, donorMsisdn) : undefined;
  const emoji = useEmojiFromUserSettings(donor?.id);
  useSubscriptionInTelemetry(donor?.id);
  useEffect(() => {
    eventTracker.track(Event.GiftingReplyStarted);
  }, []);

  const render = () => {
    if (!subscriptions) {
      return isError ? <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} /> : <Loader size="large" />;
    }
    if (!donor) return <SectionInfoBox text={Gifting.invalid_donor_link} />;
    if (!requesterMsisdn) return <SectionInfoBox text={GiftingConfirm.invalid_number} />;
    const requester = findSubscriptionByMsisdn(subscriptions, requesterMsisdn);
    return (
      <GiftingFetchContainer subscriptionId={donor.id}>
        {(response) => (
          <Reply {...{ navigation, donor, requester, requesterMsisdn, bytes: getGiftableBytes(response) }} />
        )}
      </GiftingFetchContainer>
    );
  };
  return (
    <ContentWrapper
      testID="GiftingReply"
      navigation={navigation}
      firstNavbarTitle={donor?.username}
      firstTitle={GiftingReply.navHeader}
      emoji={emoji}
      render={render}
    />
  );
}

type ReplyProps = {
  navigation: Navigation;
  donor: SubscriptionListItem;
  /** Set if the request comes from another of the user's own subscriptions. */
  requester?: SubscriptionListItem;
  requesterMsisdn: string;
  bytes: number;
};

function Reply({ navigation, donor, requester, requesterMsisdn, bytes }: ReplyProps) {
  const strings = useStrings();
  const { GiftingReply: texts, Gifting, GiftingConfirm } = strings;
  const isTooLittle = notEnoughData(bytes);
  const donorName = getDonorName(donor, strings);

  const canReceive = (msisdn: string) => canReceiveGift({ msisdn });
  const { asked, error, check } = useCheck(canReceive, (isValid, recipientMsisdn) =>
    navigation.navigate('GiftingConfirm', {
      howMuchLabel: GiftingConfirm.includeDonorFor.how_much(donor.username || donorName),
      isValid,
      donorName,
      donorSubscriptionId: donor.id,
      giftingChoiceType: GiftingContext.requestReply,
      remainingGiftableData: bytes,
      recipientName: requester?.username,
      recipientSubscriptionId: requester?.id,
      recipientMsisdn,
    }),
  );
  return (
    <Section>
      <SectionContent style={styles.reply}>
        <Title style={styles.title}>{texts.title(requester?.username || requesterMsisdn)}</Title>
        {isTooLittle ? (
          <InfoBox centered text={Gifting.insufficientData(`${GIFTING_MINIMUM_MB} MB`)} />
        ) : (
          <Body>{texts.giftable_data(donorName, formatBytes(bytes), styles.strong, !donor.isSubscriptionUser)}</Body>
        )}
        {error && <InfoBox isOutcome centered text={error} />}
        {!isTooLittle && (
          <View style={styles.buttons}>
            <Button type={ButtonType.Outline} label={texts.declineButton} onPress={() => navigation.goBack()} />
            <Button
              type={ButtonType.Secondary}
              label={asked ? texts.buttonLoading : texts.button}
              loading={Boolean(asked)}
              onPress={() => check(requesterMsisdn)}
            />
          </View>
        )}
      </SectionContent>
    </Section>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  reply: { paddingVertical: lg, gap: lg },
  title: { fontSize: 18 },
  strong: { fontWeight: FontWeight.SemiBold },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: md },
});
