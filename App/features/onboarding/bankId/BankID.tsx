import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Event, eventTracker } from '@/foundation/analytics';
import { useStrings } from '@/localization';
import { WebView } from '@/platform/webView';
import { setBankIdToken } from '@/session/login/bankId';
import { useAppDispatch } from '@/session/store/store';
import { useScreenSize } from '@/ui/base/screen';
import { isAndroid, isIos } from '@/ui/base/tokens';
import { Loader } from '@/ui/controls/Loader';
import { type BankIDOutcome, type BankIDResult, getExpiry, readBankIDMessage } from './message';
import { isTrustedOrigin } from './page';
import { useBankIDState } from './useBankIDState';

export interface BankIDCallbacks {
  onBankIDSucceeded?: (result: BankIDResult) => unknown;
  onUserCancelled?: () => unknown;
  onUserWithSameSsnAlreadyExists?: (information: string) => unknown;
  onBankIdPersonNotSameAsSelfServicePerson?: (message: string) => unknown;
  onGenericError?: (message: string) => unknown;
}

type BankIDProps = BankIDCallbacks & {
  /** Stands in for the general text when the identification can't begin. */
  loadErrorMessage?: string;
  onLoad?: () => void;
  children: (parts: { renderBankIDWebView: () => ReactNode; error: string }) => ReactNode;
};

/** Identifies the user with BankID and keeps the token for the requests that need one. The caller does the layout. */
export function BankID({ children, loadErrorMessage, ...rest }: BankIDProps) {
  const [address, error, fail, restart] = useBankIDState(loadErrorMessage);
  const restarts = useRef(0);
  const goOn = (giveUp: () => void) => (restarts.current++ < mostRestarts ? restart() : giveUp());
  const page = { address, loadErrorMessage, fail, goOn };
  return children({ renderBankIDWebView: () => (address ? <BankIDPage {...rest} {...page} /> : null), error });
}

/** A phone that is short of memory may end the page. One that ends it more often than this can't show it. */
const mostRestarts = 3;

type BankIDPageProps = Omit<BankIDProps, 'children'> & {
  address: string;
  fail: (message?: string) => void;
  /** Begins anew after the phone has ended the page, or gives up. */
  goOn: (giveUp: () => void) => void;
};

function BankIDPage({ address, loadErrorMessage, fail, goOn, onLoad, ...callbacks }: BankIDPageProps) {
  const { BankId, Errors } = useStrings();
  const { width, height } = useScreenSize();
  const dispatch = useAppDispatch();
  const [isLoaded, setIsLoaded] = useState(false);
  const hasEnded = useRef(false);

  /** Undefined for `alreadyUser` and `otherPerson` if the caller has no callback: the user can go on in the page. */
  const endingOf = (outcome: BankIDOutcome): (() => void) | undefined => {
    const { onUserWithSameSsnAlreadyExists, onBankIdPersonNotSameAsSelfServicePerson } = callbacks;
    switch (outcome.kind) {
      case 'succeeded':
        return () => {
          const { bankIDAccessToken, expiresIn } = outcome.result;
          dispatch(setBankIdToken({ bankIDAccessToken, expiresIn: getExpiry(expiresIn) }));
          eventTracker.track(Event.BankIdSuccess);
          callbacks.onBankIDSucceeded?.(outcome.result);
        };
      case 'cancelled':
        return () => callbacks.onUserCancelled?.();
      case 'alreadyUser':
        if (!onUserWithSameSsnAlreadyExists) return undefined;
        return () => onUserWithSameSsnAlreadyExists(outcome.information);
      case 'otherPerson':
        if (!onBankIdPersonNotSameAsSelfServicePerson) return undefined;
        return () => onBankIdPersonNotSameAsSelfServicePerson(outcome.message || BankId.notSameUserError);
      case 'failed':
        return () => {
          callbacks.onGenericError?.(BankId.genericError);
          fail(Errors.general_error);
        };
    }
  };
  const end = (ending: (() => void) | undefined) => {
    if (!ending || hasEnded.current) return;
    hasEnded.current = true;
    ending();
  };
  const receive = (text: string, origin: string) => {
    if (hasEnded.current || !isTrustedOrigin(origin, address)) return;
    if (!text) return fail(loadErrorMessage);
    const outcome = readBankIDMessage(text);
    end(outcome && endingOf(outcome));
  };
  const giveUp = () => {
    fail(loadErrorMessage);
    callbacks.onGenericError?.(Errors.network_error);
  };
  const finishLoading = () => {
    setIsLoaded(true);
    onLoad?.();
  };
  return (
    <View style={[{ height: height - spaceAround, width: width > narrow ? '100%' : width }, styles.page]}>
      <WebView
        address={address}
        title={BankId.login}
        onLoad={finishLoading}
        onLoadFailed={() => end(giveUp)}
        onGone={() => end(() => goOn(giveUp))}
        onMessage={receive}
      />
      {isLoaded ? null : <Loader style={styles.loader} />}
    </View>
  );
}

/** What the bars of the app take of the window's height. */
const spaceAround = 188;
const narrow = 320;

const styles = StyleSheet.create({
  // The app's bars are lower in a browser: without this, an empty strip would stay below the page.
  page: { flexGrow: isIos || isAndroid ? 0 : 1 },
  loader: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
