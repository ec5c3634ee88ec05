import { StyleSheet } from 'react-native';
import { Permission } from '@/foundation/vocabulary';
import { useStrings, useTranslate } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ExternalLinkButton, useLinkOpener } from '@/ui/controls/links';
import { LinkButtonList } from '@/ui/rows/navigationRow';
import { Section, SectionContent } from '@/ui/rows/sections';
import { HelpRows, VasDescriptionWithDisclaimer, type VasDetailsProps, VasHeader } from './detailParts';
import { useKnownAddOns } from './useKnownAddOns';
import { isActivatedByCustomerCare } from './valueAddedService';

type Props = VasDetailsProps & { handleOrder: () => void };

/** The security product and the removal of personal data from the web. */
export function TavikTryggDetails({ vas, enrichment, content, replacementMap, navigation, handleOrder }: Props) {
  const translate = useTranslate();
  const { activating, deactivating } = useStrings().Settings;
  const { isPending } = useKnownAddOns().know(vas);
  return (
    <Section>
      <SectionContent style={styles.content}>
        <VasHeader vas={vas} content={content} replacementMap={replacementMap} />
        <VasDescriptionWithDisclaimer content={content} replacementMap={replacementMap} />
        {isPending ? (
          <InfoBox text={vas.isActive ? deactivating : activating} />
        ) : !vas.isActive && isActivatedByCustomerCare(vas) ? (
          <ReactivationButton />
        ) : (
          <Button
            type={ButtonType.Secondary}
            label={translate(content.buttonLabel)}
            disabled={vas.canOrderOrCancel !== Permission.allowed}
            onPress={handleOrder}
            testID="orderVas"
          />
        )}
      </SectionContent>
      <LinkButtonList buttons={enrichment.buttonList?.list} />
      {vas.isActive && <HelpRows vas={vas} navigation={navigation} />}
    </Section>
  );
}

function ReactivationButton() {
  const { tavikFamilieReactivationButtonText, tavikFamilieContactForReactivationUrl } = useStrings().VAS.tavikTrygg;
  return (
    <ExternalLinkButton
      type={ButtonType.Tertiary}
      fullWidth
      label={tavikFamilieReactivationButtonText}
      onPress={useLinkOpener(tavikFamilieContactForReactivationUrl)}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.lg } });
