import { formatPrice } from '@/foundation/formatting';
import { both, same } from '../both';

export const UsageBar = {
  accessibility: {
    label: both(
      (
        remainingPercent: number,
        remainingText: string,
        remainingWord: string,
        totalText: string,
        totalWord: string,
        percentSuffix: string,
        showEuSeparately: boolean,
        euRemainingText: string,
        euTotalText: string,
      ) =>
        `You have ${remainingPercent}${percentSuffix ? ` ${percentSuffix}.` : ''} ${remainingText} ${remainingWord} of ${totalText} ${totalWord} ${
          showEuSeparately ? `in Norway. ${euRemainingText} remaining of ${euTotalText} total in the EU` : ''
        }`,
      (
        remainingPercent,
        remainingText,
        remainingWord,
        totalText,
        totalWord,
        percentSuffix,
        showEuSeparately,
        euRemainingText,
        euTotalText,
      ) =>
        `Du har ${remainingPercent}${percentSuffix ? ` ${percentSuffix}.` : ''} ${remainingText} ${remainingWord} av ${totalText} ${totalWord} ${
          showEuSeparately ? `i Norge. ${euRemainingText} gjenstår av ${euTotalText} totalt i EU` : ''
        }`,
    ),
  },
};

export const UnlimitedUsage = {
  usageLabel: both('Usage current period', 'Hittil i perioden'),
  speedLabel: both('Available speed', 'Tilgjengelig fart'),
  remainingSuffix: both(' remaining', ' igjen'),
  dataPostfix: same(' GB'),
  speedPostfix: same(' Mbit/s'),
  accessibilitySpeedPostFix: both('Megabits per second', 'Megabit per sekund'),
  progressbarStart: same('0 GB'),
  progressbarEnd: same('∞'),
  reducedSpeedText: both(
    (quotaText: string, reducedSpeedMbps: number) =>
      `Speed is reduced to ${reducedSpeedMbps} Mbit/s after ${quotaText}`,
    (quotaText, reducedSpeedMbps) => `Farten reduseres til ${reducedSpeedMbps} Mbit/s etter ${quotaText}`,
  ),
  reducedSpeedAccessibilityLabel: both(
    (quotaText: string, reducedSpeedMbps: number) =>
      `Speed is reduced to ${reducedSpeedMbps} megabits per second after ${quotaText}`,
    (quotaText, reducedSpeedMbps) => `Farten reduseres til ${reducedSpeedMbps} megabit per sekund etter ${quotaText}`,
  ),
  receivedData: both('Received data', 'Mottatt data'),
  shareableData: both('Shareable data', 'Deledata'),
  euData: both('EU data', 'EU-data'),
  topupData: both('Topups', 'Ekstra datapakker'),
};

export const VippsInformation = {
  navigationLabel: both('Enable', 'Aktiver'),
  title: both('Enable Vipps eFaktura', 'Aktiver Vipps eFaktura'),
};

export const AddSubscriptionScreen = {
  supportTitle: same('Support'),
  supportDescription: both(
    "If you're missing a subscription that you own and you are listed as the invoice receiver, please contact customer service",
    'Skulle du savne et abonnement som du eier og står som fakturamottaker på, ta kontakt med kundeservice.',
  ),
};

export const ErrorScreen = {
  title: both('Something went wrong', 'Noe gikk galt!'),
  body: both(
    'We are sorry about this error, and our developers will look into it soon.',
    'En uventet feil har oppstått, og det er helt klart noe vi skal jobbe med.\n\nDette er veldig kjedelig, beklager!',
  ),
  closeButton: both('Close', 'Til forsiden'),
};

export const SnackBar = {
  closeButton: both('Close message', 'Lukk melding'),
};

export const SubscriptionService = {
  noSupport: both(
    "This subscription doesn't include this service",
    'Dette abonnementet inkluderer ikke denne tjenesten',
  ),
  notActive: both('Not activated', 'Ikke aktivert'),
  selectedPlan: both('Current plan', 'Gjeldende abonnement'),
  included: both('Included', 'Inkludert'),
  tierPriceTotalTitle: both('Total', 'Totalt'),
  selectTierTitle: both(
    (serviceName: string) => `Select ${serviceName} plan`,
    (serviceName) => `Velg ${serviceName}-abonnement`,
  ),
  buttonGotoChangePlan: both('Continue', 'Fortsett'),
  confirm: {
    title: both('Change streaming plan to', 'Endre abonnement til'),
    price: both(
      (monthlyTotal: number) => `Total: ${formatPrice(monthlyTotal)}`,
      (monthlyTotal) => `Totalt: ${formatPrice(monthlyTotal)}`,
    ),
    buttonConfirm: both('Change plan', 'Endre'),
  },
  success: {
    title: both('Almost done!', 'Nesten ferdig!'),
    content: both(
      (serviceName: string, subscriptionLabel: string) =>
        `The ${serviceName} plan is currently being updated for ${subscriptionLabel}. It might take up to 5 minutes until the process is completed.`,
      (serviceName, subscriptionLabel) =>
        `${serviceName}-abonnementet oppdateres nå for ${subscriptionLabel}. Det kan ta opptil 5 minutter før det er klart.`,
    ),
  },
  pendingPlanChangeBox: {
    title: both('Plan change is in progress', 'Abonnementet ditt endres'),
    content: both(
      'It might take up to 5 minutes until the process is completed.',
      'Det kan ta opptil 5 minutter før prosessen er fullført.',
    ),
  },
};

export const FeatureFeedback = {
  thankYouTitle: both('Thank you!', 'Tusen takk!'),
  thankYouBody: both('Your feedback means a lot to us!', 'Din tilbakemelding betyr mye for oss!'),
  moreInformation: both('Would you like to tell us more?', 'Ønsker du å fortelle oss mer?'),
  canBeContacted: both(
    'You may be contacted regarding your feedback.',
    'Du kan bli kontaktet i forbindelse med tilbakemeldingen din',
  ),
  submitButton: both('Submit', 'Send'),
};

export const Kyc = {
  dialog: {
    title: both('Confirm your personal information', 'Bekreft dine personopplysninger'),
    body: both(
      'If your personal information is incorrect, you need to correct it before confirming.',
      'Om personopplysningene dine ikke er riktige, må du endre dem før du bekrefter.',
    ),
    name: both('Name', 'Navn'),
    birthdate: both('Birthdate', 'Fødselsdato'),
    address: both('Address', 'Adresse'),
    email: both('Email', 'E-post'),
    phone: both('Contact number', 'Kontaktnummer'),
    changeButton: both('Change personal information', 'Endre personopplysninger'),
    confirmButton: both('Confirm personal information', 'Bekreft personopplysninger'),
    dismissButton: both('Confirm later', 'Bekreft senere'),
  },
  authenticate: {
    confirmTitle: both('Confirm with BankID', 'Bekreft med BankID'),
    changeTitle: both('Identify yourself to change information', 'Identifiser deg for å endre opplysninger'),
    body: both(
      (isChange?: boolean) =>
        `To ${isChange ? 'change' : 'confirm'} your information, you must identify yourself with BankID.`,
      (isChange) => `For å ${isChange ? 'endre' : 'bekrefte'} opplysningene dine må du identifisere deg med BankID.`,
    ),
    bankIdButton: both('Continue with BankID', 'Fortsett med BankID'),
  },
  change: {
    title: both('Change personal information', 'Endre personopplysninger'),
    name: both('Name', 'Navn'),
    nameInfo: both(
      'If your name is incorrect you need to change it in the National Population Registry.',
      'Om navnet ditt ikke er riktig må du endre det i Folkeregisteret.',
    ),
    nameDisclaimerTitle: both('We see you have changed your name', 'Vi ser du har endret navn'),
    nameDisclaimerBody: both(
      'You have changed your name in the National Registry since you became our customer.',
      'Du har endret navn i Folkeregisteret siden du ble kunde hos oss.',
    ),
    newName: both('New name', 'Nytt navn'),
    nameButton: both('Change to new name', 'Endre til nytt navn'),
    nameError: both('Please update name', 'Vennligst oppdater navn'),
    nameUpdated: both('Name has been updated!', 'Navnet ditt er endret'),
    address: both('Address', 'Adresse'),
    postnumber: both('Postcode', 'Postnummer'),
    city: both('City', 'Sted'),
    email: both('Email', 'E-post'),
    emailInfo: both(
      'The email address is your username in tavik, and where we send you information about your customer relationship.',
      'E-postadressen er brukernavnet ditt i tavik, og der vi sender deg informasjon om ditt kundeforhold.',
    ),
    contactNumber: both('Contact number', 'Kontaktnummer'),
    phoneNumber: both('Phone number', 'Telefonnummer'),
    phoneInfo: both(
      'Used to contact you about your customer relationship.',
      'Brukes til å kontakte deg om ditt kundeforhold.',
    ),
    confirmButton: both('Save and confirm', 'Lagre og bekreft'),
    goBackWarning: {
      title: both('Are you sure you want to leave the page?', 'Er du sikker på at du vil forlate siden?'),
      body: both(
        'Changes you have made will not be saved if you leave the page. Go to the bottom of the page to save the changes.',
        'Endringer du har gjort vil ikke bli lagret om du forlater siden. Gå til bunnen av siden for å lagre endringene.',
      ),
      confirm: both('Leave page', 'Forlat side'),
      cancel: both('Cancel', 'Avbryt'),
    },
  },
  success: both('Your information has been confirmed!', 'Dine opplysninger er bekreftet!'),
  updateError: both(
    'An error occurred when trying to save your information. Please try again.',
    'En feil skjedde ved oppdatering av kundeinformasjonen. Vennligst prøv igjen.',
  ),
  retry: both('Try again', 'Prøv igjen'),
};
