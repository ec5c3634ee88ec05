import type { PhoneBookVisibility } from '@/foundation/vocabulary';
import { useAccepted } from '@/session/accepted/useAccepted';

/** Directory services show a change only after a while. */
export const useKnownVisibility = <Shown extends PhoneBookVisibility | undefined>(
  subscriptionId: number,
  shown: Shown,
) => useAccepted(`phone book ${subscriptionId}`, shown);
