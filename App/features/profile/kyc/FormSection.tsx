import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Section, SectionContent } from '@/ui/rows/sections';

export const FormSection = ({ heading, info, children }: { heading: string; info?: string; children: ReactNode }) => (
  <Section>
    <SectionContent style={styles.section}>
      <Heading>{heading}</Heading>
      {info && <Body>{info}</Body>}
      {children}
    </SectionContent>
  </Section>
);

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ section: { paddingVertical: lg, gap: md } });
