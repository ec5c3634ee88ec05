import { type NavigationAction, useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { OwnWords } from '@/foundation/failureOf';
import { navigationRef } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { renewAll } from '@/session/requests/changes';
import { askForCustomerHappiness } from '@/shell/customerHappiness';
import { paddingAndMargin } from '@/ui/base/tokens';
import { runSafely } from '@/ui/changes/useChange';
import { ExitButton } from '@/ui/controls/Button';
import { IconScale } from '@/ui/icons/Icon';
import { SectionBorder } from '@/ui/rows/sections';
import { BottomSheet, useBottomSheetRef } from '@/ui/sheet/BottomSheet';
import { Confetti } from './Confetti';
import { OrderConfirmBankId } from './OrderConfirmBankId';
import { OrderErrorSanityContent } from './OrderErrorDetails';
import { OrderFooter } from './OrderFooter';
import type { FailureTexts } from './orderFailure';
import type { OrderRequest } from './orderRequest';
import { ScrollViewBlur } from './ScrollViewBlur';
import { type OrderState, useOrder } from './useOrder';
import { useWayOut, type WayOut } from './useWayOut';

export type OrderConfirmProps<Answer = unknown> = OrderRequest<Answer> &
  FailureTexts &
  Pick<OwnWords, 'unanswered'> & {
    navigation: { goBack: () => unknown };
    /** What the user confirms; told whether the order is being sent, so that inputs can be locked. */
    confirmContent: (loading: boolean) => ReactNode;
    /** Given the answer only with `confirmWithResponseData`. */
    successContent: (answer?: Answer) => ReactNode;
    confirmWithResponseData?: boolean;
    /** Set it for what does no harm when it is sent twice. An order would be carried out twice. */
    isChange?: boolean;
    disabledConfirmButton?: boolean;
    /** Called when the user presses a disabled button, usually to highlight what is missing. */
    onDisabledPress?: () => unknown;
    /** What the order depends on is still on its way. */
    loadingConfirmButton?: boolean;
    /** The confirm button calls this instead of sending the order. */
    onConfirmPress?: () => unknown;
    confirmButtonLabel?: string;
    /** The label of the confirm button after an attempt without an answer: that may have been carried out. */
    orderAgainLabel?: string;
    confirmButtonAccessibilityHint?: string;
    cancelButtonLabel?: string;
    /** The label of the close button once the order has gone through. */
    closeButtonLabel?: string;
    alwaysFullscreen?: boolean;
    withConfetti?: boolean;
    /** The order needs a BankID token; the sheet gets one when there is none. */
    withBankId?: boolean;
    /** Lets a company choose: to pay by invoice, or at once on the page that `upfrontPaymentUrlForB2B` answers with. */
    shouldShowUpfrontPaymentForB2B?: boolean;
    upfrontPaymentUrlForB2B?: string;
    trackCheckout?: () => unknown;
    trackOrderSuccess?: () => unknown;
    /** Called once when the order has been accepted, the place to note what is pending. */
    handleOrderSuccess?: () => unknown;
    onError?: (message: string, responseCode?: string, failure?: unknown) => unknown;
    shouldAskForCustomerSatisfaction?: boolean;
    /** Where an accepted order leads: called once when its sheet has gone, whichever way the user has left it. */
    onSuccessClose?: (closed: { response?: Answer }) => unknown;
  };

/** The sheet that every order of the app is confirmed in and sent through. */
export function OrderConfirm<Answer>(props: OrderConfirmProps<Answer>) {
  const sheet = useBottomSheetRef();
  const wayOut = useWayOut(props.navigation, sheet);
  const order = useOrder(props, wayOut);
  const { state } = order;
  const close = useClose(props, state, wayOut);
  const isOutdated = useIsFocused() && state.step === 'outdated';
  useEffect(() => {
    if (!isOutdated) return;
    // Leads back to the screen below, which is loaded anew and shows the current price. An error stays, to be read.
    renewAll();
    if (!state.errorText) close();
  }, [isOutdated]);
  const scroll = useRef<ScrollView>(null);
  const scrollY = useSharedValue(0);

  const isConfirming = ['confirm', 'outdated', 'sending'].includes(state.step);
  const isFullScreen = props.alwaysFullscreen || !isConfirming;
  const fades = state.step === 'refused' || (isConfirming && props.alwaysFullscreen);
  const showMissing = () => {
    scroll.current?.scrollToEnd();
    props.onDisabledPress?.();
  };

  return (
    <BottomSheet
      ref={sheet}
      fullScreen={isFullScreen}
      onRequestClose={() => close()}
      disableClose={state.step === 'sending' || state.step === 'accepted'}
      onHeld={close}
      noInsets
    >
      <View testID="orderConfirm" style={useContentFrame(isFullScreen)}>
        {fades && <Exit isDisabled={state.step === 'sending'} onPress={() => close()} />}
        <View style={styles.body}>
          <ScrollView
            ref={scroll}
            scrollEnabled={state.step !== 'bankId'}
            alwaysBounceVertical={false}
            automaticallyAdjustKeyboardInsets
            keyboardShouldPersistTaps="handled"
            onScroll={({ nativeEvent }) => scrollY.set(nativeEvent.contentOffset.y)}
            scrollEventThrottle={16}
            contentContainerStyle={[
              styles.content,
              fades && styles.fading,
              state.step === 'accepted' && styles.accepted,
            ]}
          >
            <OrderBody {...props} state={state} wayOut={wayOut} onBankIdToken={order.sendWithBankId} />
          </ScrollView>
          {fades && <ScrollViewBlur height={fadeHeight} scrollY={scrollY} />}
          {state.step === 'accepted' && props.withConfetti && <Confetti />}
        </View>
        <OrderFooter {...props} order={order} onClose={() => close()} onDisabledPress={showMissing} />
      </View>
    </BottomSheet>
  );
}

/** A full-screen sheet has to keep clear of the phone's bars itself. */
function useContentFrame(isFullScreen: boolean) {
  const { height } = useSafeAreaFrame();
  const { top, bottom } = useSafeAreaInsets();
  return isFullScreen
    ? { height, paddingTop: top, paddingBottom: bottom }
    : { maxHeight: height - top, paddingBottom: bottom };
}

function Exit({ isDisabled, onPress }: { isDisabled: boolean; onPress: () => unknown }) {
  const { back_button_label, back_button_hint } = useStrings().Navigation;
  return (
    <>
      <ExitButton
        iconScale={IconScale.Large}
        accessibilityLabel={back_button_label}
        accessibilityHint={back_button_hint}
        disabled={isDisabled}
        onPress={() => onPress()}
        style={styles.exit}
      />
      <SectionBorder thickness={3} />
    </>
  );
}

type OrderBodyProps<Answer> = Pick<
  OrderConfirmProps<Answer>,
  'confirmContent' | 'successContent' | 'confirmWithResponseData'
> & { state: OrderState<Answer>; wayOut: WayOut; onBankIdToken: (token: string) => unknown };

function OrderBody<Answer>({ state, wayOut, onBankIdToken, ...props }: OrderBodyProps<Answer>) {
  switch (state.step) {
    case 'refused':
      return <OrderErrorSanityContent {...state.details} />;
    case 'accepted':
      return props.successContent(props.confirmWithResponseData ? state.answer : undefined);
    case 'bankId':
      return (
        <OrderConfirmBankId
          navigation={{ goBack: () => wayOut.take(false) }}
          onBankIdFinished={({ bankIDAccessToken }) => onBankIdToken(bankIDAccessToken)}
        />
      );
    default:
      return props.confirmContent(state.step === 'sending');
  }
}

const isBack = ({ type }: NavigationAction) => /^(GO_BACK|POP)$/.test(type);

/**
 * Closes the sheet, whichever way the customer leaves it. After an accepted order `onSuccessClose` leads on first.
 * Another screen that the customer or a link has asked for then opens on top of that.
 */
function useClose<Answer>(props: OrderConfirmProps<Answer>, state: OrderState<Answer>, wayOut: WayOut) {
  const { shouldAskForCustomerSatisfaction = false, onSuccessClose } = props;
  const wanted = useRef<NavigationAction>(undefined);
  return async (action?: NavigationAction) => {
    if (wayOut.isTaken()) return;
    if (action && !isBack(action)) wanted.current = action;
    if (state.step === 'sending') return;
    const isAccepted = state.step === 'accepted';
    await wayOut.take();
    if (isAccepted) await runSafely(() => onSuccessClose?.({ response: state.answer }));
    if (wanted.current) navigationRef.dispatch(wanted.current);
    else if (isAccepted && shouldAskForCustomerSatisfaction) await askForCustomerHappiness();
  };
}

const fadeHeight = 50;

const styles = StyleSheet.create({
  exit: { alignSelf: 'flex-end', padding: paddingAndMargin.md },
  body: { flexShrink: 1, flexGrow: 1 },
  content: { flexGrow: 1 },
  fading: { paddingBottom: fadeHeight },
  accepted: { paddingBottom: paddingAndMargin.xl },
});
