/*
 * Checks, without rendering a screen, the rules that decide what a customer is told before a
 * change of plan. Small fixtures describe the present subscription and the wanted plan, and the
 * tables pair them with the texts from the localization that must come out. The first table covers
 * the warnings about one plan, the second the single message that stands for a whole list of
 * plans. The last test holds the three address checks against the same customer.
 */
import { formatPrice } from '@/foundation/formatting';
import type { SubscriptionListItem } from '@/foundation/records';
import type { Permission } from '@/foundation/vocabulary';
import { localizedStrings } from '@/localization';
import type { Offering } from '../offerings/offering';
import { getRestriction } from './CurrentPlan';
import { type ChangingSubscription, getChangeSubscriptionDisclaimers } from './changeDisclaimers';
import { hasCustomerInvoiceAddress, hasCustomerLegalAddress, hasTavikAddress } from './customerAddress';

const { ChangeSubscription, OrderSubscription } = localizedStrings;
const texts = ChangeSubscription.disclaimers;
/**
 * The amounts agree with each other: 240 and 25 % of it make 300. The breakage fee in the table is
 * expected with the 300, so with VAT.
 */
const price = { includingVAT: 300, excludingVAT: 240, vatPercentage: 25 };
/**
 * `more` is spread last, so a row replaces only the fields it names. A row with `{}` gets a
 * regular plan without data volume, campaign or termination info.
 */
const offering = (more: Partial<Offering>): Offering => ({
  id: '1',
  name: 'Tavik 10 GB',
  offeringType: 'regular',
  price,
  ...more,
});

const GB = 1024 ** 3;
const small = { dataVolumeInBytes: 5 * GB };
/**
 * Unused data can be carried over here. A new plan with the same 10 GB brings no warning, one with
 * 5 GB does.
 */
const rollover = { dataPackageSize: 10 * GB, isRolloverEnabled: true };
const streaming = { services: [{ id: 'NETFLIX', name: 'Netflix', isActive: true }] };
const juniorLosses = [texts.tavikJuniorData, texts.secondarySim];
/**
 * Stands in the expected lists for a disclaimer whose content is not a plain string. Such a row
 * proves that the disclaimer comes and at which place, not what it says.
 */
const editorial = 'a text with markup';

// The expected texts are compared as arrays, so their order counts as well as their number. Rows
// can also show what must be left out: the plan for children has the same rollover and the same 5
// GB as the second row, yet expects no `rolloverLose`.
it.each<[string, ChangingSubscription | undefined, Partial<Offering>, string[]]>([
  ['nothing', rollover, { dataVolumeInfo: { dataVolumeInBytes: 10 * GB } }, []],
  ['rollover data', rollover, { dataVolumeInfo: small }, [texts.rolloverLose]],
  ['some rollover data', rollover, { dataVolumeInfo: { ...small, hasRollover: true } }, [texts.rolloverCapped]],
  [
    'a fee and Ovrin',
    { hasOvrin: true },
    { terminationInfo: { terminationFee: price, subscriptionChangeWillTerminateOvrin: true } },
    [texts.breakage_fee(formatPrice(300)), texts.terminateOvrin],
  ],
  [
    'a campaign',
    undefined,
    { campaignInfo: { isCampaign: true, monthlyFeeAfterCampaign: { ...price, includingVAT: 400 } } },
    [editorial],
  ],
  ['streaming', streaming, {}, [texts.netflixLose, texts.netflixPayment]],
  ['streaming that has to be activated', undefined, { offeringType: 'unlimitedBundle' }, [texts.netflixActivate]],
  ['nothing when streaming goes on', streaming, { offeringType: 'unlimitedBundle' }, []],
  [
    'a plan for children',
    { ...rollover, hasRoamingPackage: true, dataRoamingPackages: [] },
    { offeringType: 'nubo', dataVolumeInfo: small },
    [texts.terminateVoiceRoamingPackage, ...juniorLosses, texts.tavikJuniorNumberWarning, texts.tavikJuniorNumberInfo],
  ],
  ['the larger plan for children', undefined, { offeringType: 'nuboPluss' }, juniorLosses],
  ['the largest plan for children', { subscriptionType: 'nubo' }, { offeringType: 'tavikJuniorPremium' }, [editorial]],
  ['a plan for adults after one for children', { subscriptionType: 'nubo' }, {}, [texts.diruzoririzaderoDeactivated]],
  [
    'a plan for adults after the largest one for children',
    { subscriptionType: 'tavikJuniorPremium' },
    {},
    [texts.tavikJuniorPremiumToRegular],
  ],
])('warns of %s', (_name, subscription, more, expected) => {
  const items = getChangeSubscriptionDisclaimers(texts, OrderSubscription.confirm, subscription, offering(more));
  expect(items.map(({ textContent }) => (typeof textContent === 'string' ? textContent : editorial))).toEqual(expected);
});

// A single allowed plan is enough to silence the general error, but not the lack of credit, which
// wins even beside an allowed plan. An empty list gives no message, though no plan in it is
// allowed.
it.each<[string, Permission[], string | undefined]>([
  ["it is another person's", ['missingRole', 'missingRole'], ChangeSubscription.not_owner],
  ['some plans are for others', ['allowed', 'notAllowedDueToAgeRestriction'], undefined],
  [
    'it has no credit left',
    ['notAllowedDueToAgeRestriction', 'insufficientRemainingCredit', 'allowed'],
    ChangeSubscription.not_enough_credit,
  ],
  ['no plan fits', ['notAllowedDueToAgeRestriction', 'notAllowed'], ChangeSubscription.error],
  ['there are no plans', [], undefined],
])('speaks for the whole subscription when %s', (_name, verdicts, text) => {
  // One offering is made for each verdict. The age limit is on the allowed ones too, so it can't
  // be the limit alone that leads to a message.
  const offerings = verdicts.map((canChange) =>
    offering({ changeInfo: { canChange }, eligibilityInfo: { upperAgeLimit: 18 } }),
  );
  expect(getRestriction({ status: 'active' } as SubscriptionListItem, offerings, localizedStrings)).toBe(text);
});

it('tells a complete address from one with gaps', () => {
  // The empty city makes the legal address incomplete, while its street is enough for
  // `hasTavikAddress`. The invoice address differs only in having a city, hence false, true, true.
  const legalAddress = { streetAddress: 'Storgata 12', postCode: '0184', city: '' };
  const invoiceAddress = { ...legalAddress, city: 'Oslo' };
  const checks = [hasCustomerLegalAddress, hasCustomerInvoiceAddress, hasTavikAddress];
  expect(checks.map((check) => check({ legalAddress, invoiceAddress }))).toEqual([false, true, true]);
  expect(checks.map((check) => check(undefined))).toEqual([false, false, false]);
});
