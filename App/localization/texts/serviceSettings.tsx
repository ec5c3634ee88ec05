import { formatPrice } from '@/foundation/formatting';
import { both, same } from '../both';

export const Settings = {
  only_owner: both(
    'Only the owner of this subscription can change this setting',
    'Det er kun eier av abonnementet som kan gjøre endringer på denne innstillingen',
  ),
  only_user: both(
    'Only the user of this subscription can change this setting',
    'Det er kun bruker av abonnementet som kan gjøre endringer på denne innstillingen',
  ),
  not_allowed: both(
    'It is not possible to make any changes.\nPlease contact customer service.',
    'Det er ikke mulig å gjøre endringer her.\nVennligst ta kontakt med kundeservice.',
  ),
  deactivating: both(
    'It may take some time before this change is deactivated',
    'Det kan ta litt tid før innstillingen er deaktivert',
  ),
  activating: both(
    'It may take some time before this change is activated',
    'Det kan ta litt tid før innstillingen er aktivert',
  ),
  changing: both(
    'It may take some time before this setting is changed',
    'Det kan ta litt tid før innstillingen er endret',
  ),
  additionalServices: both('Additional services', 'Tilleggstjenester'),
  noAdditionalServices: both(
    'There are no additional services to change here.',
    'Det er ingen tilleggstjenester å endre her.',
  ),
  barringServices: both('Barring services', 'Sperretjenester'),
  mobileServices: both('Mobile services', 'Anrops-\u200binnstillinger'),
  phonebookDisplay: both('Display in directory services', 'Visning i nummeropplysning'),
  setting: both('setting', 'innstillingen'),
};

export const SettingsDetail = {
  button_waiting: both('Hang tight...', 'Vent litt...'),
  button_change_to: both('Change to', 'Bytt til'),
  button_turn_off: both('Turn off', 'Slå av'),
  button_turn_on: both('Turn on', 'Slå på'),
  button_update: both('Update', 'Oppdater'),
  after_change: both(
    'You cannot change this setting while we are changing it.',
    'Vi endrer innstillingen, den kan derfor ikke endres.',
  ),
  activating: both(
    'You cannot change this setting while we are activating it.',
    'Vi aktiverer innstillingen, den kan derfor ikke endres.',
  ),
  terminating: both(
    'You cannot change this setting while we are deactivating it.',
    'Vi deaktiverer innstillingen, den kan derfor ikke endres.',
  ),
  cpaLimit: same('Beløp i hele kroner'),
  email: both('Email', 'E-post'),
  forwardSMS: both('Forward SMS', 'Videresend SMS til'),
  phone: both('Phone number', 'Telefonnummer'),
  seconds: both('seconds', 'sekunder'),
  secondsPostFix: both('before the transfer.', 'før viderekobling inntreffer.'),
  conflict: {
    order: both(
      'You already have an ongoing order of service. Please try again later.',
      'Du har allerede en pågående bestilling av tjeneste. Vennligst prøv igjen senere.',
    ),
    update: both(
      'You already have an ongoing change of service. Please try again later.',
      'Du har allerede en pågående endring av tjeneste. Vennligst prøv igjen senere.',
    ),
  },
  ipAddress: both('Your IP address is', 'Din IP-adresse er'),
  forwardTo: both('Forward to', 'Sett over til'),
  radioButtonVoiceMail: both(
    (voicemailNumber: string) => `Voicemail (${voicemailNumber})`,
    (voicemailNumber) => `Dorererov (${voicemailNumber})`,
  ),
  radioButtonCustomNumber: both('Custom phone number', 'Egendefinert telefonnummer'),
  pinCode: both('PIN Code', 'PIN-kode'),
  voicemailPinCode: {
    title: both('Voicemail PIN code', 'PIN-koden din for dorererov'),
    validation: {
      length: both('PIN must be 4 digits.', 'PIN-koden må være på 4 siffer.'),
      sequential: both('PIN must not be sequential numbers.', 'PIN-koden kan ikke være sekvensielle tall.'),
      repeated: both('PIN must not be repeated numbers.', 'PIN-koden kan ikke være gjentatte tall.'),
    },
  },
};

export const SmsCopy = {
  activating: both('Activating...', 'Aktiverer...'),
  deactivating: both('Deactivating...', 'Deaktiverer...'),
  prohibitReasons: {
    assigning: both(
      'The setting is being activated, and cannot currently be changed',
      'Innstillingen er under aktivering, og kan derfor ikke endres',
    ),
    terminating: both(
      'The setting is being deactivated, and cannot currently be changed',
      'Innstillingen er under deaktivering, og kan derfor ikke endres',
    ),
    mobilePriority: both(
      'You cannot change this, because you have Sovari.',
      'Det er ikke mulig å gjøre endringer her når du har Sovari.',
    ),
    invalidStatus: both('This subscription is not active.', 'Dette abonnementet er ikke aktivt.'),
    insufficientFunds: both(
      'Your credits are too low to change this setting. If you need more information, please reach out to customer service.',
      'Du har for lav kreditt til å kunne endre på denne innstillingen. Ønsker du mer informasjon kan du kontakte kundeservice.',
    ),
    inactive: both(
      (serviceName: string) => `The ordering of ${serviceName} has to be made by an administrator of your company.`,
      (serviceName) => `Bestilling av ${serviceName} må gjøres av administrator for din bedrift`,
    ),
    general: both("It's not possible to make changes here", 'Det er ikke mulig å gjøre endringer her'),
  },
  errors: {
    email: both(
      'Please enter a valid email address. Note that æ, ø, å and other special characters are not allowed after the @ symbol.',
      'Skriv inn en gyldig e-postadresse. Merk at æ, ø, å og andre spesialtegn ikke tillates etter @-tegnet',
    ),
    phoneNumber: both(
      'Please enter a valid 8-digit phone number. Numbers abroad begin with + and the country code.',
      'Vennligst skriv inn et gyldig 8-sifret telefonnummer. Utenlandske numre begynner med + og landkode.',
    ),
  },
  successMessages: {
    update: both(
      (serviceName: string) => `The ${serviceName} change was registered`,
      (serviceName) => `Endring av ${serviceName} er registrert`,
    ),
    order: both(
      (serviceName: string) => `Ordering of ${serviceName} is registered`,
      (serviceName) => `Bestilling av ${serviceName} er registrert`,
    ),
    cancel: both(
      (serviceName: string) => `Cancelling of ${serviceName} is registered`,
      (serviceName) => `Avbestilling av ${serviceName} er registrert`,
    ),
    header: both(
      'It might take some time before the change is active.',
      'Det kan ta litt tid før endringen trer i kraft',
    ),
  },
  form: {
    outgoingEmail: both('Forward outgoing SMS to email', 'Videresend utgående SMS til e-post'),
    outgoingEmailPlaceholder: both('Email address', 'E-postadresse'),
    incomingEmail: both('Forward incoming SMS to email', 'Videresend innkommende SMS til e-post'),
    incomingEmailPlaceholder: both('Email address', 'E-postadresse'),
    phoneNumber: both('Forward incoming SMS to phone number', 'Videresend innkommende SMS til telefonnummer'),
    phoneNumberPlaceholder: both('Phone number', 'Telefonnummer'),
    notSubscriptionUser: both(
      'The phone number and email address to which messages will be forwarded must be set by the user of the subscription.',
      'Telefonnummer og e-postadresse som det skal sendes kopi til må settes av brukeren selv.',
    ),
    price: both(
      (monthlyFee: number) => `The service costs ${formatPrice(monthlyFee)} per month.`,
      (monthlyFee) => `Tjenesten koster ${formatPrice(monthlyFee)} per måned.`,
    ),
    submitting: both('Please wait...', 'Vent litt...'),
    order: both('Order', 'Bestill'),
    update: both('Update', 'Oppdater'),
    cancel: both('Cancel', 'Avbestill'),
    goBack: both('Go back', 'Gå tilbake'),
  },
};

export const PayAsYouGo = {
  button_waiting: both('Hang tight...', 'Vent litt...'),
  button_turn_off: both('Turn off', 'Slå av'),
  button_turn_on: both('Turn on', 'Slå på'),
  error_permission_missing_role: both(
    'Only the owner can change this setting.',
    'Bare eier kan endre denne innstillingen.',
  ),
  error_generic_permission: both(
    'You are not allowed to change this setting.',
    'Du har ikke rettigheter til å endre denne innstillingen.',
  ),
  conflict: both(
    'You already have an ongoing order. Please try again later, or contact customer service.',
    'Du har allerede en pågående bestilling. Vennligst prøv igjen senere eller kontakt kundeservice.',
  ),
};
