import { navigationRef } from '../foundation/navigation';

/** What the home feed opens by itself, for the customer to answer before anything else comes by itself. */
const questions = ['FamilyWizard', 'KycStack'] as const;
export type Question = (typeof questions)[number];

/** Why nothing may open by itself just now; nothing when it may. */
export function reasonToHoldBack(): string | undefined {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!root?.routeNames?.includes('Tabs')) return 'the tabs are not shown';
  const isAsked = root.routes.some(({ name }) => questions.some((question) => question === name));
  return isAsked ? 'the customer has something to answer first' : undefined;
}
