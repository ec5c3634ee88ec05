import { formatPrice } from '@/foundation/formatting';
import { buildValue } from '@/platform/build';
import { both, same } from '../both';
import { counted } from '../counted';
import { webDomain } from '../webPage';

export const AppSettingsCard = {
  title: both('Settings', 'Innstillinger'),
  invoiceSettingsLinkButtonText: both('Invoices', 'Faktura'),
  languageSettingsButtonText: both('Language', 'Språk'),
  pushSettingsButtonText: both('Notifications', 'Varsler'),
  languageAndPushSettingsButtonText: both('Language and notifications', 'Språk og varsler'),
  widgetSettingsButtonText: same('Widget'),
};

export const ShareAppCard = {
  label: both('Share app', 'Del app'),
  title: both('Download the tavik app', 'Last ned tavik-appen'),
  message: both(
    (givenName: string) =>
      `Hi!\n\nThis app from tavik gives you an overview of your mobile subscription.\n\nCheers,\n${givenName}\n`,
    (givenName) =>
      `Hei!\n\nDenne appen fra tavik gir deg oversikt over mobilabonnementet ditt.\n\nMed vennlig hilsen,\n${givenName}\n`,
  ),
  url: same(`https://${buildValue('DEEP_LINK_DOMAIN')}`),
};

export const DeviceInstallmentPlansCard = {
  title: both('Device instalment plans', 'Nedbetalingsavtaler'),
  description: both(
    (isEquipmentUpgrade: boolean) => (isEquipmentUpgrade ? 'With Drevo' : 'With Interest Free Down Payment'),
    (isEquipmentUpgrade) => (isEquipmentUpgrade ? 'Med Drevo' : 'Med Rentefri Delbetaling'),
  ),
  buttonShowDetailsAccessibilityLabel: both(
    (name: string) => `Show instalment plan for ${name}`,
    (name) => `Vis nedbetalingsavtale for ${name}`,
  ),
  drevo: {
    monthsLeft: both(
      (months: number) => `You may upgrade in ${counted(months, 'month', 'months')}`,
      (months) => `${counted(months, 'måned', 'måneder')} igjen til du kan bytte`,
    ),
    youCanSwitch: both('You may now upgrade your phone', 'Du kan nå bytte telefon'),
  },
};

export const DeviceInstallmentPlans = {
  imeiLabel: same('IMEI'),
  agreementNumberLabel: both('Agreement number', 'Avtalenummer'),
  originalAmountLabel: both('Original amount', 'Opprinnelig beløp'),
  remainingAmountLabel: both('Remaining amount', 'Gjenværende beløp'),
  monthlyAmountLabel: both('Monthly instalment', 'Månedlig beløp'),
  periodLabel: both('Instalment period', 'Avtaleperiode'),
  period: both(
    (months: number, startDate: string, endDate: string) =>
      `${counted(months, 'month', 'months')} (${startDate} - ${endDate})`,
    (months, startDate, endDate) => `${counted(months, 'måned', 'måneder')} (${startDate} - ${endDate})`,
  ),
};

export const DownPaymentCard = {
  monthsRemaining: both('months remaining', 'måneder igjen å betale'),
  monthsRemainingSingular: both('month remaining', 'måned igjen å betale'),
  paymentFinished: both('Paid', 'Nedbetalt'),
  canceled: both('Cancelled', 'Kansellert'),
};

export const DownPayment = {
  title: both('Device Instalment Plan', 'Rentefri Delbetaling'),
  monthsRemaining: both('months until phone is paid off', 'måneder til telefonen er nedbetalt'),
  monthsRemainingSingular: both('month until phone is paid off', 'måned til telefonen er nedbetalt'),
  paymentFinished: both('Payment completed', 'Nedbetalt'),
  canceled: both('Cancelled', 'Kansellert'),
};

export const EquipmentUpgrade = {
  title: same('Drevo'),
  remaining_day_until_change: both(
    (days: number) => counted(days, 'day', 'days'),
    (days) => counted(days, 'dag', 'dager'),
  ),
  insurance_included: both('Screen and damage insurance included', 'Skjerm- og skadeforsikring inkludert'),
  you_can_switch_phone: both('You may upgrade your phone!', 'Nå kan du bytte telefon!'),
  you_can_switch_phone_box: {
    title: both('Yay!', 'Hurra!'),
    description: both(
      'You can finally choose your new phone from our web shop. After you have chosen, we will guide you through making the switch step by step. Remember that switching your phone requires an active subscription.',
      'Nå kan du endelig velge deg en ny telefon i nettbutikken. Når du har valgt, viser vi deg steg for steg hvordan du bytter. Husk at du må ha et aktivt abonnement for å kunne bytte.',
    ),
    action_button: both(`Switch phone on ${webDomain}`, `Velg ny telefon på ${webDomain}`),
  },
  report_damage: both('Report damage', 'Meld skade'),
  switch_phone_label: both('Upgrade phone', 'Bytte telefon'),
  switch_phone: both(
    (months: number) => `You may upgrade in ${counted(months, 'month', 'months')}`,
    (months) => `Du kan bytte om ${counted(months, 'måned', 'måneder')}`,
  ),
  about_phone_switch: both('About Drevo agreement', 'Om Drevo-avtalen'),
  about_insurance: both('About screen and damage insurance', 'Om skjerm- og skadeforsikring'),
  how_to_switch_phone: both('How to upgrade your phone', 'Slik bytter du telefon'),
  extra_equipment_pack: both(
    (amount: number, months: number) =>
      `You have an agreement for an accessory kit costing ${formatPrice(amount)} per month, for ${counted(months, 'month', 'months')}`,
    (amount, months) =>
      `Du har også inngått avtale om tilbehørspakken til ${formatPrice(amount)}/mnd. i ${counted(months, 'måned', 'måneder')}`,
  ),
};
