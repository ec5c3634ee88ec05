import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { palette } from '@/ui/base/tokens';
import { Icon } from '@/ui/icons/Icon';

const quick = { duration: 140 };
const swing = () => [withTiming(1, quick), withTiming(-1, quick), withTiming(0.5, quick), withTiming(0, quick)];

type ShopTabCampaignIconProps = { focused: boolean; hasVisited: boolean; size: number };

/** The shop's icon while a campaign runs: it leaps in once and then swings now and again until the shop is opened. */
export function ShopTabCampaignIcon({ focused, hasVisited, size }: ShopTabCampaignIconProps) {
  const grown = useSharedValue(hasVisited ? 1 : 0);
  const turned = useSharedValue(0);

  useEffect(() => {
    if (hasVisited) {
      grown.set(focused ? withSequence(withTiming(1.2, quick), withTiming(1, quick)) : 1);
      turned.set(0);
      return;
    }
    grown.set(withSequence(withTiming(1.4, { duration: 400 }), withTiming(1, { duration: 250 })));
    turned.set(withDelay(650, withRepeat(withSequence(...swing(), withDelay(2500, withTiming(0, quick))), -1)));
  }, [hasVisited, focused, grown, turned]);

  const moving = useAnimatedStyle(() => ({
    transform: [{ scale: grown.get() }, { rotate: `${turned.get() * 14}deg` }],
  }));
  return (
    <Animated.View style={[styles.area, { width: 2 * size, height: 2 * size }, moving]}>
      <Icon type={focused ? 'TabShopActive' : 'TabShop'} size={size} />
      {!hasVisited && <View style={[styles.mark, { top: size / 2 - 3, right: size / 2 - 3 }]} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center' },
  mark: { position: 'absolute', width: 9, height: 9, borderRadius: 5, backgroundColor: palette.red40 },
});
