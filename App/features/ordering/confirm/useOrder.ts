import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { logger } from '../../../foundation/logger';
import { openUrl } from '../../../foundation/openUrl';
import { useStrings } from '../../../localization';
import { giveHaptic } from '../../../platform/haptics';
import { isTokenValid } from '../../../session/bankId';
import type { BankIdFailure } from '../../../session/endpointBuilder';
import { useAppSelector } from '../../../session/store';
import type { OrderConfirmProps } from './OrderConfirm';
import type { OrderErrorDetails } from './OrderErrorPage';
import { type OrderFailure, readOrderFailure } from './orderFailure';
import { sendOrder, startPayment } from './orderRequest';
import type { WayOut } from './useWayOut';

export type OrderState<Answer> =
  | { step: 'confirm'; errorText?: string }
  | { step: 'bankId' }
  | { step: 'sending' }
  | { step: 'accepted'; answer: Answer }
  | { step: 'refused'; details: OrderErrorDetails };

/** Runs what a screen wants to be told; what goes wrong there changes nothing about the order. */
const tell = (step: (() => unknown) | undefined) => (async () => step?.())().catch((error) => logger.error(error));

const isCancelledBankId = (error: unknown) => (error as Partial<BankIdFailure> | undefined)?.reason === 'cancelled';

export interface Order<Answer> {
  state: OrderState<Answer>;
  confirm: () => unknown;
  pay: () => unknown;
  send: (bankIdToken?: string) => unknown;
}

/** Takes an order from the first press to its end. It is sent once for each time that the user confirms. */
export function useOrder<Answer>(props: OrderConfirmProps<Answer>, wayOut: WayOut): Order<Answer> {
  const { general_error } = useStrings().Errors;
  const token = useAppSelector(({ bankIdToken }) => bankIdToken);
  const [state, setState] = useState<OrderState<Answer>>({ step: 'confirm' });

  const begin = useEffectEvent(() => {
    giveHaptic('impactMedium');
    tell(props.trackCheckout);
  });
  useEffect(() => begin(), []);

  const accept = (answer: Answer) => {
    setState({ step: 'accepted', answer });
    giveHaptic('notificationSuccess');
    tell(props.trackOrderSuccess);
    tell(props.handleOrderSuccess);
  };
  const showError = (text?: string) => {
    setState({ step: 'confirm', errorText: text || general_error });
    giveHaptic('notificationError');
  };
  const fail = (error: unknown): OrderFailure | undefined => {
    if (isCancelledBankId(error)) {
      setState({ step: 'confirm' });
      return undefined;
    }
    const failure = readOrderFailure(error, props);
    showError(failure.text);
    tell(() => props.onError?.(failure.text, failure.responseCode));
    return failure;
  };
  const refuse = (error: unknown) => {
    const details = fail(error)?.details;
    if (details) setState({ step: 'refused', details });
  };
  const send = async (bankIdToken?: string) => {
    // The buttons are still there while the sheet slides away.
    if (wayOut.isTaken()) return;
    setState({ step: 'sending' });
    await sendOrder(props, bankIdToken).then(accept, refuse);
  };

  const confirm = () => {
    if (wayOut.isTaken()) return;
    if (props.onConfirmPress) return props.onConfirmPress();
    if (!props.withBankId) return send();
    // It may have run out since the button was drawn.
    if (isTokenValid(token)) return send(token.bankIDAccessToken);
    return setState({ step: 'bankId' });
  };

  const openPayment = async (address: string | undefined) => {
    if (wayOut.isTaken()) return;
    if (!address) showError();
    else if (await openUrl(address)) wayOut.take();
    else fail(new Error(general_error));
  };
  const pay = async () => {
    if (wayOut.isTaken()) return;
    setState({ step: 'sending' });
    await startPayment(props.upfrontPaymentUrlForB2B ?? '', props).then(openPayment, fail);
  };

  return { state, confirm, pay, send };
}

/** A quick second press would hit what the first one has put in the same place, or order again. */
export function usePressOnce() {
  const latest = useRef({ isRunning: false, time: Number.NEGATIVE_INFINITY });
  return async (action: () => unknown) => {
    const time = performance.now();
    if (latest.current.isRunning || time - latest.current.time < 500) return;
    latest.current = { isRunning: true, time };
    await tell(action);
    latest.current = { isRunning: false, time };
  };
}
