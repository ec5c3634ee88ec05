import { StyleSheet, View } from 'react-native';
import { type StringTypes, useStrings } from '@/localization';
import type { ConsentRecord } from '@/session/queries/generated/consents';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { RadioInput } from '@/ui/rows/radio';
import { Section, SectionContent } from '@/ui/rows/sections';
import { MarkdownBody } from '@/ui/text/MarkdownBody';
import { answerItem, type Channel, type ConsentKind, channelsOf, toggleChannel } from './consents';

type ConsentItemProps = {
  kind: ConsentKind;
  item: ConsentRecord;
  isSaving: boolean;
  onChange: (item: ConsentRecord) => void;
};

const getTexts = (kind: ConsentKind, { Consents, Reservations }: StringTypes) =>
  kind === 'consent'
    ? { ...Consents, some: '', question: Consents.receivePreference }
    : { ...Reservations, question: Reservations.reserveAgainstChannels };

/** One thing that the customer can say yes or no to, and by which channels. */
export function ConsentItem({ kind, item, isSaving, onChange }: ConsentItemProps) {
  const texts = getTexts(kind, useStrings());
  const channelNames: Record<Channel, string> = {
    sendEmail: texts.email,
    sendSms: texts.sms,
    sendSoMe: texts.some,
  };
  const idSuffix = `${kind === 'consent' ? 'Consent' : 'Reservation'}${item.id}`;
  const answer = (agree: boolean) => onChange(answerItem(kind, item, agree));
  return (
    <Section>
      <SectionContent style={styles.content}>
        <Body bold>{item.heading}</Body>
        <MarkdownBody>{item.displayName}</MarkdownBody>
        <View role="radiogroup" aria-label={item.heading} style={styles.choices}>
          <RadioInput
            label={texts.confirmButton}
            isChecked={item.agree === true}
            disabled={isSaving}
            onPress={() => answer(true)}
            testID={`confirm${idSuffix}`}
          />
          <RadioInput
            label={texts.declineButton}
            isChecked={item.agree === false}
            disabled={isSaving}
            onPress={() => answer(false)}
            testID={`decline${idSuffix}`}
          />
        </View>
        <Body bold style={styles.question}>
          {texts.question}
        </Body>
        <View role="group" aria-label={texts.question} style={styles.choices}>
          {channelsOf[kind].map((channel) => (
            <RadioInput
              key={channel}
              variant="checkbox"
              label={channelNames[channel]}
              isChecked={Boolean(item[channel])}
              disabled={isSaving}
              onPress={() => onChange(toggleChannel(kind, item, channel))}
              testID={`${channel}${item.id}`}
            />
          ))}
        </View>
      </SectionContent>
    </Section>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg, gap: md },
  choices: { gap: md },
  question: { marginTop: sm },
});
