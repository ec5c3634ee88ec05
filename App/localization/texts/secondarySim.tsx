import { formatPrice } from '@/foundation/formatting';
import { FontWeight } from '@/foundation/vocabulary';
import { TextWithStyledFont } from '@/ui/base/text';
import { both, same } from '../both';

const bold = { fontWeight: FontWeight.Bold };

/** A subscription may have no user that is known by name. */
const numberAndName = (msisdn: string, username?: string | null) => (username ? `${msisdn} - ${username}` : msisdn);

export const CancelSecondarySim = {
  cancel: both(
    (typeName: string) => `Cancel ${typeName}`,
    (typeName) => `Avbestill ${typeName}`,
  ),
  cancelText: same(
    (msisdn: string, username?: string | null) =>
      `Dette SIM-kortet er tilknyttet ${numberAndName(msisdn, username)}. Ønsker du å avbestille?`,
  ),
  confirmButton: both('Cancel SIM card', 'Avbestill'),
  goBackButton: both('Go back', 'Gå tilbake'),
  serviceError: both(
    'Sorry, something went wrong while getting SIM card information',
    'Beklager, det skjedde en feil ved henting av SIM-kort',
  ),
  adminsOnly: both(
    (typeName: string) => `Only company administrators may cancel ${typeName}`,
    (typeName) => `Kun administrator for din bedrift kan avbestille ${typeName}`,
  ),
  ownerOnly: both(
    (typeName: string) => `You have to be the subscription owner to cancel ${typeName}.`,
    (typeName) => `Kun eier av abonnementet kan avbestille ${typeName}.`,
  ),
  generalError: both(
    (typeName: string) => `You cannot cancel ${typeName}.`,
    (typeName) => `Du kan ikke avbestille ${typeName}.`,
  ),
  mobilePriority: both(
    (typeName: string) => `You cannot cancel ${typeName} here when you have Sovari.`,
    (typeName) => `Det er ikke mulig å avbestille ${typeName} her når du har Sovari.`,
  ),
  notAllowed: both(
    (typeName: string) => `You cannot cancel ${typeName}.`,
    (typeName) => `Du kan ikke avbestille ${typeName}.`,
  ),
  activating: both(
    (typeName: string) => `${typeName} is being activated`,
    (typeName) => `${typeName} er under aktivering`,
  ),
  deactivating: both(
    (typeName: string) => `${typeName} is being deactivated`,
    (typeName) => `${typeName} er under deaktivering`,
  ),
  terminated: both(
    (typeName: string) => `${typeName} is not active`,
    (typeName) => `${typeName} er ikke aktivt.`,
  ),
  ownerHelp: both(
    'Is that you? Contact customer support, and they can help you out.',
    'Er det deg? Kontakt kundeservice så hjelper de deg.',
  ),
  contactCs: both('Please contact customer support', 'Vennligst ta kontakt med kundeservice.'),
  separator: both(' or ', ' eller '),
};

export const CancelSecondarySimConfirm = {
  confirmTitle: both('Please confirm that you want to terminate the SIM card', 'Bekreft at du ønsker å avbestille'),
  successTitle: both('The SIM card has been terminated', 'SIM-kortet har blitt avbestilt'),
  confirmDescription: both(
    'It may take a few minutes before the SIM card becomes inactive',
    'Det vil ta noen få minutter før SIM-kortet blir inaktivt.',
  ),
  successInfo: both(
    'The SIM card will be canceled in a few minutes.',
    'SIM-kortet vil slutte å fungere om noen få minutter.',
  ),
};

export const ChangeSimNickname = {
  placeholder: both(
    (typeName: string) => `Name for ${typeName}`,
    (typeName) => `Navn på ${typeName}`,
  ),
  buttonSave: both('Save', 'Lagre'),
  buttonSaving: both('Saving', 'Lagrer'),
  snackbarSaved: both('Name has been changed.', 'Navnet er endret.'),
};

export const ChangeSmsForwarding = {
  headerTitle: both('SMS forwarding to Twin SIM', 'Videresending av SMS til Tvilling-SIM'),
  confirmText: both(
    (isOn?: boolean) => (isOn ? 'Turn off' : 'Turn on'),
    (isOn) => (isOn ? 'Slå av' : 'Slå på'),
  ),
  goBackButton: both('Cancel', 'Avbryt'),
  info: both(
    (msisdn: string, username: string | null | undefined, forwardSms?: boolean) => (
      <TextWithStyledFont>
        SMS sent to <TextWithStyledFont style={bold}>{numberAndName(msisdn, username)} </TextWithStyledFont>
        {`will ${forwardSms ? 'also' : 'not'} be sent to the Twin SIM`}
      </TextWithStyledFont>
    ),
    (msisdn, username, forwardSms) => (
      <TextWithStyledFont>
        SMS sendt til <TextWithStyledFont style={bold}>{numberAndName(msisdn, username)} </TextWithStyledFont>
        {`sendes ${forwardSms ? 'også' : 'ikke'} til Tvilling-SIM-et.`}
      </TextWithStyledFont>
    ),
  ),
  serviceError: both(
    'Sorry, something went wrong while getting SIM card information.',
    'Beklager, det skjedde en feil ved henting av SIM-kort.',
  ),
  mobilePriority: both(
    'You cannot make changes here when you have Sovari.',
    'Det er ikke mulig å gjøre endringer her når du har Sovari.',
  ),
  unauthorized: both('You cannot make changes here.', 'Du kan dessverre ikke gjøre endringer her.'),
  assigning: both('Twin SIM is being activated.', 'Tvilling-SIM er under aktivering.'),
  inactiveSim: both('Twin SIM is not active.', 'Tvilling-SIM er ikke aktivt.'),
  contactCs: both('Please contact customer support.', 'Vennligst ta kontakt med kundeservice.'),
};

export const ChangeSmsForwardingConfirm = {
  successTitle: both(
    (isOn?: boolean) => `SMS forwarding to Twin SIM is now ${isOn ? 'turned on' : 'turned off'}`,
    (isOn) => `Videresending av SMS til Tvilling-SIM er ${isOn ? 'slått på' : 'slått av'}`,
  ),
  title: both(
    (isOn?: boolean) => `Confirm that you want to turn SMS forwarding ${isOn ? 'on' : 'off'}`,
    (isOn) => `Bekreft at du ønsker å slå ${isOn ? 'på' : 'av'} SMS-videresending`,
  ),
  description: both(
    'It may take a few minutes before the change takes effect.',
    'Det vil ta noen få minutter før endringen trer i kraft.',
  ),
};

export const OrderSecondarySim = {
  title: both(
    (subscription: { msisdn: string; username: string }) => `For ${subscription.msisdn} - ${subscription.username}`,
    (subscription) => `Til ${subscription.msisdn} - ${subscription.username}`,
  ),
  monthlyPrice: both(
    (monthlyFee: number, initialFee?: number) =>
      `${formatPrice(monthlyFee)}/month${initialFee && initialFee > 0 ? `\n(+${formatPrice(initialFee)} establishment fee)` : ''}`,
    (monthlyFee, initialFee) =>
      `${formatPrice(monthlyFee)}/mnd${initialFee && initialFee > 0 ? `\n(+${formatPrice(initialFee)} etableringsavgift)` : ''}`,
  ),
  numberOfSims: both('How many would you like to order?', 'Hvor mange vil du bestille?'),
  one: both('One', 'Ett'),
  two: both('Two', 'To'),
  orderSimLabel: both('Should we send you a new SIM card?', 'Skal vi sende deg et nytt SIM-kort?'),
  chooseToOrder: both(
    (flag?: boolean) =>
      flag
        ? "Yes, I'd like to have my new SIM cards sent via the postal service."
        : 'Yes, send them to my National Registry address',
    (flag) => (flag ? 'Ja, jeg vil ha tilsendt SIM-kort i posten' : 'Ja'),
  ),
  chooseToActivate: both('No, I have one unused SIM card available', 'Nei, jeg har et ubrukt SIM-kort tilgjengelig'),
  addressLabel: both(
    'The SIM card will be sent to your National Registry address.',
    'SIM-kortet vil bli sendt til din folkeregistrerte adresse',
  ),
  chooseDeliveryAddress: both('Choose delivery address', 'Velg leveringsadresse'),
  sendToDifferentAddress: both('Send to a different address', 'Send til en annen adresse'),
  iccLabel: both('Enter the SIM number', 'Tast inn SIM-nummeret'),
  iccPlaceholder: both('SIM number (19 or 20 digits)', 'SIM-nummer (19-20 siffer)'),
  forwardIcc: both(
    (name: string) => `Forward SMS to ${name}`,
    (name) => `Videresend SMS til ${name}`,
  ),
  price: both(
    (productName: string, monthlyFee: number, initialFee: number) =>
      `${productName} costs ${formatPrice(monthlyFee)} per month and has an initial fee of ${formatPrice(initialFee)}`,
    (productName, monthlyFee, initialFee) =>
      `${productName} koster ${formatPrice(monthlyFee)} i måneden og har en etableringsavgift på ${formatPrice(initialFee)}`,
  ),
  orderButton: both('Order', 'Bestill'),
  activateButton: both('Activate', 'Aktiver'),
  cancelButton: both('Cancel', 'Avbryt'),
  changeAddress: both('Change address', 'Endre adresse'),
  useExistingAddress: both('Use existing address', 'Bruk eksisterende adresse'),
  changeAddressButton: both('Change', 'Endre'),
  nameLabel: both('Recipient name', 'Navn på mottaker'),
  namePlaceholder: both('Recipient name', 'Navn på mottaker'),
  streetAddressLabel: both('Address', 'Adresse'),
  streetAddressPlaceholder: both('Address', 'Adresse'),
  postCodeLabel: both('Postcode', 'Postnummer'),
  postCodePlaceholder: both('Postcode', 'Postnummer'),
  cityLabel: both('City', 'Sted'),
  cityPlaceholder: both('City', 'Sted'),
  contactNameLabel: both('Name of contact person', 'Navn på kontaktperson'),
  contactNamePlaceholder: both('Name', 'Navn'),
  contactEmailLabel: both('Email of contact person', 'E-post til kontaktperson'),
  contactEmailPlaceholder: both('Email of contact person', 'E-post til kontaktperson'),
  changeAddressTitle: both('Change address to:', 'Endre adresse til:'),
  cancelChangeAddress: both('Cancel', 'Avbryt'),
  errors: {
    recipientName: both("Please add the recipient's name", 'Vennligst skriv inn navn på mottaker'),
    'address.streetAddress': both('Please enter a valid street address', 'Vennligst skriv inn en adresse'),
    'address.postCode': both('Please enter a valid postcode, 4 digits', 'Vennligst skriv inn gyldig postnummer'),
    'address.city': both('Please enter city', 'Vennligst skriv inn gyldig stedsnavn'),
    contactName: both('Please enter name of contact person', 'Vennligst skriv inn navn på kontaktperson'),
    contactEmail: both('Please enter a valid email address', 'Vennligst skriv inn en gyldig e-postadresse'),
    contactEmailTavikError: both(
      'Please enter a valid email address. Note that æ, ø, å, and other special characters are not allowed after the @ character',
      'Skriv inn en gyldig e-postadresse. Merk at æ, ø, å og andre spesialtegn ikke tillates etter @-tegnet',
    ),
    sim: both(
      'Please enter a valid SIM number between 19 and 20 digits',
      'Vennligst skriv inn et gyldig SIM-nummer, mellom 19 og 20 tegn.',
    ),
    simUnique: both('The SIM number must be different from SIM #1', 'SIM-nummer må være forskjellig fra SIM #1'),
  },
  prohibitReasons: {
    noSecondarySimService: both('You cannot order this here.', 'Det er dessverre ikke mulig å bestille dette her.'),
    adminsOnly: both(
      (productName: string) => `Only company administrators may order ${productName}.`,
      (productName) => `Kun administrator for din bedrift kan bestille ${productName}`,
    ),
    ownersOnly: both(
      (ownerName: string, productName: string) =>
        `Only the owner of this subscription ${ownerName ? `(${ownerName}) ` : ''}may order ${productName}.`,
      (ownerName, productName) =>
        `Kun eier av abonnementet ${ownerName ? `(${ownerName}) ` : ''}kan bestille ${productName}.`,
    ),
    cannotOrder: both(
      (productName: string) => `You cannot order ${productName}.`,
      (productName) => `Du kan ikke bestille ${productName}.`,
    ),
    mobilePriority: both(
      (productName: string) => `It is not possible to order ${productName} here when you have Sovari.`,
      (productName) => `Det er ikke mulig å bestille ${productName} her når du har Sovari.`,
    ),
    notAllowed: both(
      (productName: string) => `You cannot order ${productName}.`,
      (productName) => `Du kan ikke bestille ${productName}.`,
    ),
    notAllowedSub: both(
      (productName: string) => `You cannot order ${productName} with this subscription.`,
      (productName) => `Du kan ikke bestille ${productName} med dette abonnementet.`,
    ),
    assigning: both(
      (productName: string) => `${productName} is being activated`,
      (productName) => `${productName} er under aktivering`,
    ),
    terminating: both(
      (productName: string) => `${productName} is being deactivated`,
      (productName) => `${productName} er under deaktivering`,
    ),
    active: both(
      (productName: string) => `${productName} is already active`,
      (productName) => `${productName} er allerede aktivt`,
    ),
  },
};

export const OrderSecondarySimConfirm = {
  confirmTitle: both('Your order', 'Din bestilling'),
  successTitle: both(
    (simType?: string, simServiceType?: string) => {
      const name = simServiceType === 'sorbel' ? 'Twin SIM' : 'Data SIM';
      switch (simType) {
        case 'eSim':
          return `Your ${name} has been ordered and will soon be ready for activation!`;
        case 'pSim':
          return `Your ${name} has been ordered!`;
        case 'simFromStore':
          return `${name} has been activated!`;
        default:
          return '';
      }
    },
    (simType, simServiceType) => {
      const name = simServiceType === 'sorbel' ? 'Tvilling-SIM' : 'Data-SIM';
      switch (simType) {
        case 'eSim':
          return `${name} er bestilt og straks klart for aktivering!`;
        case 'pSim':
          return `${name} er bestilt!`;
        case 'simFromStore':
          return `${name} er aktivert!`;
        default:
          return '';
      }
    },
  ),
  successDescription: both(
    (simType?: string) => {
      switch (simType) {
        case 'eSim':
          return 'The eSIM will appear on the home screen when it is ready, usually within 2-4 minutes.';
        case 'pSim':
          return 'The SIM card will be delivered to you by mail within 5–10 days. Once you receive the SIM card, you need to activate it here in the app.';
        case 'simFromStore':
          return 'It may take a couple of minutes before your SIM card is working.';
        default:
          return '';
      }
    },
    (simType) => {
      switch (simType) {
        case 'eSim':
          return 'På forsiden vil du få beskjed så fort eSIM er klart for aktivering, vanligvis innen 2-4 minutter.';
        case 'pSim':
          return 'SIM-kortet vil bli levert til deg i posten innen 5-10 dager. Når du har mottatt SIM-kortet, må du komme tilbake hit for å aktivere det!';
        case 'simFromStore':
          return 'Det kan ta et par minutter før SIM-kortet fungerer!';
        default:
          return '';
      }
    },
  ),
  extraInfo: both(
    (orderSim?: boolean) =>
      orderSim
        ? 'You will normally receive the SIM card within 5-10 working days.'
        : 'It might take a few minutes before the SIM card is active.',
    (orderSim) =>
      orderSim
        ? 'Du vil normalt motta SIM-kortet i løpet av 5-10 arbeidsdager.'
        : 'Det kan ta noen minutter før SIM-kortet er aktivt.',
  ),
  invalidIcc: both(
    (invalidIccs: string) =>
      `Something went wrong with the order. The following SIM cards failed: ${invalidIccs}. Please make sure all input fields are correct.`,
    (invalidIccs) =>
      `Noe gikk galt med bestillingen. Følgende SIM-kort gav feil: ${invalidIccs}. Vennligst se til at feltene har riktig innhold.`,
  ),
  submitError: both(
    (name: string) => `Sorry, there was an error with the order of ${name}.`,
    (name) => `Beklager, det skjedde en feil med bestilling av ${name}`,
  ),
  establishmentFee: both('Establishment fee', 'Etableringsavgift'),
};
