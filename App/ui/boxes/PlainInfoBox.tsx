/*
 * Draws the coloured box and, if a mood is given, a mascot that overlaps its top edge. The type
 * and the mode choose the colours, and the same choice decides whether the content must be held in
 * light mode. A red box counts as an outcome unless the caller says otherwise, which makes it an
 * alert and has its title and text spoken. The caller's style is split: margins go to the outer
 * view around mascot and box, the rest to the box itself.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Varededu } from '@/artwork/Varededu';
import { InfoBoxType, type VarededuMood } from '@/foundation/vocabulary';
import { AlwaysLightMode, useDarkMode } from '../base/appearance';
import { Body } from '../base/text';
import { paddingAndMargin, palette, splitMarginStyle } from '../base/tokens';
import { useSpoken } from '../controls/useSpoken';
import { Icon, IconScale } from '../icons/Icon';

/** Ground and text colour; yellow, grey and red boxes look the same in dark mode. */
const light = {
  [InfoBoxType.Yellow]: { ground: palette.yellow80, text: palette.grey0 },
  [InfoBoxType.Grey]: { ground: palette.grey80, text: palette.grey0 },
  [InfoBoxType.Red]: { ground: palette.red50, text: palette.grey0 },
  [InfoBoxType.Transparent]: { ground: palette.transparent, text: palette.grey0 },
  [InfoBoxType.White]: { ground: palette.grey100, text: palette.grey0 },
};
/**
 * Only types that change in dark mode belong here. A type that is absent keeps its light colours,
 * and its children are drawn as in light mode.
 */
const dark: Partial<Record<InfoBoxType, { ground: string; text: string }>> = {
  [InfoBoxType.Transparent]: { ground: palette.transparent, text: palette.mainDarkTextColor },
  [InfoBoxType.White]: { ground: palette.grey10, text: palette.mainDarkTextColor },
};

export type PlainInfoBoxProps = {
  title?: string;
  /** A text, or a function that draws richer content in the look that a text would have. */
  text?: string | ((style: StyleProp<TextStyle>) => ReactNode);
  children?: ReactNode;
  type?: InfoBoxType;
  /** Set it for the outcome of a press: screen readers then say it as soon as it shows. The default for red boxes. */
  isOutcome?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
  /** An icon's name or a ready picture; an empty name leaves it out. */
  icon?: ReactNode;
  centered?: boolean;
  varededuMood?: VarededuMood;
  varededuSize?: number;
};

/** The coloured box behind every notice. Screens use `InfoBox`, which also takes texts from the CMS. */
export function PlainInfoBox({
  title,
  text,
  children,
  type = InfoBoxType.Yellow,
  isOutcome = type === InfoBoxType.Red,
  style,
  textStyle,
  titleStyle,
  testID = 'genericError',
  icon = 'Info',
  centered: centeredByCaller = false,
  varededuMood,
  varededuSize = 56,
}: PlainInfoBoxProps) {
  // Text drawn by a function has no string to speak, so only the title is said then.
  useSpoken(isOutcome && title, isOutcome && typeof text === 'string' && text);
  const darkLook = useDarkMode() ? dark[type] : undefined;
  // A grey box in dark mode finds no dark look and so gets the grey80 ground with grey0 text. A
  // type that neither table holds ends up yellow.
  const { ground, text: color } = darkLook ?? light[type] ?? light[InfoBoxType.Yellow];
  // Margins left on the box would fall between it and the mascot and spoil the overlap. `flatten`
  // gives undefined for a missing style, hence the empty object.
  const { marginStyle, otherStyle } = splitMarginStyle(StyleSheet.flatten(style) ?? {});
  // A mood centres the box even if the caller passes `centered` as false.
  const centered = centeredByCaller || Boolean(varededuMood);
  const look: TextStyle = centered ? { color, textAlign: 'center' } : { color };
  // The gap is needed only below a title. The caller's style comes last, so it can replace the
  // colour; a drawing function gets this same list.
  const bodyLook = [look, { marginTop: title ? paddingAndMargin.xs : 0 }, textStyle];
  // A name becomes an icon in the text colour, and a ready picture is used as it is. An empty name
  // stays an empty string, which is falsy, so no slot is drawn for it.
  const picture = typeof icon === 'string' ? icon && <Icon type={icon} color={color} scale={IconScale.Medium} /> : icon;

  // With a mood, the top padding clears the half of the mascot that hangs into the box: at the
  // default size of 56 that is 28 plus the small spacing. The mascot also replaces the icon, which
  // otherwise stands on the left, or on top when centred.
  const box = (
    <View
      testID={testID}
      role={isOutcome ? 'alert' : undefined}
      style={[
        styles.box,
        { backgroundColor: ground },
        centered && { justifyContent: 'center' },
        varededuMood && { paddingTop: varededuSize / 2 + paddingAndMargin.sm },
        otherStyle,
      ]}
    >
      {!centered && picture ? <View style={styles.leftIcon}>{picture}</View> : null}
      <View style={styles.column}>
        {centered && !varededuMood && picture ? <View style={styles.topIcon}>{picture}</View> : null}
        {title ? (
          <Body bold style={[look, { marginBottom: 0 }, titleStyle]}>
            {title}
          </Body>
        ) : null}
        {typeof text === 'function' ? text(bodyLook) : text ? <Body style={bodyLook}>{text}</Body> : null}
        {children ? (
          <View
            style={{
              alignItems: centered ? 'center' : 'flex-start',
              marginTop: title || text ? paddingAndMargin.sm : 0,
            }}
          >
            {children}
          </View>
        ) : null}
      </View>
    </View>
  );

  // The negative margin pulls the box up under the lower half of the mascot, and the `zIndex`
  // keeps the mascot in front although the box is drawn after it.
  return (
    <View style={marginStyle}>
      {varededuMood ? (
        <Varededu
          mood={varededuMood}
          size={varededuSize}
          style={{ alignSelf: 'center', zIndex: 1, marginBottom: -varededuSize / 2 }}
        />
      ) : null}
      {darkLook ? box : <AlwaysLightMode>{box}</AlwaysLightMode>}
    </View>
  );
}

/**
 * The column may shrink so that long text wraps beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', borderRadius: 4, padding: 12 },
  leftIcon: { marginTop: 2, marginRight: paddingAndMargin.sm },
  topIcon: { alignItems: 'center', marginBottom: paddingAndMargin.sm },
  column: { flexShrink: 1 },
});
