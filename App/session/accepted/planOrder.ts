/** An order about a subscription's plan, or about the annual agreement that goes with it. */
export type PlanOrder = 'change of plan' | 'renewal';

/** Under which the last one is kept with what was accepted, until the operator shows it. */
export const keyOfPlanOrder = (subscriptionId: number): string => `agreement ${subscriptionId}`;
