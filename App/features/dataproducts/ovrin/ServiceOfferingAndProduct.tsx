import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { findComponent } from '@/cms/componentPage';
import { isOfType, type PageComponent, type ThemedImage } from '@/cms/documents';
import { ThemedSanityImage } from '@/cms/images';
import { LocalizedRichText } from '@/cms/RichText';
import { upperFirst } from '@/foundation/formatting';
import { useTranslate } from '@/localization';
import { Heading, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Section, SectionContent } from '@/ui/rows/sections';
import type { OvrinEnrichment } from './loadOvrin';

type ContentProps = { enrichment: OvrinEnrichment['ui'] };

/** The frame that the offering and the product have in common. */
export const ServiceOfferingAndProduct = ({ children }: { children: ReactNode }) => (
  <Section>
    <View style={styles.service}>{children}</View>
  </Section>
);

export function Header({ enrichment, badge }: ContentProps & { badge?: ReactNode }) {
  const translate = useTranslate();
  return (
    <SectionContent>
      <View style={styles.firstLine}>
        <Title style={styles.title}>{translate(enrichment?.title)}</Title>
        {badge}
      </View>
      <Heading>{upperFirst(translate(enrichment?.subtitle))}</Heading>
    </SectionContent>
  );
}

export const DescriptionWithDisclaimer = ({ enrichment }: ContentProps) => (
  <SectionContent>
    {enrichment?.disclaimer && (
      <InfoBox
        title={enrichment.disclaimer.title}
        text={enrichment.disclaimer.description}
        varededuMood={enrichment.disclaimer.varededuMood}
        type={enrichment.disclaimer.infoBoxType}
        style={styles.disclaimer}
      />
    )}
    <LocalizedRichText endsTight content={enrichment?.description} />
  </SectionContent>
);

type Components = readonly PageComponent[] | null | undefined;

function findIcon(components: Components, id: string): ThemedImage | undefined {
  const content = findComponent(components, id)?.component;
  return isOfType(content, 'lightMode') ? content : undefined;
}

/** Shows how the icon at the top of the app looks while data is free, and while it isn't. */
export function OvrinOnNetStatusIcons({ customComponents }: { customComponents: Components }) {
  const icons = ['tavikPlussOnNetIcon', 'tavikPlussOffNetIcon']
    .map((id) => findIcon(customComponents, id))
    .filter((icon) => icon !== undefined);
  if (!icons.length) return null;
  return (
    <SectionContent style={styles.icons}>
      {icons.map((icon, index) => (
        <ThemedSanityImage key={index} image={icon} width={48} height={40} />
      ))}
    </SectionContent>
  );
}

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  service: { paddingVertical: lg, gap: lg },
  firstLine: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: sm, marginBottom: sm },
  title: { flexShrink: 1 },
  disclaimer: { marginBottom: lg },
  icons: { flexDirection: 'row', alignItems: 'center', gap: lg },
});
