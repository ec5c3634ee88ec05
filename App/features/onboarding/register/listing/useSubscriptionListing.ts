import { useEffect, useState } from 'react';
import type { SubscriptionListItem } from '@/foundation/records';
import { getHttpErrorStatus } from '@/foundation/requestErrors';
import { useGetUserQuery } from '@/session/queries/generated/user';
import { api } from '@/session/requests/endpoints';
import { onReconnect } from '@/session/requests/onReconnect';
import { usePromise } from '@/session/requests/requestHooks';
import { useLoad } from '@/session/requests/useLoad';
import { PersistedDataStore } from '@/shell/registerWizardData';
import { type Known, sortOut } from './sortOut';

async function readNotes() {
  const [reported = [], updated = [], reset = [], claimed = [], userFakes = []] = await Promise.all([
    PersistedDataStore.getOwnerSubscriptionFakes(),
    PersistedDataStore.getUsersThatWereUpdated(),
    PersistedDataStore.getUserThatWasReset(),
    PersistedDataStore.getClaimedSubs(),
    PersistedDataStore.getSubUserFakes(),
  ]);
  return { reported, updated, reset, claimed, userFakes };
}

/** How many users are asked for at the same time: a company may have a thousand subscriptions. */
const askedAtOnce = 6;

const isOnlyOwned = ({ isSubscriptionOwner, isSubscriptionUser }: SubscriptionListItem) =>
  isSubscriptionOwner && !isSubscriptionUser;

/** The registered users of the subscriptions, as they come in. */
function useUsers(subscriptions: readonly SubscriptionListItem[] = []) {
  const [users, setUsers] = useState<Known['users']>(new Map());
  const { loaded, busy, start } = useLoad(
    async ({ cancelToken }, changedId?: number) => {
      const wanted = subscriptions.filter(({ id }) => id === changedId || !users.has(id));
      // Those that the customer owns but doesn't use come first: `sortOut` may put them in a part of their own.
      const queue = [...wanted.filter(isOnlyOwned), ...wanted.filter((one) => !isOnlyOwned(one))].values();
      let lostConnection: unknown;
      const askInTurn = async () => {
        for (const { id } of queue) {
          if (cancelToken.reason || lostConnection) return;
          try {
            const user = await api.getSubscriptionUser(id).GET();
            setUsers((known) => new Map(known).set(id, user));
          } catch (error) {
            if (!getHttpErrorStatus(error)) lostConnection = error;
          }
        }
      };
      await Promise.all(Array.from({ length: askedAtOnce }, askInTurn));
      if (lostConnection) throw lostConnection;
    },
    { isManual: true },
  );
  const hasSubscriptions = subscriptions.length > 0;
  useEffect(() => {
    if (hasSubscriptions) start();
  }, [hasSubscriptions]);
  const isAsking = hasSubscriptions && (!loaded || busy !== undefined);
  const isCutShort = !isAsking && Boolean(loaded?.error);
  useEffect(() => (isCutShort ? onReconnect(() => start()) : undefined), [isCutShort]);
  return { users, ask: start, isAsking, isCutShort };
}

export type Listing = NonNullable<ReturnType<typeof useSubscriptionListing>['listing']>;

/** The subscriptions with what is known of their users. `listing` is missing until there is something to show. */
export function useSubscriptionListing(subscriptions: readonly SubscriptionListItem[] | undefined) {
  const { users, ask, isAsking, isCutShort } = useUsers(subscriptions);
  const { state: notes, refresh: readAgain } = usePromise(readNotes);
  const user = useGetUserQuery();

  const refreshData = (changedId?: number) => {
    readAgain().catch(() => {});
    ask(changedId);
  };
  if (!subscriptions || !notes || user.isLoading || (isAsking && !users.size)) return { refreshData };
  return {
    refreshData,
    listing: {
      /** More rows are on their way. */
      isAsking,
      /** The connection was lost before all rows had come. */
      isCutShort,
      hasRows: users.size > 0,
      /** Numbers that the customer has reported as missing, and that the operator still doesn't list. */
      ownerSubscriptionFakes: notes.reported.filter((number) => !subscriptions.some(({ msisdn }) => msisdn === number)),
      ...sortOut(subscriptions, { ...notes, users, fullName: user.data?.fullName }),
    },
  };
}
