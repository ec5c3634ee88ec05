import type { StyleProp, TextStyle } from 'react-native';
import { ActivateReplacementSimResponse } from '@/foundation/simCards';
import { FontWeight } from '@/foundation/vocabulary';
import { Body, TextWithStyledFont } from '@/ui/base/text';
import { both } from '../both';

export const ModalSubscriptionPicker = {
  navigation_title_button_hint: both('Choose another subscription.', 'Velger annet abonnement.'),
  title: both('Choose subscription', 'Velg abonnement'),
  noEligibleSubscriptions: both(
    'None of your subscriptions are eligible for this service.',
    'Du har ingen abonnement som støtter denne tjenesten.',
  ),
};

export const ReplacementSIM = {
  navbarTitle: both('SIM, PIN, and PUK', 'SIM, PIN og PUK'),
  simcardActivationResponses: {
    missingMalformedOrMissing: both(
      'Unfortunately, an error occurred during the activation process',
      'Beklager, det skjedde en feil ved aktivering av erstatnings-SIM',
    ),
    invalidIcc: both(
      (detailCode?: string) => {
        switch (detailCode) {
          case ActivateReplacementSimResponse.InvalidIcc:
            return 'The SIM number format is invalid.';
          case ActivateReplacementSimResponse.NotAvailable:
            return 'The SIM is already in use.';
          case ActivateReplacementSimResponse.SimCardTypeIsUnknown:
            return 'The SIM number is invalid.';
          case ActivateReplacementSimResponse.SimCardIsNotForMBB:
            return 'The SIM number is meant for voice subscriptions, and cannot be used for Radaro Zizidove.';
          case ActivateReplacementSimResponse.SimCardIsNotForVoice:
            return 'The SIM number is meant for Radaro Zizidove, and cannot be used for voice subscriptions.';
          case ActivateReplacementSimResponse.SimCardIsNotForM2M:
            return 'The SIM number is meant for Radaro Zizidove, and cannot be used for M2M subscriptions.';
          default:
            return 'An error occurred during the activation process.';
        }
      },
      (detailCode) => {
        switch (detailCode) {
          case ActivateReplacementSimResponse.InvalidIcc:
            return 'SIM-nummeret har ugyldig format.';
          case ActivateReplacementSimResponse.NotAvailable:
            return 'SIM-nummeret er allerede i bruk.';
          case ActivateReplacementSimResponse.SimCardTypeIsUnknown:
            return 'SIM-kortet er ugyldig.';
          case ActivateReplacementSimResponse.SimCardIsNotForMBB:
            return 'SIM-kortet er beregnet for mobiltelefoni, og kan ikke brukes på radaro zizidove.';
          case ActivateReplacementSimResponse.SimCardIsNotForVoice:
            return 'SIM-kortet er beregnet for radaro zizidove, og kan ikke brukes på vanlig mobilabonnement.';
          case ActivateReplacementSimResponse.SimCardIsNotForM2M:
            return 'SIM-kortet er beregnet for radaro zizidove, og kan ikke brukes på M2M-abonnement.';
          default:
            return 'Det skjedde en feil ved aktivering av erstatnings-SIM';
        }
      },
    ),
    conflictingOrder: both(
      'A previous activation is currently being processed, please try again later',
      'En tidligere forespørsel er under behandling, vennligst prøv igjen senere',
    ),
    default: both(
      'Could not complete the request, please try again later',
      'Kunne ikke fullføre forespørselen, vennligst prøv igjen',
    ),
    unanswered: both(
      'We got no answer, so your SIM card may have been activated. Check "SIM, PIN and PUK" in a few minutes before you try again.',
      'Vi fikk ikke svar, så SIM-kortet ditt kan ha blitt aktivert. Sjekk «SIM, PIN og PUK» om noen minutter før du prøver igjen.',
    ),
  },
  header: both(
    (phoneNumberText: string, nickname: string | undefined, headerStyle: StyleProp<TextStyle>) => (
      <TextWithStyledFont style={headerStyle}>
        {'Activate replacement SIM for \n'}
        <TextWithStyledFont style={{ fontWeight: FontWeight.SemiBold }}>
          {phoneNumberText}
          {nickname ? ` (${nickname})` : ''}
        </TextWithStyledFont>
      </TextWithStyledFont>
    ),
    (phoneNumberText, nickname, headerStyle) => (
      <TextWithStyledFont style={headerStyle}>
        {'Aktiver erstatnings-SIM for \n'}
        <TextWithStyledFont style={{ fontWeight: FontWeight.SemiBold }}>
          {phoneNumberText}
          {nickname ? ` (${nickname})` : ''}
        </TextWithStyledFont>
      </TextWithStyledFont>
    ),
  ),
  iccInputPlaceholder: both('New SIM number', 'Nytt SIM-nummer'),
  invalidLength: both('Enter 19 or 20 digits.', 'Skriv inn 19 til 20 siffer'),
  invalidICCField: both('SIM number can only contain digits.', 'SIM-nummeret kan bare inneholde siffer.'),
  numberDescription: both('A SIM number contains 19 to 20 digits.', 'Et SIM-nummer inneholder 19-20 siffer'),
  confirmText: {
    waiting: both('Please wait', 'Vennligst vent'),
    activate: both('Activate', 'Aktiver'),
    bankId: both('Log in with BankID', 'Logg inn med BankID'),
  },
  successView: {
    infoText: both(
      (simNumber: string, phoneNumber: string) =>
        `Activation of SIM card with number ${simNumber} for ${phoneNumber} is registered. Please note that changes made here might take some time before being updated in all systems.`,
      (simNumber, phoneNumber) =>
        `Aktivering av SIM-kort med nummer ${simNumber} for ${phoneNumber} er registrert. Merk at det kan ta noen minutter før endringene trer i kraft.`,
    ),
  },
  permissionError: {
    prioritySubscription: both(
      'You cannot activate a SIM card when you have Sovari.',
      'Det er ikke mulig å aktivere SIM-kort når du har Sovari.',
    ),
    default: both('It is not possible to activate this SIM card.', 'Det er ikke mulig å aktivere SIM-kortet.'),
  },
  bankIDLogin: both(
    () => (
      <Body>
        You have to log in with <Body bold>BankID</Body> to activate a replacement SIM.
      </Body>
    ),
    () => (
      <Body>
        For å aktivere erstatnings-SIM, må du logge på med <Body bold>BankID</Body>.
      </Body>
    ),
  ),
  buttonCancel: both('Cancel', 'Avbryt'),
  buttonNext: both('Next', 'Neste'),
  selectPhone: {
    title: both('Let’s begin!', 'La oss starte!'),
    body: both('Select the device you want to activate the eSIM on.', 'Velg mobilen du skal aktivere eSIM på.'),
    buttonThisPhone: both('Current device', 'Denne mobilen'),
    buttonOtherPhone: both('Other device', 'Annen mobil'),
  },
  orderSim: both('Order SIM', 'Bestill SIM'),
  locationDescription: both('Where will you use the SIM?', 'Hvor skal du bruke SIM-et?'),
};

export const PhoneAllowedCard = {
  header_user: both('You can call', 'Du kan ringe til'),
  empty_slot: both('Add a number', 'Ledig nummer'),
  edit_accessibility_label: both('Edit phone numbers', 'Administrer nummer'),
};

export const SubscriptionPicker = {
  button_add: both('Add', 'Legg til'),
  button_add_accessibility_label: both('Add subscription', 'Legg til abonnement'),
  button_overview_accessibility_label: both('Overview', 'Oversikt'),
};

// No screen uses the ones below.

export const DurationStrings = {
  hour: both('hour', 'time'),
  hours: both('hours', 'timer'),
  minute: both('minute', 'minutt'),
  minutes: both('minutes', 'minutter'),
  seconds: both('seconds', 'sekunder'),
  today_at: both('today at', 'i dag kl.'),
  from_and_to: both(
    (start: string, end: string) => `From ${start} to ${end}`,
    (start, end) => `Fra ${start} til ${end}`,
  ),
};
