import type { StyleProp, TextStyle } from 'react-native';
import { formatBytes } from '@/foundation/dataAmounts';
import { formatName, formatPhoneNumber, upperFirst } from '@/foundation/formatting';
import { TextWithStyledFont } from '@/ui/base/text';
import { both, same } from '../both';
import { productNames } from '../productNames';

const { en, no: nb } = productNames.voiceRoamingPackage;

export const VoiceRoamingPackages = {
  title_existing_package: both(upperFirst(en), nb),
  button_show_existing_package: both(upperFirst(en), `Vis ${nb}`),
  title_change: both(`Change ${en}`, `Endre ${nb}`),
  button_change: both(`Change ${en}`, `Endre ${nb}`),
  title_add: both(`Add ${en}`, `Legg til ${nb}`),
  button_add: both(`Add ${en}`, `Legg til ${nb}`),
  not_owner_message: both(
    `Only the owner of your subscription may order ${en}.`,
    `Det er bare eieren av ditt abonnement som kan kjøpe ${nb}`,
  ),
  not_administrator_message: both(
    `Only the administrator for your company can order or cancel ${en}.`,
    `Kun administrator for din bedrift kan bestille eller avbestille ${nb}.`,
  ),
  owner_label: both('Owner: ', 'Eier: '),
  administrator_label: same('Administrator: '),
  order_button_label: both('Select', 'Velg'),
  cancel_button_label: both('Cancel', 'Avbestill'),
  switch_to_button_label: both('Switch to', 'Bytt til'),
  processing_button_label: both('Processing', 'Behandles'),
  processing_message: both(
    (activatingPackageName = 'another roaming package') =>
      `${upperFirst(en)} cannot be changed while ${activatingPackageName} is activating.`,
    (activatingPackageName = 'en annen ringepakke') =>
      `${nb} kan ikke endres fordi ${activatingPackageName} er under aktivering.`,
  ),
  notAvailable: both(`${upperFirst(en)} is not available.`, `${nb} er ikke tilgjengelig.`),
  subscriptionNotSupported: both(
    `You cannot buy ${en} for this subscription.`,
    `Du kan ikke kjøpe ${nb} på dette abonnementet.`,
  ),
};

export const ConfirmOrderVoiceRoamingPackage = {
  description: both('You are about to order', 'Din bestilling'),
  waiting: both('Hang tight for a sec...', 'Vent litt...'),
  finished: both('Completed', 'Ferdig'),
  confirm_button: both('Confirm', 'Fullfør'),
  cancel_button: both('Cancel', 'Avbryt'),
  confirm_info: both(
    `${upperFirst(en)} is ordered and will soon be added to your subscription`,
    'Pakken er bestilt og er på vei til ditt abonnement.',
  ),
  extra_info: both(
    'Note that it may take some time before the changes become visible',
    'Det kan ta litt tid før endringen trer i kraft',
  ),
  error: both(
    'The order could not be completed. Can you try again?',
    'Vi klarte ikke å gjennomføre kjøpet. Kan du prøve igjen?',
  ),
  conflict: both(
    `You already have an ongoing order for ${en}. Please try again later.`,
    `Du har allerede en pågående bestilling av ${nb}. Vennligst prøv igjen senere.`,
  ),
};

export const ConfirmSwitchVoiceRoamingPackage = {
  description: both('You are about to switch', `Bytt ${nb} til`),
  waiting: both('Hang tight for a sec...', 'Vent litt...'),
  finished: both('Completed', 'Ferdig'),
  confirm_button: both('Confirm', 'Fullfør'),
  cancel_button: both('Cancel', 'Avbryt'),
  confirm_info: both(
    `${upperFirst(en)} will soon be switched for your subscription`,
    'Pakken vil nå bli byttet i ditt abonnement.',
  ),
  extra_info: both(
    'Note that it may take some time before the changes become visible',
    'Det kan ta litt tid før endringen trer i kraft',
  ),
  error: both(
    'The order could not be completed. Can you try again?',
    'Vi klarte ikke å gjennomføre kjøpet. Kan du prøve igjen?',
  ),
  conflict: both(
    `You already have an ongoing order for ${en}. Please try again later.`,
    `Du har allerede en pågående bestilling av ${nb}. Vennligst prøv igjen senere.`,
  ),
};

export const ConfirmCancelVoiceRoamingPackage = {
  description: both('You are about to cancel', 'Du avbestiller nå'),
  waiting: both('Hang tight for a sec...', 'Vent litt...'),
  finished: both('Completed', 'Ferdig'),
  confirm_button: both('Confirm', 'Avbestill'),
  cancel_button: both('Go back', 'Gå tilbake'),
  confirm_info: both(
    `${upperFirst(en)} is cancelled and will soon be removed from your subscription`,
    'Pakken er kansellert og vil bli fjernet fra ditt abonnement.',
  ),
  extra_info: both(
    'Note that it may take some time before the changes become visible',
    'Det kan ta litt tid før endringen trer i kraft',
  ),
  error: both(
    'The order could not be completed. Can you try again?',
    'Vi klarte ikke å gjennomføre kjøpet. Kan du prøve igjen?',
  ),
  conflict: both(
    `You already have an ongoing change for ${en}. Please try again later.`,
    `Du har allerede en pågående endring av ${nb}. Vennligst prøv igjen senere.`,
  ),
};

export const Gifting = {
  rollover_sharing: both('Rollover Gifting', 'Zuzozevo Davovu'),
  data_sharing: both('Gift Data', 'Gi bort data'),
  to_who: both('Who would you like to gift data to?', 'Hvem vil du gi data til?'),
  input_placeholder: both('Enter phone number', 'Skriv inn mobilnummer'),
  contact_list: both('Choose from phone contacts', 'Velg fra kontaktlisten'),
  private_number: both(
    'The receiver must have a consumer tavik subscription.',
    'Mottakeren må ha et privat tavik-abonnement.',
  ),
  suggestedRecivers: both('Suggested recipients', 'Forslag til mottaker'),
  giftingHistory: both('Gifting history', 'Historikk'),
  me: both('you', 'du'),
  invalid_gift_donor: both(
    'You cannot gift rolled over data from this subscription.',
    'Du kan ikke gi bort rolloverdata fra dette abonnementet.',
  ),
  invalid_donor_link: both(
    'The link you just opened is meant for a different subscription than those in your subscription list.',
    'Lenken du nettopp åpnet gjelder for et annet abonnement enn de du har i abonnementslisten din.',
  ),
  button_select_recipient_accessibility_label: both('Select recipient', 'Velg mottaker'),
  giftable_data: both(
    (donorName: string, amount: string, highlight: StyleProp<TextStyle>, donorIsOther?: boolean) => (
      <TextWithStyledFont>
        <TextWithStyledFont style={highlight}>{formatName(donorName)}</TextWithStyledFont>{' '}
        {donorIsOther ? 'has' : 'have'} <TextWithStyledFont style={highlight}>{amount} data</TextWithStyledFont> that
        can be given to anyone with a consumer tavik subscription.
      </TextWithStyledFont>
    ),
    (donorName, amount, highlight) => (
      <TextWithStyledFont>
        <TextWithStyledFont style={highlight}>{formatName(donorName)}</TextWithStyledFont> har{' '}
        <TextWithStyledFont style={highlight}>{amount} data</TextWithStyledFont> som kan gis bort til noen med et privat
        tavik-abonnement.
      </TextWithStyledFont>
    ),
  ),
  insufficientData: both(
    (minimum: string) => `You need at least ${minimum} to be able to gift data`,
    (minimum) => `Du trenger minst ${minimum} for å kunne gi bort data.`,
  ),
};

export const GiftingConfirm = {
  description: same(''),
  waiting: both('Hang tight...', 'Vent litt...'),
  finished: both('Completed', 'Ferdig'),
  confirm_button: both('Gift', 'Gi bort'),
  cancel_button: both('Cancel', 'Avbryt'),
  confirm_info: both('Data is on its way!', 'Data er på vei.'),
  extra_info: same(''),
  error: both(
    'An error occurred. Please try again later, or contact customer care if the error persists.',
    'Det skjedde en feil. Prøv igjen senere, eller ta kontakt med kundeservice.',
  ),
  how_much: both('How much data would you like to gift to', 'Hvor mye data vil du gi til'),
  includeDonorFor: {
    extra_info: both(
      (donorName: string) => `${formatName(donorName)} will receive an SMS when the data has been received.`,
      (donorName) => `${formatName(donorName)} vil motta en SMS når data har blitt mottatt.`,
    ),
    how_much: both(
      (donorName: string, nameStyle?: StyleProp<TextStyle>) => (
        <TextWithStyledFont>
          How much data would you like to gift from{' '}
          <TextWithStyledFont style={nameStyle}>{formatName(donorName)}</TextWithStyledFont> to
        </TextWithStyledFont>
      ),
      (donorName, nameStyle) => (
        <TextWithStyledFont>
          Hvor mye data vil du gi fra <TextWithStyledFont style={nameStyle}>{formatName(donorName)}</TextWithStyledFont>{' '}
          til
        </TextWithStyledFont>
      ),
    ),
  },
  invalid_number: both('You cannot gift data to this number.', 'Du kan ikke sende data til dette telefonnummeret.'),
  same_donor_and_recipient: both(
    'You cannot gift rolled over data to the same subscription you are donating from.',
    'Du kan ikke gi rolloverdata til samme abonnement som du gir fra.',
  ),
  not_enough_data: both(
    (donorName: string, _donorIsOwn?: boolean) =>
      `${formatName(donorName)} needs a minimum of 100MB of rolled over data to be able to gift.`,
    (donorName, donorIsOwn) =>
      `${formatName(donorName)} må ha minst 100 MB rolloverdata på ${donorIsOwn ? 'ditt' : 'sitt'} abonnement for å bruke Zuzozevo Davovu.`,
  ),
  slider_accessibility_value_suffix: both(
    (unit?: string) => (unit === 'GB' ? 'gigabytes' : 'megabytes'),
    (unit) => (unit === 'GB' ? 'gigabyte' : 'megabyte'),
  ),
  button_gift_data_hint: both(
    (recipient: string, amount: string) => `Gifts ${amount} rollover data to ${recipient}.`,
    (recipient, amount) => `Gir bort ${amount} til ${recipient}.`,
  ),
  repeatGift: {
    youRecentlySent: both(
      (amountBytes: number, recipientMsisdn: string) =>
        `You've just sent ${formatBytes(amountBytes)} to ${formatPhoneNumber(recipientMsisdn)}`,
      (amountBytes, recipientMsisdn) =>
        `Du ga nettopp ${formatBytes(amountBytes)} til ${formatPhoneNumber(recipientMsisdn)}`,
    ),
    areYouSure: both('Do you wish to send more data to the same person?', 'Ønsker du å gi mer data til samme person?'),
    cancel: both('Cancel', 'Nei, avbryt'),
    confirm: both('Continue', 'Ja, fortsett'),
  },
  confirmTitle: both('Confirm Rollover Gifting', 'Bekreft Zuzozevo Davovu'),
  unanswered: both(
    'We got no answer, so your gift may be on its way. Check what you have left in a few minutes before you give again.',
    'Vi fikk ikke svar, så gaven din kan være på vei. Sjekk hva du har igjen om noen minutter før du gir på nytt.',
  ),
  giveAgain: both('Give again', 'Gi på nytt'),
};

export const AmountSelector = {
  button_increase_label: both('Increase', 'Øk'),
  button_decrease_label: both('Decrease', 'Reduser'),
};
