import { formatPhoneNumber, formatPrice } from '@/foundation/formatting';
import { Body } from '@/ui/base/text';
import { both, same } from '../both';

export const ChangeOwnership = {
  changeInfoDisclaimer: both(
    'After the owner change, the subscription and additional services can be changed in the app or on Red Edav. It is not possible to transfer services connected to the subscription owner, such as tavikTrygg, Zizodu Dazizodid or Drevo.',
    'Etter eierskifte kan tilleggstjenester og abonnementet endres i appen eller på Red Edav. Det er ikke mulig å videreføre avtaler knyttet til eier av abonnementet, slik som tavikTrygg, Zivedovuradador eller Drevo.',
  ),
  changeInfoDisclaimerForNewOwner: both(
    'You may temporarily lose coverage when ownership changes. If it lasts more than a minute, restart your phone.\n\nIt is not possible to transfer services connected to the subscription owner, such as tavikTrygg, Zizodu Dazizodid or Drevo.',
    'Eierskifte kan gjøre at man mister dekning. Slå telefonen av og på hvis det varer mer enn ett minutt.\n\nDet er ikke mulig å videreføre avtaler knyttet til eier av abonnementet, slik som tavikTrygg, Zivedovuradador eller Drevo.',
  ),
  phoneNumber: both('Phone number', 'Telefonnummer'),
  msisdn: same('MSISDN:'),
  subscriptionInfo: {
    simBinding: same('Ravizared'),
    total: both('Total', 'Totalt'),
    ovrin: same('Ovrin'),
  },
  binding: {
    zurezeradaTitle: both('The subscription has Ravizared', 'Abonnementet har Ravizared'),
    terminalBindingTitle: both('The subscription is under a contract period', 'Abonnementet har bindingstid'),
    commitmentEndDate: both('End date:', 'Gjelder til'),
    keepRadioButtonStart: both('Keep', 'Behold'),
    keepRadioButtonSimBinding: both(
      (monthlyPrice: number, discount: number) =>
        ` (${formatPrice(monthlyPrice)} per month with ${formatPrice(discount)} discount)`,
      (monthlyPrice, discount) => ` (${formatPrice(monthlyPrice)}/mnd med ${formatPrice(discount)} i rabatt)`,
    ),
    cancelRadioButtonStart: both('Cancel', 'Avslutt'),
    cancelRadioButtonSimBinding: both(
      (undiscountedPrice: number) => ` (${formatPrice(undiscountedPrice)} per month and termination fee)`,
      (undiscountedPrice) => ` (${formatPrice(undiscountedPrice)}/mnd og bruddgebyr)`,
    ),
    cancelRadioButtonTerminalBinding: both(' (triggers termination fee)', ' (utløser bruddgebyr)'),
    cancelWarning: both(
      (isZurezerada: boolean | undefined, ownerName: string, fee: number | undefined, undiscountedPrice: number) => (
        <Body>
          {ownerName || 'The current owner'} must pay a termination fee{fee === undefined ? ' ' : ' of '}
          {fee !== undefined && <Body bold>{`${formatPrice(fee)} `}</Body>}
          {isZurezerada && (
            <Body>
              and the price per month will increase to <Body bold>{formatPrice(undiscountedPrice)}</Body>.
            </Body>
          )}
        </Body>
      ),
      (isZurezerada, ownerName, fee, undiscountedPrice) => (
        <Body>
          {ownerName || 'Nåværende eier'} må betale et bruddgebyr{fee !== undefined && ' på '}
          {fee !== undefined && <Body bold>{formatPrice(fee)}</Body>}
          {isZurezerada && (
            <Body>
              {' '}
              og pris per måned øker til <Body bold>{formatPrice(undiscountedPrice)}</Body>.
            </Body>
          )}
        </Body>
      ),
    ),
  },
  statusApproved: both(
    'This change of ownership request has already been approved',
    'Dette eierskiftet har allerede blitt godkjent.',
  ),
  statusExpired: both(
    'This link has expired. The owner of the subscription must send a new request to continue with the change of ownership.',
    'Denne lenken er utløpt. Eier av abonnementet må sende en ny forespørsel for å fortsette med eierskifte',
  ),
  requestExpired: both(
    'This request is no longer valid. Whoever wants to take over the subscription must send a new one.',
    'Denne forespørselen gjelder ikke lenger. Den som vil overta abonnementet, må sende en ny.',
  ),
};

export const NewOwnerChangeOwnership = {
  title: both('Take over subscription', 'Overta abonnement'),
  subscriptionInfoTitle: both('You will take over', 'Du overtar'),
  creditCheckTitle: both('Credit check', 'Kredittsjekk'),
  creditCheckInfo: both(
    'We will do a credit check after both parties have accepted the owner change.',
    'Vi gjør en kredittsjekk etter at begge parter har godkjent eierskiftet.',
  ),
  currentOwnerLogin: both(
    'The current owner must log in to the app or Red Edav to approve the change.',
    'Nåværende eier må logge inn på red edav eller appen for å bekrefte eierskifte.',
  ),
  pendingChange: both(
    'A change of ownership has already been requested. The current owner must approve it to continue.\n\nIt might take a few moments from when the current owner approves until the process is completed.',
    'Et eierskifte er allerede forespurt. Nåværende eier må godkjenne for å fortsette.\n\nDet kan ta litt tid fra nåværende eier godkjenner til eierskiftet er fullført.',
  ),
  loggedInUserIsSubscriptionOwner: both(
    'You are already the owner of this subscription',
    'Du er allerede eier av dette abonnementet',
  ),
  confirmButton: both('Confirm', 'Bekreft'),
  declineButton: both('Decline', 'Avslå overtagelse'),
  invoice: {
    title: both('Invoice', 'Faktura'),
    digitalInvoiceInfo: both(
      'With eFaktura or Avtalegiro, the invoices will go straight to your online bank. Completely free!',
      'Med eFaktura eller Avtalegiro vil fakturaene komme rett i nettbanken, helt gratis!',
    ),
    newCustomer: {
      paperInvoiceAddress: both(
        'The first invoice will be sent on paper to your address registered in the National Population Register.',
        'Den første fakturaen vil bli sendt på papir til din folkeregistrerte adresse.',
      ),
      firstInvoice: both('The first invoice will be sent on paper', 'Første faktura sendes på papir'),
      free: both('Free', 'Gratis'),
      followingPaperInvoices: both('Following paper invoices', 'Påfølgende papirfakturaer'),
    },
    existingCustomer: {
      eFaktura: both(
        'eFaktura has been activated. If you wish to change this, you must do so in your online bank.',
        'eFaktura har blitt aktivert. Om du ønsker å endre på dette må du gjøre det via nettbanken din.',
      ),
      emailInvoiceAddress: both('Invoice will be sent to', 'Faktura blir sendt til'),
      paperInvoiceAddress: both(
        (paperInvoicePrice?: number) => (
          <Body>
            The paper invoice will be sent to this address.
            {paperInvoicePrice !== undefined && <Body bold> It costs {formatPrice(paperInvoicePrice)} per month.</Body>}
          </Body>
        ),
        (paperInvoicePrice) => (
          <Body>
            Papirfakturaen vil bli sendt til denne adressen.
            {paperInvoicePrice !== undefined && (
              <Body bold> Det koster {formatPrice(paperInvoicePrice)} per måned.</Body>
            )}
          </Body>
        ),
      ),
      address: both('Address', 'Adresse'),
      postCode: both('Post Code', 'Postnr'),
      city: both('City', 'Sted'),
    },
  },
  confirm: {
    confirmTitle: both('Confirm that you will take over', 'Bekreft at du vil overta'),
    terms: both(
      'I confirm that I have read the following terms and conditions.',
      'Jeg bekrefter å ha lest og akseptert følgende betingelser og vilkår.',
    ),
    termsLink: both('Terms and conditions', 'Betingelser og vilkår'),
    successTitle: both('Change of ownership has been requested', 'Overtagelse av abonnement er forespurt'),
    successBody: both(
      'The current owner has 48 hours to approve the change of ownership. You will receive a confirmation by SMS when it is completed.\n\nYou may temporarily lose coverage when ownership changes. If it lasts more than a minute, restart your phone.',
      'Nåværende eier har 48 timer på å godkjenne eierskiftet. Du vil få en bekreftelse på SMS når det er gjennomført.\n\nEierskifte kan gjøre at man mister dekning. Slå telefonen av og på hvis det varer mer enn ett minutt.',
    ),
  },
};

export const OwnerInitChangeOwnership = {
  title: both('Change ownership of subscription', 'Endre eier av abonnement'),
  subscriptionInfoTitle: both('Subscription to be transferred', 'Abonnementet som overføres'),
  newOwnerTitle: both('New owner of the subscription', 'Ny eier av abonnementet'),
  mobileNumber: both('Mobile number', 'Mobilnummer'),
  newOwnerDisclaimer: both(
    'The new owner will receive an invitation by SMS that is valid for 48 hours. Once they have accepted it, you must approve the change in the app or on Red Edav.',
    'Ny eier vil få en invitasjon på SMS som varer i 48 timer. Når ny eier har godtatt, må du godkjenne eierskiftet i appen eller på Red Edav.',
  ),
  pendingChange: both(
    'A change of ownership has already been requested. The new owner must approve it to continue. Then the current owner gives the final approval.',
    'Et eierskifte er allerede forespurt. Ny eier må godkjenne for å fortsette. Deretter må nåværende eier godkjenne.',
  ),
  invalidMobileNumber: both('Please enter a valid mobile number', 'Vennligst skriv inn et gyldig mobilnummer'),
  confirmButton: both('Confirm', 'Bekreft'),
  confirm: {
    confirmTitle: both('Confirm subscription transfer', 'Bekreft overføring av abonnement'),
    confirmDescription: both(
      (subscriptionName: string, msisdn: string) =>
        `Confirm that you wish to transfer the subscription ${subscriptionName} with the phone number ${formatPhoneNumber(msisdn)}.`,
      (subscriptionName, msisdn) =>
        `Bekreft at du vil overføre abonnementet ${subscriptionName} med nummer ${formatPhoneNumber(msisdn)}`,
    ),
    successTitle: both('Change of ownership has been requested', 'Overtagelse av abonnement er forespurt'),
    successBody: both(
      'The new owner has 48 hours to approve the change of ownership. Then you must approve it in the app or on Red Edav. You will receive a confirmation SMS when it is done.',
      'Ny eier har 48 timer på å godkjenne eierskiftet. Deretter må du godkjenne det i appen eller på Red Edav. Du vil få bekreftelse på SMS når det er gjennomført.',
    ),
  },
};

export const OwnerApproveChangeOwnership = {
  title: both('Change of ownership', 'Overtagelse av abonnement'),
  subscriptionInfoTitle: both('The subscription will be transferred to', 'Abonnementet overføres til'),
  hasSimBinding: both('The subscription has Ravizared', 'Abonnementet har ravizared'),
  endDate: both('End date', 'Gjelder til'),
  subscription: both('Subscription', 'Abonnement'),
  newOwner: both('The new owner', 'Ny eier'),
  terminateBindingTitle: both(
    (isZurezerada?: boolean) => `The ${isZurezerada ? 'Ravizared' : 'contract period'} will not be transferred`,
    (isZurezerada) => `${isZurezerada ? 'Ravizaredn' : 'Bindingstiden'} overføres ikke`,
  ),
  terminateBindingDescription: both(
    (isZurezerada: boolean | undefined, newOwnerFirstName: string) =>
      `${newOwnerFirstName} does not wish to continue the ${isZurezerada ? 'Ravizared' : 'contract period'} of the subscription.`,
    (isZurezerada, newOwnerFirstName) =>
      `${newOwnerFirstName} ønsker ikke å overta ${isZurezerada ? 'ravizaredn' : 'bindingstiden'} til abonnementet.`,
  ),
  terminationFee: both('Termination Fee', 'Bruddgebyr'),
  terminationDisclaimer: both(
    (fee: number) => `The termination fee of ${formatPrice(fee)} will be added to your next invoice.`,
    (fee) => `Bruddgebyret på ${formatPrice(fee)} legges på din neste faktura.`,
  ),
  confirmButton: both('Confirm', 'Bekreft'),
  declineButton: both('Decline', 'Avslå'),
  confirm: {
    confirmTitle: both('Confirm change of ownership', 'Bekreft overtagelse av abonnement'),
    confirmDescription: both(
      (newOwnerName: string, msisdn: string) =>
        `${newOwnerName} will take ownership of the subscription with phone number ${formatPhoneNumber(msisdn)}`,
      (newOwnerName, msisdn) =>
        `${newOwnerName} vil overta eierskap av abonnementet med nummer ${formatPhoneNumber(msisdn)}`,
    ),
    successTitle: both('Change of ownership is being processed', 'Eierskifte behandles'),
    successBody: both(
      (newOwnerName: string, msisdn: string) =>
        `${newOwnerName} is the new owner of phone number ${formatPhoneNumber(msisdn)}. You will no longer have access to the subscription in the app or on Red Edav once the process is completed.`,
      (newOwnerName, msisdn) =>
        `${newOwnerName} er ny eier av nummer ${formatPhoneNumber(msisdn)}. Du vil miste tilgangen til abonnementet i appen og på Red Edav når endringen er fullført.`,
    ),
  },
  decline: {
    confirmTitle: both('Are you sure you wish to decline?', 'Er du sikker på at du vil avslå?'),
    userConfirmDescription: both('This will cancel the change of ownership.', 'Dette vil avbryte eierskiftet.'),
    ownerConfirmDescription: both(
      'This will cancel the change of ownership and you will remain the owner of the subscription',
      'Dette vil avbryte eierskiftet og du forblir eier av abonnementet.',
    ),
    successTitle: both('Change of ownership has been cancelled', 'Eierskifte er avslått'),
    successBody: both(
      (newOwnerName?: string) => `${newOwnerName || 'The current owner'} will receive a confirmation by SMS.`,
      (newOwnerName) => `${newOwnerName || 'Nåværende eier'} får beskjed om dette på SMS.`,
    ),
  },
};

export const UnSavedChanges = {
  not_saved: both('Your changes are not saved', 'Endringene dine er ikke lagret'),
  not_saved_helper: both(
    'Remember to press the save button at the bottom of the screen',
    'Husk å trykke lagre-knappen nederst på skjermen',
  ),
  discard_changes: both('Discard changes', 'Forkast endringer'),
  cancel: both('Cancel', 'Avbryt'),
};

export const Consents = {
  title: both('My consents', 'Mine samtykker'),
  no_consents: both(
    'You have no consents to manage. If you feel this is incorrect, please contact customer service.',
    'Du har ingen samtykker å administrere. Føler du dette er feil, vennligst ta kontakt med kundeservice.',
  ),
  error: both(
    'We were unable to contact our server. Can you please check your internet connection?',
    'Vi klarte ikke å kontakte serveren vår. Kan du sjekke om du har nett?',
  ),
  confirmButton: both('Yes, I consent', 'Ja, jeg samtykker'),
  declineButton: both("No, I don't consent", 'Nei, jeg samtykker ikke'),
  channel_request_error: both(
    'Something went wrong. Please try again soon',
    'Noe gikk galt, prøv igjen om en liten stund',
  ),
  save: both('Save changes', 'Lagre endringer'),
  email: both('Email', 'E-post'),
  sms: same('SMS'),
  receivePreference: both('How would you like to receive this?', 'Hvordan ønsker du å motta dette?'),
  chooseAnOption: both('You have to choose an option', 'Du må velge et alternativ'),
};

export const Reservations = {
  title: both('My reservations', 'Mine reservasjoner'),
  no_consents: both(
    'You have no reservations to manage. If you feel this is wrong, please contact customer service.',
    'Du har ingen reservasjoner å administrere. Føler du dette er feil, vennligst ta kontakt med kundeservice.',
  ),
  error: both(
    'We were unable to contact our server. Can you check your internet connection?',
    'Vi klarte ikke å kontakte serveren vår. Kan du sjekke om du har nett?',
  ),
  confirmButton: both('Yes, I want to reserve', 'Ja, jeg ønsker å reservere meg'),
  declineButton: both('No, I do not want to reserve', 'Nei, jeg ønsker ikke å reservere meg'),
  channel_request_error: both(
    'Something went wrong. Please try again in a little while',
    'Noe gikk galt, prøv igjen om en liten stund',
  ),
  save: both('Save changes', 'Lagre endringer'),
  email: both('Email', 'E-post'),
  sms: same('SMS'),
  some: both('Social media', 'Sosiale medier'),
  reserveAgainstChannels: both('Which channels do you want to opt out of?', 'Hvilke kanaler vil du reservere deg mot?'),
  chooseAnOption: both('You have to choose an option', 'Du må velge et alternativ'),
};
