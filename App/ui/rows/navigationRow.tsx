import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { type LocalizedText, useStrings, useTranslate } from '@/localization';
import { useColors } from '../base/appearance';
import { Body } from '../base/text';
import { paddingAndMargin } from '../base/tokens';
import { AnimatedTapView, spokenState } from '../controls/AnimatedTapView';
import { useLinkOpener } from '../controls/links';
import { Icon, IconScale, type IconType } from '../icons/Icon';
import { RowLayout } from './RowLayout';
import { SectionBorder } from './sections';

type TrailingProps = {
  disabled?: boolean;
  showIcon?: boolean;
  rightIcon?: IconType;
  iconScale?: number;
  /** Turns the arrow, in degrees. */
  rotation?: number;
  iconBottomOffset?: number;
};

export type TapNavigationButtonProps = Omit<ViewProps, 'children' | 'style' | 'hitSlop'> &
  TrailingProps & {
    label?: string;
    children?: ReactNode;
    onPress?: () => unknown;
    /** Answers a press while the row is disabled, usually by telling why. */
    onDisabledPress?: () => unknown;
    leftIcon?: IconType;
    showLeftIconOutline?: boolean;
    footerComponent?: ReactNode;
    hideBorder?: boolean;
    showBottomBorder?: boolean;
    spacingTop?: number;
    spacingBottom?: number;
    style?: StyleProp<ViewStyle>;
  };

/** The full-width row that leads from a section to a screen of its own. */
export function TapNavigationButton({
  label,
  children,
  onPress,
  disabled,
  onDisabledPress,
  leftIcon,
  iconScale,
  showLeftIconOutline,
  rightIcon,
  rotation,
  showIcon,
  iconBottomOffset,
  footerComponent,
  hideBorder,
  showBottomBorder,
  spacingTop,
  spacingBottom,
  style,
  accessibilityLabel,
  accessibilityRole,
  accessibilityState,
  ...rest
}: TapNavigationButtonProps) {
  const press = disabled ? onDisabledPress : onPress;
  const state = { disabled, ...accessibilityState };
  const content = (
    <>
      {!hideBorder && <SectionBorder />}
      <View style={{ marginTop: spacingTop, marginBottom: spacingBottom }}>
        <RowLayout
          style={[styles.row, style]}
          leading={leftIcon && <LeftIcon type={leftIcon} scale={iconScale} outlined={showLeftIconOutline} />}
          trailing={<Trailing {...{ disabled, showIcon, rightIcon, iconScale, rotation, iconBottomOffset }} />}
        >
          {label ? (
            <Body highlight dimmed={disabled}>
              {label}
            </Body>
          ) : null}
          {children}
        </RowLayout>
        {footerComponent ? <View style={styles.footer}>{footerComponent}</View> : null}
      </View>
      {showBottomBorder && <SectionBorder />}
    </>
  );
  // A screen reader says "disabled" only of an element that it reads as one (`accessible`).
  return press ? (
    <AnimatedTapView
      {...rest}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      accessibilityState={state}
      onPress={() => press()}
    >
      {content}
    </AnimatedTapView>
  ) : (
    <View accessible={disabled} {...rest} {...spokenState(state)} accessibilityLabel={accessibilityLabel}>
      {content}
    </View>
  );
}

type LeftIconProps = { type: IconType; scale?: number; outlined?: boolean };

const LeftIcon = ({ type, scale, outlined }: LeftIconProps) => (
  <View style={styles.leftIcon}>
    <Icon type={type} scale={scale} />
    {outlined && (
      <View style={[StyleSheet.absoluteFill, styles.centered]}>
        <HexagonOutline scale={scale && scale * 2} />
      </View>
    )}
  </View>
);

function Trailing({ disabled, showIcon = true, rightIcon, iconScale, rotation, iconBottomOffset }: TrailingProps) {
  if (disabled) return <Icon type="Info" scale={IconScale.Medium} />;
  if (!showIcon) return null;
  return (
    <View style={[styles.trailing, rightIcon && { width: trailingWidth }, { paddingBottom: iconBottomOffset }]}>
      {rightIcon ? <Icon type={rightIcon} scale={iconScale} /> : <Icon type="Arrow" rotation={rotation} />}
    </View>
  );
}

/** Marks the icon of an active product. */
export function HexagonOutline({ scale = 1, color }: { scale?: number; color?: string }) {
  const { accent } = useColors();
  return (
    <Svg aria-hidden width={36 * scale} height={40 * scale} viewBox="0 0 36 40" style={[{ flexShrink: 0 }]}>
      <Polygon
        points="18,1.155 1.68,10.577 1.68,29.423 18,38.845 34.32,29.423 34.32,10.577"
        fill="none"
        stroke={color ?? accent}
        strokeWidth={2}
      />
    </Svg>
  );
}

type TapLinkButtonProps = { url?: string; label?: string; testID?: string };

/** A row that leads out of the app. */
export function TapLinkButton({ url, label, testID }: TapLinkButtonProps) {
  const strings = useStrings();
  return (
    <TapNavigationButton
      label={label}
      testID={testID}
      onPress={useLinkOpener(url)}
      rightIcon="ExternalLink"
      iconScale={IconScale.Small}
      accessibilityRole="link"
      accessibilityHint={strings.Navigation.external_link_hint}
    />
  );
}

/** An entry of a list from the content service; only those with an address are links. */
type LinkListEntry = { _key: string; url?: LocalizedText | null; label?: LocalizedText | null };

export function LinkButtonList({ buttons }: { buttons?: readonly LinkListEntry[] | null }) {
  const translate = useTranslate();
  const links = buttons?.filter(({ url }) => url);
  return (
    <View>
      {links?.map(({ _key, url, label }) => (
        <TapLinkButton key={_key} url={translate(url)} label={translate(label)} />
      ))}
    </View>
  );
}

const trailingWidth = 45;

const styles = StyleSheet.create({
  row: { paddingVertical: paddingAndMargin.md, marginHorizontal: paddingAndMargin.lg },
  centered: { alignItems: 'center', justifyContent: 'center' },
  leftIcon: { marginRight: 12, alignItems: 'center', justifyContent: 'center' },
  trailing: { alignItems: 'flex-end' },
  footer: { paddingRight: trailingWidth },
});
