/*
 * Checks the rules behind the registration wizard without drawing a screen: the slides of the
 * introduction, the sorting of subscriptions that probably lack user rights, and the fields of a
 * report that are wrong. The tables hold short forms such as 'voice mbb' or '3 claimed'; small
 * helpers translate them, so that a whole list is compared at once, order included.
 */
import type { SubscriptionListItem } from '@/foundation/records';
import { localizedStrings } from '@/localization';
import { findFailures } from '@/ui/forms/rules';
import { getScreens } from './intro/getScreens';
import { mapScreensWithStrings } from './intro/slides';
import type { Wizards } from './intro/wizards';
import { type Known, sortOut } from './listing/sortOut';
import { makeSchema } from './missing/form';

const strings = localizedStrings.AppIntroWizard;

describe('the introduction', () => {
  const slides = mapScreensWithStrings({ setIsOwner: () => {}, strings });
  // Finds a slide by identity, not by content. One that isn't among the app's own comes from the
  // editors' wizards and is called 'published'.
  const nameOf = (slide: object) => Object.entries(slides).find(([, one]) => one === slide)?.[0] ?? 'published';
  const show = (types: string | undefined, wizards: Wizards | null, isOwner: boolean) => {
    // `undefined` stays undefined, while '' becomes an empty list: splitting it gives [''], and
    // the filter drops that one entry.
    const subscriptions = types?.split(' ').filter(Boolean);
    const list = subscriptions?.map((productType) => ({ productType }) as SubscriptionListItem);
    return getScreens(list, slides, wizards, isOwner).map(nameOf).join(' ');
  };
  const simple = 'welcomeSimple tavikPlus checkConnection bestConnection';

  it.each([
    ['', true, simple],
    [undefined, true, simple],
    ['m2m', true, simple],
    ['voice m2m', true, simple],
    ['mbb mbb', false, 'welcomeMbb bestConnection checkConnection'],
    ['voice voice', true, 'welcomeWithChoice subOwner tavikPlus'],
    ['voice', false, 'welcomeWithChoice subUser tavikPlus requestData'],
    ['voice mbb', false, 'welcomeWithChoice subUser tavikPlus requestData'],
    ['mbb m2m', true, 'welcomeWithChoice subOwner tavikPlus'],
  ])('that comes with the app, for "%s" (paying: %s)', (types, isOwner, names) => {
    expect(show(types, null, isOwner)).toBe(names);
  });

  it.each([
    ['', true, 'onboardingNoVoiceOrMbb', false],
    [undefined, false, 'onboardingNoVoiceOrMbb', false],
    ['mbb', false, 'onboardingMbbOnly', false],
    ['voice', true, 'onboardingOwnerVoiceOnly', true],
    ['voice', false, 'onboardingUserVoiceOnly', true],
    ['voice m2m', true, 'onboardingOwnerVoiceOrMbb', true],
    ['voice mbb', false, 'onboardingUserVoiceOrMbb', true],
  ])('that editors have written for "%s" (paying: %s) is "%s"', (types, isOwner, name, asksWhoPays) => {
    // The null before the step is passed over, so a wizard of two entries gives one slide.
    const step = { title: { en: 'Hello' } };
    const published = asksWhoPays ? 'welcomeWithChoice published' : 'published';
    expect(show(types, new Map([[name, [null, step]]]), isOwner)).toBe(published);
    // One without a step that can be shown is as good as none.
    expect(show(types, new Map([[name, [null, {}]]]), isOwner)).toBe(show(types, null, isOwner));
  });
});

describe('a subscription that its owner may be the user of', () => {
  // By default an active voice subscription that its owner doesn't use, so `sortOut` picks it out
  // unless `more` or the knowledge about it says otherwise.
  const subscription = (id: number, more: Partial<SubscriptionListItem> = {}) =>
    ({
      id,
      msisdn: `4000000${id}`,
      productType: 'voice',
      status: 'active',
      isSubscriptionOwner: true,
      isSubscriptionUser: false,
      ...more,
    }) as SubscriptionListItem;
  // The two spellings must count as one name: case, the accent, the double space and the hyphen
  // make no difference.
  const known = (more: Partial<Known> = {}): Known => ({
    users: new Map([1, 2, 3].map((id) => [id, { name: 'RENE  Østby-Lie' }])),
    fullName: 'René Østby Lie',
    updated: [],
    reset: [],
    claimed: [],
    userFakes: [],
    ...more,
  });

  // The first row keeps the defaults; each later one alters something that takes the subscription
  // off the lacking list. In the last, two empty names are equal and still don't count as a match.
  it.each<[string, Partial<SubscriptionListItem>, Partial<Known>, boolean]>([
    ['has a user of the same name', {}, {}, true],
    ['is used by somebody else', {}, { users: new Map([[1, { name: 'Ola Østby Lie' }]]) }, false],
    ['is used by its owner', { isSubscriptionUser: true }, {}, false],
    ['belongs to somebody else', { isSubscriptionOwner: false }, {}, false],
    ['is broadband', { productType: 'mbb' }, {}, false],
    ['is barred', { status: 'suspended' }, {}, false],
    ['is being activated', { status: 'assigning' }, {}, false],
    ['is listed to a person without a name', {}, { fullName: '', users: new Map([[1, { name: '' }]]) }, false],
  ])('%s', (_case, more, knowledge, isLacking) => {
    const sorted = sortOut([subscription(1, more)], known(knowledge));
    expect(sorted.subscriptionsThatProbablyLacksUserRights).toHaveLength(isLacking ? 1 : 0);
    expect(sorted.subsNotLackingRights).toHaveLength(isLacking ? 0 : 1);
  });

  const used = { isSubscriptionUser: true };
  // With 40000003 claimed, subscription 3 goes ahead of the detected 1. Once 1 is reset, the claim
  // on 3 is disregarded and 3 stays, unmarked, among the others. In the last row `users` knows
  // subscription 1 alone, so 2 and 3 appear in neither list.
  it.each<[string, Partial<Known>, lacking: string[], others: string[]]>([
    ['a claimed one leads', { claimed: ['40000003'] }, ['3 claimed', '1'], ['2']],
    ['one claimed and still detected shows once', { claimed: ['40000001'] }, ['1 claimed'], ['2', '3']],
    ['a reset user outweighs claims', { claimed: ['40000003'], reset: ['40000001'] }, ['1 reset'], ['2', '3']],
    ['a failed user is left out', { users: new Map([[1, { name: 'René Østby Lie' }]]) }, ['1'], []],
  ])('%s', (_case, knowledge, lacking, others) => {
    const sorted = sortOut([subscription(1), subscription(2, used), subscription(3, used)], known(knowledge));
    // Turns an item into its id and its marks: id 3 with `recentlyClaimed` gives '3 claimed', as
    // marks that are false are filtered out.
    const describeItems = (items: typeof sorted.subsNotLackingRights) =>
      items.map(({ subscription: { id }, recentlyClaimed, recentlyUserWasReset }) =>
        [id, recentlyClaimed && 'claimed', recentlyUserWasReset && 'reset'].filter(Boolean).join(' '),
      );
    expect(describeItems(sorted.subscriptionsThatProbablyLacksUserRights)).toEqual(lacking);
    expect(describeItems(sorted.subsNotLackingRights)).toEqual(others);
  });
});

// For an own phone the name may be empty. '21234567' is refused as a number, and so is ''.
// 'Kari-Nordmann' fails as a name while 'Kari  Nordmann' passes, so a hyphen doesn't part two
// names but a double space does.
it.each([
  ['41234567', true, '', []],
  ['21234567', true, '', ['msisdn']],
  ['', false, 'Kari-Nordmann', ['msisdn', 'fullName']],
  ['91234567', false, 'Kari  Nordmann', []],
])('a report of "%s" (own phone: %s, used by "%s") is wrong in %j', (msisdn, isUser, fullName, wrong) => {
  const failures = findFailures(makeSchema(strings.screens.subscriptionMissing.form), { msisdn, isUser, fullName });
  expect(failures.map(({ path }) => path)).toEqual(wrong);
});
