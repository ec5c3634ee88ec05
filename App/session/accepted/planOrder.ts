/** An order about a subscription's plan, or about the annual agreement that goes with it. */
export type PlanOrder = 'change of plan' | 'renewal';

/** The id for `useAccepted`, under which a subscription's last such order is noted until the operator shows it. */
export const keyOfPlanOrder = (subscriptionId: number): string => `agreement ${subscriptionId}`;
