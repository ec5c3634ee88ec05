/*
 * Asks the user to confirm an eSIM order, sends it with BankID and shows the outcome.
 * `Confirmation` only draws what `useEsimOrder` returns: a press on the main button runs `send`
 * through `useChange`, which ends in `onDone` or `onFailed`. Success is held both in the step of
 * the change and as `isOrdered` in the route's params, so that it outlasts the state of the
 * component. The eSIMs that exist already must be listed before the order is posted, since the
 * list is stored with the pending order.
 */
import { CommonActions, type NavigationState } from '@react-navigation/native';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { logger } from '@/foundation/logger';
import { popToFeed } from '@/foundation/navigation';
import { getHttpErrorStatus } from '@/foundation/requestErrors';
import { getSubscriptionRole } from '@/foundation/screenTracking';
import { wait } from '@/foundation/timers';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { MOCK_RESPONSE_WHEN_ORDERING_ESIM_REPLACEMENT } from '@/platform/esimMocks';
import { IS_PRODUCTION_ENVIRONMENT } from '@/session/http/http';
import { isBankIdFailure } from '@/session/login/bankIdProof';
import { api } from '@/session/requests/endpoints';
import { setCurrentSubscriptionId } from '@/session/state/subscriptionList';
import { useEmojiFromUserSettings, useSubscriptionById } from '@/session/store/hooks';
import { useAppDispatch } from '@/session/store/store';
import { Body } from '@/ui/base/text';
import { ActionButtonsSection } from '@/ui/boxes/ActionButtonsSection';
import { SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { useChange } from '@/ui/changes/useChange';
import { Loader } from '@/ui/controls/Loader';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import {
  createPendingEsimOrder,
  findListedEsims,
  noteReplaced,
  rememberReplacingEsimOnOtherPhone,
  rememberReplacingEsimToThisPhone,
} from '../esimOrders';
import type { SimScreenProps, SimScreens } from '../screens';
import { isMainSim } from '../simCards/simCard';
import { trackEsimReplacementOrdered, trackEsimReplacementRateLimited } from '../tracking';

type Props = SimScreenProps<'ReplacementEsimConfirmScreen'>;

/** Orders the eSIM that takes the place of a SIM. */
export function ReplacementEsimConfirmScreen(props: Props) {
  const { navbarTitle } = useStrings().ReplacementSIM;
  const emoji = useEmojiFromUserSettings(props.route.params.subscriptionId);
  return (
    <ContentWrapper
      navigation={props.navigation}
      firstNavbarTitle={navbarTitle}
      titleInContent
      emoji={emoji}
      render={() => <Confirmation {...props} />}
    />
  );
}

function Confirmation(props: Props) {
  const { ReplacementEsimConfirm: texts, ReplacementSIM, OrderConfirm, Commons, Errors } = useStrings();
  const { page, isLoading, refetch } = useFetchComponentPage('replacementEsimConfirm');
  const { isSending, isOrdered, mayBeMade, isRateLimited, error, run } = useEsimOrder(props);
  const leave = () => props.navigation.popToTop();

  // The early returns have to stay below the hooks above, because React needs the same hooks to
  // run in the same order at each render.
  if (isLoading) return <Loader size="large" />;
  // Without the CMS page there are no texts to show, not even for an outcome. Trying again fetches
  // the page and doesn't send the order.
  if (!page) return <SectionErrorWithInfoBox error={Errors.general_error} onRetry={refetch} />;
  // Checked ahead of `isOrdered`, and it offers no way to order again, just to leave.
  if (isRateLimited) {
    return (
      <ActionButtonsSection
        isOutcome
        varededuMood={VarededuMood.Worried}
        componentPage={page}
        headingId="rateLimitTitle"
        bodyId="rateLimitBody"
        outlineButton={{ text: Commons.close, onPress: leave }}
      />
    );
  }
  if (isOrdered) {
    return (
      <ActionButtonsSection
        isOutcome
        componentPage={page}
        graphicId="successImage"
        headingId="successTitle"
        bodyId="successBody"
        secondaryButton={{ text: texts.buttonNext, onPress: popToFeed }}
      />
    );
  }
  return (
    <ActionButtonsSection
      componentPage={page}
      graphicId="image"
      headingId="title"
      bodyId="body"
      errorMessage={error}
      primaryButton={{
        text: mayBeMade ? OrderConfirm.orderAgainButton : texts.buttonOrderWithBankID,
        rightIcon: 'BankId',
        loading: isSending,
        onPress: run,
      }}
      outlineButton={{
        text: mayBeMade ? Commons.close : ReplacementSIM.buttonCancel,
        onPress: leave,
        disabled: isSending,
      }}
    >
      {isMocked() && <Body error>Order is mocked</Body>}
    </ActionButtonsSection>
  );
}

/**
 * The flag has no effect in production. `sendOrder`, the BankID option of `useChange` and the
 * notice under the buttons all ask this one function, so that they agree on whether the order is
 * real.
 */
const isMocked = () => MOCK_RESPONSE_WHEN_ORDERING_ESIM_REPLACEMENT && !IS_PRODUCTION_ENVIRONMENT;

async function sendOrder(params: SimScreens['ReplacementEsimConfirmScreen']): Promise<unknown> {
  // Nothing is posted, but the promise resolves, so `onDone` still runs as after a real order,
  // pending order and tracking included.
  if (isMocked()) return wait(1);
  const { subscriptionId, msisdn } = params;
  // The subscription id is enough to point out the main SIM. A secondary SIM shares that id, so
  // its own number has to go along.
  const endpoint = isMainSim(params)
    ? api.eSimReplacement(subscriptionId)
    : api.eSimReplacementForSecondarySim(subscriptionId, msisdn);
  return endpoint.withBankId().POST();
}

function useEsimOrder({ navigation, route }: Props) {
  const { subscriptionId, simServiceType, toOthers, replaced } = route.params;
  const subscription = useSubscriptionById(subscriptionId);
  const dispatch = useAppDispatch();
  const { unansweredOrder } = useStrings().OrderConfirm;
  const send = async () => {
    // Has to come before the order, or the list could already hold the new eSIM. If this call
    // rejects, no order is sent and the error goes the same way as one from the order itself.
    const listed = await findListedEsims(subscription);
    await sendOrder(route.params);
    return listed;
  };
  // `step` and `failure` are turned into `isOrdered` and `isRateLimited` below. The rest, such as
  // `run`, `error` and `isSending`, passes unchanged to `Confirmation`.
  const { step, failure, ...order } = useChange(send, {
    withBankId: !isMocked(),
    holds: true,
    unanswered: unansweredOrder,
    // `listed` is what `send` returned, the eSIMs from before the order.
    onDone: (listed) => {
      navigation.dispatch(clearBackStack(route.key));
      trackEsimReplacementOrdered(toOthers, getSubscriptionRole(subscription));
      // The choice made earlier in the flow decides which of the two is remembered: an eSIM for
      // another phone or one for the phone in hand.
      if (toOthers) rememberReplacingEsimOnOtherPhone(dispatch, subscriptionId);
      else rememberReplacingEsimToThisPhone(dispatch, subscriptionId);
      noteReplaced(replaced, 'eSim');
      dispatch(createPendingEsimOrder(subscriptionId, simServiceType, { listed, replaced }));
      dispatch(setCurrentSubscriptionId(subscriptionId));
    },
    // A rate limit is tracked and a BankID failure is left out of the log. Other errors are
    // logged.
    onFailed: (error) => {
      if (isRateLimit(error)) trackEsimReplacementRateLimited();
      else if (!isBankIdFailure(error)) logger.error(error);
    },
  });
  // The step covers the time right after the order. The param, set by `clearBackStack`, covers a
  // later mount, when the step starts afresh.
  const isOrdered = step === 'done' || route.params.isOrdered;
  return { ...order, isOrdered, isRateLimited: isRateLimit(failure) };
}

/**
 * 429 is the HTTP status for too many requests.
 */
const isRateLimit = (error: unknown) => getHttpErrorStatus(error) === 429;

/**
 * Removes the screens that led to the order, so that Back doesn't lead there. Without `isOrdered` this screen would
 * offer the order once more when it is drawn anew, as after a browser's Forward button.
 */
const clearBackStack = (routeKey: string) => (state: NavigationState) => {
  // With the routes feed, info and confirm, `place` is 2. Indexes 0 and 2 are kept and confirm
  // gets `isOrdered`, while its other params stay because the screen still reads them. For an
  // unknown key `place` is -1, so every route is kept.
  const place = state.routes.findIndex(({ key }) => key === routeKey);
  const routes = state.routes
    .filter((_, index) => index === 0 || index >= place)
    .map((route) => (route.key === routeKey ? { ...route, params: { ...route.params, isOrdered: true } } : route));
  // The index must be worked out anew: in the example the old index 2 would point past the two
  // routes left, so it becomes 1.
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
};
