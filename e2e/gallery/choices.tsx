import { useState } from 'react';
import { View } from 'react-native';
import { Body } from '../../App/ui/base/text';
import { AmountSelector } from '../../App/ui/controls/AmountSelector';
import { ButtonType } from '../../App/ui/controls/Button';
import { StyledPicker } from '../../App/ui/controls/StyledPicker';
import { OrderItemContainer } from '../../App/ui/rows/orderRow';
import { RadioButtonBox, RadioInput } from '../../App/ui/rows/radio';
import { Section } from '../../App/ui/rows/sections';

const order = { buttonType: ButtonType.Secondary, buttonLabel: 'Bestill', allowed: true, onOrder: () => {} };

export const OrderRowsSection = () => (
  <Section>
    <OrderItemContainer {...order} label="Ekstra data 5 GB" price={149} />
    <OrderItemContainer
      {...order}
      label="Fri data med et ganske langt navn"
      description="Surf så mye du vil i hele Norden"
      price={299}
      comparisonPrice={199}
      pricePostFix=" per mnd."
      additionalFee="+ 49 kr i etablering"
    />
    <OrderItemContainer {...order} label="Kan ikke bestilles" price={49.5} allowed={false} />
    <OrderItemContainer
      {...order}
      isCampaign
      label="Fri data"
      price={199}
      priceAfterCampaign={299}
      campaignPeriodMonths={3}
    />
    <View style={{ padding: 24 }}>
      <OrderItemContainer {...order} standalone price={1249} />
    </View>
  </Section>
);

export function ChoicesSection() {
  const [chosen, choose] = useState('plan');
  const choice = (id: string) => ({ isChecked: chosen === id, onPress: () => choose(id) });
  const { isChecked: checked, onPress } = choice('box');
  const [amount, setAmount] = useState(25);
  return (
    <View style={{ gap: 16 }}>
      <RadioInput {...choice('plan')} label="Fri data" labelSuffix="299 kr" />
      <RadioInput {...choice('other')} label="Noe annet">
        <Body dimmed>Med en linje til under etiketten</Body>
      </RadioInput>
      <RadioInput label="Sperret" disabled />
      <RadioInput label="Sperret og valgt" disabled isChecked />
      <RadioInput variant="checkbox" label="Avkryssing" />
      <RadioInput variant="checkbox" label="Avkrysset" isChecked />
      <RadioInput variant="checkbox" label="Sperret" disabled />
      <RadioInput variant="checkbox" label="Sperret og avkrysset" disabled isChecked />
      <RadioButtonBox
        radioButtonLabel="eSIM"
        radioButtonLabelSuffix="0 kr"
        badgeText="Anbefalt"
        smallBadgeText
        description="Du kan ta det i bruk med en gang, uten å vente på posten."
        checked={checked}
        onPress={onPress}
      />
      <RadioButtonBox radioButtonLabel="Vanlig SIM" boldLabelText={false} />
      <AmountSelector
        amount={amount}
        updateValue={setAmount}
        minimumValue={20}
        maximumValue={45}
        step={5}
        accessibilityLabel="Ventetid"
        accessibilityValue={`${amount} sekunder`}
      />
      <StyledPicker
        accessibilityLabel="Grense"
        items={[20, 25, 30, 35, 40, 45].map((value) => ({ label: `${value} kr`, value }))}
        selectedValue={amount}
        onValueChange={setAmount}
      />
    </View>
  );
}
