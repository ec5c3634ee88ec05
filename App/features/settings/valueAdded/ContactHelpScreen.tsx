import { StyleSheet, View } from 'react-native';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { ContactChatOrPhone, ContactSupportCard, trackContactHelpByPhone } from '@/features/support';
import { ContactPoint } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ExternalLinkButton, useLinkOpener } from '@/ui/controls/links';
import { IconScale } from '@/ui/icons/Icon';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { PageOfTexts } from './PageOfTexts';
import type { ValueAddedScreenProps } from './screens';

/** The ways to the legal aid that comes with some services. */
export function ContactHelpScreen({ navigation }: ValueAddedScreenProps<'ContactHelpScreen'>) {
  const { navBarTitle, title } = useStrings().VAS.tavikTrygg.subscreens.contact;
  const source = useFetchComponentPage('contactHelp');
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={navBarTitle}
      firstTitle={title}
      testID="contactHelp"
      render={() => (
        <PageOfTexts {...source}>
          {(_components, text) => (
            <>
              <Section>
                <SectionContent style={styles.information}>
                  <Body>{text('infoText')}</Body>
                </SectionContent>
              </Section>
              <View style={styles.cards}>
                <ContactChatOrPhone
                  contactPoint={ContactPoint.Help}
                  title={text('phoneTitle')}
                  phoneButtonLabel={text('phoneButtonLabel')}
                  showClosedAlert={false}
                  trackContactByPhone={trackContactHelpByPhone}
                />
                <EmailCard text={text} />
                <SelfServiceCard text={text} />
              </View>
            </>
          )}
        </PageOfTexts>
      )}
    />
  );
}

type CardProps = { text: (id: string) => string };

function EmailCard({ text }: CardProps) {
  const { mailAccessibilityHint } = useStrings().VAS.tavikTrygg.subscreens.contact;
  return (
    <ContactSupportCard title={text('emailTitle')} subtitle={text('emailSubtitle')}>
      <Button
        type={ButtonType.Tertiary}
        fullWidth
        leftIcon="Letter"
        iconScale={IconScale.Small}
        label={text('emailButtonLabel')}
        accessibilityHint={mailAccessibilityHint}
        onPress={useLinkOpener(text('emailAddress'))}
      />
    </ContactSupportCard>
  );
}

const SelfServiceCard = ({ text }: CardProps) => (
  <ContactSupportCard title={text('selfServiceTitle')} subtitle={text('selfServiceSubtitle')}>
    <ExternalLinkButton
      type={ButtonType.Tertiary}
      fullWidth
      label={text('selfServiceButtonLabel')}
      onPress={useLinkOpener(text('selfServiceUrl'))}
    />
  </ContactSupportCard>
);

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  information: { paddingVertical: lg },
  cards: { padding: md },
});
