import { formatDate } from '@/foundation/dates';
import { DateFormatType, FontWeight } from '@/foundation/vocabulary';
import { Body2 } from '@/ui/base/text';
import { both, same } from '../both';
import { productNames } from '../productNames';
import { webPage } from '../webPage';

export const TavikPluss = {
  buttonAccessibilityLabel: both('Status for tavik+', 'Status for tavik pluss'),
  buttonStatusOnNetAccessibilityValue: both('You are on tavik+', 'Du er på tavik pluss'),
  buttonStatusOffNetAccessibilityValue: both('You are outside tavik+', 'Du er utenfor tavik pluss'),
  buttonAccessibilityHint: both('Shows information about tavik+.', 'Viser informasjon om tavik pluss.'),
  tickedItems: both(
    (dataAmountText: string) => [
      { title: `${dataAmountText} within our own tavik+ network`, url: webPage('/dekning/') },
      'Lusko, SMS and MMS to all Norwegian phone numbers',
      'Available in both Norway and abroad',
      'Data Rollover',
      'Can activate Ovrin',
      'Can receive Zuzozevo Davovu gifting',
      `Can buy data topups, ${productNames.voiceRoamingPackage.en} and Zizu ziz ID`,
    ],
    (dataAmountText) => [
      { title: `${dataAmountText} data i vårt eget nett: tavik+`, url: webPage('/dekning/') },
      'Fri bruk av SMS og MMS i Norge',
      'Fungerer i både Norge og utlandet',
      'Data Rollover',
      'Kan aktivere Ovrin',
      'Kan motta Zuzozevo Davovu',
      `Kan kjøpe ekstra data, ${productNames.voiceRoamingPackage.no} og Zizu ziz ID`,
    ],
  ),
  lockedItems: both(['Does not include Zuzozevo Davovu'], ['Inkluderer ikke Zuzozevo Davovu']),
};

export const PendingLogisticOrders = {
  navBarTitle: both('My orders', 'Mine bestillinger'),
  dateLabel: both('Order date', 'Bestillingsdato'),
  orderLabel: both('Order number', 'Ordrenummer'),
  infoBoxTitle: both(
    'If there is anything missing, please contact customer service',
    'Hei, mangler det noe her, ta kontakt med kundeservice',
  ),
  portingLabel: both('Activation date', 'Overføringstidspunkt'),
  changePortingButtonLabel: both('Change activation date', 'Endre overføringstidspunkt'),
  orderStatus: {
    processing: both('Processing order', 'Ordre behandles'),
    sent: both('Order sent', 'Ordre sendt'),
    complete: both('Delivered', 'Levert'),
    cancelled: both('Order cancelled', 'Ordre kansellert'),
    unknown: both('Unknown', 'Ukjent'),
  },
  expandLabel: both('Show completed orders', 'Vis ferdigbehandlede bestillinger'),
  phoneLabel: both('Phone number', 'Telefonnummer'),
  trackOrderLabel: both('Track your shipment', 'Spor pakken her'),
};

export const SimBinding = {
  title: same('Ravizared'),
  active: both('Active', 'Aktiv'),
  commitment_period: both(
    (endDateText: string) => (
      <Body2>
        Ends <Body2 style={{ fontWeight: FontWeight.Bold }}>{endDateText}</Body2>
      </Body2>
    ),
    (endDateText) => (
      <Body2>
        Avsluttes <Body2 style={{ fontWeight: FontWeight.Bold }}>{endDateText}</Body2>
      </Body2>
    ),
  ),
  noSimBindingFound: both(
    'Sorry! We could not find any Ravizared agreement for this subscription',
    'Beklager! Vi fant ingen Ravizared for dette abonnementet',
  ),
  planChangePending: both("We're processing your change of subscription.", 'Vi behandler abonnementsbyttet ditt.'),
  oldToNewPortfolio: {
    title: both('Change subscription and renew Ravizared', 'Bytt abonnement og forny Ravizared'),
    subtitle: both(
      (endDateIso: string) =>
        `Change subscription before ${formatDate(endDateIso, DateFormatType.Day)} to renew your Ravizared`,
      (endDateIso) => `Bytt abonnement innen ${formatDate(endDateIso, DateFormatType.Day)} for å fornye ravizaredn`,
    ),
    info: both(
      "We've got new subscriptions! To renew your Ravizared, you must choose one of the new subscriptions.",
      'Vi har fått nye abonnementer! For å fornye din ravizared må du velge et av de nye abonnementene.',
    ),
    discountInfo: both(
      (discountText: string) => `You'll still get a ${discountText} discount every month!`,
      (discountText) => `Du får fremdeles ${discountText} i rabatt hver måned!`,
    ),
    chooseNewSubscription: both('Choose new subscription', 'Velg nytt abonnement'),
    pendingChange: {
      title: both('Please wait a while', 'Vennligst vent litt'),
      info: both(
        "We're processing your change of subscription with renewal of Ravizared.",
        'Vi behandler ditt abonnementsbytte med fornyelse av Ravizared.',
      ),
    },
  },
  rebind: {
    title: both('Renew Ravizared', 'Forny Ravizared'),
    confirm_title: both('Confirm that you want to renew Ravizared', 'Bekreft at du ønsker å fornye Ravizared'),
    information: both(
      "You can renew your Ravizared. When renewing, you will be able to keep the discounted price for another 12 months from today's date",
      'Du kan fornye Ravizaredn din. Ved fornying vil du kunne beholde rabattert pris i 12 nye måneder fra dagens dato',
    ),
    buttonLabel: both('Renew Ravizared', 'Forny Ravizared'),
    pendingChange: {
      title: both('Please wait a while', 'Vennligst vent litt'),
      info: both("We're processing your renewal of Ravizared.", 'Vi behandler din fornyelse av Ravizared.'),
    },
  },
  order: {
    cancel_button: both('Cancel', 'Avbryt'),
    loading_button: both('Hold on...', 'Vent litt...'),
    close_button: both('Done', 'Ferdig'),
    success_title: both('Congratulations on renewing your Ravizared', 'Gratulerer med fornyelse av Ravizared'),
    name_postfix: both('with Ravizared', 'med Ravizared'),
    success_info: both(
      'It could take some time before the changes become visible in the app.',
      'Det kan ta litt tid før endringen blir synlig i appen.',
    ),
  },
};

export const CompanyAdmin = {
  toggle: {
    private_mode: both('My plans', 'Meg selv'),
    admin_mode: both('Manage business', 'Admin'),
  },
  companies: {
    title: both('Choose which company you want to manage', 'Velg hvilken bedrift du vil administrere'),
    back_button: both('Choose company', 'Velg bedrift'),
  },
  voiceLinks: {
    title: both(
      (companyName: string) => `Manage subscriptions for ${companyName}`,
      (companyName) => `Administrer abonnement for ${companyName}`,
    ),
    description: both('You will be forwarded to Vessa.', 'Du vil bli sendt over til Vessa.'),
    back_button: both('Choose company', 'Velg bedrift'),
    new_subscription: {
      link_button: both('Manage plans', 'Administrer abonnement'),
    },
    invoices: {
      link_button: both('Check invoices', 'Se fakturaoversikt'),
    },
    usage: {
      link_button: both('See consumption, PIN and PUK', 'Se ansattes forbruk, PIN og PUK'),
    },
    order_sim: {
      link_button: both('Order and activate SIM', 'Bestill og aktiver SIM'),
    },
    change_porting: {
      link_button: both('Change porting time', 'Endre porteringstid'),
    },
  },
  mbbLinks: {
    title: both('Manage Mobile Broadband subscriptions', 'Administrer bedriftens Radaro Zizidove-abonnement'),
    subscriptions: {
      link_button: both('Manage Mobile Broadband', 'Administrer Radaro Zizidove'),
    },
  },
};

export const OrdersAndActivations = {
  activating: both('Activating...', 'Aktiverer...'),
  deactivating: both('Deactivating...', 'Deaktiverer...'),
  this_subscription: both('subscription', 'abonnementet'),
  prohibitReasons: {
    assigning: both(
      (thingName: string) => `${thingName} is being activated, and cannot currently be changed`,
      (thingName) => `${thingName} er under aktivering, og kan derfor ikke endres`,
    ),
    terminating: both(
      (thingName: string) => `${thingName} is being deactivated, and cannot currently be changed`,
      (thingName) => `${thingName} er under deaktivering, og kan derfor ikke endres`,
    ),
    mobilePriority: both(
      'You cannot change this, because you have Sovari.',
      'Det er ikke mulig å gjøre endringer her når du har Sovari.',
    ),
    invalidSubscriptionStatus: both(
      (statusText: string) => `This subscription has the status ${statusText} and you cannot make any changes here.`,
      (statusText) => `Dette abonnementet har status som ${statusText} og du kan derfor ikke gjøre endringer her.`,
    ),
    insufficientCredits: both(
      (thingName: string) => `Your credits are too low to change ${thingName}.`,
      (thingName) => `Du har for lav kreditt til å kunne endre ${thingName}.`,
    ),
    onlyUser: both(
      (thingName: string, userName: string) =>
        `Only the user of this subscription (${userName}) can change ${thingName}.`,
      (thingName, userName) =>
        `Det er kun bruker av abonnementet (${userName}) som kan gjøre endringer på ${thingName}.`,
    ),
    onlyOwner: both(
      (thingName: string, ownerName: string) =>
        `Only the owner of this subscription (${ownerName}) can change ${thingName}.`,
      (thingName, ownerName) =>
        `Det er kun eier av abonnementet (${ownerName}) som kan gjøre endringer på ${thingName}.`,
    ),
    noAdmin: both(
      (thingName: string) => `The ordering of ${thingName} has to be made by an administrator of your company.`,
      (thingName) => `Kun administrator for din bedrift kan gjøre endringer på ${thingName}.`,
    ),
    subscriptionRequirement: both(
      (thingName: string, subscriptionName: string) =>
        `${thingName} cannot be added, removed or changed when you have ${subscriptionName}`,
      (thingName, subscriptionName) =>
        `${thingName} kan ikke legges til, fjernes eller endres når du har ${subscriptionName}.`,
    ),
    general: both("It's not possible to make changes here.", 'Det er ikke mulig å gjøre endringer her.'),
  },
  successMessages: {
    update: both(
      (serviceName: string) => `The ${serviceName} change was registered`,
      (serviceName) => `Endring av ${serviceName} er registrert`,
    ),
    order: both(
      (serviceName: string) => `Ordering of ${serviceName} is registered`,
      (serviceName) => `Bestilling av ${serviceName} er registrert`,
    ),
    cancel: both(
      (serviceName: string) => `Cancelling of ${serviceName} is registered`,
      (serviceName) => `Avbestilling av ${serviceName} er registrert`,
    ),
    delayedActiviation: both(
      'It might take some time before the change is active.',
      'Det kan ta litt tid før endringen trer i kraft',
    ),
  },
};

// No screen uses the ones below.

export const OnboardingLogin = {
  title: both('Excellent, you are now ', 'Veldig bra, du er nå '),
  titleSuffix: both('registered', 'registrert'),
  callToAction: both('Log in to begin using the app', 'Logg inn for å begynne å bruke appen.'),
  buttonLogin: both('Log in', 'Logg inn'),
  buttonAbort: both('Cancel', 'Avbryt'),
};
