import { parseISO } from 'date-fns';
import type { SubscriptionListItem } from '../../App/session/queries/generated/subscriptions';
import type { LoginUser } from '../../App/session/queries/generated/user';
import type { Calendar } from '../dates';
import { both } from '../language';
import { addOnServicesOf } from './addOnServices';
import { agreementDiscount, bind, breakageFee } from './agreement';
import { demoCustomer, image, person, price, subscription } from './base';
import { planPrice } from './planPrices';
import type { DemoCustomer, Notice, Subscription, UserNotice } from './records';

const notices: Notice[] = [
  {
    id: 'topup',
    heading: both('Running low on data?', 'Lite data igjen?'),
    text: both('A top-up lasts until the end of the month.', 'En datapakke varer ut måneden.'),
    action: 'buyTopup',
  },
  {
    id: 'plus',
    heading: both('You have tavik+', 'Du har tavik+'),
    text: both('More data where most of us live.', 'Mer data der folk flest bor.'),
    action: 'showTavikPlusInfo',
    icon: image('newspaper_service'),
  },
  {
    id: 'change',
    personalizationNotificationId: '7701',
    heading: both('A plan that fits you better', 'Et abonnement som passer bedre'),
    text: both('You used more data than your plan has.', 'Du brukte mer data enn abonnementet har.'),
    action: 'changeSubscription',
    actionText: both('See the plan', 'Se abonnementet'),
    offeringId: '8102',
  },
  {
    id: 'rebind',
    heading: both('Your agreement ends soon', 'Avtalen din går snart ut'),
    text: both('Renew it and keep the discount.', 'Forny den og behold rabatten.'),
    action: 'rebindSimAgreement',
  },
  {
    id: 'USERROLE_NOTIFICATION',
    heading: both('Who uses this number?', 'Hvem bruker dette nummeret?'),
    text: both('Confirm that it is you.', 'Bekreft at det er deg.'),
    action: 'userRole',
    actionText: both('Confirm', 'Bekreft'),
    msisdn: '40001101',
    subscriptionId: 1101,
  },
  {
    id: 'activate',
    heading: both('Your streaming is waiting', 'Strømmingen din venter'),
    text: both('Activate it to start watching.', 'Aktiver den for å begynne å se.'),
    action: 'activateSubscriptionService',
    actionText: both('Activate', 'Aktiver'),
    subscriptionId: 1100,
    subscriptionServiceId: 'netflix',
  },
  {
    id: 'hello',
    heading: both('Thanks for being with us', 'Takk for at du er hos oss'),
    text: both('This notice asks nothing of you.', 'Denne meldingen krever ingenting av deg.'),
    action: 'none',
  },
];

const userNotices: UserNotice[] = [
  {
    notificationIds: ['911'],
    notificationType: 'missingConsentsNotification',
    heading: both('May we send you offers?', 'Kan vi sende deg tilbud?'),
    information: both('It takes half a minute.', 'Det tar et halvt minutt.'),
    text: both(
      'You have not told us yet what we may use your information for. You can change your mind at any time.',
      'Du har ikke fortalt oss hva vi kan bruke opplysningene dine til ennå. Du kan når som helst ombestemme deg.',
    ),
    action: 'updateConsents',
    actionText: both('Choose', 'Velg'),
  },
  {
    notificationIds: ['1100'],
    notificationType: 'changeOwnership',
    heading: both('Somebody wants to take over your number', 'Noen vil overta nummeret ditt'),
    text: both('Ola Nilsen asks to become the owner.', 'Ola Nilsen ber om å bli eier.'),
    action: 'changeOwnershipCurrentOwner',
    actionText: both('See the request', 'Se forespørselen'),
  },
  {
    notificationIds: ['1190'],
    notificationType: 'changeOwnership',
    heading: both('A number is waiting for you', 'Et nummer venter på deg'),
    text: both('Accept it to become the owner.', 'Godta det for å bli eier.'),
    action: 'changeOwnershipNewOwner',
    actionText: both('See the offer', 'Se tilbudet'),
  },
  {
    notificationIds: ['912'],
    notificationType: 'changeOwnership',
    heading: both('How was it to change owner?', 'Hvordan var det å bytte eier?'),
    text: both('Tell us what we can do better.', 'Fortell oss hva vi kan gjøre bedre.'),
    action: 'feedback',
    auxiliaryData: { tag: 'changeOwnershipNewOwner' },
  },
];

const daysOfAgreement = 25;

/** Two changes of owner: Ola wants to take over one of Kari's subscriptions, and gives her one of his. */
function transfersOf(calendar: Calendar, kari: LoginUser): DemoCustomer['transfers'] {
  const offered = subscription(calendar, kari, { id: 1190, name: 'Tavik Fri', isSubscriptionUser: false });
  const common = { status: 'initialized', isInProgress: true, newOwnerMsisdn: '41112233' };
  const costs = [
    { name: 'Tavik 10 GB', price: price(planPrice('Tavik 10 GB')), paymentFrequency: 'monthly' },
    { name: 'Ravizared', price: price(-agreementDiscount), paymentFrequency: 'monthly' },
  ];
  const commitmentPeriod = {
    commitmentType: 'zurezerada',
    expirationDate: calendar.date(daysOfAgreement),
    remainingTerminationFee: price(breakageFee(calendar.day(daysOfAgreement), parseISO(calendar.day(0)))),
  };
  return [
    {
      record: {
        ...common,
        type: 'split',
        subscriptionId: 1100,
        subscriptionName: 'Tavik 10 GB',
        subscriptionMsisdn: '40001100',
        currentOwnerName: kari.fullName,
        newOwnerName: 'Ola Nilsen',
        loggedInUserIsSubscriptionOwner: true,
        costs,
        commitmentPeriod,
        terminateBindings: true,
      },
    },
    {
      encodedId: 'q7Zx-1190',
      subscription: bind(offered, calendar.date(daysOfAgreement), ''),
      record: {
        ...common,
        type: 'merge',
        subscriptionId: 1190,
        subscriptionName: 'Tavik Fri',
        subscriptionMsisdn: '40001190',
        currentOwnerName: 'Ola Nilsen',
        newOwnerName: kari.fullName,
        loggedInUserIsSubscriptionOwner: false,
        costs: [
          { name: 'Tavik Fri', price: price(planPrice('Tavik Fri')), paymentFrequency: 'monthly' },
          ...costs.slice(1),
        ],
        commitmentPeriod,
        terminateBindings: null,
      },
    },
  ];
}

/** One subscription for each status that has a card of its own. */
export function statusesCustomer(calendar: Calendar) {
  const kari = person('Kari', 'Nilsen', { birthDate: '1979-11-23' });
  const plan = (
    nickname: string,
    record: Partial<SubscriptionListItem> & { id: number },
    rest: Partial<Subscription> = {},
  ) => subscription(calendar, kari, record, { order: record.id - 1100, nickname, ...rest });

  return demoCustomer(calendar, kari, {
    key: 'statuses',
    shows: both(
      'One subscription for each status, and all notices',
      'Ett abonnement for hver status, og alle meldinger',
    ),
    userNotices,
    transfers: transfersOf(calendar, kari),
    addOnServices: addOnServicesOf(calendar, '7001234'),
    subscriptions: [
      bind(
        plan(
          'I bruk',
          {
            id: 1100,
            services: [{ id: 'netflix', name: 'Strømmepakke', icon: image('streaming_service'), isActive: false }],
          },
          { notices },
        ),
        calendar.date(daysOfAgreement),
        '8101',
      ),
      plan('Frosset', { id: 1101, status: 'frozen', isSubscriptionUser: false, username: '' }),
      plan('Avsluttet', { id: 1102, status: 'terminated', isActive: false }),
      plan('Stoppet', { id: 1103, status: 'suspended' }),
      plan('Sperret', { id: 1104, status: 'lostStolenFrozen' }),
      plan('Underveis', { id: 1105, status: 'assigning', isActive: false }),
      plan(
        'Flyttes hit',
        { id: 1106, status: 'assigning', isActive: false, portingTimeUtc: calendar.at(3) },
        { simCardDay: calendar.day(2) },
      ),
      plan(
        'Med eSIM',
        { id: 1107, status: 'assigning', isActive: false },
        {
          esims: [
            {
              icc: '8947000000000001107',
              activationCode: 'LPA:1$esim.tavik.example$1107',
              simServiceType: 'mainSim',
              status: 'notInstalled',
            },
          ],
        },
      ),
      plan('Bare på nett', { id: 1108, isSupportedBySelfService: false }),
      plan('Endres', { id: 1109, status: 'changePending' }),
    ],
  });
}
