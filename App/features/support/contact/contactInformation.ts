/*
 * Loads the phone number and opening hours of a contact point from the CMS, and calls a given
 * function again when the app returns to the foreground. The loading hook starts on mount and
 * whenever the contact point or the Norwegian date changes. Its `refetch` fits the foreground
 * hook, which calls what it is given at most once a minute.
 */
import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { fetchContent } from '@/cms/client';
import { formatIso8601Date, getDateInNorway } from '@/foundation/dates';
import { logger } from '@/foundation/logger';
import { useNow } from '@/foundation/useNow';
import type { ContactPoint } from '@/foundation/vocabulary';
import { useLoad } from '@/session/requests/useLoad';
import { isGoingToForeground } from '@/shell/appState';
import type { OpeningHours } from './openingHours';

export interface ContactInformation {
  /** Without hours the contact point can't be called, or has no chat. */
  openingHoursPhone?: OpeningHours | null;
  openingHoursChat?: OpeningHours | null;
  phoneNumber?: string | null;
}

/**
 * The date picks one holiday from each referenced list. On an ordinary day nothing matches and
 * `holiday` is null.
 */
const contactInformationQuery = `
*[_type == "contactInformation" && id == $id][0] {
    openingHoursPhone { ..., "holiday": ^.holidaysPhone->dates[date == $iso8601DateString][0] },
    openingHoursChat { ..., "holiday": ^.holidaysChat->dates[date == $iso8601DateString][0] },
    phoneNumber, hasPhone, hasChat
}`;

function fetchContactInformation(id: ContactPoint, today: string) {
  logger.breadcrumb('fetchSanityContactInfo');
  return fetchContent<ContactInformation | null>(contactInformationQuery, { id, iso8601DateString: today });
}

/** Asked for anew each day, as a holiday has hours of its own. If that fails, the earlier answer stays. */
export function useFetchContactInfo(contactPoint: ContactPoint) {
  const today = formatIso8601Date(getDateInNorway(useNow()));
  const { loaded, busy, start } = useLoad(() => fetchContactInformation(contactPoint, today), {
    subject: contactPoint,
  });
  // `start` isn't a dependency, so a new identity of it on a later render loads nothing.
  useEffect(() => {
    start();
  }, [contactPoint, today]);
  // `isLoading` is true during a refetch as well, so there may be data beside it.
  return {
    data: loaded?.answer?.value ?? null,
    isLoading: !loaded || !!busy,
    isError: !!loaded?.failures,
    refetch: start,
  };
}

const refetchPauseMs = 60_000;

export function useRefetchInForeground(refetch: () => unknown): void {
  // The listener below is added once, on mount. Through this ref it calls the function of the
  // newest render, not that of the first.
  const newest = useRef(refetch);
  useEffect(() => {
    newest.current = refetch;
  });
  useEffect(() => {
    let previous = AppState.currentState;
    let refetchedAt = 0;
    const subscription = AppState.addEventListener('change', (next) => {
      if (Date.now() - refetchedAt < refetchPauseMs) return;
      if (isGoingToForeground(previous, next)) {
        refetchedAt = Date.now();
        newest.current();
      }
      previous = next;
    });
    // Without this the listener would go on refetching after the component is gone.
    return () => subscription.remove();
  }, []);
}
