import { View } from 'react-native';
import { VarededuMood } from '../../App/foundation/vocabulary';
import { ActionButtonsSection } from '../../App/ui/boxes/ActionButtonsSection';

export const ResultScreen = () => (
  <View style={{ flex: 1 }}>
    <ActionButtonsSection
      varededuMood={VarededuMood.Grinning}
      heading="Bestillingen er mottatt"
      body="Du får en SMS når alt er klart."
      errorMessage="Vi fikk ikke sendt kvitteringen"
      primaryButton={{ text: 'Ferdig' }}
      outlineButton={{ text: 'Se ordren', rightIcon: 'Arrow' }}
    />
  </View>
);
