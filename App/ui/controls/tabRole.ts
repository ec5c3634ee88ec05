import { isIos } from '../base/tokens';

/** iPhones have no role for a tab, and would speak it without any. */
export const tabRole = isIos ? 'button' : 'tab';
