import { useEffect, useState } from 'react';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { wait } from '@/foundation/timers';
import { EsimActivationState } from '@/platform/esimMocks';
import { usePromise } from '@/session/requests/requestHooks';
import type { EsimActivationError } from '@/session/state/eSimActivation';
import { type EsimInfo, getEsimOrders } from '@/session/state/eSimOrders';
import { addEsimActivatedCard, type ExistingSimType } from '@/session/state/internalFlags';
import { dispatch, useAppSelector } from '@/session/store/store';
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
import { type ActivationFacts, getEsimActivationState } from './activationState';
import type { ActivationScreenProps } from './screens';

/** Downloads one eSIM to the phone in the user's hand. */
export function ActivateESimScreen({ navigation, route }: ActivationScreenProps<'ActivateEsimScreen'>) {
  const { subscriptionId, eSimInfo, existingSimType } = route.params;
  const { page, isLoading: isPageLoading } = useFetchComponentPage('activateEsim');
  const activation = useAppSelector((state) => state.eSimActivation);
  const { orders, isAskingForOrders } = useOrders(subscriptionId);
  const hasWifi = useHasWifiConnection();
  const isSupported = useSupportsEsim();
  const [hasStarted, setHasStarted] = useState(false);

  const order = orders.orders?.find(({ icc }) => icc === eSimInfo.icc);
  const state = getEsimActivationState({
    icc: eSimInfo.icc,
    page,
    isPageLoading,
    isCheckingSupport: isSupported === undefined,
    isSupported: !!isSupported,
    orders,
    isAskingForOrders,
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
        fetchError={orders.error}
        failure={activation.error?.reason}
        activate={activate}
        close={navigation.goBack}
      />
    </ModalContentWrapper>
  );
}

/** As last told for this subscription: the feed behind may ask for those of another one meanwhile. */
function useOrders(subscriptionId: number): Pick<ActivationFacts, 'orders' | 'isAskingForOrders'> {
  const latest = useAppSelector((state) => state.eSimOrders);
  const [own, setOwn] = useState(latest);
  const { busy, refresh } = usePromise(() => dispatch(getEsimOrders(subscriptionId)), [subscriptionId]);
  const isOvertaken = latest.subscriptionId !== subscriptionId;
  if (!isOvertaken && latest !== own) setOwn(latest);
  // The store has dropped the answer.
  const isLost = isOvertaken && own.isLoading && !busy;
  useEffect(() => {
    if (isLost) refresh();
  }, [isLost]);
  return { orders: isOvertaken ? { ...own, isLoading: false } : latest, isAskingForOrders: busy || isLost };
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

/** Goes on when the user closes the screen meanwhile. */
async function handleOnActivated(
  subscriptionId: number,
  { simServiceType }: EsimInfo,
  existingSimType: ExistingSimType,
): Promise<void> {
  if (simServiceType === 'mainSim') dispatch(addEsimActivatedCard({ subscriptionId, existingSimType }));
  await wait(2);
  await dispatch(getEsimOrders(subscriptionId));
}
