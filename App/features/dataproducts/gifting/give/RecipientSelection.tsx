import type { NavigationProp } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { preventBreakOnWhitespace } from '@/foundation/formatting';
import type { SubscriptionListItem } from '@/foundation/records';
import { filterValidGiftRecipients } from '@/foundation/subscriptions';
import { FontWeight, GiftingContext } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { useAppSelector } from '@/session/store/store';
import { Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Section, SectionBorder, SectionContent } from '@/ui/rows/sections';
import { type GiftingResponse, getGiftableBytes } from '../GiftingFetchContainer';
import { getDonorName, getSuggestions } from '../giftingRules';
import { MsisdnSelector } from '../number/MsisdnSelector';
import type { GiftingScreens } from '../screens';
import { useCheck } from '../useCheck';
import { checkRecipient } from './recipient';
import { SuggestionRow } from './SuggestionRow';

type RecipientSelectionProps = {
  navigation: NavigationProp<GiftingScreens>;
  donor: SubscriptionListItem;
  response: GiftingResponse;
  msisdn: string;
  onChangeMsisdn: (msisdn: string) => void;
  onInputFocus: () => void;
};

/** Asks whom to give to: a typed number, a contact or somebody suggested. */
export function RecipientSelection({
  navigation,
  donor,
  response,
  msisdn,
  onChangeMsisdn,
  onInputFocus,
}: RecipientSelectionProps) {
  const { Gifting: texts } = useStrings();
  const howMuchLabel = useAmountQuestion(donor);
  const donorName = getDonorName(donor, useStrings());
  const suggestions = useSuggestions(donor, response);

  const { asked, error, check } = useCheck(checkRecipient, (recipient, { context, name, subscriptionId }) => {
    if (recipient.isValid && recipient.msisdn) onChangeMsisdn(recipient.msisdn);
    // The sheet also tells when the recipient can't be given anything.
    navigation.navigate('GiftingConfirm', {
      donorSubscriptionId: donor.id,
      donorName,
      recipientName: name,
      recipientMsisdn: recipient.msisdn,
      recipientSubscriptionId: subscriptionId,
      howMuchLabel,
      isValid: recipient.isValid,
      giftingChoiceType: context,
      remainingGiftableData: getGiftableBytes(response),
    });
  });
  const isChecking = (context: GiftingContext, number = asked?.numbers[0]) =>
    asked?.context === context && asked.numbers[0] === number;

  return (
    <>
      <Section>
        <MsisdnSelector
          testID="msisdnSelector"
          title={texts.to_who}
          subTitle={texts.private_number}
          placeholder={texts.input_placeholder}
          inputValue={msisdn}
          onChangeText={onChangeMsisdn}
          onInputConfirm={() => check({ context: GiftingContext.number, numbers: [msisdn] })}
          onFocus={onInputFocus}
          isInputLoading={isChecking(GiftingContext.number)}
          buttonAccessibilityLabel={texts.button_select_recipient_accessibility_label}
          contactsString={texts.contact_list}
          isContactsLoading={isChecking(GiftingContext.phonebook)}
          onContactSelected={(contact) => check({ context: GiftingContext.phonebook, ...contact })}
        />
      </Section>
      {error && <SectionErrorWithInfoBox isOutcome error={error} />}
      {suggestions.length > 0 && (
        <Section>
          <SectionContent>
            <Heading style={styles.heading}>{texts.suggestedRecivers}</Heading>
            <SectionBorder />
            {suggestions.map((suggestion) => (
              <SuggestionRow
                key={suggestion.receiverMsisdn}
                data={suggestion}
                isLoading={isChecking(GiftingContext.suggestion, suggestion.receiverMsisdn)}
                onPress={({ receiverMsisdn, username, subscriptionId }) =>
                  check({
                    context: GiftingContext.suggestion,
                    numbers: [receiverMsisdn],
                    name: username,
                    subscriptionId,
                  })
                }
              />
            ))}
          </SectionContent>
        </Section>
      )}
    </>
  );
}

function useSuggestions(donor: SubscriptionListItem, [, , history]: GiftingResponse) {
  const { data: subscriptions } = useGetV2SubscriptionlistQuery();
  const contacts = useAppSelector(({ userSettings }) => userSettings.giftingContacts);
  return getSuggestions(history?.data || [], filterValidGiftRecipients(subscriptions), donor.msisdn, contacts);
}

/** Names the giver unless that is the user. */
function useAmountQuestion(donor: SubscriptionListItem): ReactNode {
  const strings = useStrings();
  const { how_much, includeDonorFor } = strings.GiftingConfirm;
  if (donor.isSubscriptionUser) return how_much;
  return includeDonorFor.how_much(preventBreakOnWhitespace(getDonorName(donor, strings)), styles.donorInQuestion);
}

const styles = StyleSheet.create({
  heading: { marginVertical: paddingAndMargin.lg },
  donorInQuestion: { fontSize: 20, lineHeight: 32, textAlign: 'center', fontWeight: FontWeight.SemiBold },
});
