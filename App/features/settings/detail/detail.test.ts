import { localizedStrings } from '@/localization';
import type { ServiceViewModel } from '../services/serviceCategories';
import { type Attributes, startingAttributes, validateAttribute } from './attributes';
import { getOpenActions, toggleLabel } from './ServiceActions';
import { type ServiceStatusInput, serviceStatusNotice } from './ServiceStatusInfo';

const service = (status: ServiceViewModel['status'], attributes?: Attributes): ServiceViewModel => ({
  id: 'S1',
  substitutionCode: 'CFB',
  name: 'Forward',
  canOrderOrCancel: 'allowed',
  canChange: 'allowed',
  canBeToggled: 'allowed',
  status,
  attributes,
});

it.each<[string, Attributes[string] | undefined, boolean]>([
  ['cpaLimit', '5000', true],
  ['cpaLimit', '5001', false],
  ['cpaLimit', '-1', false],
  ['cpaLimit', '12a', false],
  ['cpaLimit', '', true],
  ['email', 'kari@example.no', true],
  ['email', 'kari@@example.no', false],
  ['email', null, false],
  ['phone', '91234567', true],
  ['phone', '9123456', false],
  ['phone', null, false],
  ['phone', '+4670123', false],
  ['forwardSmsToSorbel', '', true],
  ['forwardSmsToSorbel', null, true],
  ['forwardSmsToSorbel', '580001234567', true],
  ['forwardSmsToSorbel', '9123456', false],
  ['forwardSmsToSorbel', '+48512345678', false],
  ['voicemailPin', '', true],
])('checks %s %j: %s', (key, value, isValid) => expect(validateAttribute(key, value)).toBe(isValid));

const voicemailNumber = '40001100';
it.each<[string, ServiceViewModel, Attributes]>([
  ['no time', service('inactive', { seconds: null }), { seconds: 20 }],
  ['a time', service('active', { seconds: '35' }), { seconds: '35' }],
  ['no number while on', service('active', { phone: null }), { phone: voicemailNumber }],
  ['no number while off', service('inactive', { phone: null }), { phone: null }],
  [
    'a number',
    service('active', { phone: '91234567', voicemailPin: '1470' }),
    { phone: '91234567', voicemailPin: '1470' },
  ],
  ['nothing to set', service('active'), {}],
])('begins the editing of a service with %s', (_, of, start) =>
  expect(startingAttributes(of, voicemailNumber)).toEqual(start),
);

const own = { phone: '91234567' };
it.each<[string, ServiceViewModel, Attributes, boolean, ReturnType<typeof getOpenActions>]>([
  ['unchanged', service('active', own), own, false, { showsUpdate: true, canUpdate: false, canToggle: true }],
  [
    'changed',
    service('active', own),
    { phone: '40001002' },
    false,
    { showsUpdate: true, canUpdate: true, canToggle: true },
  ],
  [
    'unfinished',
    service('active', own),
    { phone: '4' },
    false,
    { showsUpdate: true, canUpdate: false, canToggle: true },
  ],
  ['off', service('inactive', own), { phone: '4' }, false, { showsUpdate: false, canUpdate: false, canToggle: false }],
  ['without values', service('active'), {}, false, { showsUpdate: false, canUpdate: false, canToggle: true }],
  ['on its way', service('assigning'), {}, false, { showsUpdate: false, canUpdate: false, canToggle: false }],
  ['unheard of', service('paused' as never), {}, false, { showsUpdate: false, canUpdate: false, canToggle: false }],
  [
    'forbidden',
    service('active', own),
    { phone: '40001002' },
    true,
    { showsUpdate: true, canUpdate: false, canToggle: false },
  ],
])('opens the buttons of a service that is %s', (_, of, attributes, disabled, actions) =>
  expect(getOpenActions({ service: of, attributes, disabled })).toEqual(actions),
);

it.each([
  ['active', false, false, 'Turn off'],
  ['active', true, false, 'Hang tight...'],
  ['inactive', false, false, 'Turn on'],
  ['terminated', false, true, 'Change to'],
  ['terminating', false, false, 'Hang tight...'],
] as const)(
  'labels the button of a service that is %s (running: %s, another on: %s)',
  (status, runs, hasActive, label) =>
    expect(toggleLabel(status, runs, hasActive, localizedStrings.SettingsDetail)).toBe(label),
);

const { Settings, ServiceCategory, SmsCopy } = localizedStrings;
const atRest: ServiceStatusInput = {
  canOrderOrCancel: 'allowed',
  subscriptionRoles: { isSubscriptionOwner: true },
  status: 'active',
  success: false,
  changeSuccess: false,
};
const refused = { canOrderOrCancel: 'missingRole' } as const;
it.each<[string, Partial<ServiceStatusInput>, string | undefined]>([
  ['nothing', {}, undefined],
  ['an order before', { status: 'assigning', ...refused }, Settings.activating],
  ['turning off', { success: true }, Settings.deactivating],
  ['new values', { success: true, changeSuccess: true }, Settings.changing],
  ['turning on', { success: true, status: 'terminated' }, Settings.activating],
  [
    'a plan that forbids it',
    { canOrderOrCancel: 'notAllowedDueToSubscriptionRequirement' },
    ServiceCategory.costcontrol.description,
  ],
  ['a frozen subscription', { canOrderOrCancel: 'invalidSubscriptionStatus', statusNotice: 'Frozen' }, 'Frozen'],
  [
    'priority in the network',
    { canOrderOrCancel: 'cannotChangePrioritySubscription' },
    SmsCopy.prohibitReasons.mobilePriority,
  ],
  ['a refusal without a known reason', { canOrderOrCancel: 'noMoreChangesAllowed' }, Settings.not_allowed],
  ['one that another takes the place of', { canOrderOrCancel: 'notAllowed', isReplaceable: true }, undefined],
  [
    'somebody else’s subscription',
    { ...refused, subscriptionRoles: { isSubscriptionUser: true } },
    Settings.only_owner,
  ],
  [
    'a company’s',
    { ...refused, subscriptionRoles: { isBusinessSubscription: true, isSubscriptionUser: true } },
    Settings.not_allowed,
  ],
  ['one that is lent', { ...refused, subscriptionRoles: { isSubscriptionOwner: true } }, Settings.only_user],
])('tells of %s', (_, props, text) =>
  expect(serviceStatusNotice({ ...atRest, ...props }, localizedStrings)?.text).toBe(text),
);
