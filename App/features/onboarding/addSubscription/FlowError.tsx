import { View } from 'react-native';
import { Body } from '../../../ui/base/text';

/** Why the last request of the flow failed; spoken as soon as it shows. */
export const FlowError = ({ text }: { text?: string | null }) => (
  <View accessibilityLiveRegion="polite">
    {text ? (
      <Body error testID="errorMessage">
        {text}
      </Body>
    ) : null}
  </View>
);
