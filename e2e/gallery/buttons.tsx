import { View } from 'react-native';
import { Button, ButtonList, ButtonType, ExitButton } from '../../App/ui/controls/Button';
import { Loader } from '../../App/ui/controls/Loader';

export function ButtonsSection() {
  return (
    <View style={{ gap: 12 }}>
      {Object.values(ButtonType).map((type) => (
        <View key={type} style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          <Button type={type} label={type} rightIcon="Arrow" />
          <Button type={type} label="disabled" disabled />
          <Button type={type} label="loading" loading />
        </View>
      ))}
      <Button type={ButtonType.Primary} accessibilityLabel="Info" leftIcon="Info" />
      <Button
        type={ButtonType.Secondary}
        fullWidth
        label="A label that is far too long for one line on a phone of ordinary size"
        leftIcon="Done"
      />
      <Button type={ButtonType.Outline} label="One as wide as its label, which is too long for a small phone" />
      <Loader size="large" />
      <ButtonList
        primaryButton={{ label: 'Bestill' }}
        secondaryButton={{ label: 'Endre' }}
        outlineButton={{ label: 'Avbryt bestillingen' }}
      />
      <ExitButton accessibilityLabel="Close" style={{ alignSelf: 'flex-start' }} />
    </View>
  );
}
