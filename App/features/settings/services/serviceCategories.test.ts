import { localizedStrings } from '@/localization';
import { needsVoicemail } from './SubscriptionMobileServicesScreen';
import {
  buildAccessibilityLabel,
  getHasNoServices,
  listsOf,
  mutexRow,
  type ServiceCategories,
  type ServiceViewModel,
  serviceRow,
} from './serviceCategories';

const texts = localizedStrings.ServiceCategory;
const voicemailNumber = '40001100';
const service = (more: Partial<ServiceViewModel>): ServiceViewModel => ({
  id: 'S1',
  substitutionCode: 'CFB',
  name: 'Forward',
  status: 'active',
  canOrderOrCancel: 'allowed',
  canChange: 'allowed',
  canBeToggled: 'allowed',
  ...more,
});

it.each<[string, Partial<ServiceViewModel>, string]>([
  ['to the voicemail', { attributes: { phone: voicemailNumber } }, 'Forward. To: Voicemail. Turned on.'],
  ['to no number at all', { attributes: { phone: null } }, 'Forward. To: Voicemail. Turned on.'],
  ['to another number', { attributes: { phone: '91234567' } }, 'Forward. To: 912 34 567. Turned on.'],
  ['to an empty number', { attributes: { phone: '' } }, 'Forward. Turned on.'],
  ['not at all', { status: 'inactive', attributes: { phone: '91234567' } }, 'Forward. Turned off.'],
  ['soon', { status: 'assigning', attributes: { phone: '91234567' } }, 'Forward. Is pending.'],
  ['nothing, being no forwarding', { attributes: undefined }, 'Forward. Turned on.'],
])('tells of a service that forwards %s', (_, more, label) => {
  const row = serviceRow(service(more), voicemailNumber, texts);
  expect(buildAccessibilityLabel(row, texts).replace(/\u00a0/g, ' ')).toBe(label);
});

it.each([
  ['none on', ['inactive', 'terminated'], { value: undefined, isOn: false, isPending: false }],
  ['one on', ['inactive', 'active'], { value: 'Second', isOn: true, isPending: false }],
  ['one on its way', ['assigning', 'terminating'], { value: undefined, isOn: false, isPending: true }],
] as const)('sums up a group with %s', (_, [first, second], row) => {
  const services = [service({ name: 'First', status: first }), service({ name: 'Second', status: second })];
  expect(mutexRow({ type: 'T', name: 'Group', services })).toEqual({ title: 'Group', ...row });
});

it('takes a list that is left out for an empty one', () => {
  expect(listsOf(JSON.parse('{ "services": null }'))).toEqual({ services: [], mutexServices: [] });
});

it('says nothing of on and off in a row that leads elsewhere', () => {
  expect(buildAccessibilityLabel({ title: 'PIN code', hideStatus: true }, texts)).toBe('PIN code');
});

it.each<[string, ServiceCategories | undefined, boolean]>([
  ['no reply', undefined, true],
  ['empty categories', { mobileServices: { services: [], mutexServices: [] }, barringServices: null }, true],
  ['services without groups', { mobileServices: { services: [service({})] } }, false],
  ['groups alone', { barringServices: { mutexServices: [{ type: 'T', name: 'G', services: [] }] } }, false],
  [
    'cost control alone',
    { clbsInfo: { title: 'C', isActive: true, services: [{ id: '1', name: 'S', status: 'active' }] } },
    false,
  ],
])('finds out whether there is anything to change: %s', (_, reply, isEmpty) =>
  expect(getHasNoServices(reply)).toBe(isEmpty),
);

const voicemail = service({ substitutionCode: 'VMS', status: 'inactive' });
const forwarding = service({ attributes: { phone: voicemailNumber } });
it.each<[string, Partial<ServiceViewModel>, ServiceViewModel, boolean]>([
  ['calls go to a voicemail that is off', {}, forwarding, true],
  ['they go there without a number', {}, service({ attributes: { phone: null } }), true],
  ['the voicemail is on', { status: 'active' }, forwarding, false],
  ['the voicemail has been ended', { status: 'terminated' }, forwarding, true],
  ['the user may not turn it on', { canOrderOrCancel: 'missingRole' }, forwarding, false],
  ['calls go elsewhere', {}, service({ attributes: { phone: '91234567' } }), false],
  ['the forwarding is off', {}, { ...forwarding, status: 'inactive' }, false],
  ['it is no call forwarding', {}, { ...forwarding, substitutionCode: 'CW' }, false],
])('warns of a missing voicemail, or not, when %s', (_, more, other, warns) => {
  const own = { ...voicemail, ...more };
  expect(needsVoicemail(own, [own, other], voicemailNumber)).toBe(warns);
});
