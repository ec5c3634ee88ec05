/*
 * Lays out one contact option as a card: a heading with an optional subtitle, then whatever
 * children the caller passes, set apart by the card's gap. The heading is exported by itself too,
 * so it can be used outside the card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { Card } from '@/ui/boxes/cards';

export type ContactSupportCardProps = { title: string; subtitle?: string; children?: ReactNode; testID?: string };

/** A way to get in touch, with its buttons below. */
export const ContactSupportCard = ({ title, subtitle, children, testID }: ContactSupportCardProps) => (
  <Card testID={testID} style={styles.card}>
    <ContactHeader title={title} subtitle={subtitle} />
    {children}
  </Card>
);

/**
 * An empty subtitle is left out like a missing one, so no blank line remains.
 */
export const ContactHeader = ({ title, subtitle }: Pick<ContactSupportCardProps, 'title' | 'subtitle'>) => (
  <View>
    <Title style={styles.title}>{title}</Title>
    {subtitle ? <Body>{subtitle}</Body> : null}
  </View>
);

const styles = StyleSheet.create({
  card: { padding: paddingAndMargin.lg, gap: paddingAndMargin.md },
  title: { fontWeight: FontWeight.ExtraBold },
});
