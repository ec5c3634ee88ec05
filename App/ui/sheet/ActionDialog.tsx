/*
 * Lays out a dialog as a padded column of header, title, message and children, followed by a line
 * and the footer. Props that aren't named here go on to `DialogFrame`, which draws the window and
 * the card around this content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body, Title } from '../base/text';
import { FontWeight, paddingAndMargin } from '../base/tokens';
import { Icon, type IconType } from '../icons/Icon';
import { SectionBorder } from '../rows/sections';
import { DialogFrame, type DialogFrameProps } from './DialogFrame';

type ActionDialogProps = DialogFrameProps & {
  header?: ReactNode;
  title: string;
  /**
   * An empty string counts as no message, so it leaves no empty line and no additional gap.
   */
  message?: string;
  children?: ReactNode;
  /** The buttons, under a line. */
  footer: ReactNode;
};

/** A card in the middle of the dimmed window, with what the user is asked or told. */
export const ActionDialog = ({ header, title, message, children, footer, ...window }: ActionDialogProps) => (
  <DialogFrame {...window} style={styles.window} cardStyle={styles.card}>
    <View style={styles.content}>
      {header}
      <Title style={styles.title}>{title}</Title>
      {message ? <Body style={styles.message}>{message}</Body> : null}
      {children}
    </View>
    <SectionBorder />
    {footer}
  </DialogFrame>
);

/**
 * The radius of 32 is half of the side of 64, which makes the ground a circle.
 */
export const DialogIcon = ({ type, color, ground }: { type: IconType; color?: string; ground: string }) => (
  <View style={[styles.icon, { backgroundColor: ground }]}>
    <Icon type={type} color={color} />
  </View>
);

const { md, lg } = paddingAndMargin;

/**
 * The padding belongs to `content` and not to `card`, so the line and the footer can reach the
 * card's edges. On wide windows the card stops growing at 480 points and stays in the middle.
 */
const styles = StyleSheet.create({
  window: { alignItems: 'center', padding: lg },
  card: { maxWidth: 480 },
  content: { gap: md, padding: lg },
  icon: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontSize: 22, fontWeight: FontWeight.Bold, textAlign: 'center' },
  message: { textAlign: 'center' },
});
