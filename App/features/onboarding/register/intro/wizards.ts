/*
 * Fetches the editors' introductions from Sanity and turns them into a map by name. A failed fetch
 * is logged and ends as null, which makes `getScreens` fall back on the app's own slides, so the
 * intro works without an answer.
 */
import { sanityClient } from '@/cms/client';
import type { WizardStep } from '@/cms/documents';
import { logger } from '@/foundation/logger';
import { usePromise } from '@/session/requests/requestHooks';

const wizardsQuery = `
*[_type == "wizard"] {
    name,
    steps[] -> {
        image, title, content
    }
}`;

type WizardDocument = { name: string; steps?: (WizardStep | null)[] | null };

/** The editors' introductions by name. A step that is not published yet arrives as null. */
export type Wizards = ReadonlyMap<string, readonly (WizardStep | null)[]>;

async function fetchWizards(): Promise<Wizards | null> {
  logger.breadcrumb('fetchWizards');
  try {
    const documents = await sanityClient.fetch<WizardDocument[]>(wizardsQuery);
    // Missing steps become an empty list. If two documents share a name, the later one stays.
    return new Map(documents.map(({ name, steps }) => [name, steps ?? []]));
  } catch (error) {
    logger.error(error, { message: 'Sanity fetch failed', query: wizardsQuery });
    return null;
  }
}

export function useFetchWizards() {
  const { state: wizards = null, isLoading } = usePromise(fetchWizards);
  return { isLoading, wizards };
}
