import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { useStrings } from '../../localization';
import { AlwaysLightMode } from '../../ui/base/appearance';
import { ThemeText } from '../../ui/base/themeText';
import { paddingAndMargin, palette } from '../../ui/base/tokens';
import { StatusCard } from '../../ui/cards';
import { Icon } from '../../ui/icons/Icon';
import { Illustration } from '../../ui/icons/Illustration';

/** An eSIM has been ordered, and the operator still prepares it. */
export function EsimPendingCard() {
  const texts = useStrings().EsimPendingCard;
  return (
    <StatusCard horizontalPadding={false}>
      <EsimSoonReadyAnimation />
      <View style={styles.content}>
        <ThemeText variant="heading-m" textAlign="center" accessibilityRole="header">
          {texts.title}
        </ThemeText>
        {texts.description()}
        <AlwaysLightMode>
          <View style={styles.wifi}>
            <Icon type="Wifi" />
            <View style={styles.wifiText}>{texts.mustBeConnectedToWifi()}</View>
          </View>
        </AlwaysLightMode>
      </View>
    </StatusCard>
  );
}

/** The card floats up and down while it waits. */
function EsimSoonReadyAnimation() {
  const height = useSharedValue(0);
  useEffect(() => {
    height.set(withRepeat(withTiming(-12, { duration: 1200, easing: Easing.inOut(Easing.quad) }), -1, true));
  }, [height]);
  const floating = useAnimatedStyle(() => ({ transform: [{ translateY: height.get() }] }));
  return (
    <View style={styles.animation}>
      <Animated.View style={floating}>
        <Illustration type="Esim" size={130} />
      </Animated.View>
    </View>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  animation: { height: 200, alignItems: 'center', justifyContent: 'center' },
  content: { gap: md, paddingHorizontal: lg, paddingBottom: lg },
  wifi: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sm,
    padding: md,
    borderRadius: sm,
    backgroundColor: palette.beige80,
  },
  wifiText: { flex: 1 },
});
