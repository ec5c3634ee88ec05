export const CallToActions = {
  changeSubscription: 'changeSubscription',
  orderSubscription: 'orderSubscription',
  openStoreMap: 'openStoreMap',
  orderDataRoamingPackage: 'orderDataRoamingPackage',
} as const;
export type CallToActions = keyof typeof CallToActions;

const needSubscription: CallToActions[] = [CallToActions.changeSubscription, CallToActions.orderDataRoamingPackage];

/** Editors may use actions of later versions, and some are only for those who have a subscription. */
export const canRenderCtaSection = (action: string | undefined, hasSubscriptions: boolean): action is CallToActions =>
  action !== undefined &&
  Object.hasOwn(CallToActions, action) &&
  (hasSubscriptions || !needSubscription.includes(action as CallToActions));
