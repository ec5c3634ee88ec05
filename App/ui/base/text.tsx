import type { ReactNode } from 'react';
import {
  type AccessibilityRole,
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { useColors } from './appearance';
import { FontWeight, isIos, paddingAndMargin } from './tokens';

export enum FontType {
  Default = 0,
  Brand = 1,
}

type Font = {
  iosFamily: string;
  weights: Record<string, string>;
  face(weightName: string, italic: boolean): string;
};

export const defaultFont: Font = {
  iosFamily: 'Open Sans',
  weights: {
    '100': 'Light',
    '200': 'Light',
    '300': 'Light',
    '600': 'SemiBold',
    '700': 'Bold',
    bold: 'Bold',
    '800': 'ExtraBold',
    '900': 'ExtraBold',
  },
  face: (weightName, italic) =>
    italic ? `OpenSans-${weightName === 'Regular' ? '' : weightName}Italic` : `OpenSans-${weightName}`,
};

export const brandFont: Font = {
  iosFamily: 'Morvel',
  weights: { '600': 'Bold', '700': 'Bold', bold: 'Bold', '800': 'ExtraBold', '900': 'ExtraBold' },
  face: (weightName) => `Morvel-${weightName}`,
};

/**
 * Names the very font file that a text is drawn in. That has its weight and slant already, so both leave the style: the
 * platform would otherwise embolden or slant it once more.
 */
export function styleWithFace(font: Font, style: StyleProp<TextStyle>): TextStyle {
  const { fontWeight, fontStyle, ...rest } = StyleSheet.flatten(style) ?? {};
  const weightName = font.weights[String(fontWeight)] ?? 'Regular';
  return { ...rest, fontFamily: rest.fontFamily ?? font.face(weightName, fontStyle === 'italic') };
}

function fontStyle(font: Font, style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  return isIos ? [{ fontFamily: font.iosFamily }, style] : styleWithFace(font, style);
}
export const getDefaultFont = (style?: StyleProp<TextStyle>) => fontStyle(defaultFont, style);
export const getBrandFont = (style?: StyleProp<TextStyle>) => fontStyle(brandFont, style);

const entry = (fontSize: number, lineHeight: number, fontWeight: FontWeight) => ({ fontSize, lineHeight, fontWeight });

export const TextStyles = {
  display1: entry(64, 87.68, FontWeight.Regular),
  display2: entry(50, 68.5, FontWeight.Regular),
  headline1: entry(44, 60.28, FontWeight.ExtraBold),
  headline2: entry(38, 52.06, FontWeight.ExtraBold),
  headline3: entry(32, 43.84, FontWeight.ExtraBold),
  headline4: entry(26, 35.62, FontWeight.ExtraBold),
  headline5: entry(21, 28.77, FontWeight.ExtraBold),
  headline6: entry(18, 24.66, FontWeight.ExtraBold),
  body0: entry(20, 32, FontWeight.Regular),
  body1: entry(18, 28.8, FontWeight.Regular),
  body2: entry(16, 25.6, FontWeight.Regular),
  body3: entry(14, 22.4, FontWeight.Regular),
} as const;

/** On iPhones texts stop growing here, long before the largest sizes of the accessibility settings. */
export const largestFontScale = isIos ? 1.4 : undefined;

/** Tabs keep their size, so their labels can grow only a little. */
export const largestTabFontScale = 1.3;

/** For what has to grow along with the texts. */
export const useFontScale = () =>
  Math.min(useWindowDimensions().fontScale, largestFontScale ?? Number.POSITIVE_INFINITY);

export type StyledTextProps = TextProps & { fontType?: FontType };

/** Screen readers in browsers tell the level of a heading. The first is for the one that names the screen. */
export const spokenLevel = (role: AccessibilityRole | undefined, level = 2) =>
  role === 'header' ? { 'aria-level': level } : undefined;

/** The base of every text. It never takes its colour from a text around it, but does take the size. */
export function TextWithStyledFont({ fontType, style, ...rest }: StyledTextProps) {
  const { text } = useColors();
  const withFont = fontType === FontType.Brand ? getBrandFont(style) : getDefaultFont(style);
  return (
    <Text
      maxFontSizeMultiplier={largestFontScale}
      {...spokenLevel(rest.accessibilityRole)}
      {...rest}
      style={[withFont, { color: StyleSheet.flatten(style)?.color || text }]}
    />
  );
}

type Look = {
  style: TextStyle;
  fontType?: FontType;
  accessibilityRole?: AccessibilityRole;
  maxFontSizeMultiplier?: number;
  level?: number;
};
const { Brand } = FontType;

const looks = {
  caption: { style: entry(12, 20, FontWeight.SemiBold) },
  subHeading: { style: entry(16, 24, FontWeight.SemiBold) },
  subtitle: { style: entry(18, 24.66, FontWeight.Bold), accessibilityRole: 'header', level: 3 },
  heading: { style: entry(24, 28.8, FontWeight.ExtraBold), accessibilityRole: 'header' },
  title: { style: { fontSize: 20, lineHeight: 28 }, fontType: Brand, accessibilityRole: 'header' },
  largeTitle: {
    style: { ...entry(32, 43, FontWeight.ExtraBold), letterSpacing: 1.1 },
    fontType: Brand,
    accessibilityRole: 'header',
    level: 1,
    // Any larger, its long words would break.
    maxFontSizeMultiplier: 1.4,
  },
  body0: { style: TextStyles.body0 },
  body1: { style: TextStyles.body1 },
  body2: { style: TextStyles.body2 },
  body3: { style: TextStyles.body3 },
  // Doesn't grow with the phone's texts: a long word would no longer fit on a small phone.
  headline1: { style: TextStyles.headline1, fontType: Brand, maxFontSizeMultiplier: 1 },
  headline2: { style: TextStyles.headline2, fontType: Brand },
  headline3: { style: TextStyles.headline3, fontType: Brand },
  headline4: { style: TextStyles.headline4, fontType: Brand },
  headline5: { style: TextStyles.headline5, fontType: Brand },
  headline6: { style: TextStyles.headline6, fontType: Brand },
} satisfies Record<string, Look>;

/** A text with a fixed look; what the caller gives wins over it. */
function NamedText({ look, style, ...rest }: StyledTextProps & { look: keyof typeof looks }) {
  const { style: own, level, ...defaults }: Look = looks[look];
  const role = rest.accessibilityRole ?? defaults.accessibilityRole;
  return <TextWithStyledFont {...defaults} {...spokenLevel(role, level)} {...rest} style={[own, style]} />;
}

export const Caption = (props: StyledTextProps) => <NamedText look="caption" {...props} />;
export const SubHeading = (props: StyledTextProps) => <NamedText look="subHeading" {...props} />;
export const Subtitle = (props: StyledTextProps) => <NamedText look="subtitle" {...props} />;
export const Heading = (props: StyledTextProps) => <NamedText look="heading" {...props} />;
export const Title = (props: StyledTextProps) => <NamedText look="title" {...props} />;
export const LargeTitle = (props: StyledTextProps) => <NamedText look="largeTitle" {...props} />;
export const Body2 = (props: StyledTextProps) => <NamedText look="body2" {...props} />;
export const Body3 = (props: StyledTextProps) => <NamedText look="body3" {...props} />;
export const Headline1 = (props: StyledTextProps) => <NamedText look="headline1" {...props} />;
export const Headline2 = (props: StyledTextProps) => <NamedText look="headline2" {...props} />;
export const Headline3 = (props: StyledTextProps) => <NamedText look="headline3" {...props} />;
export const Headline4 = (props: StyledTextProps) => <NamedText look="headline4" {...props} />;
export const Headline5 = (props: StyledTextProps) => <NamedText look="headline5" {...props} />;

export type BodyProps = StyledTextProps & {
  highlight?: boolean;
  bold?: boolean;
  big?: boolean;
  dimmed?: boolean;
  emphasize?: boolean;
  error?: boolean;
  available?: boolean;
};

export function Body({
  highlight,
  bold,
  big,
  dimmed,
  emphasize,
  error,
  available,
  style,
  accessibilityRole = 'text',
  ...rest
}: BodyProps) {
  const colors = useColors();
  const look: StyleProp<TextStyle> = [
    { fontSize: 16, lineHeight: 25.6 },
    highlight && { fontWeight: FontWeight.SemiBold },
    bold && { fontWeight: FontWeight.Bold },
    big && { fontSize: 19, lineHeight: 30 },
    dimmed && { color: colors.dimmed },
    emphasize && { fontSize: 15, fontStyle: 'italic', color: colors.dimmed },
    error && { fontSize: 15, fontStyle: 'italic', color: colors.error },
    available && { fontSize: 15, color: colors.positive },
  ];
  return <TextWithStyledFont {...rest} accessibilityRole={accessibilityRole} style={[look, style]} />;
}

export const Label = (props: Omit<BodyProps, 'highlight'>) => <Body {...props} highlight />;

type TitleWithHeadingProps = { title: ReactNode; heading: ReactNode; children?: ReactNode };

export function TitleWithHeading({ title, heading, children }: TitleWithHeadingProps) {
  return (
    <View style={{ flex: 1, marginVertical: paddingAndMargin.lg }}>
      <Title style={{ marginBottom: paddingAndMargin.lg }}>{title}</Title>
      <Heading testID="totalCostThisMonth">{heading}</Heading>
      {children ? <SubHeading style={{ marginTop: paddingAndMargin.sm }}>{children}</SubHeading> : null}
    </View>
  );
}

// No screen uses the ones below.

export const Body0 = (props: StyledTextProps) => <NamedText look="body0" {...props} />;

export const Body1 = (props: StyledTextProps) => <NamedText look="body1" {...props} />;

export const Headline6 = (props: StyledTextProps) => <NamedText look="headline6" {...props} />;
