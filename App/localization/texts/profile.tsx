import { formatAddress } from '@/foundation/formatting';
import type { Address } from '@/foundation/records';
import { both, same } from '../both';

export const Profile = {
  change_email: both('Change email', 'Endre e-post'),
  change_password: both('Change password', 'Endre passord'),
  change_contact_number: both('Change contact phone number', 'Endre kontakt-telefonnummer'),
  add_contact_nummer: both('Add contact phone number', 'Legg til kontakt-telefonnummer'),
  change_customer_address: both('Change address', 'Endre adresse'),
  my_subscriptions: both('My subscriptions', 'Mine abonnement'),
  move_up: both('Move up', 'Flytt opp'),
  move_down: both('Move down', 'Flytt ned'),
  place_in_list: both(
    (place: number, count: number) => `Number ${place} of ${count}`,
    (place, count) => `Nummer ${place} av ${count}`,
  ),
  add_subscriptions: both('Add subscription', 'Legg til abonnement'),
  log_out: both('Log out', 'Logg ut'),
  log_in: both('Log in', 'Logg inn'),
  access_to_all_features: both(
    'Use a method other than SMS code to access all functionality in the app',
    'Bruk en annen metode enn SMS-kode for å få tilgang til all funksjonalitet i appen',
  ),
  user_and_owner: both('User and owner', 'Bruker og eier'),
  user: both('User', 'Bruker'),
  owner: both('Owner', 'Eier'),
  editFinishedLabel: both('Finished', 'Ferdig'),
  editLabel: both('Change', 'Endre'),
  angrerett: both('The right to cancel', 'Angrerett'),
  accessibilityStatement: both('Accessibility statement', 'Tilgjengelighetserklæring'),
  twoFactorAuthentication: both('Change two-factor settings', 'Endre totrinnsbekreftelse'),
  deleteUserAccount: both('User profile deletion', 'Sletting av brukerprofil'),
  consents_and_reservations: both('Consents and reservations', 'Samtykker og reservasjoner'),
};

export const ChangeEmail = {
  title: both('Change email', 'Endre e-post'),
  wrong_password: both('Wrong password', 'Feil passord'),
  invalid_or_taken_email: both(
    'The selected email address is invalid or already taken.',
    'E-postadressen er enten ugyldig eller allerede registrert.',
  ),
  unknown_error: both('An unknown error occurred. Please try again.', 'En ukjent feil oppstod. Vennligst prøv igjen.'),
  unanswered: both(
    'We got no answer, so your email may have been changed. Wait a few minutes, then save once more.',
    'Vi fikk ikke svar, så e-postadressen din kan ha blitt endret. Vent noen minutter, og lagre så en gang til.',
  ),
  email_label: both(
    'Your new email address will also be used when logging in.',
    'Ved å endre e-post endrer du også brukernavn for innlogging på minesider og app.',
  ),
  email_placeholder: both('Email', 'E-post'),
  password_label: both(
    'Confirm the change by entering your password.',
    'Bekreft endringen ved å skrive inn ditt passord',
  ),
  password_placeholder: both('Password', 'Passord'),
  save: both('Save changes', 'Lagre endringer'),
  saving: both('Saving...', 'Vent litt...'),
  verifyWithBankID: both('Confirm with BankID', 'Verifiser med BankID'),
  no_customer_email_title: both(
    'We are missing contact information for your customer relationship',
    'Vi mangler kontaktinformasjon på ditt kundeforhold',
  ),
  no_customer_email_message: both(
    "Although you can log in with an email, we don't have any email registered to contact you. Please update your contact information using your login email.",
    'Selv om du logger inn med en e-postadresse har vi ikke registrert noen e-postadresse som vi kan kontakte deg på. Vennligst oppdater din kontaktinformasjon med samme e-postadresse som du logger inn med.',
  ),
  different_emails_title: both('Update your email', 'Oppdater din e-postadresse'),
  different_emails_message: both(
    (customerEmail: string) =>
      `We see that the email you use when logging in differs from the email registered for your customer relationship (${customerEmail}). Please update your contact information using your login email.`,
    (customerEmail) =>
      `Vi ser at e-postadressen du bruker for innlogging ikke samsvarer med e-postadressen vi har registrert på ditt kundeforhold (${customerEmail}). Vennligst oppdater din kontaktinformasjon med samme e-postadresse som du logger inn med.`,
  ),
  successful_change_title: both('Your email has been updated', 'E-postadressen din ble endret'),
  successful_change_message: both(
    (newEmail: string) => `Use ${newEmail} the next time you log in.`,
    (newEmail) => `Bruk ${newEmail} neste gang du logger inn.`,
  ),
  successful_change_button: same('OK'),
  no_change_error: both('You have not changed your email address.', 'Du har ikke endret e-postadressen din.'),
};

export const ChangePassword = {
  title: both('Change password', 'Endre passord'),
  wrong_existing_password: both('Wrong password', 'Du har oppgitt feil eksisterende passord.'),
  unanswered: both(
    'We got no answer, so your password may have been changed. Try again: if your existing password is refused, the new one counts.',
    'Vi fikk ikke svar, så passordet ditt kan ha blitt endret. Prøv igjen: Blir det nåværende passordet avvist, gjelder det nye.',
  ),
  invalid_password: both(
    (minimumLength: number) => `Your new password must contain at least ${minimumLength} characters`,
    (minimumLength) => `Ditt nye passord må være minst ${minimumLength} tegn.`,
  ),
  existing_password_label: both('Enter your existing password', 'Skriv inn ditt nåværende passord.'),
  existing_password_placeholder: both('Existing password', 'Nåværende passord'),
  new_password_label: both(
    (minimumLength: number) => `Your new password must contain at least ${minimumLength} characters`,
    (minimumLength) => `Ditt nye passord må inneholde ${minimumLength} eller flere tegn.`,
  ),
  new_password_placeholder: both('New password', 'Nytt passord'),
  save: both('Change password', 'Endre passord'),
  saving: both('Changing...', 'Vent litt...'),
  successfulChangeSection: {
    label: both('Password changed successfully', 'Passordendringen var vellykket'),
    body: both(
      'Please remember to use the new password the next time you log in.',
      'Neste gang du logger inn må du huske å bruke det nye passordet.',
    ),
    continueButton: both('Continue', 'Fortsett'),
  },
  warning_breached_password: {
    message: both(
      'Your new password has previously been leaked in a data breach on a different website, and is considered unsafe. We recommend that you choose a different password.',
      'Det nye passordet du har valgt har tidligere blitt lekket i et datainnbrudd på en annen nettside og regnes derfor som usikkert. Vi anbefaler deg på det sterkeste å velge et annet passord!',
    ),
    button_read_more: both('How do we know?', 'Hvordan vet vi dette?'),
  },
  confirm_breached_password_use: both(
    'I will use an unsafe password at my own risk',
    'Jeg velger å bruke et usikkert passord på eget ansvar',
  ),
  warning_blacklisted_password: both(
    'Your new password contains words that are easily guessable. Using words that contain personal information, such as name or birthdate, or words that identify where the password is used, makes the password more easily guessable to others. We will not stop you from using this password, but we will urge you to consider changing the password.',
    'Vi ser at det nye passordet du har valgt inneholder ord som lett lar seg gjette. Personlig informasjon som navn eller fødselsdato, eller ord som identifiserer stedet du bruker passordet, er lett å gjette seg frem til for andre. Vi vil ikke hindre deg i å bruke dette passordet, men vi anbefaler at du vurderer å endre det til noe annet.',
  ),
  keep_unsafe_password: both('Keep unsafe password', 'Behold usikkert passord'),
};

export const ChangeContactNumber = {
  title: both('Change contact phone number', 'Endre kontakt-telefonnummer'),
  description: both(
    'tavik will use this number to contact you regarding your customer profile and other matters, depending on your consents.',
    'tavik bruker dette telefonnummeret til å kontakte deg vedrørende ditt kundeforhold og til å sende markedsføringsmeldinger, forutsatt at du har gitt samtykke til dette.',
  ),
  invalid_number: both('Phone number is not valid', 'Telefonnummeret er ikke gyldig'),
  save: both('Save changes', 'Lagre endringer'),
  saving: both('Saving...', 'Vent litt...'),
  not_owner_message: both(
    'Only the owner of your subscription may change the contact number',
    'Det er bare eieren av ditt abonnement som kan endre kontaktnummer',
  ),
  phone_number: both('Phone number', 'Telefonnummer'),
};

export const ChangeCustomerAddress = {
  navHeader: both('Change address', 'Endre adresse'),
  header: both(
    'To ensure your information is safe, we will ask you to confirm your address with BankID',
    'Endring av adresse må bekreftes med BankID',
  ),
  errors: {
    streetAddress: both('Please enter a valid street address', 'Vennligst fyll inn en gyldig gateadresse'),
    postCode: both('Please enter a valid post code', 'Vennligst fyll inn et gyldig postnummer, fire siffer.'),
    city: both('Please enter a valid city name', 'Vennligst fyll inn et gyldig stedsnavn'),
  },
  save: both('Save changes', 'Lagre endringer'),
  verifyWithBankID: both('Confirm with BankID', 'Verifiser med BankID'),
  updateInvoiceAddress: both('Send invoices to this address', 'Send faktura til denne adressen'),
};

export const ChangeCustomerAddressConfirm = {
  successTitle: both('Saved!', 'Lagret!'),
  successDescription: both(
    (address: Address) => `Your new address is: ${formatAddress(address)}`,
    (address) => `Din nye adresse er: ${formatAddress(address)}`,
  ),
  confirmTitle: both('Confirm address change', 'Bekreft adresseendring'),
  confirmDescription: both(
    'Please confirm that you wish to change your address.',
    'Vennligst bekreft at du ønsker å endre din adresse',
  ),
};
