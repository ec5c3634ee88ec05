import { type StyleProp, Text, type TextStyle } from 'react-native';
import { buildValue } from '@/platform/build';
import { Body, TextWithStyledFont } from '@/ui/base/text';
import { both } from '../both';
import { counted } from '../counted';

const leakedPasswordService = buildValue('LEAKED_PASSWORDS_URL');

export const ChangePortingTime = {
  errors: {
    cannotChangeYet: both(
      'We are preparing your subscription. You will need to wait a few hours before you can change your activation date.',
      'Vi klargjør abonnementet ditt. Du må vente noen timer før du kan endre overføringstidspunkt.',
    ),
    generic: both(
      'Could not change time of transfer, please contact customer support.',
      'Kan ikke endre overføringstidspunkt, vennligst kontakt kundeservice.',
    ),
    notAllowed: both(
      'The time of transfer for this subscription can unfortunately not be changed.',
      'Overføringstidspunktet for dette abonnementet kan dessverre ikke endres.',
    ),
    missingRole: both(
      'Only your company administrators may change the time of transfer for this subscription.',
      'Abonnementet er et bedriftsabonnement, og administreres i Vessa av din administrator.',
    ),
    notPortingIn: both('This subscription is not being transferred in.', 'Dette abonnementet overføres ikke.'),
    currentPortingTimeTooClose: both(
      'The transfer process has already been started.',
      'Overføringsprosessen er allerede i gang.',
    ),
    getAvailablePortingDatesFailed: both(
      'We are sorry, but an error occurred while loading available transfer times.',
      'Beklager, det skjedde en feil ved henting av overføringstidspunkt.',
    ),
    portingNotPossible: both(
      'You have already changed time of transfer, or the process has already started. Time of transfer can only be changed by contacting customer service.',
      'Du har allerede endret overføringstidspunkt, eller overføringsprosessen er allerede i gang. Tidspunkt for overføring kan kun endres ved å kontakte kundeservice.',
    ),
    portingTemporaryNotPossible: both(
      'You cannot change time of transfer at this time. Please try again later, or contact customer service.',
      'Du kan ikke endre tidspunkt for overføring akkurat nå. Vennligst prøv igjen senere, eller ta kontakt med kundeservice.',
    ),
    portingRecentlyChanged: both(
      'You have recently changed your porting time. Please try again after 30 minutes.',
      'Du har nylig endret overføringstidspunkt. Vennligst prøv igjen etter 30 minutter.',
    ),
  },
  notOwner: both(
    (ownerName?: string | null) =>
      `Only the owner of this subscription ${ownerName ? `(${ownerName}) ` : ''}may change the time of transfer.`,
    (ownerName) =>
      `Kun eieren av dette abonnementet ${ownerName ? `(${ownerName}) ` : ''}kan endre overføringstidspunktet.`,
  ),
  title: both('Activation date', 'Overføringstidspunkt'),
  buttons: {
    change: both('Change', 'Endre'),
    close: both('Close', 'Lukk'),
    cancel: both('Cancel', 'Avbryt'),
  },
  picker: {
    day: both('Day', 'Dag'),
    time: both('Time', 'Tidspunkt'),
  },
  currentTime: both(
    (portingTimeText: string, timeStyle: StyleProp<TextStyle>) => (
      <TextWithStyledFont>
        Current time of transfer is set to <Text style={timeStyle}>{portingTimeText}</Text>
      </TextWithStyledFont>
    ),
    (portingTimeText, timeStyle) => (
      <Body>
        Gjeldende overføringstidspunkt er satt til <Text style={timeStyle}>{portingTimeText}</Text>
      </Body>
    ),
  ),
  success: {
    title: both('Changes have been sent.', 'Endring har blitt sendt inn.'),
    message: both(
      'It can take some time before the changes are active.',
      'Det kan ta litt tid før endringen trer i kraft.',
    ),
  },
};

export const OrderSubscriptionCard = {
  title: both('Buy a subscription for yourself and others', 'Kjøp abonnement'),
  subtitle: both(
    'Are you looking for more value for your money? Check out our subscriptions here!',
    'Er du på jakt etter mer verdi for pengene? \nSe våre abonnement her!',
  ),
  buy: both('Buy for myself', 'Kjøp til meg selv'),
  buyToAnother: both('Buy for someone else', 'Kjøp til andre'),
};

export const WelcomeScreen = {
  title: both('Welcome', 'Velkommen'),
  continueToLogin: both('Go to login', 'Gå til innlogging'),
  needHelp: both('Need help?', 'Trenger du hjelp?'),
  goToSupport: both('Go to support', 'Gå til support'),
  breached_password_info: {
    back_navigation_title: both('Password', 'Passord'),
    title: both('Important information about your password', 'Å nei, passordet ditt er lekket!'),
    paragraph_1: both(
      (occurrences: number) =>
        `The password you have chosen has previously appeared in a data breach on a different website and is considered unsafe. We recommend that you choose a different password. This password has occurred ${counted(occurrences, 'time', 'times')} in earlier data breaches around the world. It is unsafe and should never be used! If you use it elsewhere today, we recommend that you change it on those websites too!`,
      (occurrences) =>
        `Passordet du bruker har dukket opp ${counted(occurrences, 'gang', 'ganger')} i tidligere datainnbrudd på andre nettsteder. Vi anbefaler på det sterkeste at du velger et annet passord! Bruker du det andre steder, anbefaler vi at du endrer det der også. Vi i tavik har ikke hatt noe datainnbrudd, men bruker en ekstern tjeneste for å sjekke passord som er lekket i tidligere datainnbrudd rundt om i verden.`,
    ),
    paragraph_2: both(
      `This is not a data breach on our servers. We use an external service (${leakedPasswordService}) that collects unsafe and publicly available passwords, to check whether a password has occurred in an earlier known data breach. Your password is not sent to this service!`,
      `Det hender at nettsteder blir hacket, og at brukernavn og passord havner åpent på internett. Folk med onde hensikter bruker dem til å prøve å logge inn på andre nettsteder, i håp om at samme passord er brukt flere steder. Tjenesten ${leakedPasswordService} har samlet nesten 10 milliarder lekkede brukernavn og passord fra datainnbrudd over hele verden og gjort dem søkbare. Vi kan ikke vite om du er rammet, men tjenesten sier at passordet har vært brukt av noen som har fått kontoen sin hacket på et annet nettsted. Vi kjenner ikke passordet ditt, og det blir heller ikke sendt til tjenesten.`,
    ),
    paragraph_3: both(
      () => (
        <Body>
          <Body bold>A technical explanation:</Body>
          {` After you have entered your password, it is hashed with SHA-1. The first five characters of the hash are sent to the API of ${leakedPasswordService}, which returns all hashes that begin with those characters. We then check whether the hash of your password is among them. Your password never leaves our servers, neither in clear text nor hashed. The hash that is stored for your account is different from those that the service returns.`}
        </Body>
      ),
      () => (
        <Body>
          <Body bold>Teknisk informasjon:</Body>
          {` Etter at du har skrevet inn passordet ditt, blir det hashet med SHA-1. De 5 første tegnene i hashen sendes til API-et til ${leakedPasswordService}, som returnerer alle hasher i databasen sin som begynner med disse tegnene. Deretter sjekker vi om hashen av passordet ditt er blant dem. Passordet ditt forlater aldri våre servere, verken i klartekst eller hashet. Denne hashen er heller ikke den samme som den vi lagret da brukeren din ble opprettet.`}
        </Body>
      ),
    ),
    button_confirm: both('I understand!', 'Jeg forstår!'),
  },
};
