import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';

type QuestionProps = { title: string; text?: string; children?: ReactNode };

/** What one of the two parties is asked to confirm. */
export const Question = ({ title, text, children }: QuestionProps) => (
  <View style={styles.question}>
    <Heading style={styles.centered}>{title}</Heading>
    {text ? <Body style={styles.centered}>{text}</Body> : null}
    {children}
  </View>
);

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  question: { flexGrow: 1, padding: lg, gap: md },
  centered: { textAlign: 'center' },
});
