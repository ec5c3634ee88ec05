import { noteAccepted, useAccepted } from '@/session/accepted/useAccepted';
import type { VoiceWhitelist } from '@/session/queries/generated/settings';
import type { VoiceWhitelistEntry } from './allowedNumbers';

/** The numbers that a child can call, with the changes that the operator doesn't show yet. */
export function useAllowedNumbers(subscriptionId: number, voiceWhitelist: VoiceWhitelist) {
  const whitelist = voiceWhitelist.whitelist ?? [];
  const shown = whitelist.map(({ msisdn }) => msisdn);
  // The operator may list the same numbers in another order.
  const { value: accepted, accept } = useAccepted(`allowed numbers ${subscriptionId}`, [...shown].sort());
  const msisdns = [...new Set([...shown, ...accepted])].filter((msisdn) => accepted.includes(msisdn));
  // Noted apart from the numbers, as this count begins anew with each month. Together, the new count would make the old
  // numbers pass for new ones.
  const changesLeft = useAccepted(
    `changes of allowed numbers ${subscriptionId}`,
    voiceWhitelist.remainingChangesAllowedCurrentMonth,
  );
  const find = (msisdn: string): VoiceWhitelistEntry =>
    whitelist.find((entry) => entry.msisdn === msisdn) ?? { msisdn, nickname: '', emoji: '' };
  return {
    entries: msisdns.map(find),
    changesLeft: changesLeft.value,
    accept(places: readonly string[]) {
      const sent = places.filter(Boolean).sort();
      accept(sent);
      // Each new number uses up one change. Deleting a number is free.
      const added = sent.filter((msisdn) => !msisdns.includes(msisdn)).length;
      if (added) changesLeft.accept(changesLeft.value - added);
    },
    acceptLook: ({ msisdn, ...look }: VoiceWhitelistEntry) =>
      noteAccepted(keyOfLook(subscriptionId, msisdn), lookOf(find(msisdn)), look),
  };
}

const keyOfLook = (subscriptionId: number, msisdn: string) => `allowed number ${subscriptionId} ${msisdn}`;
const lookOf = ({ nickname, emoji }: VoiceWhitelistEntry) => ({ nickname, emoji });

/**
 * One of the numbers with the name and emoji that were saved last. These are saved apart from the numbers, and the
 * operator may show them before or after those.
 */
export function useNamedNumber(subscriptionId: number, entry: VoiceWhitelistEntry): VoiceWhitelistEntry {
  const { value: look } = useAccepted(keyOfLook(subscriptionId, entry.msisdn), lookOf(entry));
  return { ...entry, ...look };
}
