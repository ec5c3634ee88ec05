import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LocalizedRichText } from '@/cms/RichText';
import { type ReplacementMap, replaceSanityVariable, upperFirst } from '@/foundation/formatting';
import { useStrings, useTranslate } from '@/localization';
import { Heading, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { StatusBadge } from '@/ui/rows/Badge';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import type { ValueAddedScreenProps } from './screens';
import { showBadge, type ValueAddedService, type VasContent, type VasEnrichmentView } from './valueAddedService';

/** What the details of every kind of service are given. */
export interface VasDetailsProps {
  vas: ValueAddedService;
  enrichment: VasEnrichmentView;
  /** The enrichment's texts for the state that the service is in. */
  content: VasContent;
  replacementMap: ReplacementMap;
  navigation: ValueAddedScreenProps<'VasDetailScreen'>['navigation'];
}

type PartProps = Pick<VasDetailsProps, 'content' | 'replacementMap'>;

export function VasHeader({ vas, content, replacementMap }: PartProps & Pick<VasDetailsProps, 'vas'>) {
  const translate = useTranslate();
  const { activated } = useStrings().VAS.details;
  return (
    <View>
      <View style={styles.firstLine}>
        <Title style={styles.title}>{translate(content.title)}</Title>
        {showBadge(vas) && <StatusBadge small isActive={vas.isActive} text={activated(vas.isActive)} />}
      </View>
      <Heading>{upperFirst(replaceSanityVariable(translate(content.subtitle), replacementMap))}</Heading>
    </View>
  );
}

export function VasDescriptionWithDisclaimer({
  content: { description, disclaimer },
  replacementMap,
  additionalContent,
}: PartProps & { additionalContent?: ReactNode }) {
  return (
    <View>
      {disclaimer && (
        <InfoBox
          centered
          title={disclaimer.title}
          text={disclaimer.description}
          replacementMap={replacementMap}
          varededuMood={disclaimer.varededuMood}
          type={disclaimer.infoBoxType}
          style={styles.disclaimer}
        />
      )}
      <LocalizedRichText endsTight={!additionalContent} content={description} replacementMap={replacementMap} />
      {additionalContent}
    </View>
  );
}

type HelpNavigation = Pick<ValueAddedScreenProps<'VasDetailScreen' | 'VasOverviewScreen'>['navigation'], 'navigate'>;

/** The ways to legal aid and to the policy that come with the service. */
export function HelpRows({ vas, navigation }: { vas: ValueAddedService; navigation: HelpNavigation }) {
  const { contactHelpButtonLabel, policyContractButtonLabel } = useStrings().VAS.tavikTrygg;
  const { valueAddedServiceId } = vas;
  return (
    <View>
      <TapNavigationButton label={contactHelpButtonLabel} onPress={() => navigation.navigate('ContactHelpScreen')} />
      <TapNavigationButton
        label={policyContractButtonLabel}
        onPress={() => navigation.navigate('PolicyContractScreen', { valueAddedServiceId })}
      />
    </View>
  );
}

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  firstLine: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: sm, marginBottom: sm },
  title: { flexShrink: 1 },
  disclaimer: { marginBottom: lg },
});
