import { View } from 'react-native';
import { ServiceAttributes } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { Body, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { AmountSelector } from '@/ui/controls/AmountSelector';
import { emailEntry, phoneEntry } from '@/ui/forms/entries';
import { type AttributeValue, type SetAttribute, secondsRange } from './attributes';
import { PhoneServiceAttribute } from './PhoneServiceAttribute';
import { ServiceAttributeInput } from './ServiceAttributeInput';

type ServiceAttributeProps = {
  /** The name of the value. One without a field here, such as the PIN of the voicemail, shows nothing. */
  type: string;
  value: AttributeValue;
  setAttribute: SetAttribute;
  voicemailNumber?: string;
};

export function ServiceAttribute({ type, value, setAttribute, voicemailNumber }: ServiceAttributeProps) {
  const texts = useStrings().SettingsDetail;
  const text = String(value ?? '');
  const onChange = (changed: string) => setAttribute(type, changed);

  switch (type) {
    case ServiceAttributes.email:
      return <ServiceAttributeInput {...emailEntry} label={texts.email} value={text} onChange={onChange} />;
    case ServiceAttributes.phone:
      return <PhoneServiceAttribute value={text} onChange={onChange} voicemailNumber={voicemailNumber} />;
    case ServiceAttributes.seconds:
      return <SecondsServiceAttribute amount={Number(value)} onChange={(amount) => setAttribute(type, amount)} />;
    case ServiceAttributes.cpaLimit:
      return (
        <ServiceAttributeInput
          label={texts.cpaLimit}
          value={text}
          onChange={onChange}
          keyboardType="phone-pad"
          maxLength={5000}
        />
      );
    case ServiceAttributes.forwardSmsToSorbel:
      return <ServiceAttributeInput {...phoneEntry} label={texts.forwardSMS} value={text} onChange={onChange} />;
    case ServiceAttributes.ipAddress:
      return (
        <Body>
          {texts.ipAddress} <Label>{text}</Label>
        </Body>
      );
    default:
      return null;
  }
}

type SecondsProps = { amount: number; onChange: (amount: number) => void };

function SecondsServiceAttribute({ amount, onChange }: SecondsProps) {
  const { seconds, secondsPostFix } = useStrings().SettingsDetail;
  const spoken = `${amount} ${seconds}`;
  return (
    <View style={{ gap: paddingAndMargin.md }}>
      <Body>
        <Label>{spoken}</Label> {secondsPostFix}
      </Body>
      <AmountSelector
        {...secondsRange}
        amount={amount}
        updateValue={onChange}
        accessibilityLabel={seconds}
        accessibilityValue={spoken}
      />
    </View>
  );
}
