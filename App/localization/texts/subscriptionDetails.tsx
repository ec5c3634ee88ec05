import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from 'react-native';
import { formatPrice } from '@/foundation/formatting';
import { TextWithStyledFont } from '@/ui/base/text';
import { both, same } from '../both';
import { counted } from '../counted';
import { webPage } from '../webPage';

const latePaymentPage = webPage('/kundeservice/faktura/betalt-fakturaen-din-for-sent/');

export const SubscriptionDetails = {
  message_unsupported_subscription: both(
    'You cannot service this subscription yourself. Contact customer service if you need to make any changes.',
    'Dette abonnementet kan du ikke endre på selv. Kontakt kundeservice for å gjøre endringer.',
  ),
  usage: {
    title: both('Usage', 'Bruk'),
    showUsageAccessibilityLabel: both('Show usage', 'Vis databruk'),
    subscription_card_data_empty_message: both(
      (withDataFreedom?: boolean) =>
        `You can continue using data without additional costs, but the connection speed is significantly reduced${withDataFreedom ? ' (in off-net areas)' : ''}.`,
      (withDataFreedom) =>
        `Du kan fortsette å bruke mobildata uten at det koster noe ekstra, men hastigheten er kraftig redusert${withDataFreedom ? ' (Utenfor Zavudu eget dekningsområde)' : ''}.`,
    ),
    no_data_title: both('No remaining data', 'Tom for data'),
    data_lookup_failed_title: both('Could not retrieve data usage', 'Klarte ikke hente dataforbruk'),
    data_lookup_failed_message: both(
      'An error occurred, and we were unable to retrieve data usage for this subscription. Please try again later.',
      'En feil oppstod, og vi klarte ikke å hente dataforbruket til dette abonnementet. Vennligst prøv igjen senere.',
    ),
    mbb_weekly_hibernation_title: both('Your subscription is inactive', 'Abonnementet er i dvale'),
    mbb_weekly_hibernation_description: both(
      'Reactivate your subscription by starting to use data. The billing cycle is 7 days from the day usage starts.',
      'Aktiver abonnementet ved å begynne å bruke data. Faktureringsperioden varer i syv dager fra dagen bruken starter.',
    ),
    mbb_time_left: both(
      (count: number, hours?: boolean) =>
        `${hours ? counted(count, 'hour', 'hours') : counted(count, 'day', 'days')} left in the active week`,
      (count, hours) =>
        `${hours ? counted(count, 'time', 'timer') : counted(count, 'dag', 'dager')} igjen av aktiv uke`,
    ),
  },
  costs: {
    title: both('Spending', 'Kostnader'),
    estimated: both('Estimated spend so far in', 'Estimert hittil i'),
    lookup_failed: both(
      "We couldn't retrieve this month's spending. Please try again later.",
      'Vi klarte ikke å hente månedens kostnader. Vennligst prøv igjen senere.',
    ),
    see_detailed_view: both('See detailed spending', 'Se detaljert forbruk'),
    discount_end_date: both(
      (product: string, endDate: string) => `${product}, ends ${endDate}.`,
      (product, endDate) => `${product}, avsluttes ${endDate}.`,
    ),
  },
  info: {
    title: both('Subscription', 'Abonnement'),
    name: both('Subscription settings', 'Abonnements-\u200binnstillinger'),
    owner: both('Owner', 'Eier'),
    user: both('User', 'Bruker'),
    business: both('Business', 'Bedrift'),
    duvureduveve: same('Duvureduveve'),
    activate_duvureduveve: both(
      'Do you want to activate Duvureduveve? Please contact your administrator.',
      'Ønsker du å aktivere Duvureduveve? Ta kontakt med din administrator.',
    ),
    additional_services: both('Additional services', 'Tilleggstjenester'),
    commitment_period: both('Contract period', 'Bindingstid'),
    commitment_period_fallback: both('None', 'Ingen'),
    sim_binding_period: same('Ravizared'),
    change_subscription: both('Change subscription', 'Bytt abonnement'),
    add_on_services: same('Ravizared'),
    settings: both('Settings', 'Innstillinger'),
    unfreeze_subscription: both('Reopen subscription', 'Gjenåpne abonnement'),
    sim_settings: both('SIM, PIN and PUK', 'SIM, PIN og PUK'),
    barring_settings: both('Barring services', 'Sperretjenester'),
    mobile_services: both('Mobile services', 'Anropsinnstillinger'),
    phonebook_settings: both('Display in directory services', 'Visning i nummeropplysning'),
    personalize: both('Nickname and emoji', 'Kallenavn og emoji'),
    change_subscription_user: both('Change user', 'Endre bruker'),
    change_subscription_user_address: both('Change address', 'Endre adresse'),
    cancel_subscription: both('Cancel subscription', 'Avslutt abonnement'),
    request_ownership: both('Take over subscription', 'Overta abonnement'),
    change_ownership: both('Change owner', 'Endre eier'),
    change_owner: both('Change owner of subscription', 'Endre eier'),
    date_activated: both('Date activated', 'Dato aktivert'),
    device_description: both('Router type', 'Ruter-type'),
    device_IMEI: same('IMEI'),
    closed_network: both('Closed network', 'Lukket nett'),
    ip_address: both('IP address', 'IP-adresse'),
    dynamic: both('Dynamic', 'Dynamisk'),
    static_ip_address: both('Static IP address', 'Statisk IP-adresse'),
    yes: both('Yes', 'Ja'),
  },
  porting: {
    change_porting_time: both('Change time', 'Endre overføringstidspunkt'),
  },
  networkProviderSelector: {
    active_user_title: both('Active user', 'Aktiv bruker'),
    active_user_explanation: both(
      'Active user is the account used when displaying tavik+ network status',
      'Aktiv bruker er kontoen som brukes til å vise tavik+-nettverksstatusen',
    ),
  },
  inactive: {
    terminated_title: both('Terminated', 'Terminert'),
    terminated_message: both('The subscription has been terminated.', 'Ditt abonnement har blitt avsluttet.'),
    suspended_title: both('Your subscription is suspended', 'Abonnementet ditt er sperret'),
    suspended_message: both(
      (paymentLink: ReactNode, Link: ComponentType<{ url: string; label: string }>) => (
        <Text>
          If you have an unpaid invoice, you can pay it at {paymentLink}
          {'.\n\n'}Please note that reopening may take 2-3 days. Do you have questions?{' '}
          <Link url={latePaymentPage} label="Read more here." />
        </Text>
      ),
      (paymentLink, Link) => (
        <Text>
          Har du en ubetalt faktura, kan du betale den hos {paymentLink}
          {'.\n\n'}Vær oppmerksom på at gjenåpningen kan ta 2-3 dager. Lurer du på noe?{' '}
          <Link url={latePaymentPage} label="Les mer her." />
        </Text>
      ),
    ),
    lostStolenFrozen_title: both('Blocked', 'Sperret'),
    lostStolenFrozen_message: both(
      'The subscription has been blocked.\n\nContact customer support for more information, or to reactivate the subscription.',
      'Ditt abonnement er sperret.\n\nKontakt kundeservice for mer informasjon eller for å gjenåpne abonnementet.',
    ),
    frozen_message_detail: both(
      (byOperator?: boolean) =>
        byOperator
          ? 'The subscription is temporarily frozen. Please contact customer service for information on reopening the subscription.'
          : 'The subscription is temporarily frozen. Parts of the functionality will be unavailable until you reopen the subscription.',
      (byOperator) =>
        byOperator
          ? 'Dette abonnementet er fryst. Kontakt kundeservice for mer informasjon om gjenåpning.'
          : 'Dette abonnementet er fryst. En del funksjonalitet vil være utilgjengelig inntil du gjenåpner abonnementet.',
    ),
    frozen_until_owner_reopens: both(
      'The subscription is temporarily frozen. Parts of the functionality will be unavailable until the owner reopens the subscription.',
      'Dette abonnementet er fryst. En del funksjonalitet vil være utilgjengelig inntil eieren gjenåpner abonnementet.',
    ),
    in_unfreeze_order: both('This subscription is being reopened.', 'Dette abonnementet er i ferd med å gjenåpnes.'),
  },
  simUpsale: {
    price: both(
      (name: string, monthlyAmount: number, hasFee: boolean, fee: number) =>
        `${name} costs ${formatPrice(monthlyAmount)} per month ${hasFee ? `and has an initial fee of ${formatPrice(fee)}` : ''}`,
      (name, monthlyAmount, hasFee, fee) =>
        `${name} koster ${formatPrice(monthlyAmount)} i måneden ${hasFee ? `og har en etableringsavgift på ${formatPrice(fee)}` : ''}`,
    ),
    orderOrActivate: both(
      (name: string) => `Order or activate ${name}`,
      (name) => `Bestill eller aktiver ${name}`,
    ),
  },
  eSimFeedbackTitle: both('How was the eSIM activation process?', 'Hvordan var det å aktivere eSIM?'),
};

export const UnfreezeScreen = {
  reopen: both('Reopen', 'Gjenåpne'),
  areYouSure: both(
    (number: string, style: StyleProp<TextStyle>) => (
      <TextWithStyledFont>
        This subscription is locked. Are you sure you want to unlock
        <TextWithStyledFont style={style}> {number}?</TextWithStyledFont>
      </TextWithStyledFont>
    ),
    (number, style) => (
      <TextWithStyledFont>
        Dette abonnementet er fryst, er du sikker på at du vil gjenåpne
        <TextWithStyledFont style={style}> {number}?</TextWithStyledFont>
      </TextWithStyledFont>
    ),
  ),
  ownersOnly: both(
    (ownerName?: string) =>
      `Only subscription owners can reopen the subscription.${ownerName ? ` This must therefore be done by ${ownerName}.` : ''}`,
    (ownerName) => `Kun eier kan gjenåpne abonnement.${ownerName ? ` Dette må gjøres av ${ownerName}.` : ''}`,
  ),
  isOpen: both('This subscription is open.', 'Dette abonnementet er åpent.'),
};

export const UnfreezeScreenConfirm = {
  confirmTitle: both('Confirm you want to reopen the subscription', 'Bekreft at du ønsker å gjenåpne ditt abonnement'),
  successTitle: both('Subscription is reopening', 'Abonnementet gjenåpnes'),
  successInfo: both(
    'Note that it may take some time before the changes take effect.',
    'Merk at det vil ta litt tid før dette trer i kraft.',
  ),
};

export const TopUps = {
  title: both('Top-ups in Norway and the EU', 'Ekstra data i Norge og EU'),
  title_mbb: both('Data top-ups', 'Datapakker'),
  subTitle: both(
    (volume: string, style: StyleProp<TextStyle>) => (
      <TextWithStyledFont>
        There is <TextWithStyledFont style={style}>{volume} data</TextWithStyledFont> available on this subscription.
      </TextWithStyledFont>
    ),
    (volume, style) => (
      <TextWithStyledFont>
        Det er <TextWithStyledFont style={style}>{volume} data</TextWithStyledFont> tilgjengelig på dette abonnementet
      </TextWithStyledFont>
    ),
  ),
  subTitleUnlimited: both(
    'Buying a top-up will grant you full speed',
    'Ved kjøp av datapakke vil hastigheten øke til full fart',
  ),
  not_owner_message: both(
    'Only the owner of your subscription may order top-ups',
    'Bare eieren av abonnementet kan kjøpe data',
  ),
  not_administrator_message: both(
    'Only the administrator for your company can order top-ups.',
    'Kun administrator for din bedrift kan kjøpe ekstra data.',
  ),
  buy_button_label: both('Select', 'Velg'),
  not_enough_credit_message: both(
    'You do not have enough credit to buy some products. Contact customer service for more information.',
    'Du har ikke nok kreditt til å kjøpe enkelte produkter. Kontakt kundeservice for mer informasjon.',
  ),
  unknown_topup_canbuy_state: both(
    'You cannot buy some products. Contact customer service for more information.',
    'Det er dessverre ikke mulig å kjøpe enkelte produkter. Kontakt kundeservice for mer informasjon.',
  ),
  subscription_is_priority_message: both(
    'It is not possible to place an order when you have Sovari. Contact customer service for more information.',
    'Det er ikke mulig å bestille her når du har Sovari. Vennligst kontakt kundeservice.',
  ),
  invalid_subscription_state_message: both(
    'The subscription is not active. Contact customer service for more information.',
    'Dette abonnementet er ikke aktivt. Vennligst kontakt kundeservice.',
  ),
  none_available: both('There are no top-ups available.', 'Det er ingen datapakker tilgjengelig.'),
  businessUpfrontPaymentDisclaimer: both(
    '25% VAT is added to the price when you pay with Vipps.',
    'Når du betaler selv legges 25% mva til prisen.',
  ),
};
