/*
 * Explains the warning about a breached password in a few paragraphs with a button below them. The
 * number of occurrences comes as a route parameter, so the screen asks for nothing itself and has
 * no loading or failure to show. The button just goes back.
 */
import { StyleSheet } from 'react-native';
import { useStrings } from '@/localization';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { ProfileScreenProps } from '../screens';

/** How a password can be known to be unsafe without being told to anybody. */
export function UnsafePasswordInfoScreen({ navigation, route }: ProfileScreenProps<'UnsafePasswordInfo'>) {
  const texts = useStrings().WelcomeScreen.breached_password_info;
  // `paragraph_3` is called and put in without a `Body`, so unlike the two before it, it has to
  // bring its own text elements.
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={texts.back_navigation_title}
      render={() => (
        <Section fullHeight>
          <SectionContent style={styles.content}>
            <Title>{texts.title}</Title>
            <Body>{texts.paragraph_1(route.params.numberOfOccurrencesInBreaches)}</Body>
            <Body>{texts.paragraph_2}</Body>
            {texts.paragraph_3()}
            <Button type={ButtonType.Secondary} label={texts.button_confirm} onPress={() => navigation.goBack()} />
          </SectionContent>
        </Section>
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.lg } });
