import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Varededu } from '@/artwork/Varededu';
import { openUrl } from '@/foundation/openUrl';
import { intervalTimer } from '@/foundation/timers';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { ConfigHandler } from '@/session/configuration/configuration';
import { AlwaysLightMode } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { isIos, paddingAndMargin, palette } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';

/**
 * If the service didn't answer at the start, the saved configuration still demands an update that the customer may just
 * have made. So it is asked for again until it answers.
 */
function askAgain(): boolean {
  if (ConfigHandler.hasAnswered()) return false;
  ConfigHandler.refresh();
  return true;
}

/** Shown in place of the whole app, outside of every provider, and light in dark mode, too. */
export function MustUpgrade() {
  const { mustUpgrade, appLinks } = useStrings();
  const insets = initialWindowMetrics?.insets;
  useEffect(() => intervalTimer(askAgain, 10_000), []);
  return (
    <AlwaysLightMode>
      <View style={[styles.page, { paddingTop: xl + (insets?.top ?? 0), paddingBottom: xl + (insets?.bottom ?? 0) }]}>
        <View style={styles.texts}>
          <Varededu mood={VarededuMood.Smiling} size={96} />
          <Body style={styles.title}>{mustUpgrade.title}</Body>
          <Body style={styles.text}>{mustUpgrade.text}</Body>
        </View>
        <Button
          type={ButtonType.Secondary}
          label={isIos ? mustUpgrade.appStore : mustUpgrade.googlePlay}
          onPress={() => openUrl(isIos ? appLinks.ios : appLinks.android, { counted: false })}
        />
      </View>
    </AlwaysLightMode>
  );
}

const { md, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: xl,
    backgroundColor: palette.grey100,
  },
  texts: { alignItems: 'center', gap: md },
  title: { fontSize: 20, textAlign: 'center' },
  text: { textAlign: 'center' },
});
