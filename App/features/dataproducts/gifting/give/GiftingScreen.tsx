import type { NavigationProp } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatBytes } from '../../../../foundation/dataAmounts';
import { preventBreakOnWhitespace } from '../../../../foundation/formatting';
import type { SubscriptionListItem } from '../../../../foundation/records';
import { filterValidGiftRecipients, isUnlimitedSubscription } from '../../../../foundation/subscriptions';
import { FontWeight, GiftingContext } from '../../../../foundation/vocabulary';
import { useStrings } from '../../../../localization';
import { useGetV2SubscriptionlistQuery } from '../../../../session/api/generated/subscriptions';
import { useAppSelector } from '../../../../session/store';
import { Body, Heading } from '../../../../ui/base/text';
import { paddingAndMargin } from '../../../../ui/base/tokens';
import { InfoBox, SectionErrorWithInfoBox } from '../../../../ui/infoBox';
import { Section, SectionBorder, SectionContent } from '../../../../ui/sections';
import {
  type WithSubscriptionSelectorProps,
  withSubscriptionSelector,
} from '../../../../ui/sheet/withSubscriptionSelector';
import { SubscriptionScaffold } from '../../../../ui/subscriptionScaffold';
import {
  GiftingFetchContainer,
  GiftingFetchContainerWithHistory,
  type GiftingResponse,
  getGiftableBytes,
} from '../GiftingFetchContainer';
import { GIFTING_MINIMUM_MB, type GiftSuggestion, getDonorName, getSuggestions, notEnoughData } from '../giftingRules';
import { MsisdnSelector } from '../number/MsisdnSelector';
import type { GiftingScreens } from '../screens';
import { SuggestionRow } from './SuggestionRow';
import { type CheckedRecipient, useRecipientChoice } from './useRecipientChoice';

type Navigation = NavigationProp<GiftingScreens>;

function GiftingFromSubscription({
  navigation,
  subscription: donor,
  ...selector
}: Partial<WithSubscriptionSelectorProps> & { navigation: Navigation }) {
  const { Gifting: texts, Errors } = useStrings();
  const choice = useRecipientChoice(donor?.id);
  const [stock, setStock] = useState({ donorId: 0, bytes: 0 });
  const title = isUnlimitedSubscription(donor?.subscriptionType) ? texts.data_sharing : texts.rollover_sharing;
  const Container = donor?.isSubscriptionUser ? GiftingFetchContainerWithHistory : GiftingFetchContainer;

  return (
    <SubscriptionScaffold
      testID="Gifting"
      navigation={navigation}
      title={title}
      subscriptionId={donor?.id}
      selector={selector}
      navBarRender={() =>
        donor && stock.donorId === donor.id && !notEnoughData(stock.bytes) ? (
          <GiftableData donor={donor} bytes={stock.bytes} />
        ) : null
      }
      render={(scrollTo) =>
        donor && (
          <Container
            subscriptionId={donor.id}
            errorMessage={Errors.request_error}
            invalidDonorMessage={texts.invalid_gift_donor}
            onSuccess={(response) => setStock({ donorId: donor.id, bytes: getGiftableBytes(response) })}
          >
            {({ response, refresh }) =>
              notEnoughData(getGiftableBytes(response)) ? (
                <TooLittleData donor={donor} bytes={getGiftableBytes(response)} />
              ) : (
                <RecipientSelection
                  {...{ navigation, donor, response, refresh, choice }}
                  onInputFocus={() => scrollTo(130)}
                />
              )
            }
          </Container>
        )
      }
    />
  );
}

/** Gives data from a subscription to a phone number. */
export const GiftingScreen = withSubscriptionSelector(GiftingFromSubscription);

type StockProps = { donor: SubscriptionListItem; bytes: number };

function GiftableData({ donor, bytes }: StockProps) {
  const strings = useStrings();
  const name = getDonorName(donor, strings);
  return (
    <Body style={styles.giftable}>
      {strings.Gifting.giftable_data(name, formatBytes(bytes), styles.strong, !donor.isSubscriptionUser)}
    </Body>
  );
}

function TooLittleData({ donor, bytes }: StockProps) {
  const strings = useStrings();
  const { GiftingReply, Gifting } = strings;
  const name = getDonorName(donor, strings);
  return (
    <Section>
      <SectionContent style={styles.tooLittle}>
        <Body>
          {GiftingReply.giftable_data(true, name, formatBytes(bytes), styles.strong, !donor.isSubscriptionUser)}
        </Body>
        <InfoBox centered testID="insufficientDataError" text={Gifting.insufficientData(`${GIFTING_MINIMUM_MB} MB`)} />
      </SectionContent>
    </Section>
  );
}

type RecipientSelectionProps = {
  navigation: Navigation;
  donor: SubscriptionListItem;
  response: GiftingResponse;
  refresh: () => Promise<void>;
  choice: ReturnType<typeof useRecipientChoice>;
  onInputFocus: () => void;
};

function RecipientSelection({ navigation, donor, response, refresh, choice, onInputFocus }: RecipientSelectionProps) {
  const { Gifting: texts } = useStrings();
  const { data: subscriptions } = useGetV2SubscriptionlistQuery();
  const howMuchLabel = useAmountQuestion(donor);
  const donorName = getDonorName(donor, useStrings());
  const history = response[2]?.data || [];
  const contacts = useAppSelector(({ userSettings }) => userSettings.giftingContacts);
  const suggestions = getSuggestions(history, filterValidGiftRecipients(subscriptions), donor.msisdn, contacts);

  /** The sheet also tells when the recipient can't be given anything. */
  const confirm = (recipient: CheckedRecipient | undefined) => {
    if (!recipient) return;
    navigation.navigate('GiftingConfirm', {
      donorSubscriptionId: donor.id,
      donorName,
      recipientName: recipient.name ?? '',
      recipientMsisdn: recipient.msisdn,
      recipientSubscriptionId: recipient.subscriptionId,
      howMuchLabel,
      isValid: recipient.isValid,
      giftingChoiceType: recipient.context,
      remainingGiftableData: getGiftableBytes(response),
      onSuccessClose: refresh,
    });
  };
  const { number: msisdn, checking, error } = choice;
  const chooseSuggestion = async ({ receiverMsisdn, username: name, subscriptionId }: GiftSuggestion) =>
    confirm(await choice.choose({ context: GiftingContext.suggestion, msisdn: receiverMsisdn, name, subscriptionId }));

  return (
    <>
      <Section>
        <MsisdnSelector
          testID="msisdnSelector"
          title={texts.to_who}
          subTitle={texts.private_number}
          placeholder={texts.input_placeholder}
          inputValue={msisdn}
          onChangeText={choice.setNumber}
          onInputConfirm={async () => confirm(await choice.choose({ context: GiftingContext.number, msisdn }))}
          onFocus={onInputFocus}
          isInputLoading={checking === GiftingContext.number}
          buttonAccessibilityLabel={texts.button_select_recipient_accessibility_label}
          contactsString={texts.contact_list}
          isContactsLoading={checking === GiftingContext.phonebook}
          onContactSelected={async (contact) => confirm(await choice.chooseContact(contact))}
        />
      </Section>
      {error && <SectionErrorWithInfoBox error={error} />}
      {suggestions.length > 0 && (
        <Section>
          <SectionContent>
            <Heading style={styles.heading}>{texts.suggestedRecivers}</Heading>
            <SectionBorder />
            {suggestions.map((suggestion) => (
              <SuggestionRow key={suggestion.receiverMsisdn} data={suggestion} onPress={chooseSuggestion} />
            ))}
          </SectionContent>
        </Section>
      )}
    </>
  );
}

/** Names the giver unless that is the user. */
function useAmountQuestion(donor: SubscriptionListItem): ReactNode {
  const strings = useStrings();
  const { how_much, includeDonorFor } = strings.GiftingConfirm;
  if (donor.isSubscriptionUser) return how_much;
  return includeDonorFor.how_much(preventBreakOnWhitespace(getDonorName(donor, strings)), styles.donorInQuestion);
}

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  strong: { fontWeight: FontWeight.SemiBold },
  giftable: { marginTop: sm },
  tooLittle: { paddingVertical: lg, gap: lg },
  heading: { marginVertical: lg },
  donorInQuestion: { fontSize: 20, lineHeight: 32, textAlign: 'center', fontWeight: FontWeight.SemiBold },
});
