import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { openUrl } from '@/foundation/openUrl';
import { useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { IconScale } from '@/ui/icons/Icon';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { InfoModal } from '@/ui/sheet/InfoModal';
import { PageOfTexts } from './PageOfTexts';
import type { ValueAddedScreenProps } from './screens';
import { ValueAddedServiceId } from './valueAddedService';

const family = { information: 'familyInfoText', address: 'familyUrl' };
const standalone = { information: 'standaloneInfoText', address: 'standaloneUrl' };
const tulva = { information: 'familyInfoText', address: 'tulvaUrl' };

/** Which texts of the page belong to a service. */
function textIdsOf(valueAddedServiceId: string) {
  switch (valueAddedServiceId) {
    case ValueAddedServiceId.TavikTryggFamilie:
      return family;
    case ValueAddedServiceId.TavikTryggStandalone:
      return standalone;
    default:
      return tulva;
  }
}

/** Leads to the policy document of a service. */
export function PolicyContractScreen({ navigation, route }: ValueAddedScreenProps<'PolicyContractScreen'>) {
  const { VAS, Errors } = useStrings();
  const texts = VAS.tavikTrygg.subscreens.policyContract;
  const source = useFetchComponentPage('policyContract');
  const [hasFailed, setHasFailed] = useState(false);
  const { information, address } = textIdsOf(route.params.valueAddedServiceId);
  const open = async (url: string) => setHasFailed(!(await openUrl(url, { counted: false })));

  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={texts.navBarTitle}
      firstTitle={texts.title}
      testID="policyContract"
      render={() => (
        <PageOfTexts {...source}>
          {(_components, text) => (
            <Section>
              <SectionContent style={styles.content}>
                <Body>{text(information)}</Body>
                <Button
                  type={ButtonType.Tertiary}
                  fullWidth
                  leftIcon="Download"
                  iconScale={IconScale.Small}
                  label={text('buttonLabel')}
                  accessibilityHint={texts.buttonAccessibilityHint}
                  onPress={() => open(text(address))}
                />
              </SectionContent>
              <InfoModal
                isVisible={hasFailed}
                title={Errors.link.errorTitle}
                message={Errors.link.errorBrowser}
                onDismiss={() => setHasFailed(false)}
              />
            </Section>
          )}
        </PageOfTexts>
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.lg } });
