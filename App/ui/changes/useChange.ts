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
  /**
   * Runs once the operator has accepted the change, even if the customer has left the screen. It may navigate at once.
   */
  onDone?: (done: Done, ...args: Args) => unknown;
  onFailed?: (error: unknown, ...args: Args) => unknown;
  /** The text for a refusal by the operator. Where this answers undefined, the usual text is told. */
  describeFailure?: (error: unknown, ...args: Args) => string | undefined;
  /**
   * A snackbar tells this if the customer has left the screen before the change went through. Failures are always told.
   */
  doneText?: string;
  /** For a screen that doesn't show `error`: a snackbar tells of a failure even while the customer is still there. */
  tellsAll?: boolean;
  /** Keeps the user on the screen while the change is being sent. */
  holds?: boolean;
  /**
   * Asks for BankID first if the last proof has run out. What the customer has filled in stays, and nothing counts as
   * sent until then.
   */
  withBankId?: boolean;
  /**
   * For choices that the customer may make in quick succession: none is dropped, each is sent when the one before has
   * ended.
   */
  inTurn?: boolean;
  /**
   * For a request that changes nothing for the customer: if the app ends before its outcome, the next start doesn't
   * tell of it.
   */
  isUntold?: boolean;
}

interface ChangeState<Args extends unknown[], Done> {
  step: 'idle' | 'sending' | 'done' | 'failed';
  /** The arguments of the last run, by which a screen knows which of several buttons was pressed. */
  args?: Args;
  done?: Done;
  /** What to tell of the failure, and the failure itself. */
  error?: string;
  failure?: unknown;
}

export interface Change<Args extends unknown[], Done> extends ChangeState<Args, Done> {
  isSending: boolean;
  /**
   * Whether the operator may have made the change unseen, as an attempt has ended without an answer. The outcome of
   * later attempts doesn't settle that.
   */
  mayBeMade: boolean;
  /** Ends with the outcome and never fails. Does nothing while the change is being sent, or for a quick second press. */
  run: (...args: Args) => Promise<void>;
  /** Forgets the last outcome. */
  reset: () => unknown;
}

/**
 * A second press within this time belongs to the same double tap. It must not press what the first one has brought up.
 */
export const doubleTapMs = 500;

/**
 * Sends what the customer changes, one request at a time. If she has left the screen meanwhile, a snackbar tells the
 * outcome. `send` rejects when it fails; for a generated mutation that takes its `unwrap()`.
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
  // Once there is an outcome, `onDone` may navigate before the screen has been drawn without its hold. Anything else
  // waits.
  useHeldScreen(holds && isSending, (action) =>
    latest.current.hasOutcome ? navigation?.dispatch(action) : openLater(action),
  );
  const hasLeft = () => !latest.current.isMounted || navigation?.isFocused() === false || isLeadingAway();

  const accept = (done: Done, args: Args) => {
    if (doneText && hasLeft()) showSnackbar(doneText);
    setState({ step: 'done', args, done });
    runSafely(() => onDone?.(done, ...args));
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
    runSafely(() => onFailed?.(failure, ...args));
    if (!isUnanswered(failure)) return false;
    setMayBeMade(true);
    // Counts as accepted, so that the second press of a double tap doesn't send it again.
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
      const takeOutcome = isSameSession() && (await sendOnce(args));
      latest.current.hasOutcome = true;
      // After a logout, the next customer is told no outcome, and nothing that waited for its turn is sent in her name.
      return takeOutcome && isSameSession() ? takeOutcome() : false;
    };
    // `start` runs within the press itself: a browser would block a window that opens later.
    const attempt = running ? running.then(start) : start();
    latest.current.running = attempt;
    if (await attempt) latest.current.acceptedPress = press;
    if (latest.current.running === attempt) latest.current.running = undefined;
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

/** Runs a step of the screen after the outcome. An error in it is only logged: the outcome stays as it is. */
export const runSafely = (step: (() => unknown) | undefined) =>
  (async () => step?.())().catch((error) => logger.error(error));
