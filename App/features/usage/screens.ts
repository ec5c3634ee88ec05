/** The parameters of this feature's screens. */
export type UsageScreens = {
  UsageDetails: { subscriptionId: number };
  DetailedUsageScreen: { subscriptionId: number };
  'Subscription.Details.Costs': { subscriptionId: number };
  CostDetails: undefined;
};
