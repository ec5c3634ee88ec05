import type { RouteTable } from '../../shell/routes';

const stacks = ['FeedTab'] as const;

export const companyRoutes: RouteTable = {
  ChildCompaniesScreen: { getComponent: async () => (await import('./screens')).ChildCompaniesScreen, stacks },
  CompanyLinksScreen: { getComponent: async () => (await import('./screens')).LinksScreen, stacks },
};
