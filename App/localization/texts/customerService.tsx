import { buildValue } from '@/platform/build';
import { both, same } from '../both';
import { webPage } from '../webPage';

export const CustomerService = {
  title: same('Support'),
  version: both(
    (appVersion: string) => `App version ${appVersion}`,
    (appVersion) => `Appversjon ${appVersion}`,
  ),
  today: both('Today', 'I dag'),
  weekdays: both('Weekdays', 'Hverdager'),
  saturday: both('Saturday', 'Lørdag'),
  sunday: both('Sunday', 'Søndag'),
  closedTitle: both('Please contact us during opening hours', 'Vennligst kontakt oss når vi er åpne'),
  contactTitle: both('Contact us', 'Kontakt oss'),
  contactDescription: both(
    'Please contact customer care if you have any questions',
    'Lurer du på noe, ta gjerne kontakt med kundeservice!',
  ),
  errorDataFetchMessage: both(
    'Could not fetch opening hours, please retry or contact us using email',
    'Klarte ikke å hente åpningstider, vennligst prøv igjen eller kontakt oss via e-post',
  ),
  chat: {
    title: same('Chat'),
    buttonLabel: both('Chat with us', 'Chat med oss'),
    accessibilityHint: both('Opens chat', 'Åpner chat'),
    errorTitle: both('Unexpected error', 'En feil inntraff'),
    chat_failed: both(
      'Sorry, an error occurred while trying to open the chat. Please try again.',
      'Beklager! Det skjedde en feil da vi prøvde å åpne chatten. Vennligst prøv igjen.',
    ),
    filtered_view_title: both('Channels', 'Kanaler'),
  },
  mail: {
    title: both('Write to us', 'Skriv til oss'),
    subtitle: both('Normal response time: 3 working days', 'Normal svartid er 3 virkedager'),
    emailLabel: both('Email', 'E-post'),
    buttonLabel: both('Send email', 'Send e-post'),
    accessibilityHint: both('Opens email client', 'Åpner e-postklienten'),
  },
  phone: {
    title: both('Phone', 'Telefon'),
    buttonLabel: both('Call customer service', 'Ring kundeservice'),
    number: same(buildValue('CUSTOMER_SERVICE_PHONE')),
    errorTitle: both('Unexpected error', 'En feil inntraff'),
    errorMessage: both(
      'Unfortunately, we could not call customer care',
      'Vi klarte dessverre ikke å ringe kundeservice',
    ),
  },
  operationalMessages: {
    title: both('Service announcements', 'Driftsmeldinger'),
    subtitle: both('No reported service announcements.', 'Ingen rapporterte driftsmeldinger.'),
    error: both(
      'We could not establish a connection to the announcements server.',
      'Vi får dessverre ikke kontakt med driftsmeldings-tjenesten.',
    ),
    try_again: both('Refresh service announcements', 'Hent driftsmeldinger på nytt'),
  },
  policy: both(
    [
      { title: 'Terms & conditions for this app', url: webPage('/kundeservice/mobiltelefoni/app-vilkar/') },
      { title: 'Privacy & security', url: webPage('/kundeservice/privacy-and-data-protection-at-tavik/') },
    ],
    [
      { title: 'Vilkår for tavik-appen', url: webPage('/kundeservice/mobiltelefoni/app-vilkar/') },
      { title: 'Personvern og sikkerhet', url: webPage('/kundeservice/personvern-og-sikkerhet/') },
    ],
  ),
  urlOpenErrorMessage: both(
    'An error occurred when we tried to open your browser.',
    'En feil inntraff da vi prøvde å åpne nettleseren',
  ),
};

export const CustomerHappinessModal = {
  heading: both('Hi, do you like our app?', 'Hei, liker du tavik-appen?'),
  subHeading: both(
    "It's really important to us that you enjoy the service we provide, so we really want to ask... Do you like us?",
    'Det er superviktig for oss at du trives med tjenesten vi leverer, så vi tenkte å spørre deg om du fortsatt liker oss?',
  ),
  likeText: both('Works like a treat', 'Funker supert!'),
  dislikeText: both('Get it together!', 'Skjerpings tavik'),
  feedbackButton: both('Please give us your feedback', 'Gi oss tilbakemelding'),
  close: both('Not now!', 'Ikke nå!'),
  dislikeTitle: both('We will do our best!', 'Vi skal gjøre vårt beste!'),
  dislikeSubHeading: both(
    'If you can spare a few minutes, we would really appreciate your feedback, and your thoughts on how we can improve our app.',
    'Vi hadde satt stor pris på tilbakemelding. Om du har et par minutter, vil vi gjerne høre dine tanker om hvordan vi kan forbedre oss.',
  ),
  fullDismiss: both("Don't ask me again", 'Ikke spør meg igjen'),
};

export const CustomerEmailSelection = {
  dialog: {
    title: both('Select recipient', 'Hvor vil du sende e-post?'),
    buttonClose: both('Close', 'Lukk'),
  },
  mailSubject: both('tavik customer care', 'tavik kundeservice'),
  privateCustomerTitle: both('Consumer customers', 'Privatkunde'),
  corporateCustomerTitle: both('Business customers', 'Bedriftskunde'),
  mbbCustomerTitle: both('Mobile Broadband', 'Radaro Zizidove'),
  errorTitle: both('Unexpected error', 'En feil inntraff'),
  errorMessage: both('Unfortunately we could not open the mail app', 'Vi kunne dessverre ikke åpne e-postappen'),
};

export const CustomerAppInformation = {
  appInstallId: {
    title: both('Installation-ID', 'Installasjons-ID'),
  },
  copyButtonAccessibilityHint: both('Copies ID to clipboard.', 'Kopierer ID til utklippstavlen.'),
};

export const Feed = {
  error_internet_problem_title: both("Still can't connect?", 'Internettproblemer?'),
  error_internet_problem_text: both(
    "If you continue to have issues with connecting to the internet or with MMS, you probably want to check whether your phone's data and MMS settings are correct.",
    'Har du problemer med internett eller MMS kan du forsøke å sette opp data- og MMS-innstillingene på telefonen din på nytt. ',
  ),
  error_internet_problem_button: both('Data and MMS settings', 'Data- og MMS-innstillinger'),
  greeting_morning: both('Good morning', 'God morgen'),
  greeting_afternoon: both(
    (firstName: string) => `Hello ${firstName}`,
    (firstName) => `Hei ${firstName || 'på deg'}`,
  ),
  greeting_evening: both('Good evening', 'God kveld'),
  greeting_night: both('Good night', 'God natt'),
  subtitle_initial_order: both('Welcome to us at tavik', 'Velkommen til oss i tavik'),
  subtitle_postfix: both('left in this billing cycle', 'igjen av perioden'),
  error_card_bottom_button_label: both('Click here to retry', 'Trykk her for å prøve igjen'),
  error_card_title: both('Oops!', 'Oisann!'),
  error_card_message: both(
    'We were unable to contact our server. Can you please check your internet connection?',
    'Vi klarte ikke å laste inn alle dine abonnement. Har du tilgang på datatrafikk?',
  ),
  percent_remains: both(' data left', ' data igjen'),
  percent_remains_onnet: both(' tavik+ data left', ' tavik+ data igjen'),
  gb_remains: both('remaining', 'gjenstår'),
  gb_total: both('total', 'totalt'),
  gb_total_onnet: both('tavik+ total', 'tavik+ totalt'),
  gb_total_prefix: both('of', 'av'),
  eu_suffix: both('in EU', 'i EU'),
  norway_suffix: both('in Norway', 'i Norge'),
};

export const GiveFeedbackCard = {
  title: both('Your feedback on this app', 'App-tilbakemelding'),
  subtitle: both(
    'We would love to hear your thoughts on how we can improve this app.',
    'Vi vil gjerne høre dine tanker om hvordan vi kan forbedre appen.',
  ),
  buttonLabel: both('Give feedback', 'Gi tilbakemelding'),
  accessibilityHint: both('Opens feedback form', 'Åpner tilbakemeldingsskjema'),
};

export const GiveFeedbackScreen = {
  navbarTitle: both('Feedback', 'Tilbakemelding'),
  appRatingTitle: both('How would you rate the tavik app?', 'Hvordan vil du vurdere tavik-appen?'),
  feedbackTextTitle: both('Can you tell us more?', 'Kan du fortelle oss mer?'),
  feedbackExplanation: both(
    'Can you share what you like about the tavik app, or do you have any suggestions?',
    'Hva synes du om tavik-appen? Hva kan vi forbedre?',
  ),
  contactWantedTitle: both('Can we contact you if necessary?', 'Kan vi kontakte deg om tilbakemeldingen?'),
  contactWantedText: both(
    'The information we collect will only be used to improve the tavik app and Red Edav.',
    'Informasjonen vi innhenter vil kun bli brukt til å forbedre tavik-appen og Red Edav.',
  ),
  contactWantedExpandButton: both('Our terms', 'Våre vilkår'),
  contactWantedTerms: both(
    'By agreeing to be contacted, you also agree that we store which user is logged in, details about your device and the app, and your feedback. We use this information only to make Red Edav and the app better for you and others.',
    'Når du sier ja til å bli kontaktet, godtar du også at vi lagrer hvilken bruker som er logget inn, opplysninger om enheten din og appen, og tilbakemeldingen din. Vi bruker dette kun til å forbedre Red Edav og tavik-appen.',
  ),
  successfulFeedbackText: both('Thank you for your feedback!', 'Takk for din tilbakemelding!'),
  contactWantedSwitchText: both('Yes, I can be contacted.', 'Ja, jeg kan bli kontaktet.'),
  confirmButtonIsLoadingText: both('Please wait', 'Vennligst vent'),
  confirmButtonText: both('Submit', 'Send inn'),
  closeButtonText: both('Close', 'Lukk'),
  numStarsAccessibilityLabel: both(
    (stars: number, maxStars: number) => `${stars} out of ${maxStars} stars`,
    (stars, maxStars) => `${stars} av ${maxStars} stjerner`,
  ),
};

export const NoSubscriptionCard = {
  title: both('Do you have a subscription?', 'Har du et abonnement?'),
  infoText: both(
    'If you are a user of a subscription owned by someone else, you can add it here.',
    'Hvis du er bruker av et abonnement som eies av noen andre, kan du legge det til her.',
  ),
  addSubscriptionText: both('Continue', 'Fortsett'),
};

// No screen uses the ones below.

export const FeedLocked = {
  must_log_in_message: both(
    'You need to be logged in to see your subscriptions.',
    'Du må være logget inn for å se dine abonnement.',
  ),
};
