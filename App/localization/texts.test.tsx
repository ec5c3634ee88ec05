import type { Capability } from '@/foundation/records';
import { expectTexts, textOf } from './expectTexts.fixture';
import { type StringTypes, tables } from './tables';

function keysOf(texts: object, path = ''): string[] {
  return Object.entries(texts).flatMap(([key, value]) =>
    typeof value === 'object' && !Array.isArray(value) ? keysOf(value, `${path}${key}.`) : path + key,
  );
}

test('both languages have the same keys, but for the second Norwegian word for one', () => {
  const english = new Set(keysOf(tables.en));
  expect(keysOf(tables.nb).filter((key) => !english.delete(key))).toEqual(['Speech.literalNumbers.oneVariant1No']);
  expect([...english]).toEqual([]);
});

describe('counts', () => {
  const dueIn = (days: number) => (t: StringTypes) => t.Invoices.relative_future_due_date(days);
  const timeLeft = (count: number, hours?: boolean) => (t: StringTypes) =>
    t.SubscriptionDetails.usage.mbb_time_left(count, hours);

  const changesLeft = (count: number) => (t: StringTypes) => t.ChangePhoneAllowed.can_be_changed(count);

  expectTexts([
    ['one change', changesLeft(1), 'You have 1 change left this month', 'Du har 1 endring igjen denne måneden.'],
    ['no changes', changesLeft(0), 'You have 0 changes left this month', 'Du har 0 endringer igjen denne måneden.'],
    [
      'one change used up',
      (t) => t.ChangePhoneAllowed.used_up_changes('May', 1),
      'You have changed phone numbers 1 time this month. You will be able to change phone numbers again in May.',
      'Du har endret nummer 1 gang denne måneden. Vent til May for å endre nummeret igjen',
    ],
    [
      'a campaign of one month',
      (t) => textOf(t.OrderSubscription.confirm.disclaimers.campaign(1, 399, 100)),
      'The subscription price will increase by 100\u00a0kr per month after the campaign period. After 1 month the price will be 399\u00a0kr per month.',
      'Prisen på abonnementet vil øke med 100\u00a0kr/mnd etter kampanjeperioden. Etter 1 måned vil prisen være 399\u00a0kr/mnd.',
    ],
    ['due today', dueIn(0), 'Due today', 'Forfaller i dag'],
    ['due in one day', dueIn(1), 'Due in 1 day', 'Forfaller om 1 dag'],
    ['due in six days', dueIn(6), 'Due in 6 days', 'Forfaller om 6 dager'],
    ['no days', (t) => t.VAS.details.remainingDays(0), '0 days', '0 dager'],
    ['one hour', timeLeft(1, true), '1 hour left in the active week', '1 time igjen av aktiv uke'],
    ['two days', timeLeft(2), '2 days left in the active week', '2 dager igjen av aktiv uke'],
  ]);
});

describe('values that may be missing or unknown', () => {
  const invoice = (status: string) => (t: StringTypes) => t.Invoices.status(status);
  const eSim = (status: string) => (t: StringTypes) => t.SubscriptionSimCard.eSimStatus(status);

  expectTexts([
    ['no first name', (t) => t.Feed.greeting_afternoon(''), 'Hello ', 'Hei på deg'],
    ['a known invoice status', invoice('unpaid'), 'Unpaid', 'Ubetalt'],
    ['an unknown invoice status', invoice('credited'), 'Unknown', 'Ukjent'],
    ['a known eSIM status', eSim('enabled'), 'Enabled', 'Aktivert'],
    ['an unknown eSIM status', eSim('constructor'), 'constructor', 'constructor'],
    [
      'no phone number',
      (t) => t.AppIntroWizard.screens.claimIsUser.header(''),
      'Verify as user of this subscription',
      'Verifiser at du er brukeren av abonnementet',
    ],
    [
      'no owner name',
      (t) => t.UnfreezeScreen.ownersOnly(''),
      'Only subscription owners can reopen the subscription.',
      'Kun eier kan gjenåpne abonnement.',
    ],
    [
      'no package name',
      (t) => t.VoiceRoamingPackages.processing_message(),
      'Calls and texts abroad cannot be changed while another roaming package is activating.',
      'Vidozi Vezu & ROD kan ikke endres fordi en annen ringepakke er under aktivering.',
    ],
  ]);
});

describe('flags, and values in the order of each language', () => {
  const simCard = (type: string, isBusiness: boolean, number?: number) => (t: StringTypes) =>
    t.SubscriptionSimCard.typeName(type, isBusiness, number);
  const planChange = (isIncrease: boolean, difference: number) => (t: StringTypes) =>
    textOf(t.ChangeSubscriptionDetails.changeToText('Max', isIncrease, difference));
  const juniorCalls = (pluss: boolean) => (t: StringTypes) =>
    t.OrderSubscription.featuresAndLimitations.tavikJunior.tickedItems('1 GB', pluss).slice(2, -1);

  expectTexts([
    [
      'a date',
      (t) => t.VAS.zivedovuradador.reportDamage.purchaseDate(5, 3, 2024),
      'Purchase date: 03-05-2024',
      'Kjøpsdato: 05.03.2024',
    ],
    [
      'an end date',
      (t) => t.ChangeSubscription.commitment_period_info('40000000', '2024-03-05T00:00:00', false),
      '40000000 has contract period until 5th March 2024. If you switch to a cheaper subscription, you will have to pay a breakage fee. ',
      '40000000 har bindingstid frem til 5. mars 2024. Bytter du til et billigere abonnement må du betale bruddgebyr. ',
    ],
    ['the main SIM', simCard('mainSim', true), 'Main SIM', 'Hoved-SIM'],
    ["a business's first extra SIM", simCard('extraDataSim', true, 1), 'Data-SIM', 'Data-SIM'],
    ["a business's third extra SIM", simCard('sorbel', true, 3), 'Twin SIM #3', 'Tvilling-SIM #3'],
    ["a private customer's extra SIM", simCard('sorbel', false, 3), 'Twin SIM', 'Tvilling-SIM'],
    [
      'a dearer plan',
      planChange(true, 50.5),
      'Changing to Max will increase your monthly costs by 50,50\u00a0kr.',
      'Å bytte til Max vil øke de månedlige kostnadene dine med 50,50\u00a0kr.',
    ],
    [
      'a plan at the same price',
      planChange(false, 0),
      "By changing to Max you'll keep your current monthly costs.",
      'Ved å bytte til Max beholder du dine nåværende månedlige kostnader.',
    ],
    ['calls of the larger junior plan', juniorCalls(true), ['Unlimited calls in Norway'], ['Lusko i Norge']],
    [
      'calls of the junior plan',
      juniorCalls(false),
      ['Unlimited calls to three optional Norwegian phone numbers', 'Unlimited incoming calls within Norway'],
      ['Lusko til tre valgfrie nummer', 'Innkommende anrop i Norge'],
    ],
  ]);
});

describe('the terms of the annual agreement', () => {
  const terms = tables.en.OrderSubscription.offeringDetails.capability_disclaimer;
  const agreement: Capability = {
    capability: 'simBindingAgreement',
    properties: [
      { key: 'discountIncludingVAT', value: '50' },
      { key: 'bindingPeriodInMonths', value: '12' },
      { key: 'initialBreakageFeeIncludingVAT', value: '900' },
      { key: 'initialBreakageFeeAdministrationPartIncludingVAT', value: '300' },
    ],
  };

  it('splits the fee into its two parts', () => {
    const text = textOf(terms(agreement)!);
    expect(text).toMatch(/50\skr discount for 12 months.* up to 600\skr .* up to 300\skr .* 1\/12 each month/);
  });

  it.each([
    ['a capability of another kind', { ...agreement, capability: 'none' as const }],
    ['an agreement without its discount', { ...agreement, properties: agreement.properties?.slice(1) }],
  ])('has nothing to show for %s', (_, capability) => {
    expect(terms(capability)).toBeNull();
  });
});
