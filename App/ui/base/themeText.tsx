import {
  type StyleProp,
  Text,
  type TextProps,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useDarkMode } from './appearance';
import { largestFontScale, spokenLevel } from './text';
import { paddingAndMargin, palette, type Spacing } from './tokens';

const face = (fontFamily: string, fontSize: number, lineHeight: number) => ({ fontFamily, fontSize, lineHeight });

const textVariants = {
  'title-xxl': face('Morvel-ExtraBold', 84, 92.4),
  'title-xl': face('Morvel-ExtraBold', 64, 70.4),
  'title-l': face('Morvel-ExtraBold', 44, 52.8),
  'title-m': face('Morvel-ExtraBold', 34, 40.8),
  'title-s': face('Morvel-ExtraBold', 26, 33.8),
  'title-xs': face('Morvel-ExtraBold', 22, 31.2),
  'title-xxs': face('Morvel-ExtraBold', 18, 23.4),
  'heading-xl': face('Morvel-Bold', 40, 48),
  'heading-l': face('Morvel-Bold', 32, 38.4),
  'heading-m': face('Morvel-Bold', 24, 31.2),
  'heading-s': face('Morvel-Bold', 20, 26),
  'heading-xs': face('OpenSans-Bold', 16, 20.8),
  'heading-xss': face('OpenSans-Bold', 14, 18.9),
  'paragraph-l-bold': face('OpenSans-Bold', 18, 27),
  'paragraph-l': face('OpenSans-Regular', 18, 27),
  'paragraph-m-bold': face('OpenSans-Bold', 16, 25.6),
  'paragraph-m': face('OpenSans-Regular', 16, 25.6),
  'paragraph-s-bold': face('OpenSans-Bold', 14, 22.4),
  'paragraph-s': face('OpenSans-Regular', 14, 22.4),
  'body-highlight-l': face('Morvel-ExtraBold', 24, 33.6),
  'body-highlight-s': face('Morvel-ExtraBold', 16, 33.6),
  'body-l-bold': face('OpenSans-SemiBold', 20, 26),
  'body-l': face('OpenSans-Regular', 20, 26),
  'body-m-bold': face('OpenSans-SemiBold', 16, 20.8),
  'body-m': face('OpenSans-Regular', 16, 20.8),
  'body-s-bold': face('OpenSans-SemiBold', 14, 18.2),
  'body-s': face('OpenSans-Regular', 14, 18.2),
  'interactive-l-bold': face('OpenSans-Bold', 18, 18),
  'interactive-l': face('OpenSans-SemiBold', 14, 14),
  'interactive-m-bold': face('OpenSans-Bold', 16, 16),
  'interactive-m': face('OpenSans-SemiBold', 16, 16),
  'interactive-s-bold': face('OpenSans-Bold', 14, 14),
  'interactive-s': face('OpenSans-SemiBold', 14, 14),
};
type TextVariant = keyof typeof textVariants;

const lightTheme = {
  colors: { 'text-primary': palette.grey05 as string },
  spacing: paddingAndMargin,
  textVariants,
};
export type Theme = typeof lightTheme;
export const darkTheme: Theme = { ...lightTheme, colors: { 'text-primary': palette.grey80 } };

export const useTheme = () => (useDarkMode() ? darkTheme : lightTheme);

const spacingProps = {
  m: 'margin',
  margin: 'margin',
  mt: 'marginTop',
  marginTop: 'marginTop',
  mb: 'marginBottom',
  marginBottom: 'marginBottom',
  ml: 'marginLeft',
  marginLeft: 'marginLeft',
  mr: 'marginRight',
  marginRight: 'marginRight',
  mx: 'marginHorizontal',
  marginHorizontal: 'marginHorizontal',
  my: 'marginVertical',
  marginVertical: 'marginVertical',
  p: 'padding',
  padding: 'padding',
  pt: 'paddingTop',
  paddingTop: 'paddingTop',
  pb: 'paddingBottom',
  paddingBottom: 'paddingBottom',
  pl: 'paddingLeft',
  paddingLeft: 'paddingLeft',
  pr: 'paddingRight',
  paddingRight: 'paddingRight',
  px: 'paddingHorizontal',
  paddingHorizontal: 'paddingHorizontal',
  py: 'paddingVertical',
  paddingVertical: 'paddingVertical',
  gap: 'gap',
} as const satisfies Record<string, keyof ViewStyle>;
type SpacingProps = { [K in keyof typeof spacingProps]?: Spacing };

const layoutProps = [
  'flex',
  'flexDirection',
  'flexGrow',
  'flexShrink',
  'flexWrap',
  'justifyContent',
  'alignItems',
  'alignSelf',
  'position',
  'top',
  'bottom',
  'left',
  'right',
  'width',
  'height',
  'zIndex',
  'opacity',
  'borderWidth',
  'borderRadius',
] as const satisfies (keyof ViewStyle)[];
type LayoutProps = Pick<ViewStyle, (typeof layoutProps)[number]>;

type OwnStyle = Pick<ViewStyle, (typeof spacingProps)[keyof SpacingProps] | keyof LayoutProps>;

/** Takes the style properties out of `props`: spacing by name, layout by value. */
function splitStyleProps<P extends object>(props: P & SpacingProps & LayoutProps) {
  const style: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    if (Object.hasOwn(spacingProps, name)) {
      style[spacingProps[name as keyof SpacingProps]] = paddingAndMargin[value as Spacing];
    } else if ((layoutProps as readonly string[]).includes(name)) {
      style[name] = value;
    } else {
      rest[name] = value;
    }
  }
  return { style: style as OwnStyle, rest: rest as Omit<P, keyof SpacingProps | keyof LayoutProps> };
}

type BoxProps = ViewProps & SpacingProps & LayoutProps;

/** A view whose distances are named steps of the spacing scale: `<Box mt="lg" p="md">`. */
export function Box({ style, ...props }: BoxProps) {
  const { style: own, rest } = splitStyleProps<ViewProps>(props);
  return <View {...rest} style={[own, style]} />;
}

type ThemeTextProps = TextProps &
  SpacingProps & { variant?: TextVariant; textAlign?: TextStyle['textAlign']; style?: StyleProp<TextStyle> };

export function ThemeText({ variant = 'body-m', textAlign, style, ...props }: ThemeTextProps) {
  const theme = useTheme();
  const { style: own, rest } = splitStyleProps<TextProps>(props);
  return (
    <Text
      maxFontSizeMultiplier={largestFontScale}
      {...spokenLevel(rest.accessibilityRole)}
      {...rest}
      style={[
        theme.textVariants[variant],
        { color: theme.colors['text-primary'] },
        textAlign && { textAlign },
        own,
        style,
      ]}
    />
  );
}

const tagColors = {
  primary: { background: ['grey100', 'grey20'], label: ['grey05', 'grey80'] },
  inverted: { background: ['grey70', 'grey25'], label: ['grey05', 'grey80'] },
  yellow: { background: ['yellow70', 'yellow70'], label: ['grey05', 'grey05'] },
} as const;

export type TagProps = { type: keyof typeof tagColors; label: string };

export function Tag({ type, label }: TagProps) {
  const mode = useDarkMode() ? 1 : 0;
  const { background, label: color } = tagColors[type];
  return (
    <Box
      alignSelf="flex-start"
      paddingVertical="xs"
      paddingHorizontal="sm"
      borderRadius={paddingAndMargin.xs}
      style={{ backgroundColor: palette[background[mode]] }}
    >
      <ThemeText variant="body-m-bold" style={{ color: palette[color[mode]] }}>
        {label}
      </ThemeText>
    </Box>
  );
}
