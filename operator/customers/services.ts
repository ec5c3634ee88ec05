import type { Permission } from '../../App/session/queries/generated/shared';
import type {
  Billshock,
  SelfServiceApiBlModelsPhoneBookVisibility as PhoneBookVisibility,
  ServiceCategories,
  ServiceViewModel,
} from '../../App/session/queries/generated/subscriptions';
import { both, type Text } from '../language';
import { price } from './base';
import type { Subscription } from './records';

export const voicemailNumber = '40001100';

/** A service in both languages, with its place among the others. */
export type Service = Omit<ServiceViewModel, 'name' | 'description' | 'id'> & {
  id: string;
  name: Text;
  description?: Text;
  category: Exclude<keyof ServiceCategories, 'clbsInfo'>;
  /** The group of which only one can be on. */
  group?: string;
};

export interface ServiceSettings {
  services: Service[];
  billshock: Billshock | null;
  phoneBook: PhoneBookVisibility;
  paysAsYouGo: boolean;
  /** An order of paying as you go is under way. */
  isPayAsYouGoOrdered?: boolean;
}

const groupNames: Record<string, Text> = {
  CALLERID: both('Show my number', 'Vis nummeret mitt'),
  CALLSABROAD: both('Barring of calls abroad', 'Sperring av samtaler til utlandet'),
};

const permitted = (verdict: Permission) => ({
  canOrderOrCancel: verdict,
  canChange: verdict,
  canBeToggled: verdict,
});

function service(
  category: Service['category'],
  substitutionCode: string,
  name: Text,
  more: Partial<Service> = {},
): Service {
  const id = `S${substitutionCode.replaceAll('-', '')}`;
  return { id, category, substitutionCode, name, status: 'inactive', ...permitted('allowed'), ...more };
}

const mobileServices = () => [
  service('mobileServices', 'VMS', both('Voicemail', 'Dorererov'), {
    status: 'active',
    attributes: { voicemailPin: '2580' },
  }),
  service('mobileServices', 'CFNRY', both('Forward when I do not answer', 'Sett over når jeg ikke svarer'), {
    status: 'active',
    description: both(
      'Calls that you do not answer go on to **another number**.',
      'Anrop som du ikke svarer på, går videre til **et annet nummer**.',
    ),
    attributes: { phone: voicemailNumber, seconds: '25' },
  }),
  service('mobileServices', 'CFB', both('Forward when I am busy', 'Sett over når det er opptatt'), {
    attributes: { phone: null },
  }),
  service('mobileServices', 'CW', both('Call waiting', 'Samtale venter'), { status: 'active' }),
  service('mobileServices', 'CLIP', both('My number is shown', 'Nummeret mitt vises'), {
    group: 'CALLERID',
    status: 'active',
  }),
  service('mobileServices', 'CLIR', both('My number is hidden', 'Nummeret mitt er skjult'), {
    group: 'CALLERID',
    description: both('Emergency services always see your number.', 'Nødetatene ser alltid nummeret ditt.'),
  }),
];

const barringServices = () => [
  service('barringServices', 'BA-DATA-ROAM-NOT-EU', both('Block data outside the EU', 'Sperr data utenfor EU'), {
    isInCostLimitingBarringServices: true,
    description: both('Blocks mobile data outside the EU and the EEA.', 'Sperrer mobildata utenfor EU og EØS.'),
  }),
  service('barringServices', 'BA-SPECIAL', both('Block calls to special numbers', 'Sperr samtaler til spesialnumre'), {
    isInCostLimitingBarringServices: true,
  }),
  service('barringServices', 'CPA-LIMIT', both('Limit on content services', 'Grense for innholdstjenester'), {
    status: 'active',
    description: both('What content services may cost in a month.', 'Det innholdstjenester kan koste på en måned.'),
    attributes: { cpaLimit: '500' },
  }),
  service('barringServices', 'BA-INT', both('All calls abroad', 'Alle samtaler til utlandet'), {
    group: 'CALLSABROAD',
  }),
  service('barringServices', 'BA-INT-NOT-EU', both('Calls outside the EU', 'Samtaler utenfor EU'), {
    group: 'CALLSABROAD',
  }),
];

const businessServices = () => [
  service('duvureduveveServices', 'DUV-ABSENCE', both('Absence messages', 'Fraværsmeldinger'), { status: 'active' }),
  service('additionalServices', 'DODOVOZU', both('SMS copy', 'SMS-kopi'), {
    status: 'active',
    description: both('Copies of your text messages.', 'Kopier av tekstmeldingene dine.'),
    monthlyFee: price(49),
    attributes: {
      forwardOutgoingSmsToEmail: 'arkiv@fjordbygg.example',
      forwardIncomingSmsToEmail: '',
      forwardIncomingSmsToMsisdn: '40001302',
    },
  }),
  service('additionalServices', 'MAIL', both('Messages as e-mail', 'Meldinger som e-post'), {
    monthlyFee: price(29),
    initialFee: price(100),
    attributes: { email: '' },
  }),
];

const routerServices = () => [
  service('mobileServices', 'FIXED-IP', both('Fixed IP address', 'Fast IP-adresse'), {
    status: 'active',
    monthlyFee: price(49),
    attributes: { ipAddress: '192.0.2.44' },
  }),
  ...barringServices().slice(0, 1),
];

/** A child's plan comes with most barrings, which stay on. */
const isSetByPlan = ({ record }: Subscription, { category, substitutionCode }: Service) =>
  record.subscriptionType === 'nubo' && category === 'barringServices' && substitutionCode !== 'BA-INT-NOT-EU';

function servicesOf({ record }: Subscription): Service[] {
  if (record.productType === 'mbb') return routerServices();
  return [...mobileServices(), ...barringServices(), ...(record.isBusinessSubscription ? businessServices() : [])];
}

/** Whether the one who is signed in may order for this subscription. */
export const verdictOf = ({ record }: Subscription): Permission => {
  if (record.isPrioritySubscription) return 'cannotChangePrioritySubscription';
  const isOwnChoice = record.isSubscriptionOwner || (record.isBusinessSubscription && record.isSubscriptionUser);
  if (!isOwnChoice) return 'missingRole';
  return ['active', 'modifyPending', 'changePending'].includes(record.status) ? 'allowed' : 'invalidSubscriptionStatus';
};

/** What can be set on a subscription, as it stands now. */
export function settingsOf(subscription: Subscription): ServiceSettings {
  const canChange = verdictOf(subscription);
  subscription.settings ??= {
    services: servicesOf(subscription),
    billshock:
      subscription.record.productType === 'voice'
        ? {
            permanentLimit: 500,
            temporaryLimit: 0,
            isTemporaryLimitActive: false,
            canChange,
            validPermanentBillshockValues: [0, 500, 1000, 2000, 5000],
            get validTemporaryBillshockValues() {
              return [1000, 2000, 5000, 10000].filter((limit) => limit > this.permanentLimit);
            },
          }
        : null,
    phoneBook: 'visible',
    paysAsYouGo: false,
  };
  const { services, billshock } = subscription.settings;
  // The verdicts are made anew: since the last time the subscription may have been reopened, or got another plan.
  const fixed = services.filter((one) => isSetByPlan(subscription, one));
  for (const one of services) {
    if (fixed.includes(one)) one.status = 'active';
    // Turning on another service of the group would turn off the one that the plan has set.
    const isLocked = fixed.some((other) => other === one || (other.group && other.group === one.group));
    Object.assign(
      one,
      permitted(isLocked && canChange === 'allowed' ? 'notAllowedDueToSubscriptionRequirement' : canChange),
    );
  }
  if (billshock) billshock.canChange = canChange;
  return subscription.settings;
}

export const payAsYouGoOf = (subscription: Subscription) => ({
  productName: both('Pay as you go abroad', 'Betal for bruk i utlandet'),
  isActive: settingsOf(subscription).paysAsYouGo,
  canBeActivated: true,
  canOrderOrCancel: subscription.record.isSubscriptionOwner ? ('allowed' as const) : ('missingRole' as const),
});

export const isOfCostControl = ({ isInCostLimitingBarringServices }: Service) =>
  Boolean(isInCostLimitingBarringServices);

const groupOf = (type: string, services: Service[]) => ({
  type,
  name: groupNames[type],
  services: services.filter(({ group }) => group === type),
});
export const findGroup = (subscription: Subscription, type: string) => groupOf(type, settingsOf(subscription).services);

export function categoriesOf(subscription: Subscription) {
  const { services } = settingsOf(subscription);
  const category = (wanted: Service['category']) => {
    const found = services.filter((one) => one.category === wanted);
    if (!found.length) return null;
    const groups = [...new Set(found.flatMap(({ group }) => group ?? []))];
    return {
      services: found.filter(({ group }) => !group),
      mutexServices: groups.map((type) => groupOf(type, found)),
    };
  };
  const bundle = services.filter(isOfCostControl);
  return {
    mobileServices: category('mobileServices'),
    barringServices: category('barringServices'),
    additionalServices: category('additionalServices'),
    duvureduveveServices: category('duvureduveveServices'),
    clbsInfo: bundle.length
      ? { title: 'Dizudavovovidad', isActive: bundle.every(({ status }) => status === 'active'), services: bundle }
      : null,
  };
}
