import '@/session/testServer';
import { subYears } from 'date-fns';
import { formatDate } from '@/foundation/dates';
import type { Address } from '@/foundation/records';
import { ChangeSubscriptionUserMessageType, DateFormatType } from '@/foundation/vocabulary';
import { localizedStrings } from '@/localization';
import { setupAllRoutines } from '@/session/login/interceptor';
import type { SubscriptionUser } from '@/session/queries/generated/subscriptions';
import { persistor } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { whyNotChangeAddress, whyNotChangeUser } from './canChange';
import {
  getChangeSubscriptionUserMessageType,
  hasCollisionWithExistingUser,
  outgrowsPlan,
  requestDataOf,
  type UserFields,
  userFieldsOf,
  userWillBeReset,
} from './userUpdate';

jest.mock('react-native-webview', () => ({}));

beforeAll(async () => {
  setupAllRoutines();
  await persistor.restored;
  await signIn();
});

const home = { streetAddress: 'Storgata 12', postCode: '0184', city: 'Oslo' };
const ase = { name: 'Åse Nilsen', dateOfBirth: '1990-05-15', address: home };

it('sends what the server knew where nothing is changed, and no blanks around a name', () => {
  const known = { ...ase, address: { ...home, floor: '2', city: null } } as unknown as typeof ase;
  const fields = userFieldsOf(known, 'addressHidden');
  expect(fields).toMatchObject({ dateOfBirth: '15.05.1990', hideFromPhoneBook: true });
  const update = { ...ase, address: { ...home, floor: '2', city: '' }, subscriptionIsNotAPerson: false };
  expect(requestDataOf(fields, { canBeDisplayedInPhoneBook: true })).toEqual({
    ...update,
    hideFromPhoneBook: true,
    phoneBookVisibility: 'addressHidden',
  });
  const typed = { ...fields, name: ` ${ase.name} ` };
  expect(requestDataOf(typed, { canBeDisplayedInPhoneBook: false })).toEqual({ ...update, hideFromPhoneBook: true });
});

it.each([
  [{ name: 'ase  nilsén' }, 'c/o Åse Nilsen'],
  [{ name: 'Åse Dahl' }, undefined],
  [{ dateOfBirth: '16.05.1990' }, undefined],
])('keeps the addressee on record only for the same user: %j, %s', (changes, addressee) => {
  const known = userFieldsOf({ ...ase, address: { ...home, name: 'c/o Åse Nilsen' } as Address }, 'visible');
  const moved = { ...known.address, city: 'Drammen' };
  const { address } = requestDataOf({ ...known, ...changes, address: moved }, {}, known);
  expect(address).toEqual({ ...home, city: 'Drammen', name: addressee });
});

it.each<[Partial<UserFields>, keyof typeof ChangeSubscriptionUserMessageType]>([
  [{ name: 'Ase Nilsen', address: { ...home, postCode: '0185' } }, 'User'],
  [{ address: { ...home, postCode: '0185' } }, 'Address'],
  [{ phoneBookVisibility: 'hidden', hideFromPhoneBook: true }, 'Phonebook'],
  [{}, 'User'],
])('takes %j for a change of the %s', (changes, kind) => {
  const fields = userFieldsOf(ase, 'visible');
  const [before, now] = [fields, { ...fields, ...changes }].map((one) =>
    requestDataOf(one, { canBeDisplayedInPhoneBook: true }),
  ) as [ReturnType<typeof requestDataOf>, ReturnType<typeof requestDataOf>];
  expect(getChangeSubscriptionUserMessageType(now, before)).toBe(ChangeSubscriptionUserMessageType[kind]);
});

it.each([
  [true, 'ase  nilsén', '1990-05-15', false],
  [true, 'Åse Nilsen', '1990-05-16', true],
  [true, 'Åse Dahl', '1990-05-15', true],
  [false, 'Åse Dahl', '1990-05-15', false],
])('takes the subscription from the former user (with a login: %s) for %s, %s: %s', (hasLogin, name, date, isReset) => {
  expect(userWillBeReset(ase, hasLogin, name, date)).toBe(isReset);
});

it.each([
  [20, 0, 20, true],
  [20, 1, 20, false],
  [80, 0, 0, false],
])('tells whether somebody of %i years less %i days outgrows a limit of %i', (years, days, upperAgeLimit, isOld) => {
  const born = subYears(new Date(), years);
  born.setDate(born.getDate() + days);
  const date = formatDate(born, DateFormatType.ShortDate);
  expect(outgrowsPlan(date, '', { upperAgeLimit })).toBe(isOld);
  expect(outgrowsPlan(date, date, { upperAgeLimit })).toBe(false);
});

describe('a child with a junior plan', () => {
  const junior = (id: number, username: string) => ({ id, username, subscriptionType: 'nubo' as const });
  const twins = [junior(1, 'Åse Nilsen'), junior(2, 'Aase Nilsen')];

  it.each([
    ['gets no second one', [...twins, junior(3, 'Ola')], 3, '1990-05-15', true],
    ['gets none beside a single other one', [junior(1, 'Ase Nilsen'), junior(3, 'Ola')], 3, '1990-05-15', true],
    ['gets none while the first is not shown yet', [junior(5, 'Åse Nilsen'), junior(3, 'Ola')], 3, '1990-05-15', true],
    ['keeps the one that is being changed', twins, 1, '1990-05-15', false],
    ['is another one than a namesake', twins, 2, '2001-01-01', false],
    ['is left to the operator after a failed look-up', [...twins, junior(4, 'åse-nilsen')], 1, '1990-05-15', false],
  ])('%s', async (_case, subscriptions, changedId, dateOfBirth, isTaken) => {
    const births: Record<string, string> = { 1: '1990-05-15', 2: '2010-10-10', 5: '2010-10-10' };
    const knownUserOf = (id: number, user: SubscriptionUser | null) => (id === 5 || !user ? ase : user);
    answerWith(({ url }) => {
      const id = url.split('/')[3] ?? '';
      return births[id] ? { body: { name: 'ÅSE NILSEN', dateOfBirth: births[id] } } : { status: 500 };
    });
    expect(await hasCollisionWithExistingUser(subscriptions, changedId, 'åse nilsen', dateOfBirth, knownUserOf)).toBe(
      isTaken,
    );
  });
});

const active = {
  productType: 'voice',
  status: 'modifyPending',
  isPrioritySubscription: false,
  isSubscriptionOwner: true,
} as const;
const { ChangeSubscriptionUser, ChangeSubscriptionUserAddress } = localizedStrings;
const user = ChangeSubscriptionUser.can_change_reasons;
const address = ChangeSubscriptionUserAddress.can_change_reasons;

it.each([
  [{}, undefined, undefined],
  [{ isSubscriptionOwner: false, isPrioritySubscription: true }, user.only_owner, address.priority_subscription],
  [{ productType: 'mbb', isPrioritySubscription: true }, user.priority_subscription, address.is_mbb],
  [{ status: 'terminating' }, expect.stringContaining('"terminating"'), expect.stringContaining('"terminating"')],
] as const)('tells why user and address cannot be changed with %j', (fields, userReason, addressReason) => {
  const subscription = { ...active, ...fields };
  expect(whyNotChangeUser(subscription, localizedStrings)?.message).toEqual(userReason);
  expect(whyNotChangeAddress(subscription, localizedStrings)?.message).toEqual(addressReason);
});
