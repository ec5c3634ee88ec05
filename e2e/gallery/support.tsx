import { View } from 'react-native';
import { Provider } from 'react-redux';
import { CustomerHappinessModalScreen } from '../../App/features/support/feedback/CustomerHappinessModalScreen';
import { FeatureFeedback } from '../../App/features/support/feedback/FeatureFeedback';
import { DataSettingsGuide } from '../../App/features/support/guides/DataSettingsGuide.ios';
import { UpgradeIosForVolteSteps, VolteSetupDescriptionSteps } from '../../App/features/support/guides/steps';
import { store } from '../../App/session/store/store';
import { withSheets } from './sheets';

const FeedbackInScreen = withSheets(() => (
  <View style={{ gap: 48 }}>
    <FeatureFeedback tag="gallery" title="Hvordan var det å bytte eier?" icon="User" iconSize={1.5} />
    <FeatureFeedback tag="gallery" title="Hvordan gikk det med eSIM?" withExitButton />
  </View>
));

export const FeatureFeedbackSection = () => (
  <View style={{ height: 320 }}>
    <FeedbackInScreen />
  </View>
);

export const IphoneGuideSection = () => (
  <>
    <UpgradeIosForVolteSteps />
    <VolteSetupDescriptionSteps />
    <DataSettingsGuide />
  </>
);

const place = { navigation: { addListener: () => () => {}, goBack() {}, isFocused: () => true }, route: {} };

export const HappinessScreen = () => (
  <Provider store={store}>
    <CustomerHappinessModalScreen {...(place as unknown as Parameters<typeof CustomerHappinessModalScreen>[0])} />
  </Provider>
);
