import { CommonActions, type NavigationState } from '@react-navigation/native';
import { useState } from 'react';
import { useFetchComponentPage } from '../../../cms/fetchHooks';
import { logger } from '../../../foundation/logger';
import { getHttpErrorStatus } from '../../../foundation/requestErrors';
import { getSubscriptionRole } from '../../../foundation/screenTracking';
import { wait } from '../../../foundation/timers';
import { VarededuMood } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import { MOCK_RESPONSE_WHEN_ORDERING_ESIM_REPLACEMENT } from '../../../platform/esimMocks';
import type { BankIdFailure } from '../../../session/endpointBuilder';
import { api } from '../../../session/endpoints';
import { useEmojiFromUserSettings, useSubscriptionById } from '../../../session/hooks';
import { IS_PRODUCTION_ENVIRONMENT } from '../../../session/http';
import { setCurrentSubscriptionId } from '../../../session/state/subscriptionList';
import { useAppDispatch } from '../../../session/store';
import { ActionButtonsSection } from '../../../ui/actionButtonsSection';
import { Body } from '../../../ui/base/text';
import { SectionErrorWithInfoBox } from '../../../ui/infoBox';
import { Loader } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import {
  createPendingEsimOrder,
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
      emoji={emoji}
      render={() => <Confirmation {...props} />}
    />
  );
}

function Confirmation(props: Props) {
  const { ReplacementEsimConfirm: texts, ReplacementSIM, Commons, Errors } = useStrings();
  const { page, isLoading } = useFetchComponentPage('replacementEsimConfirm');
  const { step, errorText, order } = useEsimOrder(props);
  const leave = () => props.navigation.popToTop();

  if (isLoading) return <Loader animating size="large" />;
  if (!page) return <SectionErrorWithInfoBox error={Errors.general_error} />;
  if (step === 'rateLimited') {
    return (
      <ActionButtonsSection
        varededuMood={VarededuMood.Worried}
        componentPage={page}
        headingId="rateLimitTitle"
        bodyId="rateLimitBody"
        outlineButton={{ text: Commons.close, onPress: leave }}
      />
    );
  }
  if (step === 'ordered') {
    return (
      <ActionButtonsSection
        componentPage={page}
        graphicId="successImage"
        headingId="successTitle"
        bodyId="successBody"
        secondaryButton={{ text: texts.buttonNext, onPress: leave }}
      />
    );
  }
  return (
    <ActionButtonsSection
      componentPage={page}
      graphicId="image"
      headingId="title"
      bodyId="body"
      errorMessage={errorText}
      primaryButton={{
        text: texts.buttonOrderWithBankID,
        rightIcon: 'BankId',
        loading: step === 'ordering',
        onPress: order,
      }}
      outlineButton={{ text: ReplacementSIM.buttonCancel, onPress: leave, disabled: step === 'ordering' }}
    >
      {isMocked() && <Body error>Order is mocked</Body>}
    </ActionButtonsSection>
  );
}

const isMocked = () => MOCK_RESPONSE_WHEN_ORDERING_ESIM_REPLACEMENT && !IS_PRODUCTION_ENVIRONMENT;

async function sendOrder(params: SimScreens['ReplacementEsimConfirmScreen']): Promise<unknown> {
  if (isMocked()) return wait(1);
  const { subscriptionId, msisdn } = params;
  const endpoint = isMainSim(params)
    ? api.eSimReplacement(subscriptionId)
    : api.eSimReplacementForSecondarySim(subscriptionId, msisdn);
  return endpoint.withBankId().POST();
}

type Step = 'confirm' | 'ordering' | 'ordered' | 'rateLimited';

function useEsimOrder({ navigation, route }: Props) {
  const { general_error } = useStrings().Errors;
  const { subscriptionId, simServiceType, toOthers } = route.params;
  const subscription = useSubscriptionById(subscriptionId);
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<Step>('confirm');
  const [errorText, setErrorText] = useState('');

  const succeed = () => {
    setStep('ordered');
    navigation.dispatch(clearBackStack(route.key));
    trackEsimReplacementOrdered(toOthers, getSubscriptionRole(subscription));
    if (toOthers) rememberReplacingEsimOnOtherPhone(dispatch, subscriptionId);
    else rememberReplacingEsimToThisPhone(dispatch, subscriptionId);
    dispatch(createPendingEsimOrder(subscriptionId, simServiceType));
    dispatch(setCurrentSubscriptionId(subscriptionId));
  };
  const fail = (error: unknown) => {
    if (getHttpErrorStatus(error) === 429) {
      trackEsimReplacementRateLimited();
      setStep('rateLimited');
      return;
    }
    setStep('confirm');
    const { reason, message } = error as { reason?: BankIdFailure['reason']; message?: string };
    if (reason === 'cancelled') return;
    if (!reason) logger.error(error);
    setErrorText(message || general_error);
  };
  const order = () => {
    setStep('ordering');
    return sendOrder(route.params).then(succeed, fail);
  };
  return { step, errorText, order };
}

/** Leaves nothing between the stack's first screen and the one that has ordered: no way leads back to the order. */
const clearBackStack = (routeKey: string) => (state: NavigationState) => {
  const routes = state.routes.filter(({ key }, index) => index === 0 || key === routeKey);
  const isOpen = state.routes.at(-1)?.key === routeKey;
  return CommonActions.reset(isOpen ? { ...state, routes, index: routes.length - 1 } : state);
};
