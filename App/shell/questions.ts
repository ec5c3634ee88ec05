import { navigationRef } from '@/foundation/navigation';

/**
 * Screens that the home feed opens by itself. The customer has to answer them before a link or message may open
 * anything else.
 */
const questions = ['FamilyWizard', 'KycStack'] as const;
export type Question = (typeof questions)[number];

const getRoot = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

export const isQuestionOpen = (): boolean =>
  !!getRoot()?.routes.some(({ name }) => questions.some((question) => question === name));

/** Why no link or message may open a screen just now; undefined if it may. */
export function reasonToHoldBack(): string | undefined {
  // Opened before the tabs are drawn, a screen would never count as the one in front.
  if (!getRoot()?.routes.some(({ name, state }) => name === 'Tabs' && state)) return 'the tabs are not shown';
  return isQuestionOpen() ? 'the customer has something to answer first' : undefined;
}
