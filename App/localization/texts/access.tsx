import { formatAddress, getNorwegianGenitiveSuffix } from '@/foundation/formatting';
import type { Address } from '@/foundation/records';
import { ChangeSubscriptionUserMessageType } from '@/foundation/vocabulary';
import { both } from '../both';

export const ForbiddenNetworkAccess = {
  title: both('You cannot view this page', 'Du kan ikke se denne siden'),
  message: {
    invalidUser: both(
      "This account isn't usable within the app. Please log in with a private account instead.",
      'Denne brukerkontoen kan ikke benyttes i appen. Logg inn med en privat brukerkonto i stedet.',
    ),
    otpError: both(
      'The user you are logged in with does not have the rights to view this page. If you are logged in with an SMS code, you must log in using a different method.',
      'Brukeren du er logget inn med har ikke rettigheter til å se denne siden. Er du logget inn med SMS-kode må du logge inn med en annen metode.',
    ),
    otherError: both(
      'Please log in with a different user if you want to access this content.',
      'Logg inn med en annen bruker dersom du ønsker å se innholdet.',
    ),
  },
  switch_user_button: both('Switch user', 'Bytt bruker'),
  close_button: both('Go back', 'Gå tilbake'),
};

export const FormInputs = {
  full_name: {
    label: both('Full name', 'Fullt navn'),
    error: both(
      'Enter your full and complete name, as registered in the Norwegian National Population Register.',
      'Skriv inn ditt fullstendige navn, som registrert i folkeregisteret.',
    ),
  },
  full_name_m2m: {
    label: both('Name', 'Navn'),
    error: both('Please provide a name', 'Vennligst skriv inn et navn'),
  },
  date_of_birth: {
    label: both('Date of birth (dd.mm.yyyy)', 'Fødselsdato (dd.mm.åååå)'),
    errors: {
      required: both('Please provide your date of birth', 'Vennligst skriv inn din fødselsdato'),
      invalid: both('Please provide a valid date of birth', 'Vennligst skriv inn en gyldig fødselsdato'),
    },
  },
  street_name: {
    label: both('Address', 'Adresse'),
    placeholder: both('E.g. Trondheimsveien 4', 'F.eks. Trondheimsveien 4'),
    error: both('Please provide an address', 'Vennligst skriv inn en adresse'),
  },
  post_code: {
    label: both('Postcode', 'Postnr'),
    error: both('Please provide a valid postcode and place', 'Vennligst skriv inn gyldig postnummer og sted'),
    accessibilityLabel: both('Postcode', 'Postnummer'),
  },
  city: {
    label: both('Place', 'Sted'),
    error: both('Please provide a valid postcode and place', 'Vennligst skriv inn gyldig postnummer og sted'),
  },
  email: {
    label: both('Email', 'E-post'),
    errors: {
      required: both('Please provide an email address', 'Vennligst skriv inn din e-postadresse'),
      invalid: both('Please provide a valid email address', 'Vennligst skriv inn en gyldig e-postadresse'),
    },
  },
  phone: {
    label: both('Phone number', 'Telefonnummer'),
    error: both('Phone number is invalid', 'Telefonnummeret er ikke gyldig'),
  },
  password: {
    label: both('Password', 'Passord'),
    error: both('Please provide your password', 'Vennligst skriv inn ditt passord'),
  },
  recipientName: {
    label: both('Name of recipient', 'Mottakers navn'),
  },
  tooLong: both(
    (length: number) => `Please use no more than ${length} characters`,
    (length) => `Bruk maks ${length} tegn`,
  ),
};

export const ChangeSubscriptionUser = {
  title: both('Change user', 'Endre bruker'),
  form: {
    use_customer_address: both(
      (addressText: string) => `Use ${addressText}`,
      (addressText) => `Bruk ${addressText}`,
    ),
  },
  set_myself_as_user: {
    button_label: both('Set myself as user', 'Sett meg selv som bruker'),
    back_label: both('Change user', 'Endre bruker'),
  },
  can_change_reasons: {
    only_owner: both(
      'Only the owner of the subscription can change the user.\n\nIs it you?',
      'Kun eier av abonnementet kan endre bruker.',
    ),
    priority_subscription: both(
      'It is not possible to change user when you have Sovari.',
      'Det er ikke mulig å endre bruker når du har Sovari.',
    ),
  },
  being_registered: both(
    'You are being registered as the user. This may take a few minutes. Please wait before you change anything here.',
    'Du blir nå registrert som bruker. Det kan ta noen minutter. Vent litt før du endrer noe her.',
  ),
  subscription_user_must_be_updated: both(
    'Before proceeding, we would like you to add the information we lack about the subscription user.',
    'Før du går videre vil vi gjerne at du legger til informasjonen vi mangler om brukeren av abonnementet.',
  ),
  warning_existing_user: both(
    (subscriptionTypeName: string) =>
      `You already own a ${subscriptionTypeName} subscription with the same name and birthday. You are only allowed to own one ${subscriptionTypeName} subscription per user.`,
    (subscriptionTypeName) =>
      `Du eier allerede et ${subscriptionTypeName}-abonnement med samme navn og fødselsdato som dette. Du har kun lov til å eie ett ${subscriptionTypeName}-abonnement per bruker.`,
  ),
  warning_user_reset: {
    title: both('Please note that', 'Vær oppmerksom på at'),
    voicemail: both('All voicemail messages will be deleted', 'Meldinger i talepostkassen blir slettet'),
    access: both(
      (currentUserName?: string) =>
        `The subscription will be removed from ${currentUserName || 'the user'}’s app and Red Edav`,
      (currentUserName) => {
        const name = currentUserName || 'brukeren';
        return `Abonnementet fjernes fra ${name}${getNorwegianGenitiveSuffix(name)} app og RerArir`;
      },
    ),
  },
  warning_age_limit: both(
    (subscriptionTypeName: string, upperAgeLimit: number) =>
      `Current subscription (${subscriptionTypeName}) has an age limit of ${upperAgeLimit} years. You need to change to another subscription if you want to change the date of birth.`,
    (subscriptionTypeName, upperAgeLimit) =>
      `Nåværende abonnement (${subscriptionTypeName}) har en øvre aldersgrense på ${upperAgeLimit} år. Du må bytte til et annet abonnement hvis du ønsker å endre fødselsdatoen til dette.`,
  ),
  change_user_button: both('Change user', 'Endre bruker'),
};

export const ChangeSubscriptionUserConfirm = {
  confirmTitle: both(
    (changeKind: ChangeSubscriptionUserMessageType, hasDuplicateJuniorUser?: boolean) => {
      if (hasDuplicateJuniorUser) return "We're sorry!";
      switch (changeKind) {
        case ChangeSubscriptionUserMessageType.Address:
          return 'Confirm that you want to change the address for the person using the subscription';
        case ChangeSubscriptionUserMessageType.Phonebook:
          return 'Confirm that you want to change the appearance in directory services for the subscription';
        default:
          return 'Confirm that you want to change the person using the subscription';
      }
    },
    (changeKind, hasDuplicateJuniorUser) => {
      if (hasDuplicateJuniorUser) return 'Vi beklager!';
      switch (changeKind) {
        case ChangeSubscriptionUserMessageType.Address:
          return 'Bekreft at du ønsker å endre adressen til personen som bruker abonnementet';
        case ChangeSubscriptionUserMessageType.Phonebook:
          return 'Bekreft at du ønsker å endre visning i nummeropplysningstjenester for dette abonnementet';
        default:
          return 'Bekreft at du ønsker å endre person som bruker abonnementet';
      }
    },
  ),
  successTitle: both('Perfect!', 'Supert!'),
  successDescription: both('The user of the subscription has been updated!', 'Bruker av abonnementet er oppdatert!'),
  successUserWasReset: both(
    (previousUserLabel: string) =>
      `The subscription has been removed from ${previousUserLabel}, and voicemail messages have been deleted.`,
    (previousUserLabel) =>
      `Abonnementet er fjernet fra ${previousUserLabel}, og meldinger i talepostkassen er slettet.`,
  ),
};

export const ChangeSubscriptionUserAddress = {
  title: both(
    (phoneNumberText: string) => `Change address for the user of ${phoneNumberText}`,
    (phoneNumberText) => `Endre adresse til brukeren av ${phoneNumberText}`,
  ),
  address_will_be_displayed_in_phonebook: both(
    (canChange?: boolean) =>
      `Name and address will appear in directory services such as Yellow Pages and 1881. This can be changed${canChange ? '' : ' by the owner'} under settings for the subscription.`,
    (canChange) =>
      `Adressen vil deles med nummeropplysningstjenester, som f.eks. Gule Sider og 1881. Dette kan endres${canChange ? '' : ' av eier'} under innstillinger for abonnementet.`,
  ),
  can_change_reasons: {
    is_mbb: both(
      'It is not possible to change the address of a Mobile Broadband subscription here.',
      'Det er ikke mulig å endre adresse på et Radaro Zizidove-abonnement her.',
    ),
    priority_subscription: both(
      'It is not possible to change the address when you have Sovari.',
      'Det er ikke mulig å endre adresse på abonnement når du har Sovari.',
    ),
  },
  change_address_button: both('Change address', 'Endre adresse'),
};

export const ChangeSubscriptionUserAddressConfirm = {
  confirmTitle: both(
    'Confirm that you want to change the address of the person using the subscription',
    'Bekreft at du ønsker å endre adressen til personen som bruker abonnementet',
  ),
  confirmDescription: both(
    (address: Address) => `The new address will be ${formatAddress(address)}.`,
    (address) => `Ny adresse vil bli ${formatAddress(address)}`,
  ),
  successTitle: both('Perfect!', 'Supert!'),
  successDescription: both('The address is updated!', 'Adressen er oppdatert!'),
};

export const PhoneBookScreen = {
  title: both('Directory services', 'Nummer-\u200bopplysning'),
  intro: both(
    'Choose whether you should appear in directory services such as Yellow Pages and 1881',
    'Velg hva som skal vises i nummeropplysningstjenester som Gule Sider og 1881.',
  ),
  contact_info: both('This is shown:', 'Dette vises:'),
  add_address: both('Add address', 'Legg til adresse'),
  change_address: both('Change address', 'Endre adresse'),
  success: {
    title: both('Display has been changed', 'Endringene er lagret'),
    text: both(
      'It may take a few days before all the directory services are updated. It may also take a minute before your changes are visible in the app.',
      'Det kan ta noen dager før alle opplysningstjenestene er oppdatert. Det kan ta ett minutt før endringene er synlige i appen.',
    ),
  },
  prohibitReasons: {
    isSecretSubscription: both(
      "It's not possible to change the display in directory services when you have a secret number.",
      'Det er ikke mulig å endre visning i nummeropplysningstjenester når du har hemmelig nummer.',
    ),
    isMinor: both(
      'Only the owner of the subscription can change this setting when you are under the age of 18.',
      'Kun eier av abonnementet kan endre denne innstillingen når du er under 18 år.',
    ),
    mustUpdateAddress: both(
      'You must add an address before you can turn on display in directory services.',
      'Du må legge til adresse før du kan slå på visning i nummeropplysningstjenester.',
    ),
  },
  phoneBookVisibility: {
    checkboxHide: both(
      'Hide from directory services (completely or partially)',
      'Skjul i nummeropplysning (helt eller delvis)',
    ),
    radioHideCompletely: both('Hide name, phone number and address', 'Skjul navn, nummer og adresse'),
    radioHideAddress: both('Hide address only', 'Skjul bare adresse'),
    buttonSave: both('Save', 'Lagre'),
  },
};
