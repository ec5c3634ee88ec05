import { formatPhoneNumber, formatPrice } from '@/foundation/formatting';
import { Body, Label } from '@/ui/base/text';
import { both, same } from '../both';
import { counted } from '../counted';

export const orderForm = {
  registerForm: {
    userDetails: {
      heading: both('Information about the user of the subscription', 'Om abonnementets bruker'),
      firstName: both('First name', 'Fornavn'),
      lastName: both('Last name', 'Etternavn'),
      dateOfBirth: both('Date of birth (dd.mm.yyyy)', 'Fødselsdato (dd.mm.åååå)'),
      email: both('Email', 'E-post'),
      next: both('Yes, next', 'Ja, neste'),
      nameError: both('Please enter your first name', 'Vennligst skriv inn ditt fornavn'),
      lastNameError: both('Please enter your last name', 'Vennligst skriv inn ditt etternavn'),
      invalidEmail: both('Please enter a valid email address', 'Vennligst skriv inn en gyldig e-postadresse'),
      emailRequired: both('Please enter your email address', 'Vennligst skriv inn din e-postadresse'),
    },
    ownerDetailStep: {
      heading: both('Personal information', 'Kontaktinformasjon'),
      subHeading: both(
        () => (
          <Body>
            As the <Body bold>owner of the subscription,</Body> can you confirm that the information is correct?
          </Body>
        ),
        () => (
          <Body>
            Som <Body bold>eier av abonnementet,</Body> kan du bekrefte at informasjonen er riktig?
          </Body>
        ),
      ),
      name: both('Name', 'Navn'),
      invalidName: both('Invalid name, contact customer service', 'Ugyldig navn, ta kontakt med kundeservice'),
      dateOfBirth: both('Date of birth', 'Fødselsdato'),
      email: both('Email', 'E-post'),
      contactNumber: both('Contact number', 'Kontaktnummer'),
      invalidEmail: both('Please enter a valid email address', 'Vennligst skriv inn en gyldig e-postadresse'),
      invalidContactNumber: both(
        'Please provide a valid 8-digit phone number.',
        'Vennligst skriv inn et gyldig 8-sifret telefonnummer',
      ),
      emailRequired: both('Please enter your email address', 'Vennligst skriv inn din e-postadresse'),
      simInfo: both(
        () => (
          <Body>
            <Body bold>{'Info: '}</Body>
            {' The SIM card will be delivered to this address'}
          </Body>
        ),
        () => (
          <Body>
            <Body bold>{'Husk: '}</Body>
            {' SIM-kort vil bli sendt til denne adressen.'}
          </Body>
        ),
      ),
    },
    invoiceStep: {
      heading: both('Invoice information', 'Fakturainformasjon'),
      email: both('Email', 'E-post'),
      useEmail: both('Send the invoice to this email address', 'Send faktura til denne e-posten'),
      usePaper: both(
        (amount?: number) => `Send paper invoice${amount === undefined ? '' : ` (${formatPrice(amount)} per invoice)`}`,
        (amount) => `Send papirfaktura${amount === undefined ? '' : ` (${formatPrice(amount)} per faktura)`}`,
      ),
      emailOrPaper: both('How would you like to receive your invoice?', 'Hvordan ønsker du å motta fakturaen din?'),
      next: both('Next', 'Neste'),
      legalAddressRadio: both('To my legal address', 'Til min folkeregistrerte adresse'),
      otherAddressRadio: both('To a different address', 'Til en annen adresse'),
      toLegalAdresse: both(
        () => (
          <Body>
            Invoice will be sent to <Body bold>the address registered in the National Population Register.</Body>
          </Body>
        ),
        () => (
          <Body>
            Papirfakturaen skal bli sendt til <Body bold>din folkeregistrerte adresse.</Body>
          </Body>
        ),
      ),
      efakturaIsActive: both(
        'eFaktura has been activated. If you wish to make changes, you can do so using your bank services.',
        'eFaktura har blitt aktivert. Om du ønsker å endre på dette må du gjøre det via nettbanken din.',
      ),
      firstPaperInvoiceLabel: both('First invoice will be shipped as paper invoice', 'Første faktura sendes på papir'),
      firstPaperInvoicevalue: both('Free', 'Gratis'),
      followingPaperInvoiceLabel: both('Following paper invoices', 'Påfølgende papirfaktura'),
      followingPaperInvoicePrice: both(
        (amount: number) => `${formatPrice(amount)} per invoice`,
        (amount) => `${formatPrice(amount)} per faktura`,
      ),
      alternativeInvoiceInfo: both(
        'With eFaktura or Avtalegiro, the invoice will be delivered to your bank portal, free of charge!',
        'Med eFaktura eller Avtalegiro vil fakturaene komme rett i nettbanken, helt gratis!',
      ),
      invoiceToThisAddress: both(
        (price?: string) => (
          <Body>
            Paper invoice will be delivered to <Body bold>this address.{price && ` It costs ${price}`}</Body>
          </Body>
        ),
        (price) => (
          <Body>
            Papirfakturaen skal bli sendt til <Body bold>denne adressen.{price && ` Det koster ${price}`}</Body>
          </Body>
        ),
      ),
    },
    portingStep: {
      heading: both('Activation date', 'Aktiveringsdato'),
      subHeading: both(
        (date: string, time: string) => (
          <Body>
            The number will be transferred to tavik on{' '}
            <Body bold>
              {date}, at {time}.
            </Body>{' '}
            You can change the date and time here if it does not suit you.
          </Body>
        ),
        (date, time) => (
          <Body>
            Nummeret overføres til tavik den{' '}
            <Body bold>
              {date}, kl. {time}.
            </Body>{' '}
            Endre dato og klokkeslett hvis tidspunktet ikke passer.
          </Body>
        ),
      ),
      portingDateDescription: both(
        'The earliest possible activation date is selected by default',
        'Første mulige aktiveringstidspunkt er valgt på forhånd.',
      ),
      portingChangeLater: both(
        'You can also change this later in the app or on Red Edav.',
        'Du kan også endre aktiveringstidspunktet senere i appen eller på Red Edav.',
      ),
      date: both('Date', 'Dato'),
      time: both('Time', 'Tidspunkt'),
    },
    requestPushStep: {
      heading: both('Let’s keep in touch...', 'La oss holde kontakten...'),
      subHeading: both(
        () => (
          <Body>
            We would like to send push notifications to make your app experience better.{' '}
            <Body bold>Press Next to accept, and we will notify you when the eSIM is ready for activation!</Body>
          </Body>
        ),
        () => (
          <Body>
            Vi vil gjerne sende deg push-varsler for å gjøre app-opplevelsen din bedre.{' '}
            <Body bold>Velg neste for å godta, så varsler vi deg når eSIM skal aktiveres!</Body>
          </Body>
        ),
      ),
    },
    phoneSetupStep: {
      heading: both('Select phone number', 'Velg mobilnummer'),
      explanation: both(
        'Here you choose whether you want to keep your old number, or get a new one.',
        'Her velger du om du vil beholde ditt gamle nummer, eller få et nytt.',
      ),
      keepExistingLabel: both('Keep existing phone number', 'Har nummer'),
      newPhoneNumberLabel: both('Fresh start, new number please!', 'Nytt nummer'),
      phoneNumberLabel: both('Phone number that you wish to keep', 'Mobilnummeret du ønsker å beholde'),
      phoneNumber: both('Phone number', 'Mobilnummer'),
      phoneNumberError: both('Please provide a valid 8-digit phone number.', 'Du må fylle inn et gyldig mobilnummer'),
      nestoError: both(
        'You have previously had Nesto, and therefore cannot order it again',
        'Du har hatt Nesto tidligere og kan derfor ikke bestille dette abonnementet på nytt.',
      ),
      address: both(
        (hasAddress?: boolean) => (hasAddress ? 'registered address' : 'your registered address'),
        (hasAddress) => (hasAddress ? 'adresse' : 'folkeregistrerte adresse'),
      ),
      headingPhoneBook: both('Directory services', 'Nummeropplysning'),
      disclaimerPhoneBookUserNotLegalAge: both(
        'Minors are automatically hidden from directory services.',
        'Personer under 18 år skjules automatisk i nummeropplysningen.',
      ),
    },
    error: {
      heading: both('Oh no!', 'Å nei!'),
      subHeading: both(
        'Something went wrong. Please try again, or contact customer service.',
        'Noe gikk galt med visningen av denne informasjonen. Vennligst prøv på nytt, eller kontakt kundeservice.',
      ),
      retry: both('Retry', 'Prøv på nytt'),
    },
    selectBuyToWho: {
      heading: both('Who will use the subscription?', 'Hvem skal bruke abonnementet?'),
      myself: both('I will use it myself', 'Jeg skal bruke det selv'),
      other: both('I am ordering it for someone else', 'Jeg bestiller det til noen andre'),
    },
  },
  confirm: {
    folkeregisteredAddress: both('your address', 'din folkeregistrerte adresse'),
    heading: both('Your order', 'Din bestilling'),
    total: both('Total', 'Totalt'),
    number: both('Number:', 'Nummer:'),
    numberToTransfer: both('Number to transfer:', 'Nummer som skal overføres:'),
    activationDate: both('Activation date:', 'Aktiveringsdato:'),
    choiceGone: both(
      'What you chose is no longer available. Please choose again.',
      'Det du valgte, er ikke lenger tilgjengelig. Velg på nytt.',
    ),
    portingTimeGone: both(
      'The number can no longer be transferred at the time you chose. Please choose a new one.',
      'Nummeret kan ikke lenger overføres på tidspunktet du valgte. Velg et nytt.',
    ),
    simChosen: both('Chosen SIM:', 'Valgt SIM:'),
    simAddress: both('SIM will be sent to:', 'SIM sendes til:'),
    newNumber: both('New number', 'Nytt nummer'),
    folkeregisterAddress: both('National Population Register address', 'Folkeregistrert adresse'),
    eSim: same('eSIM'),
    arsavtale: same('Ravizared'),
    subscriptionServiceOfferingAdded: both(
      (name: string, amount: number) =>
        `${name} **(${formatPrice(amount)})** is added to the monthly subscription price.`,
      (name, amount) => `${name} **(${formatPrice(amount)})** er lagt til i prisen du betaler per mnd.`,
    ),
    subscriptionServiceOfferingPriceIncrease: both(
      (amount: number) => `The monthly subscription price has been increased by **${formatPrice(amount)}**.`,
      (amount) => `Kostnad på **${formatPrice(amount)}** er lagt til i prisen du betaler per mnd.`,
    ),
    subscriptionServiceOfferingIncluded: both(
      (name: string) => `${name} is included in the monthly subscription price.`,
      (name) => `${name} er inkludert i prisen du betaler per måned.`,
    ),
    subscriptionServiceOfferingPriceReduction: both(
      (amount: number) => `The monthly subscription price has been reduced by **${formatPrice(amount)}**.`,
      (amount) => `Kostnad på **${formatPrice(amount)}** er fjernet fra prisen du betalte per mnd.`,
    ),
    successHeading: both('Great!', 'Supert!'),
    successSubheading: both('Thank you for ordering', 'Takk for bestillingen'),
    portingNumber: both(
      (number: string) => (
        <Body big>
          Phone number: <Body big bold>{` ${formatPhoneNumber(number)}`}</Body>
        </Body>
      ),
      (number) => (
        <Body big>
          Mobilnummer: <Body big bold>{` ${formatPhoneNumber(number)}`}</Body>
        </Body>
      ),
    ),
    confirmWithBankId: both('Confirm with BankID', 'Bekreft med BankID'),
    closeButton: both('Done!', 'Ferdig!'),
    disclaimers: {
      campaign: both(
        (months: number, priceAfter: number, increase: number) => (
          <Body>
            The subscription price will increase by <Label>{formatPrice(increase)} per month</Label> after the campaign
            period. After {counted(months, 'month', 'months')} the price will be{' '}
            <Label>{formatPrice(priceAfter)} per month.</Label>
          </Body>
        ),
        (months, priceAfter, increase) => (
          <Body>
            Prisen på abonnementet vil øke med <Label>{formatPrice(increase)}/mnd</Label> etter kampanjeperioden. Etter{' '}
            {counted(months, 'måned', 'måneder')} vil prisen være <Label>{formatPrice(priceAfter)}/mnd</Label>.
          </Body>
        ),
      ),
      tavikJuniorPremium: both(
        () => (
          <Body>
            With tavikJunior 3 GB, your child can make and receive calls abroad, but it may incur additional costs.
            <Body bold> You can easily block this</Body> in the tavik app or on Red Edav.
          </Body>
        ),
        () => (
          <Body>
            Med tavikJunior 3 GB kan barnet ringe til og fra utlandet, men det kan medføre ekstra kostnader.
            <Body bold> Du kan enkelt sperre for dette</Body> i tavik-appen eller på Red Edav.
          </Body>
        ),
      ),
    },
  },
  recommendedOffering: {
    readMore: both('Read more', 'Les mer'),
  },
};
