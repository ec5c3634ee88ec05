import { type ComponentType, type FunctionComponent, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logger } from '@/foundation/logger';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { renewPage } from '@/platform/renewPage';
import { createSharedPromise } from '@/platform/sharedPromise';
import { onReconnect } from '@/session/requests/onReconnect';
import { PlainInfoBox } from '@/ui/boxes/PlainInfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { presentationContext } from '@/ui/sheet/presentation';
import type { Route } from './routes';
import { type Navigation, wayBack } from './ScreenFrame';

interface Code {
  /** There once the code has arrived. */
  Component?: ComponentType<object>;
  load: () => Promise<ComponentType<object>>;
}

function codeOf({ getComponent }: Loadable): Code {
  const code: Code = {
    load: createSharedPromise(async () => {
      code.Component ??= (await getComponent()) as ComponentType<object>;
      return code.Component;
    }),
  };
  return code;
}

/** A route, or a part of a screen that is loaded later, such as a card of the home feed. */
type Loadable = Pick<Route, 'presentation'> & { getComponent: () => Promise<FunctionComponent<never>> };

interface LazyScreen {
  Screen: ComponentType<object>;
  /** Loads the screen's code ahead of its first opening. */
  load: () => Promise<unknown>;
}

const lazyScreens = new WeakMap<Loadable, LazyScreen>();

/** The component that a route's stacks register; its code is loaded when it is first drawn. */
export function lazyScreen(route: Loadable): LazyScreen {
  const known = lazyScreens.get(route);
  if (known) return known;
  const code = codeOf(route);
  const modality = { isModal: route.presentation !== undefined };
  const lazy: LazyScreen = {
    load: code.load,
    // biome-ignore lint/correctness/noComponentHookFactories: made once for each route.
    Screen: (props) => (
      <presentationContext.Provider value={modality}>
        <Loaded code={code} screenProps={props} />
      </presentationContext.Provider>
    ),
  };
  lazyScreens.set(route, lazy);
  return lazy;
}

/** Parts of a screen get no `navigation`. */
type ScreenProps = { navigation?: Navigation };

function Loaded({ code, screenProps }: { code: Code; screenProps: ScreenProps }) {
  const [{ Component, hasFailed }, setState] = useState<Pick<Code, 'Component'> & { hasFailed?: boolean }>(code);
  const load = () => {
    code.load().then(
      (Arrived) => setState({ Component: Arrived }),
      (error) => {
        logger.info(error, { message: 'The code of a screen could not be loaded' });
        setState({ hasFailed: true });
      },
    );
  };
  useEffect(() => {
    if (!Component) load();
  }, []);

  if (Component) return <Component {...screenProps} />;
  if (!hasFailed) return <Loader />;
  const retry = async (isPressed = false) => {
    setState({});
    if (isPressed) await code.load().catch(renewPage);
    load();
  };
  const { navigation } = screenProps;
  return <LoadingFailed onRetry={retry} goBack={navigation && wayBack(navigation)} />;
}

type LoadingFailedProps = { onRetry: (isPressed?: boolean) => unknown; goBack?: () => void };

function LoadingFailed({ onRetry, goBack }: LoadingFailedProps) {
  const { Commons, Errors, Navigation } = useStrings();
  useEffect(() => onReconnect(() => onRetry()), []);
  return (
    <View style={styles.failed}>
      <PlainInfoBox text={Errors.network_error} varededuMood={VarededuMood.Worried}>
        <Button
          type={ButtonType.Secondary}
          label={Commons.try_again}
          onPress={() => onRetry(true)}
          style={{ marginTop: 16 }}
        />
        {goBack && (
          <Button
            type={ButtonType.Outline}
            label={Navigation.back_button_label}
            onPress={goBack}
            style={{ marginTop: 16 }}
          />
        )}
      </PlainInfoBox>
    </View>
  );
}

const styles = StyleSheet.create({ failed: { flex: 1, justifyContent: 'center', padding: 24 } });
