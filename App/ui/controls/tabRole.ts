import { isIos } from '../base/tokens';

/** A button on iPhones: they have no role for a tab, and would say none at all. */
export const tabRole = isIos ? 'button' : 'tab';
