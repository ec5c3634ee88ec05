/*
 * Registers the company screens, both in the feed tab's stack.
 */
import type { RouteTable } from '@/shell/routes';
import type { CompanyScreens } from './screens';

const stacks = ['FeedTab'] as const;

export const companyRoutes: RouteTable<CompanyScreens> = {
  ChildCompaniesScreen: {
    // The import runs only when the component is asked for, which keeps the screen's module from
    // loading with this table.
    getComponent: async () => (await import('./ChildCompaniesScreen')).ChildCompaniesScreen,
    stacks,
  },
  CompanyLinksScreen: {
    getComponent: async () => (await import('./CompanyLinksScreen')).CompanyLinksScreen,
    stacks,
  },
};
