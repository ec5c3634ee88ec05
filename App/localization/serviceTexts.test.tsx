import { ActivateReplacementSimResponse } from '@/foundation/simCards';
import { ChangeSubscriptionUserMessageType } from '@/foundation/vocabulary';
import { expectTexts, textOf } from './expectTexts.fixture';
import type { StringTypes, tables } from './tables';

const now = new Date('2025-03-01T12:00:00Z');
const inMinutes = (minutes: number) => new Date(now.getTime() + minutes * 60_000);
const gigabyte = 1024 ** 3;

beforeAll(() => jest.useFakeTimers({ now }));
afterAll(() => jest.useRealTimers());

describe('counts', () => {
  const gifts = (count: number) => (t: StringTypes) => t.PilvoGifting.numGiftsLeft(count, gigabyte);
  const changes = (count: number) => (t: StringTypes) =>
    textOf(t.TavikJunior.owner.whitelist.change_log.changes_left(count));

  expectTexts([
    [
      'no months',
      (t) => t.DeviceInstallmentPlansCard.drevo.monthsLeft(0),
      'You may upgrade in 0 months',
      '0 måneder igjen til du kan bytte',
    ],
    [
      'one month of a price with a fraction',
      (t) => t.EquipmentUpgrade.extra_equipment_pack(49.5, 1),
      'You have an agreement for an accessory kit costing 49,50\u00a0kr per month, for 1 month',
      'Du har også inngått avtale om tilbehørspakken til 49,50\u00a0kr/mnd. i 1 måned',
    ],
    ['no gifts', gifts(0), 'You have no gifts left', 'Du har ingen gaver igjen'],
    ['one gift', gifts(1), 'You have 1 gift of 1 GB', 'Du har 1 gave på 1 GB'],
    ['two gifts', gifts(2), 'You have 2 gifts of 1 GB', 'Du har 2 gaver på 1 GB'],
    [
      'one change',
      changes(1),
      'You can change phone numbers 1 more time this month.',
      'Du kan endre 1 gang til denne måneden.',
    ],
    [
      'two changes',
      changes(2),
      'You can change phone numbers 2 more times this month.',
      'Du kan endre 2 ganger til denne måneden.',
    ],
  ]);
});

describe('dates', () => {
  const timeLeft = (minutes: number) => (t: StringTypes) => t.DataRoamingPackageUsage.timeLeft(inMinutes(minutes));
  const label = (minutes: number) => (t: StringTypes) =>
    t.DataRoamingPackageUsage.detailsButtonAccessibilityLabel('Asia', gigabyte, 2 * gigabyte, inMinutes(minutes));

  expectTexts([
    ['past', timeLeft(-1), 'Expired', 'Utløpt'],
    ['within the hour', timeLeft(59), 'Expires soon', 'Utløper straks'],
    ['in one hour', timeLeft(60), '1 hour left', '1 time igjen'],
    ['in three days', timeLeft(3 * 24 * 60), '3 days left', '3 dager igjen'],
    ['past, read aloud', label(-1), 'Asia has expired', 'Asia er utløpt'],
    [
      'within the hour, read aloud',
      label(30),
      'Asia expires in 30 minutes, and you have 1 GB data left of 2 GB total',
      'Asia utløper om 30 minutter, og du har igjen 1 GB av 2 GB',
    ],
    [
      'a day without its year',
      (t) => t.SimBinding.oldToNewPortfolio.subtitle('2025-03-01T00:00:00'),
      'Change subscription before 1st March to renew your Ravizared',
      'Bytt abonnement innen 1. mars for å fornye ravizaredn',
    ],
  ]);
});

describe('values that may be missing', () => {
  const price = (monthly?: string, initial?: string) => (t: StringTypes) =>
    textOf(t.ServiceCategory.price('Voicemail', monthly, initial));
  const resetItem = (name?: string) => (t: StringTypes) => t.ChangeSubscriptionUser.warning_user_reset.access(name);
  const usage = (showEu: boolean) => (t: StringTypes) =>
    t.UsageBar.accessibility.label(50, '5 GB', 'left', '10 GB', 'total', '% left', showEu, '2 GB', '4 GB');

  expectTexts([
    ['monthly price', price('9 kr'), 'Voicemail costs 9 kr per month.', 'Voicemail koster 9 kr i måneden.'],
    [
      'initial fee',
      price(undefined, '5 kr'),
      'Voicemail has an initial fee of 5 kr.',
      'Voicemail har et etableringsgebyr på 5 kr.',
    ],
    [
      'both prices',
      price('9 kr', '5 kr'),
      'Voicemail costs 9 kr per month and has an initial fee of 5 kr.',
      'Voicemail koster 9 kr i måneden og har et etableringsgebyr på 5 kr.',
    ],
    ['a fee of 0', (t) => t.OrderSecondarySim.monthlyPrice(99, 0), '99\u00a0kr/month', '99\u00a0kr/mnd'],
    [
      'a fee',
      (t) => t.OrderSecondarySim.monthlyPrice(99, 49),
      '99\u00a0kr/month\n(+49\u00a0kr establishment fee)',
      '99\u00a0kr/mnd\n(+49\u00a0kr etableringsavgift)',
    ],
    [
      'no nickname',
      (t) => textOf(t.ReplacementSIM.header('400 00 000', '', {})),
      'Activate replacement SIM for \n400 00 000',
      'Aktiver erstatnings-SIM for \n400 00 000',
    ],
    [
      'a nickname',
      (t) => textOf(t.ReplacementSIM.header('400 00 000', 'Mor', {})),
      'Activate replacement SIM for \n400 00 000 (Mor)',
      'Aktiver erstatnings-SIM for \n400 00 000 (Mor)',
    ],
    [
      'no possessive',
      (t) => t.VoLTENotificationContent.main_content.improve_call_quality(''),
      'Get better sound quality and much faster connection time on phone calls.',
      'Få bedre lydkvalitet og mye raskere oppkoblingstid på telefonsamtalene.',
    ],
    [
      'a possessive',
      (t) => t.VoLTENotificationContent.main_content.improve_call_quality('XX'),
      'Get better sound quality and much faster connection time on XX phone calls.',
      'Få bedre lydkvalitet og mye raskere oppkoblingstid på telefonsamtalene XX.',
    ],
    [
      'no name of the owner',
      (t) => t.ChangePhoneAllowed.only_owner_can_add(null),
      'You cannot change who you can call. Ask the owner if you want to change or add a phone number.',
      'Du kan ikke endre hvem du ringer. Spør eieren om å legge inn et nytt nummer.',
    ],
    [
      'no name of the user',
      (t) => textOf(t.ChangeSmsForwarding.info('40000000', null, true)),
      'SMS sent to 40000000 will also be sent to the Twin SIM',
      'SMS sendt til 40000000 sendes også til Tvilling-SIM-et.',
    ],
    [
      'no asked number',
      (t) => t.GiftingRequest.openSmsErrorBody(),
      'We tried to send an SMS to ask for data, but something went wrong 😩',
      'Vi prøvde å sende en SMS for å be om data, men noe gikk galt 😩',
    ],
    [
      'an asked number',
      (t) => t.GiftingRequest.openSmsErrorBody('40000000'),
      'We tried to send an SMS to 400\u00a000\u00a0000 to ask for data, but something went wrong 😩',
      'Vi prøvde å sende en SMS til 40000000 for å be om data, men noe gikk galt 😩',
    ],
    [
      'no user name',
      resetItem(''),
      'The subscription will be removed from the user’s app and Red Edav',
      'Abonnementet fjernes fra brukerens app og RerArir',
    ],
    [
      'a user name in s',
      resetItem('Hans'),
      'The subscription will be removed from Hans’s app and Red Edav',
      'Abonnementet fjernes fra Hans’ app og RerArir',
    ],
    [
      'no EU data',
      usage(false),
      'You have 50 % left. 5 GB left of 10 GB total ',
      'Du har 50 % left. 5 GB left av 10 GB total ',
    ],
    [
      'EU data',
      usage(true),
      'You have 50 % left. 5 GB left of 10 GB total in Norway. 2 GB remaining of 4 GB total in the EU',
      'Du har 50 % left. 5 GB left av 10 GB total i Norge. 2 GB gjenstår av 4 GB totalt i EU',
    ],
  ]);
});

describe('kinds and flags', () => {
  const invalidIcc = (code?: string) => (t: StringTypes) =>
    t.ReplacementSIM.simcardActivationResponses.invalidIcc(code);
  const dataOfAnother = (t: StringTypes) => textOf(t.GiftingReply.giftable_data('kari', '1 GB', {}, true));
  const userChange = (kind: ChangeSubscriptionUserMessageType, duplicate: boolean) => (t: StringTypes) =>
    t.ChangeSubscriptionUserConfirm.confirmTitle(kind, duplicate);

  expectTexts([
    [
      'a SIM in use',
      invalidIcc(ActivateReplacementSimResponse.NotAvailable),
      'The SIM is already in use.',
      'SIM-nummeret er allerede i bruk.',
    ],
    [
      'an unnamed SIM failure',
      invalidIcc(),
      'An error occurred during the activation process.',
      'Det skjedde en feil ved aktivering av erstatnings-SIM',
    ],
    [
      'a data SIM by post',
      (t) => t.OrderSecondarySimConfirm.successTitle('pSim', 'extraDataSim'),
      'Your Data SIM has been ordered!',
      'Data-SIM er bestilt!',
    ],
    ['an unknown delivery', (t) => t.OrderSecondarySimConfirm.successTitle('drone', 'sorbel'), '', ''],
    [
      'forwarding that was never set',
      (t) => textOf(t.ChangeSmsForwarding.info('40000000', 'Kari')),
      'SMS sent to 40000000 - Kari will not be sent to the Twin SIM',
      'SMS sendt til 40000000 - Kari sendes ikke til Tvilling-SIM-et.',
    ],
    [
      'data of another',
      dataOfAnother,
      'Kari has 1 GB data that can be gifted. Do you wish to gift some of it?',
      'Kari har 1 GB data som du kan gi bort, ønsker du å gi bort noe av det?',
    ],
    [
      'a duplicate junior user before the kind of change',
      userChange(ChangeSubscriptionUserMessageType.Address, true),
      "We're sorry!",
      'Vi beklager!',
    ],
    [
      'a change of address',
      userChange(ChangeSubscriptionUserMessageType.Address, false),
      'Confirm that you want to change the address for the person using the subscription',
      'Bekreft at du ønsker å endre adressen til personen som bruker abonnementet',
    ],
  ]);
});

it.each([
  ['ios', 4, 'configure what the old and the new SIM should be used for'],
  ['android', 3, 'deactivate it yourself'],
])('explains the SIM settings of %s', (os, steps, advice) => {
  jest.isolateModules(() => {
    require('react-native').Platform.OS = os;
    const { en }: typeof tables = require('./tables').tables;
    expect(en.SimTypeSelectionScreen.howDoIKnowBullets).toHaveLength(steps);
    expect(JSON.stringify(en.SkipRemoveSimCard.description().props)).toContain(advice);
  });
});
