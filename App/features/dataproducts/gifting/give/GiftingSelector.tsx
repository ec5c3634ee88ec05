import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { formatBytes, formatBytesToObject } from '@/foundation/dataAmounts';
import { FontWeight, Languages } from '@/foundation/vocabulary';
import { type StringTypes, useLocalized, useStrings } from '@/localization';
import { Body, TextWithStyledFont } from '@/ui/base/text';
import { AmountSelector } from '@/ui/controls/AmountSelector';
import { smallestGift } from '../giftingRules';

type GiftingSelectorProps = {
  recipient: string;
  howMuchLabel: ReactNode;
  /** Bytes. */
  amount: number;
  remainingGiftableData: number;
  onChange: (amount: number) => void;
  disabled: boolean;
};

/** Asks how much data the recipient is to get. */
export function GiftingSelector({
  recipient,
  howMuchLabel,
  amount,
  remainingGiftableData,
  onChange,
  disabled,
}: GiftingSelectorProps) {
  const { how_much, slider_accessibility_value_suffix: unitInWords } = useStrings().GiftingConfirm;
  const language = useLocalized().getLanguage();
  return (
    <>
      <TextWithStyledFont accessibilityRole="header" style={styles.question}>
        {howMuchLabel} <TextWithStyledFont style={styles.recipient}>{recipient}?</TextWithStyledFont>
      </TextWithStyledFont>
      <Body aria-hidden bold style={styles.amount}>
        {formatBytes(amount)}
      </Body>
      <AmountSelector
        amount={amount}
        minimumValue={remainingGiftableData > 0 ? smallestGift : 0}
        maximumValue={remainingGiftableData}
        step={smallestGift}
        updateValue={onChange}
        accessibilityLabel={how_much}
        accessibilityValue={amountInWords(amount, language, unitInWords)}
        disabled={disabled}
      />
    </>
  );
}

export function amountInWords(
  bytes: number,
  language: Languages,
  unitInWords: StringTypes['GiftingConfirm']['slider_accessibility_value_suffix'],
): string {
  const { value, type } = formatBytesToObject(bytes);
  const number = language === Languages.nb ? String(value).replace('.', ',') : String(value);
  return `${number} ${unitInWords(type)}`;
}

const styles = StyleSheet.create({
  question: { fontSize: 20, lineHeight: 32, textAlign: 'center', marginBottom: 40 },
  recipient: { fontWeight: FontWeight.SemiBold },
  amount: { fontSize: 24, lineHeight: 32, textAlign: 'center' },
});
