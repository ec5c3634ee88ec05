import deepEqual from 'fast-deep-equal';
import type { ConsentList, ConsentRecord, ConsentUpdate } from '@/session/queries/generated/consents';

export type ConsentKind = 'consent' | 'reservation';
export type Channel = 'sendEmail' | 'sendSms' | 'sendSoMe';

export const channelsOf: Record<ConsentKind, readonly Channel[]> = {
  consent: ['sendEmail', 'sendSms'],
  reservation: ['sendEmail', 'sendSms', 'sendSoMe'],
};

const usesAnyChannel = (kind: ConsentKind, item: ConsentRecord) => channelsOf[kind].some((channel) => item[channel]);

/** A yes or no also turns all channels on or off. */
export function answerItem(kind: ConsentKind, item: ConsentRecord, agree: boolean): ConsentRecord {
  return { ...item, ...Object.fromEntries(channelsOf[kind].map((channel) => [channel, agree])), agree };
}

/** The answer becomes a no with the last channel that is turned off, and a yes with the first one turned on. */
export function toggleChannel(kind: ConsentKind, item: ConsentRecord, channel: Channel): ConsentRecord {
  const toggled = { ...item, [channel]: !item[channel] };
  return { ...toggled, agree: usesAnyChannel(kind, toggled) };
}

export const isUnanswered = ({ agree }: ConsentRecord): boolean => typeof agree !== 'boolean';

/**
 * A yes without a channel doesn't count, unless the customer has left it as the operator holds it. Channels alone don't
 * turn a no into a yes.
 */
const isYes = (kind: ConsentKind, item: ConsentRecord, known: readonly ConsentRecord[]): boolean =>
  Boolean(item.agree) && (usesAnyChannel(kind, item) || known.some((one) => deepEqual(one, item)));

export const createUpdate = (
  kind: ConsentKind,
  { publicConsentId, list }: ConsentList,
  items: readonly ConsentRecord[],
): ConsentUpdate => ({
  publicConsentId,
  channel: 'none',
  emailRecipient: '',
  msisdn: '',
  consentAndReservations: items.map((item) => ({
    id: item.id,
    agree: isYes(kind, item, list),
    sendEmail: Boolean(item.sendEmail),
    sendSms: Boolean(item.sendSms),
    sendSoMe: item.sendSoMe,
  })),
});

/** The list as it has just come, but with the answers that the customer has edited since the last save. */
export const keepEdits = (
  received: readonly ConsentRecord[],
  edited: readonly ConsentRecord[],
  saved: readonly ConsentRecord[],
): ConsentRecord[] =>
  received.map((item) => {
    const [own, sent] = [edited, saved].map((list) => list.find(({ id }) => id === item.id));
    return own && !deepEqual(own, sent) ? own : item;
  });

export const isSameList = (one: readonly ConsentRecord[], other: readonly ConsentRecord[]): boolean =>
  deepEqual(one, other);
