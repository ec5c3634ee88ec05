import { localizedStrings } from '@/localization';
import { findFailures } from '@/ui/forms/rules';
import { emptyForm, getPostData, getSecondarySimRules, type SecondarySimForm } from './order';

const icc = '8947080000000001234';
const address = { streetAddress: 'Lia 1', postCode: '0150', city: 'Oslo' };
const company: Partial<SecondarySimForm> = {
  ...{ simType: 'pSim', recipientName: 'Bygg AS', address },
  ...{ contactName: 'Kari', contactEmail: 'kari@bygg.example' },
};

it.each<[Partial<SecondarySimForm>, boolean, string[]]>([
  [{ simType: 'eSim' }, true, []],
  [{ simType: 'pSim' }, false, []],
  [{ simType: 'simFromStore', icc }, false, []],
  [{ simType: 'simFromStore', icc: `${icc}00` }, false, ['icc']],
  [company, true, []],
  [
    { ...company, contactEmail: 'kari@bøgg.no', address: { ...address, postCode: '015' } },
    true,
    ['address.postCode', 'contactEmail'],
  ],
  [
    { simType: 'pSim' },
    true,
    ['recipientName', 'address.streetAddress', 'address.postCode', 'address.city', 'contactName', 'contactEmail'],
  ],
])('%j, for a company: %s, lacks %j', (form, isBusiness, paths) => {
  const rules = getSecondarySimRules(localizedStrings.OrderSecondarySim.errors, isBusiness);
  expect(findFailures(rules, { ...emptyForm, ...form }).map(({ path }) => path)).toEqual(paths);
});

const twin = { simServiceType: 'sorbel' } as const;
const elsewhere = { name: 'Ola Li', ...address };

it.each([
  [{ simType: 'eSim', forwardSmsToSorbel: true } as const, false, elsewhere, { isEsim: true, forwardSms: true }, null],
  [{ simType: 'simFromStore', icc } as const, false, undefined, { icc }, null],
  [{ simType: 'pSim', icc } as const, false, undefined, { orderSim: true }, null],
  [{ simType: 'pSim' } as const, false, elsewhere, { orderSim: true }, { customerName: 'Ola Li', address: elsewhere }],
  [
    company,
    true,
    undefined,
    { orderSim: true },
    { customerName: 'Bygg AS', address, contactName: 'Kari', contactEmail: 'kari@bygg.example' },
  ],
])('%j is ordered as it should be', (form, isBusiness, customAddress, sim, deliveryInfo) => {
  const plain = { orderSim: false, icc: null, forwardSms: false, isEsim: false, eSimActivationEmailAddress: null };
  expect(getPostData(twin, { ...emptyForm, ...form }, isBusiness, customAddress)).toEqual({
    slaveSimServices: [{ ...twin, ...plain, ...sim }],
    deliveryInfo,
  });
});
