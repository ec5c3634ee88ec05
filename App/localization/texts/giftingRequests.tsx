import type { StyleProp, TextStyle } from 'react-native';
import { formatBytes } from '@/foundation/dataAmounts';
import { formatName, formatPhoneNumber } from '@/foundation/formatting';
import { TextWithStyledFont } from '@/ui/base/text';
import { both } from '../both';

export const GiftingRequest = {
  title: both('The person you ask must have a tavik subscription', 'Husk at den du spør må ha et tavik-abonnement!'),
  placeholder: both('Enter phone number', 'Skriv inn tavik-telefonnummer'),
  contacts: both('Add a number from your contact list', 'Velg fra kontaktlisten'),
  buttonSelectRecipientAccessibilityLabel: both('Select recipient', 'Velg mottaker'),
  smsMessage: both(
    (link: string, donorFirstName?: string) =>
      `Hi${donorFirstName ? ` ${formatName(donorFirstName)}` : ''}, I'm almost out of data, do you have anything to spare that I could get? 🙏\n \n${link}`,
    (link, donorFirstName) =>
      `Hei${donorFirstName ? ` ${formatName(donorFirstName)}` : ''}, jeg er snart tom for data, har du noe til overs jeg kan få? 🙏\n \n${link}`,
  ),
  invalidNumber: both(
    "Oh no! The person you wanted to ask for data unfortunately can't gift. Try someone else you know instead!",
    'Ånei! Personen du ville be om data har dessverre ikke mulighet til å gi bort data til andre. Prøv en annen du kjenner i stedet, da vel!',
  ),
  navHeader: both('Ask a tavik friend for more data', 'Be en tavik-venn om mer data'),
  previousGifters: both('Previous gifters', 'Disse gav deg data sist'),
  previousGiftersButton: both('Ask again', 'Be igjen'),
  subIsFrozen: both(
    'You cannot ask for data while the subscription is frozen',
    'Du kan ikke be om data mens abonnementet er fryst',
  ),
  askOwner: both('Ask the owner of your subscription!', 'Spør eieren av abonnementet ditt!'),
  askOwnerButton: both('Ask for data', 'Be om data'),
  openSmsErrorTitle: both('Failed to send SMS', 'Kunne ikke sende SMS'),
  openSmsErrorBody: both(
    (askedNumber?: string) =>
      `We tried to send an SMS${askedNumber ? ` to ${formatPhoneNumber(askedNumber)}` : ''} to ask for data, but something went wrong 😩`,
    (askedNumber) =>
      `Vi prøvde å sende en SMS${askedNumber ? ` til ${askedNumber}` : ''} for å be om data, men noe gikk galt 😩`,
  ),
  successBody: both('Thank you so much!', 'Tusen takk!'),
  successButton: both("You're welcome", 'Bare hyggelig'),
};

export const GiftingRequestOnboarding = {
  ask: both('Ask someone for data', 'Be noen om data'),
  description: both(
    'Hi, with this service you can ask someone you know who has a tavik subscription to give you data if they have some to spare.',
    'Hei, med denne tjenesten kan du be noen du kjenner som har tavik-abonnement om å gi deg data, om de har noe til overs.',
  ),
  confirm: both('Gotcha', 'Forstått'),
};

export const GiftingReply = {
  title: both(
    (requesterName: string) => `${requesterName} is asking you for data`,
    (requesterName) => `${requesterName} ber deg om data`,
  ),
  navHeader: both('Gift data', 'Gi bort data'),
  buttonLoading: both('Waiting...', 'Venter...'),
  button: both('Gift data', 'Ja, hvor mye?'),
  giftable_data: both(
    (donorName: string, amountText: string, highlightStyle: StyleProp<TextStyle>, donorIsOther?: boolean) => (
      <TextWithStyledFont>
        <TextWithStyledFont style={highlightStyle}>{formatName(donorName)}</TextWithStyledFont>
        {donorIsOther ? ' has ' : ' have '}
        <TextWithStyledFont style={highlightStyle}>{`${amountText} data `}</TextWithStyledFont>
        that can be gifted. Do you wish to gift some of it?
      </TextWithStyledFont>
    ),
    (donorName, amountText, highlightStyle) => (
      <TextWithStyledFont>
        <TextWithStyledFont style={highlightStyle}>{formatName(donorName)}</TextWithStyledFont>
        {' har '}
        <TextWithStyledFont style={highlightStyle}>{`${amountText} data `}</TextWithStyledFont>
        som du kan gi bort, ønsker du å gi bort noe av det?
      </TextWithStyledFont>
    ),
  ),
  declineButton: both('Not now', 'Ikke nå'),
};

export const PilvoGifting = {
  errors: {
    network: {
      title: both('Oh no!', 'Ånei!'),
      error: both(
        'Couldn’t give away data right now. Please try again later.',
        'Kunne ikke gi bort data akkurat nå. Prøv igjen senere.',
      ),
    },
    noGiftsLeft: {
      title: both('No data gifts left!', 'Ingen datagaver igjen!'),
      error: both(
        'You have been very happy to share, but now you have no more data gifts left.',
        'Du har vært glad i å dele, men nå har du ikke flere datagaver igjen.',
      ),
      backButton: both('Understood!', 'Skjønner!'),
    },
    campaignIsOver: {
      title: both('Oops, looks empty!', 'Oisann, her var det tomt!'),
      error: both(
        'Data gifting is over for now. Do you wish to receive information about future offers?',
        'Deling av datagaver er over for denne gang. Ønsker du å få informasjon om lignende tilbud?',
      ),
      link: both('Sign up for our newsletter here', 'Meld deg på vårt nyhetsbrev her'),
    },
  },
  dataLeft: both(
    (recipientName: string, remainingBytes?: number) => `${recipientName} (${formatBytes(remainingBytes)} left)`,
    (recipientName, remainingBytes) => `${recipientName} (${formatBytes(remainingBytes)} igjen)`,
  ),
  numGiftsLeft: both(
    (giftCount: number, giftSizeBytes?: number) =>
      giftCount === 0
        ? 'You have no gifts left'
        : `You have ${giftCount} gift${giftCount > 1 ? 's' : ''} of ${formatBytes(giftSizeBytes)}`,
    (giftCount, giftSizeBytes) =>
      giftCount === 0
        ? 'Du har ingen gaver igjen'
        : `Du har ${giftCount} gave${giftCount > 1 ? 'r' : ''} på ${formatBytes(giftSizeBytes)}`,
  ),
  selectSubscription: {
    title: both('Select subscription', 'Velg abonnement'),
    body: both(
      (giftSizeBytes?: number) =>
        `This is where you share ${formatBytes(giftSizeBytes)} at a time! You can't share data with tavikJunior.`,
      (giftSizeBytes) =>
        `Her deler du ut ${formatBytes(giftSizeBytes)} av gangen! Du kan ikke dele data med tavikJunior.`,
    ),
    radio: both(
      (recipientName: string, remainingBytes?: number) => `${recipientName} (${formatBytes(remainingBytes)} left)`,
      (recipientName, remainingBytes) => `${recipientName} (${formatBytes(remainingBytes)} igjen)`,
    ),
  },
  gift: {
    button: both(
      (giftSizeBytes?: number) => `Gift ${formatBytes(giftSizeBytes)}`,
      (giftSizeBytes) => `Gi bort ${formatBytes(giftSizeBytes)}`,
    ),
  },
  gifted: {
    error: both('Something went wrong. Please try again.', 'Noe gikk galt. Prøv på nytt.'),
    heading: both(
      (giftSizeBytes: number | undefined, recipientLabel: string) =>
        `You gave ${recipientLabel} ${formatBytes(giftSizeBytes)}`,
      (giftSizeBytes, recipientLabel) => `Du ga ${recipientLabel} ${formatBytes(giftSizeBytes)}`,
    ),
    body: both(
      (recipientName: string) =>
        `Hurray! You have shared a data gift with ${recipientName}. The data will be activated in a few minutes, and will last until the end of the month.`,
      (recipientName) =>
        `Hurra! Du har delt en datagave med ${recipientName}. Dataen blir aktivert om et par minutter og varer ut måneden.`,
    ),
    buttonClose: both('OK', 'Ok'),
  },
};
