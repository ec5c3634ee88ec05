import { noteAccepted, useAccepted } from '@/session/accepted/useAccepted';
import type { VoiceWhitelist } from '@/session/api/generated/settings';
import type { VoiceWhitelistEntry } from './allowedNumbers';

/** The numbers that a child can call, with the changes that the operator doesn't show yet. */
export function useAllowedNumbers(subscriptionId: number, voiceWhitelist: VoiceWhitelist) {
  const whitelist = voiceWhitelist.whitelist ?? [];
  const shown = whitelist.map(({ msisdn }) => msisdn);
  // The operator may list the same numbers in another order.
  const { value: accepted, accept } = useAccepted(`allowed numbers ${subscriptionId}`, [...shown].sort());
  const msisdns = [...new Set([...shown, ...accepted])].filter((msisdn) => accepted.includes(msisdn));
  // By itself: with a new month it begins anew, and the numbers don't.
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
      // Each new number takes one; to delete one is free.
      const added = sent.filter((msisdn) => !msisdns.includes(msisdn)).length;
      if (added) changesLeft.accept(changesLeft.value - added);
    },
    acceptLook: ({ msisdn, ...look }: VoiceWhitelistEntry) =>
      noteAccepted(keyOfLook(subscriptionId, msisdn), lookOf(find(msisdn)), look),
  };
}

const keyOfLook = (subscriptionId: number, msisdn: string) => `allowed number ${subscriptionId} ${msisdn}`;
const lookOf = ({ nickname, emoji }: VoiceWhitelistEntry) => ({ nickname, emoji });

/** One of them as it was named last. Names are saved by themselves, and may show before the numbers or after them. */
export function useNamedNumber(subscriptionId: number, entry: VoiceWhitelistEntry): VoiceWhitelistEntry {
  const { value: look } = useAccepted(keyOfLook(subscriptionId, entry.msisdn), lookOf(entry));
  return { ...entry, ...look };
}
