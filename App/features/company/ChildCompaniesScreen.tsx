/*
 * Wraps the card of child companies in the common screen frame, handing it the customer id from
 * the route and taking the navigation bar title from the translated texts.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { ChildCompaniesCard } from './ChildCompaniesCard';
import type { CompanyScreens } from './screens';

/**
 * Ties the props to the route's entry in `CompanyScreens`, so a changed parameter there shows up
 * as a type error here.
 */
type Props = NativeStackScreenProps<CompanyScreens, 'ChildCompaniesScreen'>;

export function ChildCompaniesScreen({ navigation, route }: Props) {
  const { back_button } = useStrings().CompanyAdmin.companies;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={back_button}
      titleInContent
      render={() => (
        <View style={{ padding: paddingAndMargin.md }}>
          <ChildCompaniesCard customerId={route.params.customerId} />
        </View>
      )}
    />
  );
}
