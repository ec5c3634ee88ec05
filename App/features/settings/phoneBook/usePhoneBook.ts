import { api } from '../../../session/endpoints';
import { useFreshData } from '../../../session/useFreshData';

async function loadPhoneBook({ id }: { id: number }) {
  const [subscription, user, visibility] = await Promise.all([
    api.subscriptionInfo(id).GET(),
    api.getSubscriptionUser(id).GET(),
    api.phoneBookVisibility(id).GET(),
  ]);
  return { subscription, user, visibility };
}

export const usePhoneBook = (subscriptionId: number) => useFreshData({ id: subscriptionId }, loadPhoneBook);
