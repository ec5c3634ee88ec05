import * as access from './texts/access';
import * as account from './texts/account';
import * as common from './texts/common';
import * as general from './texts/general';
import * as welcome from './texts/welcome';

/** What the app says before its first screens have come, and whatever the code below the screens says. */
export const firstSections = {
  ...access,
  ...account,
  ...common,
  ...general,
  ...welcome,
};
