import { both } from '../both';

export const OrderConfirm = {
  cancelButton: both('Cancel', 'Avbryt'),
  /**
   * In place of `cancelButton` where the customer ends something: "Cancel" might be taken for the button that does it.
   */
  goBackButton: both('Go back', 'Gå tilbake'),
  loadingButton: both('Hang tight for a sec...', 'Vent litt...'),
  closeButton: both('Close', 'Lukk'),
  confirmButton: both('Confirm', 'Bekreft'),
  confirmBankIdButton: both('Confirm with BankID', 'Bekreft med BankID'),
  orderAgainButton: both('Order again', 'Bestill på nytt'),
  unansweredOrder: both(
    'We got no answer, so your order may have gone through. Check your home page in a few minutes before you order again.',
    'Vi fikk ikke svar, så bestillingen din kan ha gått gjennom. Sjekk forsiden om noen minutter før du bestiller på nytt.',
  ),
  unansweredOrderByPost: both(
    'We got no answer, so your order may have gone through. Check "My orders" in your profile in a few minutes before you order again.',
    'Vi fikk ikke svar, så bestillingen din kan ha gått gjennom. Sjekk «Mine bestillinger» i profilen om noen minutter før du bestiller på nytt.',
  ),
  confirmUpfrontPaymentButton: both('Pay with Vipps', 'Betal med Vipps'),
  confirmInvoicePaymentButton: both('Use company invoice', 'Faktura til bedriften'),
  content: {
    disclaimerTitle: both('Important to note', 'Viktig å vite'),
    termsTitle: both('Our terms', 'Våre betingelser'),
    checkboxText: both(
      'I accept the terms and conditions mentioned above.',
      'Jeg aksepterer ovennevnte betingelser og vilkår.',
    ),
  },
  terms: {
    subscriptionsAndServices: both(
      'Terms for mobile subscriptions and services from tavik',
      'Vilkår for mobilabonnement og tjenester fra tavik',
    ),
    angrerettStart: both(
      'I confirm that I want delivery of the service to commence before the 14-day cancellation period expires, and I confirm that I have received information about ',
      'Jeg ønsker oppstart av levering av tjenesten før utløpet av angrefristen på 14 dager og bekrefter at jeg har mottatt opplysninger om ',
    ),
    angrerettEnd: both('the right to cancel', 'angreretten'),
    netflix: both('Bundle terms for Netflix', 'Pakkevilkår for Netflix'),
  },
};

export const Permissions = {
  contacts: {
    ios: both(
      "The app doesn't have access to your contacts. Go to Settings > tavik > Contacts to provide access.",
      'Appen har ikke tilgang til dine kontakter. Gå til Innstillinger > tavik > Kontakter, for å gi appen tilgang.',
    ),
    android: both(
      "The app doesn't have access to your contacts. Go to Settings for the tavik app to provide access.",
      'Appen har ikke tilgang til dine kontakter. Gå til innstillinger for tavik-appen for å gi appen tilgang.',
    ),
  },
};

export const BankId = {
  notSameUserError: both(
    'It looks like you used a BankID that did not belong to the current user. You have to authorize with a BankID that has the same credentials as the logged-in user.',
    'Det kan se ut til at du brukte en BankID som ikke er knyttet til denne brukeren. Vi krever at du verifiserer deg med en BankID som kan knyttes til innlogget bruker.',
  ),
  login: both('BankID login', 'BankID-innlogging'),
  genericError: both('Unfortunately, there was an error with BankID', 'Beklager, det skjedde en feil med BankID.'),
};

export const OrderReplacementSIM = {
  is_priority: both(
    'You cannot order a main SIM when you have Sovari',
    'Du kan ikke bestille hoved-SIM når du har Sovari.',
  ),
  order_header: both(
    (typeName: string) => `Order ${typeName}`,
    (typeName) => `Bestill ${typeName}`,
  ),
  address_header: both('The SIM card will be sent to', 'SIM-kortet vil bli sendt til'),
  send_to_different_address: both('Send to a different address', 'Send til en annen adresse'),
  pick_address: both('Pick delivery address', 'Velg leveringsadresse'),
  confirm_text: both('Order', 'Bestill'),
  cancel_text: both('Cancel', 'Avbryt'),
  confirmTitle: both('Your order', 'Din bestilling'),
  simTypeFromServiceType: both(
    (simServiceType?: string) => {
      switch (simServiceType) {
        case 'mainSim':
          return 'Main SIM';
        case 'sorbel':
          return 'Twin SIM';
        case 'extraDataSim':
          return 'Data SIM';
        default:
          return 'SIM card';
      }
    },
    (simServiceType) => {
      switch (simServiceType) {
        case 'mainSim':
          return 'Hoved-SIM';
        case 'sorbel':
          return 'Tvilling-SIM';
        case 'extraDataSim':
          return 'Data-SIM';
        default:
          return 'SIM-kort';
      }
    },
  ),
  successInfo: both(
    "You'll normally receive your SIM card in 4-5 workdays.",
    'Du vil normalt motta SIM-kortet i løpet av 4–5 arbeidsdager.',
  ),
  successTitle: both('A main SIM has been ordered.', 'Hoved-SIM bestilt.'),
};
