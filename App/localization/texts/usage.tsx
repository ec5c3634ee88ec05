import { formatBytes } from '@/foundation/dataAmounts';
import { type DateInput, formatDistanceToNowStrictWithLocale, getTimeRemaining, toDate } from '@/foundation/dates';
import { formatPrice, upperFirst } from '@/foundation/formatting';
import { both, pick, same } from '../both';
import { counted } from '../counted';
import { webPage } from '../webPage';
import { Speech } from './common';

const timeLeftWords = {
  en: {
    Speech: pick(Speech, 0),
    Time: { expired: 'Expired', expires_soon: 'Expires soon', timeLeftSuffix: 'left' },
  },
  nb: {
    Speech: pick(Speech, 1),
    Time: { expired: 'Utløpt', expires_soon: 'Utløper straks', timeLeftSuffix: 'igjen' },
  },
};

export const BillShockDetailsScreen = {
  title: {
    permanent: same('Fast beløpsgrense i utlandet'),
    temporary: same('Midlertidig beløpsgrense i utlandet'),
  },
  subTitle: {
    permanent: same(
      (permanentLimit: number) =>
        `Nåværende beløpsgrense er ${formatPrice(permanentLimit)}.\n\nDu blir varslet når du overstiger denne grensen i utlandet.`,
    ),
    temporary: same(
      (temporaryLimit: number, monthName: string, permanentLimit: number) =>
        `Du blir varslet når du har brukt ${formatPrice(temporaryLimit)} i utlandet. Du kan endre grensen ut ${monthName}, så slipper du å bli mast på.\n\nNår måneden er over går grensen din tilbake til ${formatPrice(permanentLimit)} som er din faste grense.`,
    ),
  },
  waitText: same('Vennligst vent'),
  confirmButtonText: same('Endre'),
  success: {
    title: same('Endring har blitt sendt inn.'),
    message: same('Det kan ta litt tid før endringen trer i kraft.'),
    confirmButtonText: same('Lukk'),
  },
};

export const SubscriptionUsage = {
  title: both('Usage', 'Bruk'),
  detailedButton: both('Detailed data usage', 'Detaljert dataforbruk'),
  noDataUsageThisMonth: both('No data usage this month', 'Ikke noe dataforbruk denne måneden'),
  top_up_button: both('Buy top-up data', 'Kjøp datapakke for Norge og EU'),
  top_up_button_mbb: both('Buy top-up data', 'Kjøp datapakke'),
  top_up_button_speed: both('Increase speed', 'Øk hastigheten'),
  rollover_gifting_button: both('Gift rollover data', 'Gi bort rolloverdata'),
  gifting_button: both('Share data', 'Del data'),
  request_gifting_button: both('Ask someone for more data', 'Be noen om data'),
  gifting_disabled_nesto: both(
    'You have a Nesto subscription, and can therefore not gift data.',
    'Du har Nesto-abonnement, og kan derfor ikke gi bort rolloverdata.',
  ),
  gifting_disabled_other: both(
    'You are not allowed to gift rollover data with this subscription.',
    'Du kan ikke dele rolloverdata med dette abonnementet.',
  ),
  personal_callog_title: both('Conversations', 'Samtaler'),
  personal_callog_button: both('See call log', 'Se anropslogg'),
  dataquota: {
    title: both('Mobile data', 'Data'),
    top_up_button_label: both('Top-ups in Norway and the EU', 'Ekstra datapakker i Norge og EU'),
    top_up_button_mbb_label: both('Data top-ups', 'Ekstra datapakker'),
    button_data_roaming_package: both('Top-ups outside of the EU', 'Ekstra datapakker utenfor EU'),
    included_data: both('Data plan', 'Inkludert i abonnement'),
    rollover_data: both('Rolled over', 'Rollover'),
    topup_data: both('Top-ups', 'Datapakker'),
    gifted_data: both('Data received', 'Mottatt data'),
    tavikPlusUsage: both(
      (usedOutside: string, includedOutside: string) =>
        `You have used ${usedOutside} of ${includedOutside} data outside tavik+`,
      (usedOutside, includedOutside) => `Du har brukt ${usedOutside} av ${includedOutside} data utenfor tavik+`,
    ),
    breakdownRow: {
      timestamp: both('Date', 'Dato'),
      amount: both('Amount', 'Mengde'),
      description: both('Description', 'Beskrivelse'),
    },
  },
  dataUsagePastMonths: {
    title: both(
      (monthCount: number) => `Data usage the last ${counted(monthCount, 'month', 'months')}`,
      (monthCount) => `Dataforbruk siste ${counted(monthCount, 'måned', 'måneder')}`,
    ),
    subTitle: both('Data usage measured in GB', 'Dataforbruk målt i GB'),
    gigabytesSuffix: both('gigabytes', 'gigabyte'),
    showModalButtonHint: both('Shows details.', 'Viser detaljer.'),
    showModalNavigationButton: both('Show more information', 'Vis mer informasjon'),
    showModalNavigationButtonAccessibilityHint: both(
      'Opens monthly overview of data usage',
      'Åpner månedlig oversikt over dataforbruk',
    ),
    chartLabels: {
      tavikPlus: same('tavik+'),
      offnet: same('tavik'),
      eu: same('EU'),
      gifted: both('Data you gifted', 'Data gitt bort'),
    },
    modal: {
      heading: both('Data usage', 'Dataforbruk'),
      total: both('Total usage', 'Totalt forbruk'),
      tavikPlusLabel: both('Data used on tavik+', 'Andel data brukt på tavik+'),
      offnetLabel: both('Data used outside of tavik+', 'Andel data brukt utenfor tavik+'),
      euLabel: both('Data used in the EU', 'Andel data brukt i EU'),
      gifted: both('Data gifted', 'Andel data gitt bort'),
      close: both('Close', 'Lukk'),
      prev_button_label: both('Previous month', 'Forrige måned'),
      next_button_label: both('Next month', 'Neste måned'),
    },
  },
};

export const TavikNetworkInformationModal = {
  dismissButtonLabel: both('Close', 'Lukk'),
};

export const OvrinUsageButton = {
  productLabel: same('Ovrin'),
  campaignLabel: both('Ovrin campaign', 'Ovrin-kampanje'),
  priceAfterCampaign: both(
    (price: number, excludesVat: boolean) =>
      `After that, Ovrin costs ${formatPrice(price)} per month${excludesVat ? ' ex. VAT' : ''}`,
    (price, excludesVat) => `Deretter koster Ovrin ${formatPrice(price)} per måned${excludesVat ? ' eks. mva' : ''}`,
  ),
  campaignDaysLeft: both('Days left', 'Dager igjen'),
  usageSuffix: both(' used', ' brukt'),
  totalLabel: both(
    (totalGb: number) => `of ${totalGb} GB`,
    (totalGb) => `av ${totalGb} GB`,
  ),
  accessibilityLabel: both(
    (usedAmount: number, unit: string, totalGb: number) => `Ovrin. You have used ${usedAmount}${unit} of ${totalGb} GB`,
    (usedAmount, unit, totalGb) => `Ovrin. Du har brukt ${usedAmount}${unit} av ${totalGb} GB`,
  ),
  hint: both('Opens the details page for Ovrin.', 'Går til detaljside for Ovrin.'),
};

export const OvrinAddProductButton = {
  label: both('Activate Ovrin', 'Aktiver Ovrin'),
};

export const VerticalProgressBarList = {
  waiting: both('Calculating the exact amount for ', 'Kalkulerer eksakt beløp for '),
};

export const Ovrin = {
  title: same('Ovrin'),
  operation: {
    order: both('activate', 'aktivere'),
    cancel: both('deactivate', 'deaktivere'),
  },
  errors: {
    insufficientRemainingCredit: both(
      'Your balance is too low to enable Ovrin. Please contact customer service for more information.',
      'Du har for lav kreditt til å aktivere Ovrin. Kontakt kundeservice for mer informasjon.',
    ),
    mobilePrioritySubscription: both(
      (operationWord: string) =>
        `It is not possible to ${operationWord} when you have Sovari. Please contact customer service for more information.`,
      (operationWord) =>
        `Det er ikke mulig å ${operationWord} når du har Sovari. Kontakt kundeservice for mer informasjon`,
    ),
    notAvailableDueToSubscriptionSize: both(
      (lowerGb: number, upperGb: number) =>
        `Ovrin can only be combined with subscriptions from ${lowerGb} to ${upperGb} GB`,
      (lowerGb, upperGb) => `Ovrin kan kun kombineres med abonnement på ${lowerGb} til ${upperGb} GB`,
    ),
    notAvailableDueToNesto: both(
      'You have the Nesto subscription and can therefore not activate Ovrin. You can activate the service once the trial period is over.',
      'Du har Nesto-abonnementet og kan derfor ikke aktivere Ovrin. Du er velkommen til å aktivere tjenesten når prøveperioden er over.',
    ),
    notAvailableDueToSubscriptionType: both(
      (serviceName: string) =>
        `Unfortunately, your current subscription does not support activation of ${serviceName}.`,
      (serviceName) => `Ditt nåværende abonnement støtter dessverre ikke aktivering av ${serviceName}.`,
    ),
    notSupported: both(
      "Unfortunately, this subscription can't be combined with Ovrin.",
      'Dette abonnementet kan dessverre ikke kombineres med Ovrin',
    ),
    default: both(
      (operationWord: string) => `Unfortunately, your subscription does not let you ${operationWord} Ovrin.`,
      (operationWord) => `Abonnementet ditt støtter dessverre ikke å ${operationWord} Ovrin.`,
    ),
  },
  pendingOrder: {
    button: both('Processing', 'Behandles'),
    info: both(
      (isActivating?: boolean) =>
        `This service is currently being ${isActivating ? 'activated' : 'deactivated'}. Please try again later.`,
      (isActivating) => `Denne tjenesten ${isActivating ? 'aktiveres' : 'deaktiveres'}, prøv igjen litt senere.`,
    ),
  },
};

export const DataRoamingPackageUsage = {
  usageSuffix: both(' data left', ' data igjen'),
  dataEmpty: both('No data left', 'Tom for data'),
  totalData: both(
    (initialBytes?: number) => `of ${formatBytes(initialBytes)}`,
    (initialBytes) => `av ${formatBytes(initialBytes)}`,
  ),
  timeLeft: both(
    (expiry: DateInput, now?: number) => upperFirst(getTimeRemaining(expiry, timeLeftWords.en, now)),
    (expiry, now) => upperFirst(getTimeRemaining(expiry, timeLeftWords.nb, now)),
  ),
  buyMoreDataButton: both('Buy more data', 'Kjøp mer data'),
  detailsButtonAccessibilityLabel: both(
    (packageName: string, remainingBytes: number, initialBytes: number, expiry: DateInput, now = Date.now()) =>
      toDate(expiry).getTime() <= now
        ? `${packageName} has expired`
        : `${packageName} expires in ${formatDistanceToNowStrictWithLocale(expiry, timeLeftWords.en.Speech, true, undefined, now)}, and you have ${formatBytes(remainingBytes)} data left of ${formatBytes(initialBytes)} total`,
    (packageName, remainingBytes, initialBytes, expiry, now = Date.now()) =>
      toDate(expiry).getTime() <= now
        ? `${packageName} er utløpt`
        : `${packageName} utløper om ${formatDistanceToNowStrictWithLocale(expiry, timeLeftWords.nb.Speech, true, undefined, now)}, og du har igjen ${formatBytes(remainingBytes)} av ${formatBytes(initialBytes)}`,
  ),
  detailsButtonAccessibilityHint: both('Shows data usage.', 'Viser databruk.'),
};

export const DataRoamingPackageScreen = {
  title: both('Top-ups outside of the EU', 'Ekstra data utenfor EU'),
  buyButton: both('Select', 'Velg'),
  cancelButton: both('Cancel', 'Avbryt'),
  noPackages: both('No top-ups are available.', 'Ingen pakker er tilgjengelige.'),
  subscriptionNotSupported: both(
    'You cannot buy top-ups for this subscription.',
    'Du kan ikke kjøpe ekstra data på dette abonnementet.',
  ),
  permissionInvalidSubscriptionStatus: both(
    'The subscription must be active to be able to buy top-ups.',
    'Abonnementet må være aktivt for å kunne kjøpe ekstra data.',
  ),
  permissionOther: both(
    'You cannot buy data top-ups on this subscription.',
    'Kan ikke kjøpe ekstra data på dette abonnementet.',
  ),
  confirmTitle: both('Your order', 'Din bestilling'),
  businessUpfrontPaymentDisclaimer: both(
    '25% VAT is added to the price when you pay with Vipps.',
    'Når du betaler selv legges 25% mva til prisen.',
  ),
};

export const ActiveVoiceRoamingPackage = {
  totalPrefix: both('of', 'av'),
  sms: {
    percentageSuffix: both(' SMS left', ' SMS igjen'),
    totalSuffix: both('SMS total', 'SMS totalt'),
  },
  minutes: {
    percentageSuffix: both(' minutes left', ' minutter igjen'),
    totalSuffix: both('minutes total', 'minutter totalt'),
  },
  monthlyFee: both('Monthly usage fee', 'Månedspris ved bruk'),
  includedMinutes: both('Included minutes', 'Inkluderte minutter'),
  includedSms: both('Included SMS', 'Inkluderte SMS'),
  accessibilityLabel: both(
    (remaining: string, remainingSuffix: string, total: string, totalSuffix: string) =>
      `${remaining}${remainingSuffix} of ${total} ${totalSuffix}`,
    (remaining, remainingSuffix, total, totalSuffix) => `${remaining}${remainingSuffix} av ${total} ${totalSuffix}`,
  ),
};

// No screen uses the ones below.

export const CoverageMapLinkButton = {
  url: same(webPage('/dekning/')),
  label: both('See the tavik+ coverage map', 'Se dekningskart med tavik+'),
};
