import { type StyleProp, StyleSheet, type TextProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { openUrl } from '@/foundation/openUrl';
import { InfoBoxType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useDarkMode } from '../base/appearance';
import { Color, ColorDarkMode } from '../base/boxColors';
import { Label } from '../base/text';
import { palette } from '../base/tokens';
import { Icon, IconScale } from '../icons/Icon';
import { AnimatedTapView, type AnimatedTapViewProps } from './AnimatedTapView';
import { Button, type ButtonProps } from './Button';
import { pressByKey } from './TouchArea';

/** An action that opens the target, ready for any `onPress`; a target that is a function delivers the address. */
export function useLinkOpener(target: string | undefined | (() => Promise<string | undefined>)) {
  return () => openUrl(typeof target === 'function' ? target() : target);
}

function useLinkHint(role: string | undefined) {
  const hint = useStrings().Navigation.external_link_hint;
  return role === 'link' ? hint : undefined;
}

type LinkButtonProps = Omit<AnimatedTapViewProps, 'children' | 'style'> & {
  label?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  withIcon?: boolean;
};

export function LinkButton({
  label,
  style,
  textStyle,
  withIcon,
  accessibilityRole = 'link',
  ...rest
}: LinkButtonProps) {
  const line = useDarkMode() ? palette.yellow50 : palette.grey0;
  return (
    <AnimatedTapView
      accessibilityLabel={label}
      accessibilityHint={useLinkHint(accessibilityRole)}
      accessibilityRole={accessibilityRole}
      hitSlop={12}
      {...rest}
    >
      <View style={styles.row}>
        <View style={[{ borderBottomWidth: 1, borderBottomColor: line, flexShrink: 1 }, style]}>
          <Label style={textStyle}>{label}</Label>
        </View>
        {withIcon && <Icon type="ExternalLink" scale={IconScale.Small} />}
      </View>
    </AnimatedTapView>
  );
}

type ExternalLinkButtonProps = Omit<ButtonProps, 'accessibilityRole' | 'accessibilityHint' | 'rightIcon' | 'iconScale'>;

export function ExternalLinkButton(props: ExternalLinkButtonProps) {
  return (
    <Button
      {...props}
      accessibilityRole="link"
      accessibilityHint={useLinkHint('link')}
      rightIcon="ExternalLink"
      iconScale={IconScale.Small}
    />
  );
}

type InlineLinkProps = Omit<TextProps, 'onPress' | 'style'> & {
  label?: string;
  url?: string;
  /** Answers whether it has dealt with the press; if not, the link opens `url`. */
  onPress?: () => unknown;
  styleContext?: InfoBoxType;
  textStyle?: StyleProp<TextStyle>;
  withIcon?: boolean;
};

/** A link inside running text. It is a text itself, so that a long one breaks across lines with its surroundings. */
export function InlineLink({
  label,
  children,
  url,
  onPress,
  styleContext = InfoBoxType.Transparent,
  textStyle,
  withIcon,
  accessibilityRole = 'link',
  ...rest
}: InlineLinkProps) {
  const color = (useDarkMode() ? ColorDarkMode : Color)[styleContext];
  const press = () => {
    if (!onPress?.()) openUrl(url);
  };
  return (
    <Label
      accessibilityLabel={label}
      accessibilityHint={useLinkHint(accessibilityRole)}
      accessibilityRole={accessibilityRole}
      suppressHighlighting
      {...rest}
      {...pressByKey(accessibilityRole, press)}
      onPress={press}
      style={[{ color, textDecorationLine: 'underline' }, textStyle]}
    >
      {label || children}
      {withIcon && (
        <View style={styles.inlineIcon}>
          <Icon type="ExternalLink" scale={IconScale.Small} />
        </View>
      )}
    </Label>
  );
}

type LinkedTextProps = Pick<InlineLinkProps, 'children' | 'styleContext' | 'textStyle'> & {
  links: readonly Pick<InlineLinkProps, 'children' | 'url' | 'onPress'>[];
  style?: StyleProp<ViewStyle>;
};

/**
 * A text with links, drawn for a screen reader, which can't reach links within a text. The whole text is the first
 * link, and the others follow below.
 */
export const LinkedText = ({ links: [first, ...others], children, style, ...look }: LinkedTextProps) => (
  <View style={[styles.shrinks, style]}>
    <InlineLink {...look} {...first}>
      {children}
    </InlineLink>
    {others.map((link, index) => (
      <InlineLink key={index} {...look} {...link} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  // Without the margin the icon would push the lines of a text apart in a browser.
  inlineIcon: { marginTop: -6, transform: [{ translateY: 3 }] },
  row: { flexDirection: 'row', alignItems: 'center' },
  shrinks: { flexShrink: 1 },
});
