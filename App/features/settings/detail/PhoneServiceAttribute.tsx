import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { Body, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { phoneEntry } from '@/ui/forms/entries';
import { Icon } from '@/ui/icons/Icon';
import { ServiceAttributeInput } from './ServiceAttributeInput';

type PhoneServiceAttributeProps = { value: string; onChange: (value: string) => void; voicemailNumber?: string };

/** Where calls are forwarded to: the voicemail, if its number is known, or a number of the user's own. */
export function PhoneServiceAttribute({ value, onChange, voicemailNumber }: PhoneServiceAttributeProps) {
  const texts = useStrings().SettingsDetail;
  const [chosen, setChosen] = useState<'voicemail' | 'own'>();
  const target = chosen ?? (value ? (value === voicemailNumber ? 'voicemail' : 'own') : undefined);
  const type = (number: string) => {
    setChosen('own');
    onChange(number);
  };
  const entry = <ServiceAttributeInput {...phoneEntry} label={texts.phone} value={value} onChange={type} />;
  if (!voicemailNumber) return entry;

  const chooseVoicemail = () => {
    setChosen('voicemail');
    onChange(voicemailNumber);
  };
  const chooseOwn = () => {
    if (target === 'voicemail') onChange('');
    setChosen('own');
  };
  return (
    <View role="radiogroup" accessibilityLabel={texts.forwardTo} style={styles.choice}>
      <Label>{texts.forwardTo}</Label>
      <TargetRow
        label={texts.radioButtonVoiceMail(formatPhoneNumber(voicemailNumber))}
        isChosen={target === 'voicemail'}
        onPress={chooseVoicemail}
      />
      <TargetRow label={texts.radioButtonCustomNumber} isChosen={target === 'own'} onPress={chooseOwn} />
      {target === 'own' && entry}
    </View>
  );
}

type TargetRowProps = { label: string; isChosen: boolean; onPress: () => void };

const TargetRow = ({ label, isChosen, onPress }: TargetRowProps) => (
  <AnimatedTapView
    accessibilityRole="radio"
    accessibilityLabel={label}
    accessibilityState={{ checked: isChosen }}
    onPress={onPress}
    style={styles.target}
  >
    <Icon type={isChosen ? 'RadioChecked' : 'RadioUnchecked'} />
    <Body style={styles.label}>{label}</Body>
  </AnimatedTapView>
);

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  choice: { gap: md, marginBottom: sm },
  target: { flexDirection: 'row', alignItems: 'center', gap: sm },
  label: { flexShrink: 1 },
});
