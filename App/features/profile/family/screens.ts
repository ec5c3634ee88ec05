/**
 * Names the family routes; undefined means that neither takes parameters.
 */
export type FamilyScreens = { FamilyScreen: undefined; FamilyWizard: undefined };
