import { formatDate } from '@/foundation/dates';
import { formatPrice } from '@/foundation/formatting';
import { Body, Label, TextWithStyledFont } from '@/ui/base/text';
import { both, same } from '../both';
import { counted } from '../counted';

export const Personalize = {
  title: both('Personalize', 'Personaliser'),
  subtitle: both(
    () => (
      <TextWithStyledFont>
        Choose <Body bold>emoji</Body> and <Body bold>nickname</Body> for this subscription
      </TextWithStyledFont>
    ),
    () => (
      <TextWithStyledFont>
        Velg <Body bold>emoji</Body> og <Body bold>kallenavn</Body> som passer til dette abonnementet
      </TextWithStyledFont>
    ),
  ),
  saveButton: both('Save changes', 'Lagre endringer'),
  loading: both('Saving...', 'Vent litt...'),
  emoji_title: same('Emoji'),
  press_to_select: both(
    (hasEmoji?: boolean) => `Tap to ${hasEmoji ? 'change' : 'choose'}`,
    (hasEmoji) => `Trykk for å ${hasEmoji ? 'endre' : 'velge'}`,
  ),
  press_to_remove: both('Remove', 'Fjern'),
  nicknameLabel: both('Nickname', 'Kallenavn'),
};

export const EmojiSheet = {
  title: both('Choose an emoji', 'Velg en emoji'),
  cancel: both('Cancel', 'Avbryt'),
  smileysAndEmotion: both('Smileys and Emotions', 'Smilefjes og følelser'),
  peopleAndBody: both('People and Body', 'Mennesker og kropp'),
  activities: both('Activities', 'Aktiviteter'),
  animalsAndNature: both('Animals and Nature', 'Dyr og natur'),
  flags: both('Flags', 'Flagg'),
  foodAndDrink: both('Food and Drink', 'Mat og drikke'),
  objects: both('Objects', 'Objekter'),
  symbols: both('Symbols', 'Symboler'),
  travelAndPlaces: both('Travel and Places', 'Reise og steder'),
};

export const ChangeSubscription = {
  title: both('Change subscription', 'Bytt abonnement'),
  current_subscription: both(
    (planName: string) => (
      <Body>
        Your current subscription is <Body bold>{planName}</Body>.
      </Body>
    ),
    (planName) => (
      <Body>
        Ditt nåværende abonnement er <Body bold>{planName}</Body>.
      </Body>
    ),
  ),
  current_subscription_with_cost: both(
    (planName: string, monthlyPrice: number) => (
      <Body>
        Your current subscription is <Body bold>{planName}</Body> which costs{' '}
        <Body bold>{formatPrice(monthlyPrice)}</Body>
      </Body>
    ),
    (planName, monthlyPrice) => (
      <Body>
        Ditt nåværende abonnement er <Body bold>{planName}</Body> og koster{' '}
        <Body bold>{formatPrice(monthlyPrice)}</Body>
      </Body>
    ),
  ),
  post_price: both(' per month', '/mnd'),
  post_price_in_listing: both('/month', '/mnd'),
  accessible_post_price: both(' per month', ' per måned'),
  confirm_title: both('Change subscription to', 'Bytt abonnement til'),
  success_title: both('Congratulations on your new subscription!', 'Gratulerer med ditt nye abonnement!'),
  extra_info: both(
    'Please allow some time before the change appears in the app.',
    'Det kan ta litt tid før endringen blir synlig i appen.',
  ),
  disclaimers: {
    breakage_fee: both(
      (fee: string) => `A breakage fee of ${fee} will be added to the next invoice`,
      (fee) => `Bruddgebyr på ${fee} vil bli lagt på neste faktura`,
    ),
    terminateOvrin: both(
      'Ordering this subscription will disable Ovrin.',
      'Bestilling av dette abonnementet vil deaktivere tilleggstjenesten Ovrin.',
    ),
    tavikJuniorData: both(
      'The subscription will lose any potential remaining data (e.g. Rollover data)',
      'Abonnementet vil miste eventuell ekstra data (eksempelvis Rolloverdata).',
    ),
    terminateVoiceRoamingPackage: both(
      'Ordering this subscription will disable Calls and texts abroad.',
      'Bestilling av dette abonnementet vil deaktivere Vidozi Vezu & ROD.',
    ),
    terminateDataRoamingPackage: both(
      'Ordering this subscription will terminate your active top-ups outside of the EU.',
      'Bestilling av dette abonnementet vil avslutte dine aktive datapakker utenfor EU.',
    ),
    secondarySim: both(
      'Any purchased Extra Twin SIM or Data SIM will be deactivated.',
      'Eventuelle tilhørende Tvilling- og Data-SIM blir deaktivert.',
    ),
    phoneListings: both(
      'The number will be removed from directory services if it is currently listed.',
      'Nummeret vil bli fjernet fra telefonopplysningstjenester hvis det finnes der fra før.',
    ),
    tavikJuniorNumberWarning: both(
      'NOTE! The child will not be able to call anyone until at least one phone number has been registered.',
      'NB! Barnet vil ikke kunne ringe ut før du har registrert minst ett nummer du ønsker at barnet skal kunne ringe til.',
    ),
    tavikJuniorNumberInfo: both(
      'You can add a new phone number in the tavik app as soon as the subscription has changed.',
      'Numrene registreres enkelt i appen så fort byttet er gjennomført.',
    ),
    diruzoririzaderoDeactivated: both(
      'All barring services will be turned off when you change away from tavikJunior. You can turn them back on under barring services in the tavik-app and on Red Edav, after the change has been completed.',
      'Alle sperretjenester vil bli skrudd av når du bytter fra tavikJunior. Du kan skru dem på igjen under sperretjenester i tavik-appen og på Red Edav, etter at byttet av abonnement er gjennomført.',
    ),
    rolloverLose: both('You will lose accumulated rollover data.', 'Du vil miste oppspart rolloverdata.'),
    rolloverCapped: both(
      'You will lose accumulated rollover data that exceeds the new data quota.',
      'Du vil miste oppspart rolloverdata som overskrider den nye datakvoten.',
    ),
    netflixLose: both(
      'Your account will be put on hold if you do not have a valid payment solution registered with Netflix.',
      'Din konto vil bli satt på vent dersom en gyldig betalingsmåte ikke er registrert hos Netflix.',
    ),
    netflixPayment: both(
      'Did you pay for Netflix previously? Then Netflix will resume the billing and your account will continue as before.',
      'Betalte du for Netflix tidligere? Da gjenopptar Netflix faktureringen, og kontoen din vil fortsette som før.',
    ),
    netflixActivate: both(
      'Activate Netflix in the tavik app or on Red Edav when tavikMax is ready to use!',
      'Aktiver Netflix i tavik-appen eller red edav når tavikMax er klart til bruk!',
    ),
    tavikJuniorPremiumToRegular: both(
      'With dizudavovovidad enabled, the settings automatically transfer when you switch your subscription. You can easily make changes in the tavik app or on Red Edav.',
      'Med dizudavovovidad aktivert følger innstillingene automatisk med når du bytter abonnement. Endringer gjør du enkelt i tavik-appen eller på Red Edav.',
    ),
  },
  waiting: both('Hang tight...', 'Vent litt...'),
  finished: both('Finished', 'Ferdig'),
  confirm_button: both('Change', 'Bytt'),
  cancel_button: both('Cancel', 'Avbryt'),
  error: both(
    'You cannot change your subscription. Contact customer service.',
    'Du har ikke mulighet til å bytte ditt abonnement. Ta kontakt med kundeservice.',
  ),
  conflict: both(
    'You already have an ongoing subscription change. Please try again later, or contact customer service.',
    'Du har allerede et pågående bytte av abonnementet. Vennligst prøv igjen senere eller kontakt kundeservice.',
  ),
  only_consumer: both(
    (planName: string) =>
      `The subscription is of type ${planName}. Only consumer subscriptions may be changed through the app.`,
    (planName) => `Abonnementet er type ${planName}. Kun privatabonnement kan byttes i appen.`,
  ),
  not_owner: both(
    'You are not the legal owner of this subscription, and may therefore not change it.',
    'Du er ikke eier og kan derfor ikke bytte abonnement',
  ),
  no_more_change_allowed: both(
    (earliestDate: string) =>
      `You can only change the subscription once per month. The earliest change date is ${earliestDate}. Contact customer service if additional changes are required.`,
    (earliestDate) =>
      `Du kan kun bytte abonnementet én gang per måned. Tidligste dato for bytte er ${earliestDate}. Kontakt kundeservice om du har behov for å bytte før dette.`,
  ),
  not_enough_credit: both(
    'You do not have enough credit to buy some products. Contact customer service for more information.',
    'Du har ikke nok kreditt til å kjøpe enkelte produkter. Kontakt kundeservice for mer informasjon.',
  ),
  not_allowed_for_b2b: both(
    'You cannot change subscription when it is a business subscription. Contact customer service for more information.',
    'Det er ikke mulig å bytte abonnement her når du har bedriftsabonnement. Vennligst kontakt kundeservice.',
  ),
  invalid_subscription: both(
    'The subscription is not active. Contact customer service for more information.',
    'Abonnementet er ikke aktivt. Vennligst kontakt kundeservice.',
  ),
  upgrade_subscription: both(
    "If you often buy additional data, it's worth upgrading your subscription instead.",
    'Kjøper du ofte ekstra datapakker, lønner det seg heller å oppgradere abonnementet ditt.',
  ),
  recommendation: {
    singular: both('Recommendation', 'Anbefaling'),
    plural: both('Recommended subscriptions', 'Anbefalte abonnementer'),
  },
  changeAddressTitle: both(
    'We need your address to upgrade your subscription',
    'Vi trenger din adresse for å oppgradere abonnementet.',
  ),
  campaignMonths: both(
    (months: number) => `Campaign price for ${counted(months, 'month', 'months')}: `,
    (months) => `Kampanjepris i ${months} mnd: `,
  ),
  subscription_cannot_be_changed: both('The subscription cannot be changed', 'Abonnementet kan ikke byttes'),
  subscription_is_terminated: both(
    (endDate: Date | string) =>
      `Your subscription has been cancelled and will expire ${formatDate(endDate)}. It is therefore not possible to change the subscription. Feel free to contact customer service if you have any questions.`,
    (endDate) =>
      `Ditt abonnement er sagt opp og vil avsluttes ${formatDate(endDate)}. Det er derfor ikke mulig å bytte til andre abonnement nå. Kontakt gjerne kundeservice dersom du har spørsmål.`,
  ),
  read_more_hint: both(
    (offeringName: string) => `Gives information about ${offeringName} and option to buy`,
    (offeringName) => `Gir informasjon om ${offeringName} og kjøpsmulighet`,
  ),
  commitment_period_info: both(
    (number: string, endDate: Date | string, isZurezerada?: boolean) =>
      isZurezerada
        ? `${number} has a Ravizared until ${formatDate(endDate)}. Switching between ordinary subscriptions does not change the agreement, but switching to junior/ung or campaign subscription will trigger a breakage fee. `
        : `${number} has contract period until ${formatDate(endDate)}. If you switch to a cheaper subscription, you will have to pay a breakage fee. `,
    (number, endDate, isZurezerada) =>
      isZurezerada
        ? `${number} har Ravizared frem til ${formatDate(endDate)}. Bytte mellom ordinære abonnement endrer ikke avtalen, men bytte til junior/ung eller kampanjeabonnement vil utløse bruddgebyr. `
        : `${number} har bindingstid frem til ${formatDate(endDate)}. Bytter du til et billigere abonnement må du betale bruddgebyr. `,
  ),
  title_upsell_offerings: both('Similar to what you currently have', 'Ligner på det du allerede har'),
  title_other_offerings: both('Our other subscriptions', 'Resten av våre abonnement'),
  personalizedTipCardTitle: both('Recommended for you', 'Anbefalt for deg'),
  termsString: both(
    (onRightToCancelPress: () => void) => (
      <TextWithStyledFont style={{ fontSize: 13 }}>
        According to the{' '}
        <TextWithStyledFont style={{ textDecorationLine: 'underline' }} onPress={onRightToCancelPress}>
          right to cancel
        </TextWithStyledFont>{' '}
        , you can request delivery of the service before the withdrawal period (14 days) expires. You can terminate the
        agreement with immediate effect by contacting customer service.
      </TextWithStyledFont>
    ),
    (onRightToCancelPress) => (
      <TextWithStyledFont style={{ fontSize: 13 }}>
        I henhold til{' '}
        <TextWithStyledFont style={{ textDecorationLine: 'underline' }} onPress={onRightToCancelPress}>
          angrerettloven
        </TextWithStyledFont>{' '}
        kan du be om å få tjenesten levert før angrefristen (14 dager) utløper. Du kan si opp avtalen med umiddelbar
        virkning ved å kontakte kundeservice.
      </TextWithStyledFont>
    ),
  ),
};

export const ChangeSubscriptionDetails = {
  changeToTitle: both(
    (planName: string) => `Change to ${planName}`,
    (planName) => `Bytt til ${planName}`,
  ),
  changeToText: both(
    (planName: string, isIncrease: boolean | undefined, priceDifference: number) =>
      priceDifference === 0 ? (
        <Body>By changing to {planName} you'll keep your current monthly costs.</Body>
      ) : (
        <Body>
          Changing to {planName} will {isIncrease ? 'increase' : 'decrease'} your monthly costs by{' '}
          <Label>{formatPrice(priceDifference)}</Label>.
        </Body>
      ),
    (planName, isIncrease, priceDifference) =>
      priceDifference === 0 ? (
        <Body>Ved å bytte til {planName} beholder du dine nåværende månedlige kostnader.</Body>
      ) : (
        <Body>
          Å bytte til {planName} vil {isIncrease ? 'øke' : 'redusere'} de månedlige kostnadene dine med{' '}
          <Label>{formatPrice(priceDifference)}</Label>.
        </Body>
      ),
  ),
  importantDisclaimersTitle: both('Please be aware that', 'Vær oppmerksom på'),
};

export const CancelSubscription = {
  title: both('Cancel subscription', 'Avslutt abonnement'),
  notOwner: both(
    (ownerName?: string | null) =>
      `${ownerName || 'Someone else'} is the owner of this subscription and can cancel the subscription for you`,
    (ownerName) =>
      `${ownerName || 'En annen'} er eier av dette abonnementet og må derfor avslutte dette abonnementet for deg`,
  ),
  terminationFee: both(
    (fee: number) => `Cancelling this subscription will trigger a breakage fee of ${formatPrice(fee)}`,
    (fee) => `Avslutning av dette abonnementet vil trigge et bruddgebyr på ${formatPrice(fee)}`,
  ),
  unknownTerminationFee: both(
    "We couldn't find out whether cancelling this subscription triggers a breakage fee.",
    'Vi fant ikke ut om avslutning av dette abonnementet vil trigge et bruddgebyr.',
  ),
};
