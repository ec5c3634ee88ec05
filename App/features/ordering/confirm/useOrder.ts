import { useEffect, useEffectEvent, useState } from 'react';
import { openUrl } from '@/foundation/openUrl';
import { useNow } from '@/foundation/useNow';
import { useStrings } from '@/localization';
import { giveHaptic } from '@/platform/haptics';
import { isTokenValid } from '@/session/login/bankId';
import { useAppSelector } from '@/session/store/store';
import { runSafely, useChange } from '@/ui/changes/useChange';
import { usePressOnce } from '@/ui/changes/usePressOnce';
import type { OrderConfirmProps } from './OrderConfirm';
import type { OrderErrorDetails } from './OrderErrorDetails';
import { readOrderFailure } from './orderFailure';
import { sendOrder, startPayment } from './orderRequest';
import type { WayOut } from './useWayOut';

export type OrderState<Answer> =
  | { step: 'confirm' | 'outdated'; errorTitle?: string; errorText?: string; mayBeOrdered?: boolean }
  | { step: 'bankId' }
  | { step: 'sending' }
  | { step: 'accepted'; answer?: Answer }
  | { step: 'refused'; details: OrderErrorDetails };

export interface Order<Answer> {
  state: OrderState<Answer>;
  /** What the buttons call. */
  confirm: () => unknown;
  pay: () => unknown;
  payByInvoice: () => unknown;
  /** Goes on when BankID has proved who orders. */
  sendWithBankId: (token: string) => unknown;
}

/** An order that waits longer has to be opened anew: a phone keeps the app for days, and the price may change. */
const longestWaitMs = 60 * 60_000;

const noPaymentPage = new Error('The answer names no page to pay on');

/** Takes an order from the first press to its end. It is sent once for each time that the user confirms. */
export function useOrder<Answer>(props: OrderConfirmProps<Answer>, wayOut: WayOut): Order<Answer> {
  const token = useAppSelector(({ bankIdToken }) => bankIdToken);
  const [isIdentifying, setIsIdentifying] = useState(false);
  const [waitingSince, setWaitingSince] = useState(Date.now);
  const end = waitingSince + longestWaitMs;
  const isOutdated = useNow(end) >= end && !props.isChange;
  const pressOnce = usePressOnce();

  const begin = useEffectEvent(() => {
    giveHaptic('impactMedium');
    runSafely(props.trackCheckout);
  });
  useEffect(() => begin(), []);

  const { OrderConfirm, Errors } = useStrings();
  const failing = {
    unanswered: props.unanswered ?? (props.isChange ? Errors.unanswered_once : OrderConfirm.unansweredOrder),
    describeFailure: (error: unknown) => readOrderFailure(error, props).text,
    onFailed(error: unknown) {
      giveHaptic('notificationError');
      const { text, responseCode } = readOrderFailure(error, props);
      if (error !== noPaymentPage) props.onError?.(text, responseCode, error);
    },
  };
  const order = useChange((bankIdToken?: string) => sendOrder(props, bankIdToken), {
    ...failing,
    onDone() {
      giveHaptic('notificationSuccess');
      runSafely(props.trackOrderSuccess);
      runSafely(props.handleOrderSuccess);
    },
  });
  const payment = useChange(
    async () => {
      const address = startPayment(props.upfrontPaymentUrlForB2B ?? '', props);
      const isOpen = await openUrl(address);
      if (!(await address)) throw noPaymentPage;
      if (!isOpen) throw new Error('The page to pay on did not open');
    },
    { ...failing, isUntold: true, onDone: () => wayOut.take() },
  );

  const send = (bankIdToken?: string) => {
    // The error of an earlier attempt to pay at once would be shown instead of this one's.
    payment.reset();
    return order.run(bankIdToken);
  };
  const confirm = () => {
    if (props.onConfirmPress) return props.onConfirmPress();
    if (!props.withBankId) return send();
    // The BankID token may have run out since the button was drawn.
    if (isTokenValid(token)) return send(token.bankIDAccessToken);
    setWaitingSince(Date.now());
    return setIsIdentifying(true);
  };
  // After a press the same button may answer a new question, which the second press of a double tap must not do. After
  // a failure it only tries again, and `useChange` decides whether that is too soon.
  const pauseMs = [order.step, payment.step].includes('failed') ? 0 : undefined;
  // One lock for all buttons, which are still there while the sheet slides away.
  const press = (action: () => unknown) => () => !wayOut.isTaken() && pressOnce(action, pauseMs);

  const getState = (): OrderState<Answer> => {
    if (order.isSending || payment.isSending || payment.step === 'done') return { step: 'sending' };
    if (order.step === 'done') return { step: 'accepted', answer: order.done };
    if (isIdentifying && !isOutdated) return { step: 'bankId' };
    const { details, title } = readOrderFailure(order.failure, props);
    if (details) return { step: 'refused', details };
    return {
      step: isOutdated ? 'outdated' : 'confirm',
      errorTitle: title,
      errorText: payment.error ?? order.error,
      mayBeOrdered: order.mayBeMade && !props.isChange,
    };
  };
  return {
    state: getState(),
    confirm: press(confirm),
    pay: press(() => {
      order.reset();
      return payment.run();
    }),
    payByInvoice: press(() => send()),
    sendWithBankId(bankIdToken) {
      setIsIdentifying(false);
      return send(bankIdToken);
    },
  };
}
