/** The screens of this feature, with what each is told. */
export type ShopScreens = {
  Shop: undefined;
  ShopProductDetailsScreen: { productSlug: string };
  ChangePortingTime: { subscriptionId: number };
  ChangePortingTimeNotReady: undefined;
  PendingOrderScreen: undefined;
};
