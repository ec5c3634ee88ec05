import { useEffect } from 'react';
import { logger } from '@/foundation/logger';
import { useLoad } from '@/session/requests/useLoad';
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
  const page = await fetchSanityDocumentBySanityId<ComponentPage | null>(sanityId, componentPageQuery);
  return replaceSanityContent(page, variables);
}

/** A page of the CMS with its variables filled in. */
export function useFetchComponentPage(sanityId: string, variables?: Variables) {
  const subject = JSON.stringify([sanityId, variables]);
  const { loaded, busy, start } = useLoad(() => loadPage(sanityId, variables), { subject });
  const refetch = () => void start().catch(ignore);
  useEffect(refetch, [subject]);
  const outcome = busy ? undefined : loaded;
  const page = outcome?.answer?.value ?? null;
  return {
    page,
    /** Undefined also for a page that doesn't exist, though `isError` is true then. */
    error: outcome?.error,
    isLoading: !outcome,
    isError: !!outcome && !page,
    refetch,
  };
}

type Wizard = { steps?: (WizardStep | null)[] | null };

async function loadSteps(name: string): Promise<WizardStep[]> {
  const wizard = await sanityClient.fetch<Wizard | null>(wizardQuery, { name });
  if (!wizard) throw new Error(`There is no wizard ${name}`);
  // A step that is not published yet arrives as null.
  return (wizard.steps ?? []).filter((step) => step !== null);
}

/** The steps of a wizard. They stay while a later load fails; `errorCount` tells how many failed in a row. */
export function useFetchSanityWizard(name: string) {
  const { loaded, busy, start } = useLoad(() => loadSteps(name));
  const refetch = () => start().then(ignore, ignore);
  useEffect(() => {
    refetch();
  }, [name]);
  return {
    steps: loaded?.answer?.value ?? noSteps,
    isLoading: !loaded,
    isRefreshing: busy === 'refreshing',
    errorCount: loaded?.failures ?? 0,
    refetch,
  };
}

const ignore = () => {};
const noSteps: WizardStep[] = [];
