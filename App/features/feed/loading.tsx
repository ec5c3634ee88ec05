import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { useDarkMode } from '@/ui/base/appearance';
import { Body, TextWithStyledFont, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin, palette } from '@/ui/base/tokens';
import { Card, CardContent } from '@/ui/boxes/cards';
import { Icon, IconScale } from '@/ui/icons/Icon';
import { TapNavigationButton } from '@/ui/rows/navigationRow';

const pulse = { duration: 500, easing: Easing.bezier(0.42, 0, 1, 1) };

/** Stands in for the picker and the first cards. */
export function FeedLoading() {
  const { progressbar } = useStrings().Commons.accessibility_labels;
  const [faintest, strongest] = useDarkMode() ? [0.1, 0.12] : [0.5, 0.9];
  const opacity = useSharedValue(faintest);
  useEffect(() => {
    opacity.set(faintest);
    opacity.set(withRepeat(withTiming(strongest, pulse), -1, true));
  }, [opacity, faintest, strongest]);
  const pulsing = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel={progressbar} testID="feedLoading">
      <Animated.View style={pulsing}>
        <View style={styles.tabs}>
          <View style={styles.tab} />
          <View style={styles.tab} />
          <View style={styles.tab} />
        </View>
        <View style={styles.card} />
        <View style={styles.card} />
      </Animated.View>
    </View>
  );
}

/** Takes the place of the feed when the subscriptions could not be had. */
export function FeedError({ onRefresh }: { onRefresh: () => unknown }) {
  const texts = useStrings().Feed;
  return (
    <>
      <FeedErrorCard
        title={texts.error_card_title}
        message={texts.error_card_message}
        buttonTitle={texts.error_card_bottom_button_label}
        onRefresh={onRefresh}
      />
      <Card>
        <CardContent>
          <Title style={styles.helpTitle}>{texts.error_internet_problem_title}</Title>
          <Body style={styles.helpText}>{texts.error_internet_problem_text}</Body>
        </CardContent>
        <TapNavigationButton
          label={texts.error_internet_problem_button}
          onPress={() => openRoute('DataSettingsGuideScreen')}
        />
      </Card>
    </>
  );
}

type FeedErrorCardProps = { title: string; message: string; buttonTitle: string; onRefresh: () => unknown };

export const FeedErrorCard = ({ title, message, buttonTitle, onRefresh }: FeedErrorCardProps) => (
  <Card>
    <CardContent>
      <View style={styles.error}>
        <Icon type="Info" />
        <TextWithStyledFont accessibilityRole="header" style={styles.errorTitle}>
          {title}
        </TextWithStyledFont>
        <TextWithStyledFont style={styles.errorText}>{message}</TextWithStyledFont>
      </View>
    </CardContent>
    <TapNavigationButton
      label={buttonTitle}
      leftIcon="Reload"
      iconScale={IconScale.Small}
      onPress={() => onRefresh()}
    />
  </Card>
);

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', marginBottom: md },
  tab: { width: 128, height: 100, flexShrink: 0, borderRadius: 8, marginRight: md, backgroundColor: palette.grey100 },
  card: { height: 195, borderRadius: 4, marginBottom: 12, backgroundColor: palette.grey100 },
  error: { alignItems: 'center', marginVertical: lg },
  errorTitle: { fontSize: 24, lineHeight: 32, fontWeight: FontWeight.Bold, textAlign: 'center', marginVertical: sm },
  errorText: { fontSize: 14, lineHeight: 24, textAlign: 'center' },
  helpTitle: { marginVertical: lg },
  helpText: { marginBottom: lg },
});
