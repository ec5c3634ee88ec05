import { useAccepted } from '@/session/accepted/useAccepted';

/** What the user calls a SIM, by its phone number. */
export const useSimNickname = (msisdn: string, shown?: string) => useAccepted(`SIM nickname ${msisdn}`, shown);
