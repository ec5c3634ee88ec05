import { StyleSheet } from 'react-native';
import { type LocalizedText, useTranslate } from '../localization';
import { Icon, IconScale } from './icons/Icon';
import { AnimatedTapView } from './press';

const label: LocalizedText = { en: 'Refresh', no: 'Oppdater' };

/** Does at the top of the content what pulling it down does on a phone: a browser has no such gesture. */
export function RefreshButton({ isRefreshing, onPress }: { isRefreshing: boolean; onPress: () => unknown }) {
  return (
    <AnimatedTapView
      testID="refreshButton"
      accessibilityLabel={useTranslate()(label)}
      loading={isRefreshing}
      onPress={onPress}
      style={styles.button}
    >
      <Icon type="Reload" scale={IconScale.Medium} />
    </AnimatedTapView>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 2,
    alignSelf: 'center',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
