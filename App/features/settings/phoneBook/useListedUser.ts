import { api } from '@/session/requests/endpoints';
import { useFreshData } from '@/session/requests/useFreshData';

/** Who uses a subscription, and how directory services list them. */
export async function loadListedUser({ id }: { id: number }) {
  const [subscription, user, visibility] = await Promise.all([
    api.subscriptionInfo(id).GET(),
    api.getSubscriptionUser(id).GET(),
    api.phoneBookVisibility(id).GET(),
  ]);
  return { subscription, user, visibility };
}

export const useListedUser = (subscriptionId: number) => useFreshData({ id: subscriptionId }, loadListedUser);
