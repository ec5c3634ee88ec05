/** The parameters of this feature's screens. */
export type CompanyScreens = {
  ChildCompaniesScreen: { customerId: number };
  CompanyLinksScreen: { customerId: number; customerName: string };
};
