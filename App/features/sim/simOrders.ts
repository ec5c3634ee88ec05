import { randomUUID } from 'expo-crypto';
import { formatDate } from '../../foundation/dates';
import { DateFormatType } from '../../foundation/vocabulary';
import { useStrings } from '../../localization';
import type { SimCardInfo } from '../../session/api/generated/subscriptions';
import {
  addPendingChange,
  deletePendingChange,
  getPendingChangesByKey,
  type PendingChange,
  patienceSeconds,
} from '../../session/state/pendingChanges';
import { dispatch, type RootState, store, useAppSelector } from '../../session/store';
import type { SimType } from './secondary/order';

/** A SIM that was ordered in the app, until the operator lists it. */
export interface SimOrder {
  simType: SimType;
  simServiceType: string;
  /** The phone number of the SIM that it takes the place of; an extra SIM gets one of its own. */
  msisdn?: string;
  /** The ICC of that SIM, or the phone numbers of all SIMs that there were; nothing where they could not be had. */
  listed?: string[];
}
type Note = PendingChange & { value: SimOrder };

const secondsPerDay = 86_400;
/** How long the operator may take to list it: a card comes by post and is put in use then. */
const intervals: Record<SimType, number> = {
  eSim: secondsPerDay,
  pSim: 14 * secondsPerDay,
  simFromStore: patienceSeconds,
};

const keyOf = (subscriptionId: number) => `SIM orders ${subscriptionId}`;
const none: PendingChange[] = [];
const notesOf = (subscriptionId: number, { pendingChanges }: RootState) =>
  (getPendingChangesByKey(keyOf(subscriptionId), pendingChanges) ?? none) as Note[];

export function noteSimOrder(subscriptionId: number, order: SimOrder): void {
  const key = keyOf(subscriptionId);
  const { simType, simServiceType, msisdn } = order;
  // A card in hand is taken for the one that was to come by post.
  const isSent = ({ value }: Note) =>
    value.simType === 'pSim' && value.simServiceType === simServiceType && value.msisdn === msisdn;
  const sent = simType === 'simFromStore' && notesOf(subscriptionId, store.getState()).find(isSent);
  if (sent) dispatch(deletePendingChange(key, sent.id));
  const note: Note = { id: randomUUID(), timeOfLastOrder: Date.now(), interval: intervals[simType], value: order };
  dispatch(addPendingChange(key, note));
}

/**
 * What tells the SIM that was ordered from those before: a replacement keeps the phone number. The card may stay in use
 * until the eSIM is on a phone.
 */
function markOf({ simType, msisdn }: SimOrder, card: SimCardInfo): string | undefined {
  const cardIcc = card.isEsim ? undefined : card.icc;
  const esimIcc = card.esimInfo?.icc ?? (card.isEsim ? card.icc : undefined);
  const icc = simType === 'eSim' ? esimIcc : cardIcc;
  return icc && !msisdn ? card.msisdn : icc;
}

/** Ends the orders whose SIM the operator lists by now. Each SIM ends one, the oldest first. */
export function endListedOrders(subscriptionId: number, simCards: readonly SimCardInfo[]): void {
  const key = keyOf(subscriptionId);
  const taken: string[] = [];
  for (const note of notesOf(subscriptionId, store.getState())) {
    const { simServiceType, msisdn, listed } = note.value;
    if (!listed) continue;
    const known = [...listed, ...taken];
    const come = simCards
      .filter((card) => (msisdn ? card.msisdn === msisdn : card.simServiceType === simServiceType))
      .map((card) => markOf(note.value, card))
      .find((mark) => mark && !known.includes(mark));
    if (come) {
      taken.push(come);
      dispatch(deletePendingChange(key, note.id));
    } else if (taken.length) {
      dispatch(addPendingChange(key, { ...note, value: { ...note.value, listed: known } }));
    }
  }
}

/** What was ordered in the place of the SIM with this number, or without a number the extra SIMs. */
export function useSimOrders(subscriptionId: number, msisdn?: string) {
  const { SubscriptionSimCard: texts, EsimPendingCard } = useStrings();
  const notes = useAppSelector((state) => notesOf(subscriptionId, state));
  const describe = ({ id, timeOfLastOrder, value: { simType, simServiceType } }: Note) => {
    const typeName = texts.typeName(simServiceType);
    const progress: Record<SimType, string> = {
      eSim: EsimPendingCard.title,
      pSim: texts.isSent(formatDate(timeOfLastOrder, DateFormatType.Day)),
      simFromStore: texts.isAssigning(typeName),
    };
    return { id, simType, typeName, text: progress[simType] };
  };
  const orders = notes.filter(({ value }) => value.msisdn === msisdn).map(describe);
  if (!msisdn) return orders;
  // Two orders of a day for the same SIM read alike.
  return orders.filter(({ text }, index) => orders.findIndex((order) => order.text === text) === index);
}

/** Says that a SIM is being replaced by an eSIM: it can't be ordered as one again, nor the one before be activated. */
export const useEsimProgress = (subscriptionId: number, { msisdn }: Pick<SimCardInfo, 'msisdn'>): string | undefined =>
  useSimOrders(subscriptionId, msisdn).find(({ simType }) => simType === 'eSim')?.text;
