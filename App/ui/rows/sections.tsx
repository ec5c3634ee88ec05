/*
 * Supplies the blocks that screens are built from: grounds, side padding, dividing lines, headers
 * and a loading state. A section comes in two forms: `Section` draws its content in one view,
 * while `sectionRows` makes separate list rows that look like one section when stacked. Changes to
 * the look of one form usually need the same change in the other. Row keys are made of the
 * section's name and the part's key or index, such as "faq 1", so sections in the same list need
 * different names.
 */
import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useColors } from '../base/appearance';
import { Heading, SubHeading, TextWithStyledFont } from '../base/text';
import { FontWeight, paddingAndMargin } from '../base/tokens';
import { Loader } from '../controls/Loader';
import { ScreenReaderFocusFix } from './ScreenReaderFocusFix';

/**
 * `seperator` leaves a gap below the section and draws no line.
 */
type SectionProps = ViewProps & { seperator?: boolean; fullHeight?: boolean; transparent?: boolean };

/** A full-width block on the screen's ground; screens are stacks of them. */
export function Section({
  children,
  style,
  seperator = true,
  fullHeight = false,
  transparent = false,
  ...rest
}: SectionProps) {
  const { surface } = useColors();
  // Later styles win: the caller can replace the ground, but not the gap or the full height while
  // these are on. The inner view has to fill the section as well, or the children could not
  // stretch to its height.
  return (
    <View
      {...rest}
      style={[
        !transparent && { backgroundColor: surface },
        style,
        seperator && styles.separated,
        fullHeight && styles.fill,
      ]}
    >
      <View style={fullHeight && styles.fill}>{children}</View>
      <ScreenReaderFocusFix />
    </View>
  );
}

/** Splits a section that may be very long into `rows` for `ContentWrapper`, which draws only those near the window. */
export const sectionRows = (name: string, parts: readonly ReactElement[]): ReactElement[] =>
  parts.map((part, index) => (
    <SectionRow key={`${name} ${part.key ?? index}`} isFirst={index === 0} isLast={index === parts.length - 1}>
      {part}
    </SectionRow>
  ));

/**
 * The first row brings the top padding, and the last one the bottom padding and the gap below. Of
 * three rows the middle one has side padding only, so no seams show; a single row is both first
 * and last and gets everything.
 */
function SectionRow({ isFirst, isLast, children }: { isFirst: boolean; isLast: boolean; children: ReactNode }) {
  const { surface } = useColors();
  return (
    <View
      style={[
        { backgroundColor: surface, paddingHorizontal: paddingAndMargin.lg },
        isFirst && { paddingTop: paddingAndMargin.lg },
        isLast && [{ paddingBottom: paddingAndMargin.lg }, styles.separated],
      ]}
    >
      {children}
      {isLast && <ScreenReaderFocusFix />}
    </View>
  );
}

/**
 * Pads the sides only. The caller's style comes later and can take that away, as a standalone
 * order row does.
 */
export const SectionContent = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[{ paddingHorizontal: paddingAndMargin.lg }, style]} />
);

/**
 * The line is the bottom border of an empty view, so it takes up as much height as it is thick.
 */
export function SectionBorder({ thickness = 1, style }: { thickness?: number; style?: StyleProp<ViewStyle> }) {
  const { divider } = useColors();
  return <View style={[{ borderBottomWidth: thickness, borderBottomColor: divider }, style]} />;
}

type SectionHeaderProps = { heading?: ReactNode; subheading?: string; wrapperStyle?: StyleProp<ViewStyle> };

/**
 * The heading's element is drawn even without a heading, but an empty subheading leaves nothing.
 * There is no padding on the left, so the container decides where the text starts.
 */
export const SectionHeader = ({ heading, subheading, wrapperStyle }: SectionHeaderProps) => (
  <View style={[styles.header, wrapperStyle]}>
    <Heading style={styles.heading}>{heading}</Heading>
    {subheading ? <SubHeading>{subheading}</SubHeading> : null}
  </View>
);

/**
 * Fills its parent through `style` rather than `fullHeight`, which would stretch the inner view
 * too and leave the loader at the top instead of in the middle.
 */
export const SectionLoader = () => (
  <Section style={[styles.fill, styles.centered]}>
    <SectionContent style={{ paddingVertical: paddingAndMargin.lg }}>
      <Loader />
    </SectionContent>
  </Section>
);

const styles = StyleSheet.create({
  separated: { marginBottom: paddingAndMargin.sm },
  fill: { flex: 1 },
  centered: { alignItems: 'center', justifyContent: 'center' },
  header: { paddingVertical: paddingAndMargin.lg, paddingRight: paddingAndMargin.lg },
  heading: { fontSize: 24, fontWeight: FontWeight.Bold, textAlign: 'left' },
});

// No screen uses the ones below.

export const SectionError = ({ title, content }: { title?: ReactNode; content?: ReactNode }) => (
  <Section>
    <SectionContent style={{ marginVertical: paddingAndMargin.lg }}>
      <TextWithStyledFont style={{ fontSize: 20, marginBottom: paddingAndMargin.lg }}>{title}</TextWithStyledFont>
      <TextWithStyledFont style={{ lineHeight: 24 }}>{content}</TextWithStyledFont>
    </SectionContent>
  </Section>
);
