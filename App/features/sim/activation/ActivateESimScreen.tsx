import { useEffect, useState } from 'react';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { failureText } from '@/foundation/failureText';
import { wait } from '@/foundation/timers';
import { EsimActivationState } from '@/platform/esimMocks';
import { watchSession } from '@/session/currentSession';
import { usePromise } from '@/session/requests/requestHooks';
import type { EsimActivationError } from '@/session/state/eSimActivation';
import { type EsimInfo, getEsimOrders } from '@/session/state/eSimOrders';
import { addEsimActivatedCard, type ExistingSimType } from '@/session/state/internalFlags';
import { dispatch, store, useAppSelector } from '@/session/store/store';
import { useHeldScreen } from '@/ui/changes/useHeldScreen';
import { ModalContentWrapper } from '@/ui/screen/ModalContentWrapper';
import { useHasWifiConnection } from '../deviceSupport';
import { isEsimActivating } from '../esimOrders';
import {
  trackEsimActivationFailed,
  trackEsimActivationFinished,
  trackEsimLocked,
  trackSelectedEsimNotFound,
  trackStartEsimActivation,
} from '../tracking';
import { useSupportsEsim } from '../useSupportsEsim';
import { ActivationView } from './ActivationView';
import { activateESim } from './activateESim';
import { getEsimActivationState } from './activationState';
import type { ActivationScreenProps } from './screens';

/** Downloads one eSIM to the phone in the user's hand. */
export function ActivateESimScreen({ navigation, route }: ActivationScreenProps<'ActivateEsimScreen'>) {
  const { subscriptionId, eSimInfo, existingSimType } = route.params;
  const { page, isLoading: isPageLoading } = useFetchComponentPage('activateEsim');
  const activation = useAppSelector((state) => state.eSimActivation);
  const orders = usePromise(() => loadOrders(subscriptionId), [subscriptionId]);
  const hasWifi = useHasWifiConnection();
  const isSupported = useSupportsEsim();
  const [hasStarted, setHasStarted] = useState(false);

  const order = orders.state?.find(({ icc }) => icc === eSimInfo.icc);
  const state = getEsimActivationState({
    icc: eSimInfo.icc,
    page,
    isPageLoading,
    isCheckingSupport: isSupported === undefined,
    isSupported: !!isSupported,
    isAskingForOrders: orders.busy,
    hasOrdersFailed: !!orders.error,
    order,
    activation,
    hasStarted,
    hasWifi,
  });
  useTrackEsimActivationState(state, activation.error);
  useEffect(() => {
    if (state === EsimActivationState.Activated) handleOnActivated(subscriptionId, eSimInfo, existingSimType);
  }, [state]);
  useHeldScreen(isEsimActivating(activation, eSimInfo));

  const activate = () => {
    if (!order) return;
    dispatch(activateESim(order.activationCode, order.icc));
    setHasStarted(true);
  };
  return (
    <ModalContentWrapper onBack={navigation.goBack}>
      <ActivationView
        state={state}
        page={page}
        fetchError={failureText(orders.error)}
        failure={activation.error?.reason}
        activate={activate}
        close={navigation.goBack}
      />
    </ModalContentWrapper>
  );
}

/**
 * The eSIMs ordered for this subscription. If the feed behind asks for those of another one meanwhile, the store drops
 * this answer: then they are asked for again.
 */
async function loadOrders(subscriptionId: number): Promise<EsimInfo[] | null> {
  const isSameSession = watchSession();
  const [failure] = await dispatch(getEsimOrders(subscriptionId));
  if (failure) throw failure;
  const latest = store.getState().eSimOrders;
  const isDropped = latest.subscriptionId !== subscriptionId && isSameSession();
  return isDropped ? loadOrders(subscriptionId) : latest.orders;
}

const trackers: Partial<Record<EsimActivationState, () => void>> = {
  [EsimActivationState.Activating]: trackStartEsimActivation,
  [EsimActivationState.Activated]: trackEsimActivationFinished,
  [EsimActivationState.EsimLocked]: trackEsimLocked,
  [EsimActivationState.EsimNotFound]: trackSelectedEsimNotFound,
};

function useTrackEsimActivationState(state: EsimActivationState, error: EsimActivationError | null): void {
  useEffect(() => {
    if (state === EsimActivationState.ActivationFailed && error) trackEsimActivationFailed(error);
    else trackers[state]?.();
  }, [state, error]);
}

/** Goes on even if the customer closes the screen meanwhile. */
async function handleOnActivated(
  subscriptionId: number,
  { simServiceType }: EsimInfo,
  existingSimType: ExistingSimType,
): Promise<void> {
  if (simServiceType === 'mainSim') dispatch(addEsimActivatedCard({ subscriptionId, existingSimType }));
  await wait(2);
  await dispatch(getEsimOrders(subscriptionId));
}
