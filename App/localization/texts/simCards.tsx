import { formatPhoneNumber } from '@/foundation/formatting';
import { translateSimCardTypeToLabel } from '@/foundation/simCards';
import type { Pair } from '../both';
import { both, same } from '../both';
import { counted } from '../counted';

const eSimStatuses = new Map<string, Pair<string>>([
  ['notInstalled', both('Not installed', 'Ikke installert')],
  ['installing', both('Installing', 'Installerer')],
  ['deleted', both('Deleted', 'Slettet')],
  ['enabled', both('Enabled', 'Aktivert')],
  ['failed', both('Failed', 'Feilet')],
  ['disabled', both('Disabled', 'Deaktivert')],
]);

export const Notification = {
  notificationCenter: both('Notification Center', 'Varslingssenter'),
  notificationAccessiblityHint: both('Shows full notification content.', 'Viser hele varselet.'),
  notificationCenterButtonAccessibilityHint: both('Opens notification center', 'Åpner varslingssenter'),
  numNotifications: both(
    (count: number) => counted(count, 'notification', 'notifications'),
    (count) => counted(count, 'varsling', 'varslinger'),
  ),
  bellAccessibilityLabel: both('Notifications', 'Varsler'),
  emptyList: both('List of notifications is empty', 'Ingen nye varsler'),
  newNotifications: both('New notifications', 'Nye'),
  oldNotifications: both('Old notifications', 'Tidligere'),
  unread: both('New', 'Nytt'),
  close: both('Close', 'Lukk'),
  unknownNotification: both('Could not display the notification', 'Kunne ikke vise varslingen'),
  remindMeLater: both('Remind me later', 'Minn meg på det senere'),
  dontShowAgain: both("Don't show again", 'Ikke vis igjen'),
};

export const SubscriptionSimCard = {
  typeName: both(
    (simServiceType: string, isBusinessSubscription?: boolean, secondarySimNumber?: number) =>
      translateSimCardTypeToLabel({
        type: simServiceType,
        isB2b: isBusinessSubscription,
        secondarySimNumber,
        strings: { mainSim: 'Main SIM', sibling: 'Twin SIM', simCard: 'SIM card' },
      }),
    (simServiceType, isBusinessSubscription, secondarySimNumber) =>
      translateSimCardTypeToLabel({
        type: simServiceType,
        isB2b: isBusinessSubscription,
        secondarySimNumber,
        strings: { mainSim: 'Hoved-SIM', sibling: 'Tvilling-SIM', simCard: 'SIM-kort' },
      }),
  ),
  eSim: same('eSIM'),
  pSim: both('Physical SIM card', 'Fysisk SIM-kort'),
  simType: both('SIM type', 'SIM-type'),
  msisdn: both('Phone number', 'Telefonnummer'),
  icc: both('SIM no.', 'SIM-nr.'),
  pin: both('PIN code (original)', 'PIN-kode (original)'),
  puk: both('PUK code', 'PUK-kode'),
  cannotViewPinPuk: both(
    'Only the registered user of this subscription can see the PIN and PUK codes',
    'Bare den registrerte brukeren av abonnementet kan se PIN og PUK.',
  ),
  isBeingRegistered: both(
    'You are being registered as the user. You can see the PIN and PUK codes in a few minutes.',
    'Du blir nå registrert som bruker. Om noen minutter kan du se PIN og PUK.',
  ),
  activate: both('Activate', 'Aktiver nytt'),
  orderReplacement: both('Order replacement SIM', 'Bestill erstatnings-SIM'),
  cancelSecondarySim: both(
    (typeName: string) => `Cancel ${typeName}`,
    (typeName) => `Avbestill ${typeName}`,
  ),
  eSimStatusLabel: both('eSIM status', 'eSIM-status'),
  eSimStatus: both(
    (status: string) => eSimStatuses.get(status)?.[0] ?? status,
    (status) => eSimStatuses.get(status)?.[1] ?? status,
  ),
  deviceName: both('Device', 'Enhet'),
  showPinLabel: both('PIN- and PUK-code', 'PIN- og PUK-kode'),
  forwardSms: both('SMS forwarding', 'Videresending av SMS'),
  changeNickname: both('Change nickname', 'Endre navn'),
  showPinValue: both('Show PIN and PUK', 'Vis PIN og PUK'),
  bankIDLabel: both('PIN- and PUK-code', 'PIN- og PUK-kode'),
  bankIDValue: both('Unlock with BankID', 'Lås opp med BankID'),
  isAssigning: both(
    (typeName: string) => `${typeName} is being activated and will soon be ready for use`,
    (typeName) => `${typeName} er under aktivering og er snart klart til bruk`,
  ),
  isSent: both(
    (day: string) => `A SIM card was ordered on ${day} and is on its way by post.`,
    (day) => `Et SIM-kort ble bestilt ${day} og er på vei i posten.`,
  ),
  isTerminating: both(
    (typeName: string) => `${typeName} is being cancelled and will be removed in a few minutes.`,
    (typeName) => `${typeName} kanselleres og vil bli fjernet i løpet av få minutter`,
  ),
  secondarySimTitle: both('Extra SIM', 'Ekstra-SIM'),
  secondarySimDescription: both(
    'Extra SIM allows you to call or use data from another device.',
    'Med Ekstra-SIM kan du ringe eller bruke data fra en annen enhet.',
  ),
  addSecondarySim: both('Add Extra SIM', 'Legg til Ekstra-SIM'),
  waiting: both('Waiting...', 'Vent litt...'),
  waitingDescription: both(
    'Your eSIM will be ready for activation soon, usually within 2-4 minutes.',
    'Ditt eSIM er snart klart til aktivering, vanligvis innen 2-4 minutter.',
  ),
  readyForActivation: both('Ready for activation', 'Klart for aktivering'),
  readyForActivationDescription: both(
    'When you have activated your eSIM, you can start using it.',
    'Når du har aktivert ditt eSIM kan du starte å bruke det.',
  ),
  activateEsim: both('Activate eSIM', 'Aktiver eSIM'),
  noNickNameGiven: both('No nickname given yet', 'Ikke gitt kallenavn enda'),
  smsForwardingDescription: both('Sends SMS to both phones', 'Sender SMS til begge telefonene'),
};

export const OrderSecondarySimChooseSimTypeScreen = {
  title: both('Add Extra SIM', 'Legg til Ekstra-SIM'),
  usage: both('Where are you going to use it?', 'Hva skal du bruke det til?'),
  dataSimTitle: both('Tablet or other device that only uses data', 'Nettbrett eller annen enhet som bare bruker data'),
  sorbelSimPhoneTitle: both('Extra phone', 'En ekstra telefon'),
  sorbelSimWatchTitle: both('Smart watch', 'Smartklokke'),
  sorbelSim: both('Twin SIM', 'Tvilling-SIM'),
  dataSim: both('Data SIM', 'Data-SIM'),
  limitReachedSorbelSim: both(
    (isBusinessSubscription?: boolean) =>
      isBusinessSubscription ? 'You have the maximum number of Twin SIMs' : 'You already have a Twin SIM',
    (isBusinessSubscription) =>
      isBusinessSubscription ? 'Du har maks antall Tvilling-SIM' : 'Du har allerede Tvilling-SIM',
  ),
  limitReachedDataSim: both(
    (isBusinessSubscription?: boolean) =>
      isBusinessSubscription ? 'You have the maximum number of Data SIMs' : 'You already have a Data SIM',
    (isBusinessSubscription) => (isBusinessSubscription ? 'Du har maks antall Data-SIM' : 'Du har allerede Data-SIM'),
  ),
};

export const OrderSecondarySimScreen = {
  descriptionSorbelSim: both(
    'With a Twin SIM, you can make calls, send SMS and MMS and browse with two phones using your regular subscription and phone number.',
    'Med Tvilling-SIM kan du ringe, sende SMS, MMS, og surfe med to mobiltelefoner med ditt vanlige abonnement og telefonnummer.',
  ),
  descriptionDataSim: both(
    'With a Data SIM, you can browse on an additional device using the data included in your subscription. Data SIM cannot be used for voice calls.',
    'Med Data-SIM kan du surfe på en ekstra enhet med datamengden som er inkludert i abonnementet ditt. Data-SIM kan ikke brukes til tale.',
  ),
  chooseSimType: both('What type of SIM do you want?', 'Hva slags SIM vil du ha?'),
  chooseDeliveryAddress: both('Choose a shipping address', 'Velg leveringsadresse'),
  eSim: same('eSIM'),
  eSimDescription: both(
    'A digital SIM that can be activated and used right away.',
    'Digitalt SIM som kan aktiveres og brukes med en gang.',
  ),
  pSim: both('SIM card in the mail', 'SIM-kort i posten'),
  pSimDescription: both(
    'A physical SIM card that will be sent to you in the mail within 5-10 days.',
    'Fysisk SIM-kort sendes i posten og leveres innen 5-10 dager.',
  ),
  simFromStore: both('I have picked up a SIM card in store', 'Jeg har hentet SIM-kort i butikk'),
  orderSorbelSim: both('Order Twin SIM', 'Bestill Tvilling-SIM'),
  orderSorbelEsim: both('Order Twin eSIM', 'Bestill Tvilling-eSIM'),
  orderDataSim: both('Order Data SIM', 'Bestill Data-SIM'),
  activateSorbelSim: both('Activate Twin SIM', 'Aktiver Tvilling-SIM'),
  activateDataSim: both('Activate Data SIM', 'Aktiver Data-SIM'),
  sorbelSim: both('Twin SIM', 'Tvilling-SIM'),
  dataSim: both('Data SIM', 'Data-SIM'),
  sorbelWatchSim: both('Extra SIM for smart watch', 'Ekstra-SIM til smartklokke'),
  watchLimitations: both(
    'eSIM for Apple Watch, Google Pixel Watch, and Xplora is not supported yet',
    'eSIM til Apple Watch, Google Pixel Watch og Xplora er ikke støttet ennå',
  ),
  watchType: both('What type of smartwatch do you have?', 'Hva slags smartklokke har du?'),
  galaxyWatchTitle: same('Samsung Galaxy Watch'),
  galaxyWatchDescription: both('Twin eSIM with QR code activation', 'Tvilling-eSIM med QR-kode-aktivering'),
  otherWatchTitle: both('Other smart watch', 'Annen smartklokke'),
  otherWatchDescription: both(
    'Smart watch that supports eSIM with QR code activation.',
    'Smartklokke som støtter eSIM med QR-kode-aktivering',
  ),
};

export const PdfView = {
  invoice_not_found: both('Could not find your bill.', 'Finner ikke faktura.'),
  error: both(
    'An error occurred while downloading your bill, please try again.',
    'Noe gikk galt ved nedlasting av faktura, vennligst prøv på nytt.',
  ),
  download: {
    error: {
      title: both('Could not open the file', 'Kan ikke åpne fil'),
      message: both(
        'Could not find an app that can read PDF files. Please download a PDF reader from Google Play Store and try again.',
        'Fant ingen app som kan lese PDF-filer. Last ned en PDF-leser fra Google Play Store og prøv igjen.',
      ),
    },
    title: both('Download PDF', 'Last ned PDF'),
  },
};

export const AddSubscription = {
  add: both('Send one-time passcode', 'Send engangskode'),
  add_subscription: both('Add a subscription you use.', 'Legg til et abonnement som du bruker selv.'),
  add_subscription_prefilled: both(
    (phoneNumber?: string) => `Verify you're the user of ${formatPhoneNumber(phoneNumber)}`,
    (phoneNumber) => `Verifiser at du er brukeren av ${formatPhoneNumber(phoneNumber)}`,
  ),
  add_subscription_howto_description: both(
    'When you verify that you are a user of the subscription, the legal owner will be notified that you are now a user of this subscription.',
    'Når du verifiserer at du er bruker av abonnementet, vil juridisk eier få beskjed om at du nå står som bruker av dette abonnementet.',
  ),
  add_subscription_howto_list: both(
    [
      "Type the phone number you'd like to add",
      'Get a one-time passcode by SMS',
      'Enter one-time passcode. You are now verified as the user of the subscription',
    ],
    [
      'Skriv inn telefonnummeret du vil legge til',
      'Få engangskode på SMS',
      'Skriv inn engangskoden. Du er nå verifisert som bruker av abonnementet',
    ],
  ),
  add_subscription_contact_cs: both(
    'If you are unable to receive SMS at this number, contact customer service.',
    'Hvis du ikke har mulighet til å motta SMS på dette nummeret må du kontakte kundeservice.',
  ),
  add_subscription_info: both(
    'Note: Only do this if you are the actual user of the subscription.',
    'Merk: Gjør dette bare hvis ditt navn skal stå oppført som bruker av dette telefonnummeret.',
  ),
  errors: {
    data_access: both(
      'We were unable to contact our server. Can you please check your internet connection?',
      'Vi klarte ikke å kontakte serveren vår. Kan du sjekke om du har nett?',
    ),
    phone_not_found: both(
      'The subscription is either inactive or not a tavik subscription.',
      'Abonnementet er enten inaktivt eller er ikke et tavik-abonnement.',
    ),
    being_activated: both(
      'The subscription is being activated. Please try again in a while.',
      'Abonnementet er under aktivering. Prøv igjen om en stund.',
    ),
    wrong_otp: both('One-time passcode was incorrect.', 'Engangskode var ikke korrekt.'),
    otp_expired: both('The one-time passcode has expired.', 'Engangskode er ikke lenger gyldig.'),
    unknown_error: both('An unknown error occurred. Please try again.', 'Ukjent feil oppstod. Vennligst forsøk igjen.'),
    tries_exceeded: both(
      'Too many invalid attempts; the code is no longer valid.',
      'For mange forsøk har feilet, kode er ikke lenger gyldig.',
    ),
    general: both(
      'We are unable to set you as the user of the subscription. Please contact customer service.',
      'Vi klarer ikke sette deg som bruker av abonnementet. Vennligst kontakt kundeservice.',
    ),
    unanswered_otp: both(
      'We got no answer, but a one-time passcode may be on its way. You can ask for a new one.',
      'Vi fikk ikke svar, men en engangskode kan være på vei. Du kan be om en ny.',
    ),
    unanswered: both(
      'We got no answer, so your one-time passcode may have been accepted. Check your home page before you ask for a new one.',
      'Vi fikk ikke svar, så engangskoden din kan ha blitt godkjent. Sjekk forsiden før du ber om en ny.',
    ),
  },
};

export const AddSubscriptionVerify = {
  input_code: both(
    (phoneNumber: string) => `Enter the one-time passcode sent to ${phoneNumber}`,
    (phoneNumber) => `Legg inn engangskoden du fikk tilsendt på ${phoneNumber}`,
  ),
  confirm: both('Confirm', 'Godkjenn'),
  resend_code: both('Send new one-time passcode', 'Send ny engangskode'),
  alert: {
    title: both('Send new one-time passcode', 'Send ny engangskode'),
    message: {
      before: both(
        'You are about to send an SMS with a new one-time passcode to',
        'Du er i ferd med å sende en ny engangskode på SMS til',
      ),
      end: same('.'),
    },
    button_title: same('Send'),
  },
};

export const OwnerDetails = {
  infoBox: both(
    "Hi, here you get an overview of and can manage available add-on services that can be added to the subscriptions you are administering. If you have down payment plans, you'll also find those here.",
    'Hei, på denne siden får du oversikt over, og kan legge til tilgjengelige tilleggstjenester for abonnementene du administrerer. Har du nedbetalingsavtaler vil du også kunne finne disse her.',
  ),
};
