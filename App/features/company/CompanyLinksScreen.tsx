/*
 * Shows the portal link cards of one company inside the common screen frame, with the company
 * taken from the route.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { CompanyLinksCards } from './CompanyLinksCards';
import type { CompanyScreens } from './screens';

type Props = NativeStackScreenProps<CompanyScreens, 'CompanyLinksScreen'>;

/**
 * The route parameters are spread straight into the cards, so their names must match the props of
 * `CompanyLinksCards`: `customerId` and `customerName`.
 */
export function CompanyLinksScreen({ navigation, route }: Props) {
  const { back_button } = useStrings().CompanyAdmin.voiceLinks;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={back_button}
      titleInContent
      render={() => (
        <View style={{ padding: paddingAndMargin.md }}>
          <CompanyLinksCards {...route.params} />
        </View>
      )}
    />
  );
}
