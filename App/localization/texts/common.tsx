import { buildValue } from '@/platform/build';
import { both, same } from '../both';

const googlePlay = `https://play.google.com/store/apps/details?id=${buildValue('GOOGLE_PACKAGE_NAME')}`;
const appStore = `https://apps.apple.com/no/app/tavik/id${buildValue('APPLE_APP_ID')}?ls=1&mt=8`;

export const Globals = {
  day: both('day', 'dag'),
  days: both('days', 'dager'),
  ex_vat: both('ex. VAT', 'eks. mva'),
  inc_vat: both('inc. VAT', 'inkl. mva'),
};

export const Commons = {
  turn_on: both('Turn on', 'Slå på'),
  turn_off: both('Turn off', 'Slå av'),
  post_price_monthly: both(' per month', '/mnd'),
  tavik_pluss: same('tavik+'),
  not_included: both('Not included', 'Ikke inkludert'),
  confirm: both('Confirm', 'Bekreft'),
  cancel: both('Cancel', 'Avbryt'),
  close: both('Close', 'Lukk'),
  processing: both('Processing', 'Behandles'),
  subscription: {
    statuses: {
      invalidStatus: both('invalid', 'feilstatus'),
      assigning: both('assigning', 'under aktivering'),
      active: both('active', 'aktivt'),
      terminating: both('terminating', 'avsluttes'),
      terminated: both('terminated', 'avsluttet'),
      changePending: both('pending change', 'endring pågår'),
      modifyPending: both('pending change', 'endring pågår'),
      terminatePending: both('pending change', 'endring pågår'),
      undoTerminatePending: both('pending change', 'endring pågår'),
      suspended: both('suspended', 'stoppet'),
      frozen: both('frozen', 'fryst'),
      lostStolenFrozen: both('blocked', 'sperret'),
      unknown: both('unknown', 'ukjent'),
    },
  },
  done: both('Done', 'Ferdig'),
  next: both('Next', 'Neste'),
  skip: both('Skip', 'Hopp over'),
  closed: both('Closed', 'Stengt'),
  back: both('Back', 'Tilbake'),
  errorTitle: both('Unexpected error', 'En feil inntraff'),
  campaign: both('Special offer!', 'Kampanje!'),
  read_more_on_press: both('Press to read more', 'Trykk for å lese mer'),
  accessibility_labels: {
    post_price_monthly: both('per month', 'per måned'),
    progressbar: both('Loading', 'Laster'),
  },
  featureToggledOffMessage: both(
    'You cannot buy this product in the app quite yet.',
    'Du kan ikke bestille dette produktet i appen helt ennå.',
  ),
  unsupported: both(
    'Sorry! This is not supported in this version of the app.',
    'Beklager! Dette støttes ikke i denne versjonen av appen.',
  ),
  selectUser: both('Select user', 'Velg bruker'),
  changeSubscription: both('Change subscription', 'Endre abonnement'),
  active: both('Active', 'Aktiv'),
  activating: both('Activating', 'Aktiveres'),
  deactivating: both('Deactivating', 'Deaktiveres'),
  acceptTerms: {
    accessibilityTermsLink: both('Terms and conditions', 'Vilkår'),
    accessibilityAngrerettLink: both('Right to cancel', 'Angrerett'),
    preTerms: both('I agree to the', 'Jeg godtar de gjeldende'),
    terms: both('terms and conditions,', 'vilkårene'),
    postTerms: both(
      'and confirm that I want delivery of the service to commence before the expiry of my right to cancel (14 days). I also confirm that I have received information about the',
      'og ønsker oppstart av levering av tjenesten før utløpet av angrefristen på 14 dager. Videre bekrefter jeg at jeg har mottatt opplysninger om',
    ),
    angrerett: both('right to cancel', 'angreretten.'),
  },
  acceptTermsSubscriptionOfferings: {
    accessibilityTermsLink: both('Terms and conditions of tavik', 'Vilkår for tavik'),
    accessibilityUnlimitedBundleLink: both('Terms and conditions for use of Netflix', 'Vilkår for bruk av Netflix'),
    accessibilityAngrerettLink: both('Right to cancel', 'Angrerett'),
    preTerms: both('I agree to the', 'Jeg godtar de gjeldende'),
    terms: both('terms and conditions of tavik', 'vilkårene til tavik '),
    preUnlimitedBundleTerms: both(', and for the', 'og for'),
    unlimitedBundleTerms: both('use of Netflix', 'bruk av Netflix'),
    postTerms: both(
      (afterBundleTerms?: boolean) =>
        `${afterBundleTerms ? '. I' : 'and'} confirm that I want delivery of the service to commence before the expiry of my right to cancel (14 days). I also confirm that I have received information about the`,
      (afterBundleTerms) =>
        `${afterBundleTerms ? '. Jeg' : 'og'} ønsker oppstart av levering av tjenesten før utløpet av angrefristen på 14 dager. Videre bekrefter jeg at jeg har mottatt opplysninger om`,
    ),
    angrerett: both('right to cancel.', 'angreretten.'),
  },
  text_copied_message: both('Copied to clipboard.', 'Kopierte til utklippstavlen.'),
  copy_text_accessibility_hint: both('Copies value to clipboard.', 'Kopierer til utklippstavlen.'),
  clearButtonAccessibilityLabel: both('Clear', 'Fjern'),
  clearButtonAccessibilityHint: both('Clears text in text input', 'Fjerner tekst fra tekstfeltet'),
  yes: both('Yes', 'Ja'),
  no: both('No', 'Nei'),
  try_again: both('Try again', 'Prøv igjen'),
};

export const Navigation = {
  back_button_label: both('Back', 'Tilbake'),
  back_button_hint: both('Navigates back to the previous screen.', 'Går tilbake til forrige skjerm.'),
  external_link_hint: both('Opens link in external browser.', 'Åpner lenke i ekstern nettleser.'),
};

export const ModalNavigation = {
  back_button_label: both('Close', 'Lukk'),
  back_button_hint: both('Closes modal.', 'Lukker skjerm.'),
};

export const BottomSheetNavigation = {
  back_button_label: both('Close', 'Lukk'),
  back_button_hint: both('Closes bottom sheet.', 'Lukker skjerm.'),
};

export const Speech = {
  literalNumbers: {
    one: both('one', 'en'),
    // The neuter form; English has no second word for one.
    oneVariant1No: both<string | undefined>(undefined, 'ett'),
    two: both('two', 'to'),
    three: both('three', 'tre'),
    four: both('four', 'fire'),
    five: both('five', 'fem'),
    six: both('six', 'seks'),
    seven: both('seven', 'sju'),
    eight: both('eight', 'åtte'),
    nine: both('nine', 'ni'),
    ten: both('ten', 'ti'),
    eleven: both('eleven', 'elleve'),
    twelve: both('twelve', 'tolv'),
  },
  conjunctions: {
    and: both('and', 'og'),
  },
  persons_and_things: {
    subject: {
      i: both('I', 'jeg'),
      you: both('you', 'du'),
      they: both('they', 'de'),
    },
    possesive_pronouns: {
      mine: same('mine'),
      yours: both('yours', 'dine'),
      theirs: both('their', 'deres'),
    },
    possesive_adjectives: {
      my: both('my', 'min'),
      your: both('your', 'din'),
      his_her: both('his or her', 'sin'),
      their: both('their', 'sine'),
    },
    determiners: {
      this_masculine: both('this', 'denne'),
      this_neuter: both('this', 'dette'),
      that: both('that', 'den'),
      these: both('these', 'disse'),
      those: both('those', 'disse'),
    },
  },
  operators: {
    plus: both('plus', 'pluss'),
    minus: same('minus'),
  },
};

export const Time = {
  expired: both('Expired', 'Utløpt'),
  expires_soon: both('Expires soon', 'Utløper snart'),
  timeLeftSuffix: both('left', 'igjen'),
};

export const OTP = {
  go_to_login: both('Go to login', 'Gå til innlogging'),
  get_access_to_everything_in_the_app: both('Get access to the full app', 'Få tilgang til alt i appen'),
  log_in_with: both('Log in with another method than SMS code', 'Logg inn med en annen metode enn SMS-kode'),
  continue: both('Continue', 'Fortsett'),
  change_transfer_time_title: both('Do you want to change the time of transfer?', 'Vil du endre overføringstidspunkt?'),
  change_transfer_time_message: both(
    'Log in or create a user with another method than SMS code',
    'Logg inn eller opprett bruker med en annen metode enn SMS-kode',
  ),
  top_ups_restriction_title: both(
    'You can’t buy data when logged in with SMS code',
    'Du kan ikke kjøpe data når du er logget inn med SMS-kode',
  ),
  top_ups_restriction_description: both(
    'Are you owner of the subscription? Log in with another method to buy data',
    'Er du eier av abonnementet? Logg inn med en annen metode for å kjøpe data',
  ),
  voice_packages_restriction_title: both(
    "You can't buy calls and texts abroad when logged in with SMS code",
    'Du kan ikke kjøpe utlandspakker når du er logget inn med SMS-kode',
  ),
  voice_packages_restriction_description: both(
    'Are you owner of the subscription? Log in with another method to buy abroad packages',
    'Er du eier av abonnementet? Logg inn med en annen metode for å kjøpe utlandspakker',
  ),
  change_subscription_restriction_title: both(
    "You can't change subscription when logged in with SMS code",
    'Du kan ikke bytte abonnement når du er logget inn med SMS-kode',
  ),
  change_subscription_restriction_description: both(
    'Are you owner of the subscription? Log in with another method to change subscription',
    'Er du eier av abonnementet? Logg inn med en annen metode for å bytte abonnement',
  ),
  subscription_settings_restriction_title: both(
    'You can’t change this setting when logged in with SMS code',
    'Du kan ikke endre denne innstillingen når du er logget inn med SMS-kode',
  ),
  subscription_settings_restriction_description: both(
    'Are you owner of the subscription? Log in with another method to change this setting',
    'Er du eier av abonnementet? Logg inn med en annen metode enn SMS-kode',
  ),
  cost_control_restriction_title: both(
    'You can’t change dizudavovovidad when logged in with SMS code',
    'Du kan ikke endre dizudavovovidad når du er logget inn med SMS-kode',
  ),
  cost_control_restriction_description: both(
    'Are you owner of the subscription? Log in with another method to change this setting',
    'Er du eier av abonnementet? Logg inn med en annen metode enn SMS-kode',
  ),
  link_restriction: both(
    'You can’t open this link when logged in with SMS code',
    'Du kan ikke åpne denne lenken når du er logget inn med SMS-kode',
  ),
  invoice_restriction_title: both('Are you the owner of the subscription?', 'Er du eier av abonnementet?'),
  invoice_restriction_description: both(
    'Then you can log in with another method than SMS code to see invoices',
    'Da kan du logge inn med en annen metode for å se fakturaer',
  ),
};

export const Errors = {
  general_error: both(
    'Oops! An error occurred while attempting to display this information.',
    'Oops, en feil skjedde ved visning av denne informasjonen.',
  ),
  bad_request_error: both(
    "Oops! Our servers couldn't process your request",
    'Oops, serveren vår klarte ikke validere forespørselen din.',
  ),
  request_error: both(
    'Oops! An error occurred while attempting to request this information.',
    'Oops, en feil skjedde da vi forespurte denne informasjonen.',
  ),
  server_error: both(
    'Oops! An error occurred in our servers or systems. We are probably working on fixing this, so please try again in a bit.',
    'Oops, noe gikk galt hos oss. Dette jobber vi nok med, prøv igjen om litt.',
  ),
  timeout_error: both(
    'Retrieving this information took too much time, so we had to abort the request. Please try again in a bit.',
    'Det tok for lang tid å hente denne informasjonen, så forespørselen ble avbrutt. Prøv igjen om litt.',
  ),
  network_error: both(
    'We were unable to contact our server. Can you please check your internet connection?',
    'Vi klarte ikke å kontakte serveren vår. Kan du sjekke om du har nett?',
  ),
  permission_error: {
    title: both('No access', 'Ingen tilgang'),
    message: both(
      'You are not authorized to perform this action.',
      'Du har ikke tilgang til å gjennomføre denne handlingen.',
    ),
  },
  conflict_error: both(
    'You already have an ongoing change. Please try again later, or contact customer service.',
    'Du har allerede en pågående endring. Vennligst prøv igjen senere eller kontakt kundeservice.',
  ),
  unanswered_change: both(
    'We got no answer, so your change may have gone through. You can safely try again if it doesn’t show.',
    'Vi fikk ikke svar, så endringen din kan ha gått gjennom. Du kan trygt prøve igjen hvis den ikke vises.',
  ),
  /** May be told at the next start, when another page is open: so it says where to check. */
  unanswered_once: both(
    'We got no answer, so your change may have gone through. Wait a few minutes, open the page where you made it, and check before you try again.',
    'Vi fikk ikke svar, så endringen din kan ha gått gjennom. Vent noen minutter, åpne siden der du gjorde den, og sjekk før du prøver igjen.',
  ),
  unanswered_message: both(
    'We got no answer, but your message may have reached us.',
    'Vi fikk ikke svar, men meldingen din kan ha nådd oss.',
  ),
  /** Told at the next start, when another page is open: so it says where to try again. */
  refused_meanwhile: both(
    'What you sent last didn’t go through. Open the page where you sent it, and try again.',
    'Det siste du sendte, gikk ikke gjennom. Åpne siden der du sendte det, og prøv igjen.',
  ),
  unknown_error: both('Something went wrong. Please try again.', 'Noe gikk galt. Vennligst prøv igjen.'),
  link: {
    errorTitle: both('An error occurred', 'En feil inntraff'),
    errorBrowser: both(
      'An error occurred while opening the browser',
      'En feil inntraff da vi prøvde å åpne nettleseren',
    ),
    errorPhone: both('Could not open the phone app', 'Kunne ikke åpne telefon-appen'),
    errorMail: both('Could not open the mail app', 'Kunne ikke åpne e-postappen'),
    errorOtherApp: both('Could not open the app', 'Kunne ikke åpne applikasjonen'),
  },
  access_token_refresh_error: both(
    'Oops! An error occurred while attempting to display this information. If this continues, try to log in again.',
    'Oops, en feil skjedde ved visning av denne informasjonen. Om dette fortsetter, prøv å logge deg inn på nytt.',
  ),
  prohibitReasons: {
    ownerHelp: both(
      'Is that you? Contact customer support, and they can help you out.',
      'Er det deg? Kontakt kundeservice så hjelper de deg.',
    ),
    contactCs: both('Please contact customer support', 'Vennligst ta kontakt med kundeservice.'),
    separator: both(' or ', ' eller '),
    goBack: both('Go back', 'Tilbake'),
  },
  invalid_date: both('Invalid date', 'Ugyldig dato'),
  unsupported: both(
    'Sorry! We do not have complete support for this product in this version of the app.',
    'Beklager! Vi har ikke fullstendig støtte for dette produktet i denne versjonen av appen.',
  ),
  empty_title: both('Nothing to see here!', 'Her var det tomt!'),
  oops: same('Oops!'),
  default_error_title: both('Sorry', 'Beklager'),
};

export const mustUpgrade = {
  title: both("It's time to update", 'På tide å oppdatere'),
  text: both(
    'We have now improved the app, and need you to update it to continue.',
    'Vi har gjort noen forbedringer i appen som gjør at du nå må oppdatere den.',
  ),
  appStore: both('Link to App Store', 'Gå til App Store'),
  googlePlay: both('Link to Google Play Store', 'Gå til Google Play Store'),
};

export const appLinks = {
  android: same(googlePlay),
  ios: same(appStore),
};

export const Tabs = {
  home: both('Home', 'Hjem'),
  invoices: both('Invoices', 'Faktura'),
  profile: both('Profile', 'Profil'),
  support: same('Support'),
  shop: both('Shop', 'Handle'),
};
