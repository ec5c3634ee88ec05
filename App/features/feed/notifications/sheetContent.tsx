import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDarkMode } from '@/ui/base/appearance';
import { Body, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin, palette } from '@/ui/base/tokens';
import { Icon } from '@/ui/icons/Icon';
import { SheetScrollView } from '@/ui/sheet/SheetScrollView';

type NoticeProps = {
  /** The ground behind the bell. */
  color: string;
  heading?: string;
  information?: string;
  text?: string;
};

/** A notice in full, as both kinds of sheets show it. */
export const Notice = ({ color, heading, information, text }: NoticeProps) => (
  <View style={styles.notice}>
    <View style={[styles.circle, { backgroundColor: color }]}>
      <Icon type="Bell" color={useDarkMode() ? palette.grey0 : palette.grey100} />
    </View>
    {heading ? <Title style={styles.heading}>{heading}</Title> : null}
    {information ? <Body style={styles.text}>{information}</Body> : null}
    {text ? (
      <Body dimmed style={styles.text}>
        {text}
      </Body>
    ) : null}
  </View>
);

export const SheetContent = ({ children }: { children: ReactNode }) => (
  <SheetScrollView style={styles.content}>{children}</SheetScrollView>
);

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: md, marginBottom: lg },
  circle: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  heading: { fontWeight: FontWeight.Bold, textAlign: 'center' },
  text: { textAlign: 'center' },
  content: { paddingHorizontal: lg, paddingBottom: lg },
});
