import { useEffect, useRef, useState } from 'react';
import { logger } from '../foundation/logger';
import { sanityClient } from './client';
import type { ComponentPage, WizardStep } from './documents';
import { componentPageQuery, wizardQuery } from './queries';
import { replaceSanityContent, type Variables } from './replacements';

/** One document by its id, for screens that bring their own query. */
export async function fetchSanityDocumentBySanityId<Result>(sanityId: string, query: string): Promise<Result> {
  try {
    return await sanityClient.fetch<Result>(query, { sanityId });
  } catch (error) {
    // Misspelt on purpose: this is the key that reports carry.
    logger.error(error, { mesage: 'Sanity fetch failed', query });
    throw error;
  }
}

async function loadPage(sanityId: string, variables?: Variables): Promise<ComponentPage | null> {
  try {
    const page = await sanityClient.fetch<ComponentPage | null>(componentPageQuery, { sanityId });
    return replaceSanityContent(page, variables);
  } catch (error) {
    logger.error(error, { message: 'Sanity fetch failed', query: componentPageQuery });
    return null;
  }
}

/** A page of the CMS. A new record of variables starts a new load, so keep the same one while its values last. */
export function useFetchComponentPage(sanityId: string, variables?: Variables) {
  const [attempt, setAttempt] = useState(0);
  const [answer, setAnswer] = useState<{ to: unknown[]; page: ComponentPage | null }>();

  const request = [sanityId, variables, attempt];
  useEffect(() => {
    let isNewest = true;
    loadPage(sanityId, variables).then((page) => {
      if (isNewest) setAnswer({ to: request, page });
    });
    return () => {
      isNewest = false;
    };
  }, request);

  const isAnswered = request.every((part, index) => part === answer?.to[index]);
  const page = (isAnswered && answer?.page) || null;
  return {
    page,
    isLoading: !isAnswered,
    isError: isAnswered && !page,
    refetch: () => setAttempt((count) => count + 1),
  };
}

type Wizard = { steps?: (WizardStep | null)[] | null };

/** The steps of a wizard. They stay while a later load fails; `errorCount` tells how many failed in a row. */
export function useFetchSanityWizard(name: string) {
  const [state, setState] = useState({
    steps: [] as WizardStep[],
    isLoading: true,
    isRefreshing: false,
    errorCount: 0,
  });
  const newest = useRef<object>(null);

  const load = async () => {
    const own = {};
    newest.current = own;
    const wizard = await sanityClient.fetch<Wizard | null>(wizardQuery, { name }).catch(() => null);
    if (newest.current !== own) return;
    setState(({ steps, errorCount }) => ({
      // A step that is not published yet arrives as null.
      steps: wizard ? (wizard.steps ?? []).filter((step) => step !== null) : steps,
      errorCount: wizard ? 0 : errorCount + 1,
      isLoading: false,
      isRefreshing: false,
    }));
  };

  useEffect(() => {
    load();
    return () => {
      newest.current = null;
    };
  }, [name]);

  const refetch = () => {
    setState((before) => ({ ...before, isRefreshing: true }));
    return load();
  };
  return { ...state, refetch };
}
