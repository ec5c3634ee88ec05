/*
 * Chooses which card stands for the eSIM orders of one subscription. It joins the pending orders
 * with the loaded ones, leaves out eSIMs that were replaced or cancelled, and counts the rest:
 * none gives nothing, one gives a card of its own, more give a list. The cards get `next` from
 * here, which sends the customer to the screen that fits the kind of SIM.
 */
import { openRoute } from '@/foundation/navigation';
import type { SubscriptionListItem } from '@/foundation/records';
import { type StringTypes, useStrings } from '@/localization';
import type { EsimInfo } from '@/session/state/eSimOrders';
import { usePendingEsimOrders } from '@/session/store/hooks';
import { useAppSelector } from '@/session/store/store';
import { useSuccessorOf } from '../esimOrders';
import { useIsCancelled } from '../simCards/useSimStatus';
import { EsimPendingCard } from './EsimPendingCard';
import { MultipleEsimActivationCard } from './MultipleEsimActivationCard';
import { SingleEsimActivationCard } from './SingleEsimActivationCard';

/**
 * A kind that is not known here still gets a label, so that its order can be listed.
 */
function getBadgeLabel(simServiceType: string, texts: StringTypes['EsimActivationCard']): string {
  if (simServiceType === 'mainSim') return texts.mainSim;
  if (simServiceType === 'sorbel') return texts.sorbelSim;
  if (simServiceType === 'extraDataSim') return texts.dataSim;
  return '?';
}

/** The eSIMs ordered for a subscription: those that are ready to activate and those that are on their way. */
export function ESimCard({ subscription }: { subscription: SubscriptionListItem }) {
  const { id: subscriptionId, username: subscriptionUsername = '', msisdn } = subscription;
  const texts = useStrings().EsimActivationCard;
  const pending = usePendingEsimOrders(subscriptionId) ?? [];
  const loaded = useAppSelector(({ eSimOrders }) => eSimOrders);
  // The store holds the orders of one subscription at a time. Those of another count as not
  // loaded, or they would show up under the wrong subscription.
  const listed = loaded.subscriptionId === subscriptionId ? loaded.orders : null;
  const successorOf = useSuccessorOf();
  const isCancelled = useIsCancelled();
  // Stays undefined while nothing is loaded, which differs from an empty list: with the latter, a
  // pending order may already be shown.
  const ready = listed?.filter(({ icc }) => !successorOf(icc) && !isCancelled(icc));
  const badgeLabel = (simServiceType: string) => getBadgeLabel(simServiceType, texts);

  // The route gets all that the later screens need, the whole order included.
  const next = (eSimInfo: EsimInfo) => {
    const params = { subscriptionId, subscriptionUsername, msisdn, eSimInfo };
    const { simServiceType } = eSimInfo;
    if (simServiceType === 'mainSim' || simServiceType === 'sorbel') openRoute('EsimUsageLocationScreen', params);
    // A data SIM is for a tablet or the like, never for the phone in the customer's hand.
    if (simServiceType === 'extraDataSim')
      openRoute('ActivateEsimQrCodeScreen', { ...params, location: 'otherDevice' });
  };

  // Until the list has come, nobody knows whether what was ordered is ready.
  if (!ready) return null;
  const shared = { subscriptionId, next, getBadgeLabel: badgeLabel };
  // One ready and one pending order make two, so they share the list. Below this line there is at
  // most one order in all.
  if (ready.length + pending.length > 1) {
    return <MultipleEsimActivationCard {...shared} eSimInfo={ready} pendingOrders={pending} />;
  }
  const [onlyReady] = ready;
  const [onlyPending] = pending;
  if (onlyReady) return <SingleEsimActivationCard {...shared} eSimInfo={onlyReady} />;
  if (!onlyPending) return null;
  return <EsimPendingCard pendingOrderType={onlyPending.type} badgeLabel={badgeLabel(onlyPending.type)} />;
}
