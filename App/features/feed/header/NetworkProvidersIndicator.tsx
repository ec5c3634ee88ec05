import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { useGetAppstateQuery } from '@/session/queries/generated/appState';
import { useGetNetworkStatusQuery } from '@/session/queries/generated/network';
import { useAppSelector } from '@/session/store/store';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { Loader } from '@/ui/controls/Loader';
import { shownNetworkStatus } from '../networkStatus';
import { TavikNetOff, TavikNetOn } from './networkPills';

type NetworkProvidersIndicatorProps = { shouldRefresh?: boolean; style?: StyleProp<ViewStyle> };

/** Tells whether the chosen subscription is on the operator's own network. The server decides whether it shows. */
export function NetworkProvidersIndicator({ shouldRefresh = false, style }: NetworkProvidersIndicatorProps) {
  const appState = useGetAppstateQuery();
  const network = useGetNetworkStatusQuery();
  const chosenId = useAppSelector(({ networkProviders }) => networkProviders.selectedSubscriptionById);
  const showNetworkIndicator = appState.data?.showNetworkIndicator;
  const isWanted = showNetworkIndicator === true;

  // `refetch` sends nothing while the same request is under way.
  useEffect(() => {
    if (!shouldRefresh) return;
    appState.refetch();
    if (isWanted) network.refetch();
  }, [shouldRefresh]);

  // While the operator has the pill turned off, its status isn't refreshed, and may be old when the pill comes back.
  const wasShown = useRef(showNetworkIndicator);
  useEffect(() => {
    if (isWanted && wasShown.current === false) network.refetch();
    wasShown.current = showNetworkIndicator;
  }, [showNetworkIndicator]);

  // Only for the first try: after a failure, what shows stays as it is while another one runs.
  if ([appState, network].some(({ isLoading, error }) => isLoading && !error)) {
    return (
      <View style={[styles.box, style]}>
        <Loader style={styles.loader} />
      </View>
    );
  }
  if (!isWanted || network.data?.length === 0) return null;
  return (
    <View style={[styles.box, style]}>
      <NetworkButton isOnNet={shownNetworkStatus(network.data, chosenId) === 'onNet'} />
    </View>
  );
}

function NetworkButton({ isOnNet }: { isOnNet: boolean }) {
  const texts = useStrings().TavikPluss;
  const status = isOnNet ? texts.buttonStatusOnNetAccessibilityValue : texts.buttonStatusOffNetAccessibilityValue;
  return (
    <AnimatedTapView
      accessibilityLabel={texts.buttonAccessibilityLabel}
      accessibilityHint={texts.buttonAccessibilityHint}
      accessibilityValue={{ text: status }}
      onPress={() => openRoute('TavikNetworkInformationModal')}
      style={styles.button}
    >
      {isOnNet ? <TavikNetOn /> : <TavikNetOff />}
    </AnimatedTapView>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', left: 10, width: 44, height: 44, justifyContent: 'center' },
  loader: { marginLeft: 8, alignItems: 'flex-start' },
  button: { flex: 1, justifyContent: 'center', alignItems: 'flex-start' },
});
