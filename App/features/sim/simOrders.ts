import { randomUUID } from 'expo-crypto';
import { formatDate } from '@/foundation/dates';
import { DateFormatType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { SimCardInfo } from '@/session/queries/generated/subscriptions';
import { stillPending } from '@/session/state/eSimOrders';
import {
  addPendingChange,
  deletePendingChange,
  getPendingChangesByKey,
  type PendingChange,
  patienceSeconds,
} from '@/session/state/pendingChanges';
import { usePendingEsimOrders } from '@/session/store/hooks';
import { dispatch, type RootState, store, useAppSelector } from '@/session/store/store';
import { useSuccessorOf } from './esimOrders';
import type { SimType } from './secondary/order';

type CardType = Exclude<SimType, 'eSim'>;

/**
 * A SIM card that was ordered in the app, until the operator lists it. Orders for eSIMs lie in `eSimOrders` of the
 * store, as the feed tells of them, too.
 */
export interface SimOrder {
  simType: CardType;
  simServiceType: string;
  /** The phone number of the SIM that it replaces. Missing for an extra SIM, which gets a new number. */
  msisdn?: string;
  /**
   * What the new SIM is told apart by: the ICC of the SIM that it replaces, or for an extra SIM the phone numbers of
   * all SIMs that there were.
   */
  listed: string[];
}
type Note = PendingChange & { value: SimOrder };

/**
 * How many seconds the operator may take to list it. A card sent by post is listed when the customer has put it in use.
 */
const intervals: Record<CardType, number> = {
  pSim: 14 * 86_400,
  simFromStore: patienceSeconds,
};

const keyOf = (subscriptionId: number) => `SIM orders ${subscriptionId}`;
const none: PendingChange[] = [];
const notesOf = (subscriptionId: number, { pendingChanges }: RootState) =>
  (getPendingChangesByKey(keyOf(subscriptionId), pendingChanges) ?? none) as Note[];

export function noteSimOrder(subscriptionId: number, order: SimOrder): void {
  const key = keyOf(subscriptionId);
  const { simType, simServiceType, msisdn } = order;
  // A customer who activates a card in hand probably got it by post, so that order ends.
  const isSent = ({ value }: Note) =>
    value.simType === 'pSim' && value.simServiceType === simServiceType && value.msisdn === msisdn;
  const sent = simType === 'simFromStore' && notesOf(subscriptionId, store.getState()).find(isSent);
  if (sent) dispatch(deletePendingChange(key, sent.id));
  const note: Note = { id: randomUUID(), timeOfLastOrder: Date.now(), interval: intervals[simType], value: order };
  dispatch(addPendingChange(key, note));
}

/** Ends the orders whose SIM the operator lists by now. Each SIM ends one, the oldest first. */
export function endListedOrders(subscriptionId: number, simCards: readonly SimCardInfo[]): void {
  const key = keyOf(subscriptionId);
  const usedMarks: string[] = [];
  for (const note of notesOf(subscriptionId, store.getState())) {
    // Notes of earlier versions may lack the list.
    const { simServiceType, msisdn, listed = [] } = note.value;
    const known = [...listed, ...usedMarks];
    const newMark = simCards
      .filter((card) => !card.isEsim && (msisdn ? card.msisdn === msisdn : card.simServiceType === simServiceType))
      // A replacement keeps the phone number, so it is told by its ICC.
      .map((card) => (msisdn ? card.icc : card.msisdn))
      .find((mark) => !known.includes(mark));
    if (newMark) {
      usedMarks.push(newMark);
      dispatch(deletePendingChange(key, note.id));
    } else if (usedMarks.length) {
      dispatch(addPendingChange(key, { ...note, value: { ...note.value, listed: known } }));
    }
  }
}

/**
 * Tells of the cards on their way that replace the SIM with this phone number, or without a number of the extra SIMs.
 */
function useCardOrders(subscriptionId: number, msisdn?: string) {
  const texts = useStrings().SubscriptionSimCard;
  const notes = useAppSelector((state) => notesOf(subscriptionId, state));
  return notes
    .filter(({ value }) => value.msisdn === msisdn)
    .map(({ id, timeOfLastOrder, value: { simType, simServiceType } }) => {
      const typeName = texts.typeName(simServiceType);
      const sentOn = formatDate(timeOfLastOrder, DateFormatType.Day);
      return { id, typeName, text: simType === 'pSim' ? texts.isSent(sentOn) : texts.isAssigning(typeName) };
    });
}

/** The ICC by which an order for an eSIM names the SIM that it takes the place of. */
export const replacedIcc = ({ icc, esimInfo }: SimCardInfo): string => esimInfo?.icc ?? icc;

/** Says that a SIM is being replaced by an eSIM, so that nobody orders that twice. */
export function useEsimProgress(subscriptionId: number, simCard: SimCardInfo): string | undefined {
  const { title } = useStrings().EsimPendingCard;
  const orders = usePendingEsimOrders(subscriptionId);
  const icc = replacedIcc(simCard);
  // The order ends when the new eSIM is in the list of waiting ones. The list of SIMs may still show the old one then, so
  // what `noteReplaced` has noted counts, too.
  const isReplaced = useSuccessorOf()(icc) === 'eSim';
  return isReplaced || orders?.some(({ replaced }) => replaced === icc) ? title : undefined;
}

/** What was ordered in the place of a SIM. Two orders of the same day have the same text, which is told once. */
export function useReplacements(subscriptionId: number, simCard: SimCardInfo): string[] {
  const esimProgress = useEsimProgress(subscriptionId, simCard);
  const cards = useCardOrders(subscriptionId, simCard.msisdn).map(({ text }) => text);
  return [...new Set(esimProgress ? [esimProgress, ...cards] : cards)];
}

/** The extra SIMs that were ordered and are not among these yet. */
export function useExtraSims(subscriptionId: number, simCards: readonly SimCardInfo[]) {
  const { SubscriptionSimCard: texts, EsimPendingCard } = useStrings();
  const esims = stillPending(usePendingEsimOrders(subscriptionId) ?? [], subscriptionId, simCards);
  const extraEsims = esims.filter(({ replaced }) => !replaced);
  return [
    ...extraEsims.map(({ type, orderedAt }) => ({
      id: orderedAt,
      typeName: texts.typeName(type),
      text: EsimPendingCard.title,
    })),
    ...useCardOrders(subscriptionId),
  ];
}
