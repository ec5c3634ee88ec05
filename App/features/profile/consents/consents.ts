import deepEqual from 'fast-deep-equal';
import type { ConsentChoice, ConsentList, ConsentRecord, ConsentUpdate } from '../../../session/api/generated/consents';

export type ConsentKind = 'consent' | 'reservation';
export type Channel = 'sendEmail' | 'sendSms' | 'sendSoMe';

export const channelsOf: Record<ConsentKind, readonly Channel[]> = {
  consent: ['sendEmail', 'sendSms'],
  reservation: ['sendEmail', 'sendSms', 'sendSoMe'],
};

const usesAnyChannel = (kind: ConsentKind, item: ConsentRecord) => channelsOf[kind].some((channel) => item[channel]);

/** Yes or no to everything at once. */
export function answerItem(kind: ConsentKind, item: ConsentRecord, agree: boolean): ConsentRecord {
  return { ...item, ...Object.fromEntries(channelsOf[kind].map((channel) => [channel, agree])), agree };
}

/** The last channel turns the answer into a no, the first one into a yes. */
export function toggleChannel(kind: ConsentKind, item: ConsentRecord, channel: Channel): ConsentRecord {
  const toggled = { ...item, [channel]: !item[channel] };
  return { ...toggled, agree: usesAnyChannel(kind, toggled) };
}

export const isUnanswered = ({ agree }: ConsentRecord): boolean => typeof agree !== 'boolean';

/** A yes needs a channel to count; channels alone never make a yes of a no. */
const choiceOf = (kind: ConsentKind, item: ConsentRecord): ConsentChoice => ({
  id: item.id,
  agree: Boolean(item.agree) && usesAnyChannel(kind, item),
  sendEmail: Boolean(item.sendEmail),
  sendSms: Boolean(item.sendSms),
  sendSoMe: item.sendSoMe,
});

export const createUpdate = (
  kind: ConsentKind,
  { publicConsentId }: ConsentList,
  items: readonly ConsentRecord[],
): ConsentUpdate => ({
  publicConsentId,
  channel: 'none',
  emailRecipient: '',
  msisdn: '',
  consentAndReservations: items.map((item) => choiceOf(kind, item)),
});

export const isSameList = (one: readonly ConsentRecord[], other: readonly ConsentRecord[]): boolean =>
  deepEqual(one, other);
