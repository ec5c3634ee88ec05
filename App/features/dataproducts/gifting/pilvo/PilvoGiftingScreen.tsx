import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SlothAnimationMemoed } from '@/artwork/SlothAnimationMemoed';
import { BlockContentRenderer, SanityRenderProvider } from '@/cms/editorialText';
import { ThemedSanityImage } from '@/cms/images';
import { formatPhoneNumber } from '@/foundation/formatting';
import { FamilyFeatureType, FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { webPage } from '@/localization/webPage';
import { useAccepted } from '@/session/accepted/useAccepted';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { api } from '@/session/requests/endpoints';
import { EmojiView } from '@/ui/base/EmojiView';
import { Body, Headline5 } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { ErrorMessage, InfoMessage } from '@/ui/boxes/InfoMessage';
import { type Change, useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ExternalLinkButton, useLinkOpener } from '@/ui/controls/links';
import { StatusBadge } from '@/ui/rows/Badge';
import { RadioButtonBox } from '@/ui/rows/radio';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { GiftingScreenProps } from '../screens';
import { getNameAndEmoji, type PilvoCampaign, type PilvoRecipient } from './campaign';

/** Passes on the data that the operator gives away for the holidays. */
export function PilvoGiftingScreen({ navigation }: GiftingScreenProps<'PilvoGiftingScreen'>) {
  const { Navigation, PilvoGifting } = useStrings();
  const { state: campaign, busy, error, refresh } = api.pilvo().useGet<PilvoCampaign>();
  const { value: gifts, accept } = useAccepted('holiday gifts', campaign?.remainingGiftsInBytesList);
  const gift = useGift(() => gifts && accept(gifts.slice(1)));
  const { network, noGiftsLeft } = PilvoGifting.errors;

  const render = () => {
    if (busy) return <LoaderView />;
    if (error) {
      return (
        <ErrorMessage
          graphic={<SlothAnimationMemoed />}
          title={network.title}
          message={network.error}
          onRetry={refresh}
        />
      );
    }
    if (!campaign) return <CampaignIsOver />;
    if (gift.step === 'done' && gift.args) return <Given recipient={gift.args[0]} size={gift.args[1]} />;
    if (gifts?.length) return <Campaign campaign={campaign} gifts={gifts} gift={gift} />;
    return (
      <InfoMessage
        graphic={<SlothAnimationMemoed />}
        title={noGiftsLeft.title}
        message={noGiftsLeft.error}
        withBackButton
        backButtonText={noGiftsLeft.backButton}
      />
    );
  };
  return (
    <ContentWrapper
      testID="PilvoGifting"
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      firstTitle={campaign?.title}
      render={render}
    />
  );
}

function CampaignIsOver() {
  const { title, error, link } = useStrings().PilvoGifting.errors.campaignIsOver;
  const openNewsletter = useLinkOpener(webPage('/nyhetsbrev/'));
  return (
    <InfoMessage graphic={<SlothAnimationMemoed />} title={title} message={error}>
      <ExternalLinkButton type={ButtonType.Secondary} label={link} onPress={openNewsletter} />
    </InfoMessage>
  );
}

type Gift = Change<[recipient: PilvoRecipient, size?: number], unknown>;

function useGift(onGiven: () => unknown): Gift {
  const { PilvoGifting, GiftingConfirm } = useStrings();
  return useChange(
    // When the campaign is read, a 404 means that there is none. A gift that is answered with 404 has failed.
    ({ msisdn }: PilvoRecipient, _size?: number) =>
      api
        .pilvo()
        .withNullOn404(false)
        .POST({ recipientMsisdns: [msisdn] }),
    {
      holds: true,
      unanswered: GiftingConfirm.unanswered,
      describeFailure: () => PilvoGifting.gifted.error,
      doneText: GiftingConfirm.confirm_info,
      onDone: () => {
        onGiven();
        telemetry.trackPerformed({
          featureCategory: FeatureCategory.Family,
          feature: FamilyFeatureType.ActivatedPilvoGift,
        });
      },
    },
  );
}

type CampaignProps = { campaign: PilvoCampaign; gifts: readonly number[]; gift: Gift };

function Campaign({ campaign, gifts, gift }: CampaignProps) {
  const texts = useStrings().PilvoGifting;
  const [recipient, setRecipient] = useState<PilvoRecipient>();
  const { potentialRecipients } = campaign;
  const [size] = gifts;
  return (
    <Section>
      <SectionContent style={styles.campaign}>
        <View style={styles.image}>
          <ThemedSanityImage image={campaign.image} width={156} height={156} />
        </View>
        <Headline5>{campaign.subtitle}</Headline5>
        <SanityRenderProvider>
          <BlockContentRenderer value={campaign.content} />
        </SanityRenderProvider>
        <StatusBadge isActive icon="Gift" text={texts.numGiftsLeft(gifts.length, size)} style={styles.badge} />
        <View>
          <Body bold>{texts.selectSubscription.title}</Body>
          <Body>{texts.selectSubscription.body(size)}</Body>
        </View>
        <RecipientList
          recipients={potentialRecipients ?? []}
          picked={recipient}
          disabled={gift.isSending}
          onPick={setRecipient}
        />
        {gift.error && <InfoBox isOutcome text={gift.error} />}
        <Button
          type={ButtonType.Primary}
          fullWidth
          label={texts.gift.button(size)}
          disabled={!recipient}
          loading={gift.isSending}
          onPress={() => recipient && gift.run(recipient, size)}
        />
      </SectionContent>
    </Section>
  );
}

type RecipientListProps = {
  recipients: readonly PilvoRecipient[];
  picked?: PilvoRecipient;
  disabled: boolean;
  onPick: (recipient: PilvoRecipient) => void;
};

function RecipientList({ recipients, picked, disabled, onPick }: RecipientListProps): ReactNode {
  const { dataLeft } = useStrings().PilvoGifting;
  const { data: settings } = useGetSettingsQuery();
  return recipients.map((recipient) => {
    const { subscriptionName, emoji } = getNameAndEmoji(settings?.subscriptions, recipient);
    return (
      <RadioButtonBox
        key={recipient.msisdn}
        radioButtonLabel={dataLeft(subscriptionName, recipient.totalRemainingData)}
        radioButtonLabelSuffix={<EmojiView content={emoji} style={styles.emoji} />}
        description={formatPhoneNumber(recipient.msisdn)}
        checked={recipient.msisdn === picked?.msisdn}
        disabled={disabled}
        onPress={() => onPick(recipient)}
      />
    );
  });
}

function Given({ recipient, size }: { recipient: PilvoRecipient; size?: number }) {
  const { heading, body, buttonClose } = useStrings().PilvoGifting.gifted;
  const { data: settings } = useGetSettingsQuery();
  const { subscriptionName, emoji } = getNameAndEmoji(settings?.subscriptions, recipient);
  return (
    <InfoMessage
      isOutcome
      graphic={<EmojiView content="👌" aria-hidden style={styles.hand} />}
      title={heading(size, [subscriptionName, emoji].filter(Boolean).join(' '))}
      message={body(subscriptionName)}
      withBackButton
      backButtonText={buttonClose}
    />
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  campaign: { paddingVertical: lg, gap: md },
  image: { alignItems: 'center' },
  badge: { alignSelf: 'flex-start' },
  emoji: { fontSize: 20 },
  hand: { fontSize: 72, lineHeight: 96 },
});
