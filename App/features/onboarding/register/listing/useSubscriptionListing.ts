import type { SubscriptionListItem } from '../../../../foundation/records';
import { api } from '../../../../session/endpoints';
import { usePromise } from '../../../../session/requestHooks';
import { PersistedDataStore } from '../../../../shell/registerWizardData';
import { type Known, sortOut } from './sortOut';

type Subscriptions = readonly SubscriptionListItem[];

const remembered = async <T>(list: Promise<T[] | undefined>): Promise<T[]> => (await list.catch(() => {})) ?? [];

async function fetchUsers(subscriptions: Subscriptions): Promise<Known['users']> {
  const answers = await Promise.allSettled(subscriptions.map(({ id }) => api.getSubscriptionUser(id).GET()));
  return new Map(
    subscriptions.flatMap(({ id }, index) => {
      const answer = answers[index];
      return answer?.status === 'fulfilled' ? [[id, answer.value] as const] : [];
    }),
  );
}

async function load(subscriptions: Subscriptions) {
  const [users, fullName, reported, updated, reset, claimed, userFakes] = await Promise.all([
    fetchUsers(subscriptions),
    subscriptions.length
      ? api
          .user()
          .GET()
          .then(
            (user) => user?.fullName,
            () => undefined,
          )
      : undefined,
    remembered(PersistedDataStore.getOwnerSubscriptionFakes()),
    remembered(PersistedDataStore.getUsersThatWereUpdated()),
    remembered(PersistedDataStore.getUserThatWasReset()),
    remembered(PersistedDataStore.getClaimedSubs()),
    remembered(PersistedDataStore.getSubUserFakes()),
  ]);
  return { users, fullName, reported, updated, reset, claimed, userFakes };
}

/** The subscriptions with what is known of their users, as soon as there is a list of them. */
export function useSubscriptionListing(subscriptions: Subscriptions | undefined) {
  const {
    state: known,
    busy,
    refresh,
  } = usePromise(async () => subscriptions && load(subscriptions), [!subscriptions]);
  const refreshData = () => {
    refresh().catch(() => {});
  };
  // Not one user could be had, which says nothing about the subscriptions.
  const hasFailed = Boolean(subscriptions?.length) && known?.users.size === 0;
  if (!subscriptions || !known || (hasFailed && busy)) return { hasInitialized: false as const, refreshData };
  return {
    hasInitialized: true as const,
    refreshData,
    hasFailed,
    /** Numbers that customer service looks for. */
    ownerSubscriptionFakes: known.reported.filter((number) => !subscriptions.some(({ msisdn }) => msisdn === number)),
    ...sortOut(subscriptions, known),
  };
}
