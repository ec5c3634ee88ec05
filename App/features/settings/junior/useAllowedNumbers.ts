import type { VoiceWhitelist } from '../../../session/api/generated/settings';
import { noteAccepted, useAccepted } from '../../../session/useAccepted';
import type { VoiceWhitelistEntry } from './allowedNumbers';

/** The numbers that a child can call, with the changes that the operator doesn't show yet. */
export function useAllowedNumbers(subscriptionId: number, voiceWhitelist: VoiceWhitelist) {
  const whitelist = voiceWhitelist.whitelist ?? [];
  const shown = whitelist.map(({ msisdn }) => msisdn);
  const { value: msisdns, accept } = useAccepted(`allowed numbers ${subscriptionId}`, shown);
  const find = (msisdn: string): VoiceWhitelistEntry =>
    whitelist.find((entry) => entry.msisdn === msisdn) ?? { msisdn, nickname: '', emoji: '' };
  return {
    entries: msisdns.map(find),
    accept: (sent: readonly string[]) => accept(sent.filter(Boolean)),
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
