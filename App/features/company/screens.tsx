/*
 * Defines the parameters of the company routes together with two screens that use them. Both
 * screens take their data from the route, read their title from the translated texts and put their
 * content in the same padded `Cards` box.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useStrings } from '../../localization';
import { paddingAndMargin } from '../../ui/base/tokens';
import { ContentWrapper } from '../../ui/ContentWrapper';
import { ChildCompaniesCard } from './ChildCompaniesCard';
import { CompanyLinksCards } from './CompanyLinksCards';

/**
 * Kept as a type alias: an interface has no implicit index signature, which the navigation
 * library's parameter lists require.
 */
export type CompanyScreens = {
  ChildCompaniesScreen: { customerId: number };
  CompanyLinksScreen: { customerId: number; customerName: string };
};
type Props<Name extends keyof CompanyScreens> = NativeStackScreenProps<CompanyScreens, Name>;

export function ChildCompaniesScreen({ navigation, route }: Props<'ChildCompaniesScreen'>) {
  const { back_button } = useStrings().CompanyAdmin.companies;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={back_button}
      render={() => (
        <Cards>
          <ChildCompaniesCard customerId={route.params.customerId} />
        </Cards>
      )}
    />
  );
}

/**
 * Typed by the route name "CompanyLinksScreen", which differs from the name of the function.
 */
export function LinksScreen({ navigation, route }: Props<'CompanyLinksScreen'>) {
  const { back_button } = useStrings().CompanyAdmin.voiceLinks;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={back_button}
      render={() => (
        <Cards>
          <CompanyLinksCards {...route.params} />
        </Cards>
      )}
    />
  );
}

/**
 * Can stand below the screens because it is read only when they render, after the module has been
 * evaluated.
 */
const Cards = ({ children }: { children: ReactNode }) => (
  <View style={{ padding: paddingAndMargin.md }}>{children}</View>
);
