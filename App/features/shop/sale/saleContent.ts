/*
 * Loads the CMS texts of the sale in one go and offers them to the screens through a hook. Four
 * component pages and the steps of the eSIM guide are fetched side by side, and the result later
 * travels from screen to screen as the sanityData parameter.
 */
import { sanityClient } from '@/cms/client';
import type { ComponentPage, WizardStep } from '@/cms/documents';
import { componentPageQuery, wizardQuery } from '@/cms/queries';
import { logger } from '@/foundation/logger';
import { usePromise } from '@/session/requests/requestHooks';

type Page = ComponentPage | null;

/** What the CMS says along the whole way to a new subscription. */
export interface SubscriptionSaleSanityData {
  /** Explains eSIM. */
  wizardEnrichment: WizardStep[];
  /**
   * A page is null when the query finds no document, so whoever draws it has to cope with that.
   */
  portingOrNewNumber: Page;
  portingInformationScreen: Page;
  subscriptionSaleConfirm: Page;
  chooseSimType: Page;
}

const fetchPage = (sanityId: string) => sanityClient.fetch<Page>(componentPageQuery, { sanityId });

async function fetchSteps(name: string): Promise<WizardStep[]> {
  const wizard = await sanityClient.fetch<{ steps: (WizardStep | null)[] | null } | null>(wizardQuery, { name });
  // A missing wizard fails the whole load, whereas a wizard without steps gives an empty list.
  if (!wizard) throw new Error(`The CMS has no wizard "${name}"`);
  // A step that is not published yet arrives as null.
  return (wizard.steps ?? []).filter((step) => step !== null);
}

async function fetchSaleContent(): Promise<SubscriptionSaleSanityData> {
  try {
    // The names follow the order of the calls below, so both lists have to change together.
    const [wizardEnrichment, portingOrNewNumber, portingInformationScreen, subscriptionSaleConfirm, chooseSimType] =
      await Promise.all([
        fetchSteps('esimInfo'),
        fetchPage('portingOrNewNumber'),
        fetchPage('portingInformationScreenV2'),
        fetchPage('subscriptionSaleConfirm'),
        fetchPage('chooseSimType'),
      ]);
    return { wizardEnrichment, portingOrNewNumber, portingInformationScreen, subscriptionSaleConfirm, chooseSimType };
  } catch (error) {
    logger.error(error, { message: 'Sanity fetch failed', query: wizardQuery });
    // Thrown again after logging so that usePromise sees the failure too.
    throw error;
  }
}

export function useFetchSubscriptionSaleSanityData() {
  const content = usePromise(fetchSaleContent);
  return { ...content, sanityData: content.state };
}
