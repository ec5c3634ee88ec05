import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logger } from '../foundation/logger';
import { VarededuMood } from '../foundation/vocabulary';
import { loadAllTexts, useStrings } from '../localization';
import { createSharedPromise } from '../platform/localStorage';
import { NoticeBox } from '../ui/noticeBox';
import { Button, ButtonType, Loader } from '../ui/press';
import { presentationContext } from '../ui/sheet/presentation';
import type { Route } from './routes';

interface Code {
  /** There once the code has arrived. */
  Component?: ComponentType<object>;
  load: () => Promise<ComponentType<object>>;
}

function codeOf({ getComponent, isFirst }: Route): Code {
  const code: Code = {
    load: createSharedPromise(async () => {
      if (!isFirst) await loadAllTexts();
      code.Component ??= (await getComponent()) as ComponentType<object>;
      return code.Component;
    }),
  };
  return code;
}

interface LazyScreen {
  Screen: ComponentType<object>;
  /** Loads the screen's code ahead of its first opening. */
  load: () => Promise<unknown>;
}

const made = new WeakMap<Route, LazyScreen>();

/** The component that a route's stacks register; its code is loaded when it is first drawn. */
export function lazyScreen(route: Route): LazyScreen {
  const known = made.get(route);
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
  made.set(route, lazy);
  return lazy;
}

function Loaded({ code, screenProps }: { code: Code; screenProps: object }) {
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
  if (!hasFailed) return <Loader animating />;
  const retry = () => {
    setState({});
    load();
  };
  return <LoadingFailed onRetry={retry} />;
}

function LoadingFailed({ onRetry }: { onRetry: () => void }) {
  const { Commons, Errors } = useStrings();
  return (
    <View style={styles.failed}>
      <NoticeBox text={Errors.network_error} varededuMood={VarededuMood.Worried}>
        <Button type={ButtonType.Secondary} label={Commons.try_again} onPress={onRetry} style={{ marginTop: 16 }} />
      </NoticeBox>
    </View>
  );
}

const styles = StyleSheet.create({ failed: { flex: 1, justifyContent: 'center', padding: 24 } });
