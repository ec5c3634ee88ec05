/*
 * Draws a pressable row with an optional graphic at the front, a title with details in the middle
 * and a mark for the destination at the end. `LinkBox` first works out one column of the colour
 * table from the mode and the disabled state, then takes each colour from that column. A phone
 * number together with a subscription type makes it a subscription box, which changes the title
 * colour, the description size and the default graphic. `Graphics` repeats that check on the same
 * props, so both agree on whether there is something to draw.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDarkMode } from '../base/appearance';
import { EmojiView } from '../base/EmojiView';
import { ThemeText } from '../base/themeText';
import { paddingAndMargin, palette } from '../base/tokens';
import { AnimatedTapView } from '../controls/AnimatedTapView';
import { IconComponent, type IconComponentType } from '../icons/IconComponent';
import { Illustration, type IllustrationType } from '../icons/Illustration';
import { FaintAvatar } from '../rows/Avatar';
import { RowLayout } from '../rows/RowLayout';

/**
 * The keys are also the allowed values of `destination`, so a new kind of destination needs only
 * an entry here.
 */
const destinationIcons = { internal: 'UiChevronRight', external: 'UiExternalLink', new: 'UiAdd' } as const;

type LinkBoxProps = {
  title: string;
  description?: string;
  destination?: keyof typeof destinationIcons;
  disabled?: boolean;
  icon?: IconComponentType;
  emoji?: string;
  illustration?: IllustrationType;
  phoneNumber?: string;
  subscriptionType?: string;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
};

/** Each colour in light mode, light and disabled, dark mode, dark and disabled. */
const colors = {
  background: ['grey100', 'grey90', 'grey10', 'grey20'],
  border: ['grey60', 'transparent', 'grey30', 'transparent'],
  title: ['grey05', 'grey20', 'grey80', 'grey60'],
  subscriptionTitle: ['grey05', 'grey20', 'grey80', 'grey80'],
  phoneNumber: ['grey0', 'grey20', 'grey80', 'grey80'],
  subscriptionType: ['grey30', 'grey25', 'grey50', 'grey70'],
  description: ['grey25', 'grey30', 'grey60', 'grey50'],
} as const;

/**
 * Both values are needed: a phone number without a type is neither shown nor spoken.
 */
const hasSubscription = ({ phoneNumber, subscriptionType }: LinkBoxProps) => Boolean(phoneNumber && subscriptionType);

/** A box that leads somewhere; its mark tells where. */
export function LinkBox(props: LinkBoxProps) {
  const { title, description, destination = 'internal', disabled = false, phoneNumber, subscriptionType } = props;
  const { onPress, style } = props;
  // This is the index into each row of `colors`. Dark mode gives 2 and disabled adds 1, so a
  // disabled box in dark mode has index 3 and its background is grey20.
  const mode = (useDarkMode() ? 2 : 0) + (disabled ? 1 : 0);
  // The `!` relies on each row having four entries, one for every value that `mode` can take.
  const color = (part: keyof typeof colors) => palette[colors[part][mode]!];
  const subscription = hasSubscription(props);
  // A subscription counts as a graphic even without an icon, since `Graphics` then draws an
  // avatar.
  const graphic = subscription || Boolean(props.icon || props.emoji || props.illustration);
  // Applies to enabled boxes only; a disabled one uses the small bold variant whatever it shows.
  const smallDescription = subscription ? 'body-s' : 'body-m';
  // The parts are in the order in which they appear, and empty ones are dropped before joining.
  // Title "Home", number "123" and type "Mobile" without emoji or description give "Home, 123,
  // Mobile".
  const spoken = [props.emoji, title, ...(subscription ? [phoneNumber, subscriptionType] : []), description];

  // The label on the outer view speaks for the whole box, so a text added inside must also be
  // added to `spoken`. A disabled box has no mark at its end, as it leads nowhere.
  return (
    <AnimatedTapView
      accessibilityRole="link"
      accessibilityLabel={spoken.filter(Boolean).join(', ')}
      disabled={disabled}
      onPress={() => onPress?.()}
    >
      <RowLayout
        style={[
          styles.box,
          graphic && { paddingLeft: 12 },
          { backgroundColor: color('background'), borderColor: color('border') },
          style,
        ]}
        leading={graphic && <Graphics {...props} />}
        trailing={
          !disabled && (
            <View style={{ marginLeft: 12 }}>
              <IconComponent type={destinationIcons[destination]} size={24} />
            </View>
          )
        }
      >
        <ThemeText
          variant={disabled ? 'body-m' : 'body-m-bold'}
          style={{ color: color(subscription ? 'subscriptionTitle' : 'title') }}
        >
          {title}
        </ThemeText>
        {subscription && (
          <View style={styles.subscription}>
            <ThemeText variant="body-s" style={{ color: color('phoneNumber') }}>
              {phoneNumber}
            </ThemeText>
            <ThemeText variant="body-s" style={{ color: color('subscriptionType') }}>
              {subscriptionType}
            </ThemeText>
          </View>
        )}
        {description ? (
          <ThemeText
            variant={disabled ? 'body-s-bold' : smallDescription}
            style={{ marginTop: 6, color: color('description') }}
          >
            {description}
          </ThemeText>
        ) : null}
      </RowLayout>
    </AnimatedTapView>
  );
}

/**
 * An emoji takes the place of the avatar, as they share one slot. An icon and an illustration have
 * places of their own, so they can stand beside it.
 */
function Graphics(props: LinkBoxProps) {
  const { icon, emoji, illustration } = props;
  return (
    <View style={styles.graphics}>
      {icon && (
        <View style={styles.icon}>
          <IconComponent type={icon} size={40} />
        </View>
      )}
      {(emoji || hasSubscription(props)) && (
        <View style={styles.emojiSlot}>
          {emoji ? <EmojiView content={emoji} style={styles.emoji} /> : <FaintAvatar />}
        </View>
      )}
      {illustration && <Illustration type={illustration} size={48} outline />}
    </View>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  box: { padding: md, borderRadius: sm, borderWidth: 1 },
  graphics: { marginRight: sm },
  icon: { width: 44, alignItems: 'center' },
  emojiSlot: { width: 38, paddingLeft: 2 },
  emoji: { fontSize: 25, lineHeight: 40 },
  subscription: { flexDirection: 'row', flexWrap: 'wrap', columnGap: sm, marginTop: 5 },
});
