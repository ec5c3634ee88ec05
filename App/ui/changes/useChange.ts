import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { failureOf, type OwnWords } from '@/foundation/failureOf';
import { logger } from '@/foundation/logger';
import { isUnanswered, markAsUnanswered } from '@/foundation/requestErrors';
import { failureMs, SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { useReasonToStay } from '@/platform/pageExit';
import { sendNoted } from '@/session/accepted/sentChanges';
import { watchSession } from '@/session/currentSession';
import { getBankIdToken, isBankIdFailure, isCancelledBankId } from '@/session/login/bankIdProof';
import { isLeadingAway, openLater, useHeldScreen } from './useHeldScreen';

export interface ChangeOptions<Args extends unknown[], Done> extends OwnWords {
  /** Runs once the change has been accepted, also when the user has left by then. It may navigate at once. */
  onDone?: (done: Done, ...args: Args) => unknown;
  onFailed?: (error: unknown, ...args: Args) => unknown;
  /** What to tell when the operator has refused; where it has nothing to say the usual words are told. */
  describeFailure?: (error: unknown, ...args: Args) => string | undefined;
  /** Tells whoever has left the screen by then that the change went through. Failures are always told. */
  doneText?: string;
  /** For a screen without a place for `error`: whoever is still there is told of a failure by a snackbar, too. */
  tellsAll?: boolean;
  /** Keeps the user on the screen while the change is being sent. */
  holds?: boolean;
  /** Asks for BankID first where the last proof has run out: what was filled in stays, and nothing counts as sent yet. */
  withBankId?: boolean;
  /** For what is chosen quickly, one after the other: each is sent when the one before has ended. */
  inTurn?: boolean;
  /** The customer changes nothing with it: when the app ends before the outcome, the next start tells nothing. */
  isUntold?: boolean;
}

interface ChangeState<Args extends unknown[], Done> {
  step: 'idle' | 'sending' | 'done' | 'failed';
  /** What it was last run with, to tell the buttons of one change apart. */
  args?: Args;
  done?: Done;
  /** What to tell of the failure, and the failure itself. */
  error?: string;
  failure?: unknown;
}

export interface Change<Args extends unknown[], Done> extends ChangeState<Args, Done> {
  isSending: boolean;
  /** An attempt has ended without an answer; what becomes of later ones doesn't tell whether it was made. */
  mayBeMade: boolean;
  /** Ends with the outcome and never fails. Does nothing while the change is being sent, or for a quick second press. */
  run: (...args: Args) => Promise<void>;
  /** Forgets the last outcome. */
  reset: () => unknown;
}

/** After a press that has led on, another one so soon belongs to the same double tap. */
export const doubleTapMs = 500;

/**
 * Sends what the user wants changed: one request at a time, whose outcome is told by a snackbar to whoever has left.
 * `send` rejects when it fails; for a generated mutation that takes its `unwrap()`.
 *
 *     const change = useChange((kroner: number) => api.billshockLimit(id, type, kroner).PUT(), { holds: true });
 *     <FormError error={change.error} />
 *     <Button label={texts.save} loading={change.isSending} onPress={() => change.run(kroner)} />
 */
export function useChange<Args extends unknown[], Done>(
  send: (...args: Args) => Promise<Done>,
  options: NoInfer<ChangeOptions<Args, Done>> = {},
): Change<Args, Done> {
  const {
    onDone,
    onFailed,
    describeFailure,
    conflict,
    unanswered,
    doneText,
    tellsAll,
    holds = false,
    withBankId,
    inTurn,
    isUntold,
  } = options;
  const [state, setState] = useState<ChangeState<Args, Done>>({ step: 'idle' });
  const [mayBeMade, setMayBeMade] = useState(false);
  const navigation = useContext(NavigationContext);
  const latest = useRef({
    running: undefined as Promise<boolean> | undefined,
    acceptedPress: Number.NEGATIVE_INFINITY,
    hasOutcome: false,
    isMounted: false,
  });
  useEffect(() => {
    latest.current.isMounted = true;
    return () => {
      latest.current.isMounted = false;
    };
  }, []);
  const isSending = state.step === 'sending';
  useReasonToStay('sending', isSending);
  // What the outcome leads to may pass before it is drawn.
  useHeldScreen(holds && isSending, (action) =>
    latest.current.hasOutcome ? navigation?.dispatch(action) : openLater(action),
  );
  const hasLeft = () => !latest.current.isMounted || navigation?.isFocused() === false || isLeadingAway();

  const accept = (done: Done, args: Args) => {
    if (doneText && hasLeft()) showSnackbar(doneText);
    setState({ step: 'done', args, done });
    tell(() => onDone?.(done, ...args));
    return true;
  };
  const refuse = (failure: unknown, args: Args) => {
    if (isCancelledBankId(failure)) {
      setState({ step: 'idle' });
      return false;
    }
    const { title, text } = failureOf(failure, { conflict, unanswered });
    const hasWords = isUnanswered(failure) || isBankIdFailure(failure);
    const error = (!hasWords && describeFailure?.(failure, ...args)) || text;
    if (tellsAll || hasLeft()) showSnackbar(error, SnackbarStatus.Error, error === text ? title : undefined, failureMs);
    setState({ step: 'failed', args, error, failure });
    tell(() => onFailed?.(failure, ...args));
    if (!isUnanswered(failure)) return false;
    setMayBeMade(true);
    // As after a success, the rest of a double tap sends nothing.
    return true;
  };
  const sendOnce = async (args: Args) => {
    try {
      if (withBankId) await getBankIdToken();
      latest.current.hasOutcome = false;
      setState({ step: 'sending', args });
      const { text } = failureOf(markAsUnanswered({}), { unanswered });
      const done = await (isUntold ? send(...args) : sendNoted(text, () => send(...args)));
      return () => accept(done, args);
    } catch (failure) {
      return () => refuse(failure, args);
    }
  };
  const run = async (...args: Args) => {
    const press = performance.now();
    const { running, acceptedPress } = latest.current;
    if (!inTurn && (isSending || running || press - acceptedPress < doubleTapMs)) return;
    const isSameSession = watchSession();
    const start = async () => {
      const end = isSameSession() && (await sendOnce(args));
      latest.current.hasOutcome = true;
      // After a logout the next person is told nothing, and nothing is sent in that name.
      return end && isSameSession() ? end() : false;
    };
    // Without a wait: a browser opens windows only within the press.
    const ending = running ? running.then(start) : start();
    latest.current.running = ending;
    if (await ending) latest.current.acceptedPress = press;
    if (latest.current.running === ending) latest.current.running = undefined;
  };
  return { ...state, isSending, mayBeMade, run, reset: () => !isSending && setState({ step: 'idle' }) };
}

/** For a change of several requests: what to tell when this one fails. */
export const toldAs = <Answer>(
  words: string | ((error: unknown) => string),
  request: Promise<Answer>,
): Promise<Answer> =>
  request.catch((cause) => {
    const text = typeof words === 'string' ? words : words(cause);
    throw Object.assign(new Error(text, { cause }), { userFriendlyMessage: text });
  });

/** Runs what a screen wants to do about it. What goes wrong there takes nothing back. */
export const tell = (step: (() => unknown) | undefined) =>
  (async () => step?.())().catch((error) => logger.error(error));
