import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber, getFirstName } from '@/foundation/formatting';
import type { SubscriptionListItem } from '@/foundation/records';
import { useNow } from '@/foundation/useNow';
import { useStrings } from '@/localization';
import type { VoiceWhitelist } from '@/session/queries/generated/settings';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { Section, SectionContent, SectionHeader } from '@/ui/rows/sections';
import { getNextMonthName, getWhitelistedNumbers, type VoiceWhitelistEntry } from './allowedNumbers';
import { NobodyToCall } from './NobodyToCall';
import { openAllowedNumber } from './openAllowedNumber';
import { PhoneContactChoice } from './PhoneContactChoice';
import { useAllowedNumbers, useNamedNumber } from './useAllowedNumbers';

type AllowedNumberListProps = {
  subscription: SubscriptionListItem;
  voiceWhitelist: VoiceWhitelist;
};

/** Whom a child can call, for the parent together with how often that can be changed. */
export function AllowedNumberList({ subscription, voiceWhitelist }: AllowedNumberListProps) {
  const { PhoneAllowedCard, TavikJunior } = useStrings();
  const { id: subscriptionId, msisdn, username, ownername, isSubscriptionOwner } = subscription;
  const allowed = useAllowedNumbers(subscriptionId, voiceWhitelist);
  const entries = getWhitelistedNumbers(PhoneAllowedCard.empty_slot, allowed.entries, subscription);
  if (!entries.length) {
    return (
      <View style={styles.notice}>
        <NobodyToCall ownername={ownername} />
      </View>
    );
  }
  return (
    <Section>
      {isSubscriptionOwner && (
        <SectionContent style={styles.intro}>
          <SectionHeader heading={TavikJunior.owner.whitelist.header} />
          <View style={styles.paragraphs}>
            <NumberOfChanges
              remaining={allowed.changesLeft}
              total={voiceWhitelist.totalNumberOfAllowedChangesPerMonth}
              childFirstName={getFirstName(username) || formatPhoneNumber(msisdn)}
            />
          </View>
        </SectionContent>
      )}
      {entries.map((entry, index) => (
        <AllowedNumber key={index} {...{ entry, subscriptionId, voiceWhitelist }} testID={`allowedNumber_${index}`} />
      ))}
    </Section>
  );
}

type AllowedNumberProps = {
  entry: VoiceWhitelistEntry;
  subscriptionId: number;
  voiceWhitelist: VoiceWhitelist;
  testID: string;
};

function AllowedNumber({ entry, subscriptionId, voiceWhitelist, testID }: AllowedNumberProps) {
  const { empty_slot } = useStrings().PhoneAllowedCard;
  const named = useNamedNumber(subscriptionId, entry);
  return (
    <TapNavigationButton
      accessibilityLabel={[named.emoji, named.nickname, formatPhoneNumber(named.msisdn)].filter(Boolean).join(' ')}
      onPress={() => openAllowedNumber(named, { subscriptionId, voiceWhitelist })}
      testID={testID}
    >
      <PhoneContactChoice {...named} emptySlot={empty_slot} renderType="row" />
    </TapNavigationButton>
  );
}

type NumberOfChangesProps = { remaining: number; total: number; childFirstName: string };

function NumberOfChanges({ remaining, total, childFirstName }: NumberOfChangesProps) {
  const { intro, emoji_and_name, change_log } = useStrings().TavikJunior.owner.whitelist;
  const now = useNow();
  if (remaining > 2) {
    return (
      <>
        {intro(childFirstName, total)}
        <Body>{emoji_and_name}</Body>
      </>
    );
  }
  if (remaining > 0) {
    return (
      <Body>
        {change_log.changes_left(remaining)} {emoji_and_name}
      </Body>
    );
  }
  return <Body>{change_log.no_more_changes(getNextMonthName(now), total)}</Body>;
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  notice: { paddingHorizontal: md, paddingTop: md },
  intro: { paddingBottom: lg },
  paragraphs: { gap: md },
});
