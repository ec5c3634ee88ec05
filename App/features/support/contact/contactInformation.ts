import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { sanityClient } from '../../../cms/client';
import { formatIso8601Date, getCurrentDateInNorway } from '../../../foundation/dates';
import { logger } from '../../../foundation/logger';
import type { ContactPoint } from '../../../foundation/vocabulary';
import { isGoingToForeground } from '../../../shell/appState';
import type { OpeningHours } from './openingHours';

export interface ContactInformation {
  /** Without hours the contact point can't be called, or has no chat. */
  openingHoursPhone?: OpeningHours | null;
  openingHoursChat?: OpeningHours | null;
  phoneNumber?: string | null;
}

const contactInformationQuery = `
*[_type == "contactInformation" && id == $id][0] {
    openingHoursPhone { ..., "holiday": ^.holidaysPhone->dates[date == $iso8601DateString][0] },
    openingHoursChat { ..., "holiday": ^.holidaysChat->dates[date == $iso8601DateString][0] },
    phoneNumber, hasPhone, hasChat
}`;

async function fetchContactInformation(id: ContactPoint): Promise<ContactInformation | null> {
  logger.breadcrumb('fetchSanityContactInfo');
  try {
    const iso8601DateString = formatIso8601Date(getCurrentDateInNorway());
    return await sanityClient.fetch<ContactInformation | null>(contactInformationQuery, { id, iso8601DateString });
  } catch (error) {
    logger.error(error, { message: 'Sanity fetch failed', query: contactInformationQuery });
    throw error;
  }
}

/** What is held stays when a later fetch fails. */
export function useFetchContactInfo(contactPoint: ContactPoint) {
  const [state, setState] = useState<{ data: ContactInformation | null; isLoading: boolean; isError: boolean }>({
    data: null,
    isLoading: true,
    isError: false,
  });
  const newest = useRef<object>(null);

  const load = async () => {
    const own = {};
    newest.current = own;
    const outcome = await fetchContactInformation(contactPoint).then(
      (data) => ({ data, isError: false }),
      () => ({ isError: true }),
    );
    if (newest.current === own) setState((before) => ({ ...before, ...outcome, isLoading: false }));
  };

  useEffect(() => {
    load();
    return () => {
      newest.current = null;
    };
  }, [contactPoint]);

  const refetch = () => {
    setState((before) => ({ ...before, isLoading: true }));
    return load();
  };
  return { ...state, refetch };
}

const refetchPauseMs = 60_000;

export function useRefetchInForeground(refetch: () => unknown): void {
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
    return () => subscription.remove();
  }, []);
}
