import { localizedStrings } from '@/localization';
import { answerWith, requests, signIn } from '@/session/testServer';
import { addOnServicesOf } from '../../../../operator/customers/addOnServices';
import { calendarOf } from '../../../../operator/dates';
import { getBuyableServices, getShownServices } from './cardServices';
import {
  createVasReplacementMap,
  getSanityEnrichment,
  getVasAndEnrichment,
  isVasSupported,
  showBadge,
  type ValueAddedService,
} from './valueAddedService';

const [family, insurance, tulva, standalone] = addOnServicesOf(calendarOf(new Date()), '7001234') as [
  ValueAddedService,
  ValueAddedService,
  ValueAddedService,
  ValueAddedService,
];
const ofSomebodyElse = { ...standalone, isActive: true, customerConnections: [{ customerNumber: '1' }] };

describe('a service with its content', () => {
  beforeAll(() => signIn());
  const content = { _id: 'content' };

  it.each<[string, { status?: number; body?: unknown }, unknown, unknown, number]>([
    ['comes together', { body: tulva }, content, { vas: tulva, vasEnrichment: content }, 1],
    ['does not exist', { status: 404 }, content, null, 0],
    ['lacks its id in the CMS', { body: { ...tulva, sanityId: '' } }, content, /SanityId is not set .*: TULVA/, 0],
    ['is unknown to the CMS', { body: tulva }, null, /No content defined in Sanity for: TULVA/, 1],
  ])('%s', async (_name, answer, result, expected, queries) => {
    answerWith(({ url }) => (url.startsWith('/cms') ? { body: { result } } : answer));
    const loading = getVasAndEnrichment('TULVA');
    if (expected instanceof RegExp) await expect(loading).rejects.toThrow(expected);
    else await expect(loading).resolves.toEqual(expected);
    const asked = requests.filter(({ url }) => url.startsWith('/cms'));
    expect(asked).toHaveLength(queries);
    for (const { url } of asked)
      expect(new URL(url, 'http://cms').searchParams.get('$sanityId')).toBe(`"${tulva.sanityId}"`);
  });

  it('is presented as the customer has it', () => {
    const document = { active_UI: { title: { en: 'on' } }, inactive_UI: { title: { en: 'off' } } };
    expect(getSanityEnrichment(document, true).ui?.title?.en).toBe('on');
    expect(getSanityEnrichment(document).ui?.title?.en).toBe('off');
  });
});

it.each<[string, ValueAddedService, boolean, boolean]>([
  ['active', insurance, true, true],
  ['turned on by customer care', tulva, true, true],
  ['for sale', standalone, true, false],
  ['unknown', { ...standalone, valueAddedServiceId: 'ZIVEDOVURADADOR_PLUSS' }, false, false],
])('knows a service that is %s', (_name, vas, isSupported, hasBadge) => {
  expect(isVasSupported(vas)).toBe(isSupported);
  expect(showBadge(vas)).toBe(hasBadge);
});

const [ordered, ended] = [true, false].map((isActive) => ({
  ...standalone,
  customerConnections: [],
  isActive,
  isPending: true,
}));

it.each<[string, Parameters<typeof getShownServices>[1], boolean, (ValueAddedService | undefined)[]]>([
  ['an owner', ['7001234'], true, [family, insurance, tulva, ordered, ended]],
  ['a user', ['7001234', null], false, [family, insurance, ordered, ended]],
  ['a user who pays for others', ['7005678', '1'], false, [insurance, ofSomebodyElse, ordered, ended]],
  ['a user whose owner is not known', [undefined, null], false, [family, insurance, ofSomebodyElse, ordered, ended]],
])('shows %s the right services', (_who, customerNumbers, isBuyer, shown) => {
  const services = [family, insurance, tulva, ofSomebodyElse, ordered!, ended!];
  expect(getShownServices(services, customerNumbers, isBuyer)).toEqual(shown);
});

it('sells what can be ordered in the app', () => {
  const lost = { ...family, isActive: false };
  expect(getBuyableServices([lost, insurance, tulva, standalone, ofSomebodyElse, ended!])).toEqual([standalone]);
});

it('tells of prices and of the days that a discount lasts, the last one included', () => {
  jest.useFakeTimers({ now: new Date(2024, 4, 30, 15) });
  const { remainingDays } = localizedStrings.VAS.details;
  const valuesOf = (vas: ValueAddedService) => [...createVasReplacementMap(vas, remainingDays).values()];
  const until = (month: number, day: number) => ({ ...standalone, discount: { endDate: { year: 2024, month, day } } });
  expect(valuesOf(until(5, 30))).toEqual(['1 day', '0\u00A0kr', '69\u00A0kr', 'Tavik Trygg']);
  expect(valuesOf(until(6, 2))[0]).toBe('3 days');
  expect(valuesOf({ ...tulva, name: '' })).toEqual(['[?]', '49\u00A0kr', '0\u00A0kr', '[?]']);
  jest.useRealTimers();
});
