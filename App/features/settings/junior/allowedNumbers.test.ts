import { localizedStrings } from '@/localization';
import {
  canSubmit,
  getNextMonthName,
  getWhitelistedNumbers,
  nicknameOf,
  updateMsisdns,
  validatePhoneNumber,
} from './allowedNumbers';
import { getCannotOrderOrCancelReason } from './Lusko';

const entry = (msisdn: string, nickname = '', emoji = '') => ({ msisdn, nickname, emoji });
const parent = { isSubscriptionOwner: true, isSubscriptionUser: false };
const child = { isSubscriptionOwner: false, isSubscriptionUser: true };
const four = ['1', '2', '3', '4'].map((msisdn) => entry(msisdn));

it.each([
  { viewer: 'the parent', roles: parent, whitelist: [entry('1')], shown: ['1', '', ''] },
  { viewer: 'the parent', roles: parent, whitelist: undefined, shown: ['', '', ''] },
  { viewer: 'the parent', roles: parent, whitelist: four, shown: ['1', '2', '3', '4'] },
  {
    viewer: 'the parent who is the registered user',
    roles: { ...parent, isSubscriptionUser: true },
    whitelist: [entry('1')],
    shown: ['1', '', ''],
  },
  { viewer: 'the child', roles: child, whitelist: [entry('1')], shown: ['1'] },
  { viewer: 'the child', roles: child, whitelist: undefined, shown: [] },
])('shows $viewer the places $shown', ({ roles, whitelist, shown }) =>
  expect(getWhitelistedNumbers('Free', whitelist, roles).map(({ msisdn }) => msisdn)).toEqual(shown),
);

it.each([
  { change: 'adds after those that are there', list: ['1'], from: '', to: '5', saved: ['1', '5', ''] },
  { change: 'replaces in place', list: ['1', '2', '3'], from: '2', to: '5', saved: ['1', '5', '3'] },
  {
    change: 'deletes from the middle',
    list: ['1', '2', '3'],
    from: '2',
    to: '',
    isDelete: true,
    saved: ['1', '3', ''],
  },
  { change: 'deletes nothing unknown', list: ['1'], from: '9', to: '', isDelete: true, saved: ['1', '', ''] },
])('$change', ({ list, from, to, isDelete, saved }) => expect(updateMsisdns(list, from, to, isDelete)).toEqual(saved));

const { phone: errors } = localizedStrings.ChangePhoneAllowed;

it.each([
  ['81234567', errors.error],
  ['4000100', errors.error],
  ['40001002', errors.in_use_error],
  ['40001001', ''],
  ['40001009', ''],
])('judges %s', (text, expected) =>
  expect(validatePhoneNumber(text, '40001001', ['40001001', '40001002'], errors)).toBe(expected),
);

const mum = entry('40001001', 'Mum', '💛');
const same = { phone: mum.msisdn, nickname: mum.nickname, emoji: mum.emoji };

it.each([
  { what: 'nothing new', fields: same, selected: mum, isOwner: true, may: false },
  { what: 'a new number', fields: { ...same, phone: '40001009' }, selected: mum, isOwner: true, may: true },
  { what: 'a new nickname', fields: { ...same, nickname: 'Mamma' }, selected: mum, isOwner: false, may: true },
  { what: 'a new number', fields: { ...same, phone: '40001009' }, selected: mum, isOwner: false, may: false },
  {
    what: 'a bare number',
    fields: { phone: '40001009', nickname: '', emoji: '' },
    selected: null,
    isOwner: true,
    may: true,
  },
  { what: 'half a number', fields: { ...same, phone: '4000' }, selected: mum, isOwner: true, may: false },
  {
    what: 'a refused number',
    fields: { ...same, nickname: 'M' },
    error: 'no',
    selected: mum,
    isOwner: true,
    may: false,
  },
])('saving $what is possible: $may', ({ fields, error = '', selected, isOwner, may }) =>
  expect(canSubmit(fields, error, selected, isOwner)).toBe(may),
);

it('names the next month also on the last day of a long one', () =>
  expect(getNextMonthName(new Date(2027, 0, 31))).toBe('February'));

it('calls a contact by a name of at most 20 letters', () =>
  expect([nicknameOf('kari'), nicknameOf('a'.repeat(25)).length]).toEqual(['Kari', 20]));

const lusko = localizedStrings.LuskoSection;

it.each([
  ['allowed', false, undefined],
  ['missingRole', false, lusko.errors.notOwner('deactivate', 'Anne')],
  ['missingRole', true, lusko.errors.default('deactivate')],
  ['insufficientRemainingCredit', false, lusko.errors.insufficientRemainingCredit],
  ['noMoreChangesAllowed', false, lusko.errors.default('deactivate')],
  ['invalidSubscriptionStatus', false, 'Frozen'],
])('tells why free calls stay on: %s', (permission, isBusinessSubscription, expected) =>
  expect(getCannotOrderOrCancelReason(permission, { isBusinessSubscription, ownername: 'Anne' }, lusko, 'Frozen')).toBe(
    expected,
  ),
);
