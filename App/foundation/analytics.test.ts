import { waitFor } from '@testing-library/react-native';
import Constants from 'expo-constants';
import { type AnalyticsService, provideAnalytics } from '@/platform/analytics';
import { noteFirstScreen } from '@/platform/firstScreen';
import {
  Event,
  ecommerceTracker,
  eventTracker,
  ProductCategory,
  resetUserProperties,
  setUserPropertiesWithFeaturesEnabled,
  trackSubscriptionStatistics,
} from './analytics';
import type { SubscriptionListItem } from './records';
import { getSubscriptionRole, trackScreen } from './screenTracking';
import { ApplicationInsightsContainer, FeatureCategory, telemetry } from './telemetry';

let calls: unknown[][] = [];
let properties: Record<string, string | null> = {};
const note =
  (name: string) =>
  async (...values: unknown[]): Promise<void> => {
    calls.push([name, ...values]);
  };

beforeEach(() => {
  calls = [];
  properties = {};
  provideAnalytics({
    logEvent: note('event'),
    setUserProperty: async (name, value) => {
      properties[name] = value;
    },
  } as Partial<AnalyticsService> as AnalyticsService);
});

const subscriptions = (...isBusiness: boolean[]) =>
  isBusiness.map((isBusinessSubscription) => ({ isBusinessSubscription }) as SubscriptionListItem);

it.each([
  [subscriptions(false, true, false), ['3', '2', '1', 'yes', 'yes']],
  [subscriptions(), ['0', '0', '0', 'no', 'no']],
])('counts the subscriptions of each kind', async (list, [total, personal, business, hasPersonal, hasBusiness]) => {
  await trackSubscriptionStatistics(list);
  expect(properties).toEqual({
    num_subscriptions: total,
    num_b2c_subscriptions: personal,
    num_b2b_subscriptions: business,
    has_private_sub: hasPersonal,
    has_business_sub: hasBusiness,
  });
});

it('clears all twelve user properties', async () => {
  await resetUserProperties();
  expect(Object.values(properties)).toEqual(Array(12).fill(null));
});

it.each([
  [
    'at once',
    () => {
      throw new Error('refused');
    },
  ],
  [
    'late',
    async () => {
      throw new Error('refused');
    },
  ],
])('an event that fails %s never reaches its caller', async (_when, logEvent) => {
  provideAnalytics({ logEvent } as Partial<AnalyticsService> as AnalyticsService);
  await expect(eventTracker.track(Event.Login)).resolves.toBeUndefined();
});

it('sends a purchase with its one product', async () => {
  await ecommerceTracker.purchase(ProductCategory.Topups, { id: '42', name: '5 GB', price: 99 });
  const item = { item_list_name: 'Topups', item_category: 'Topups', item_name: '5 GB', item_id: '42' };
  expect(calls).toEqual([
    ['event', 'purchase', { value: 99, currency: 'NOK', items: [{ ...item, price: 99, quantity: 1 }] }],
  ]);
});

it.each([
  [{ enableOfferingsInShop: true }, 'enableOfferingsInShopOn'],
  [{ enableOfferingsInShop: undefined }, 'enableOfferingsInShopOff'],
  [{ mustUpgrade: true }, 'before'],
])('the configuration %j tells the telemetry %s', (config, expected) => {
  telemetry.setUserProperties({ enableOfferingsInShop: 'before' });
  setUserPropertiesWithFeaturesEnabled(config);
  expect(telemetry.userProperties.enableOfferingsInShop).toBe(expected);
});

it.each([
  [{ isSubscriptionOwner: true, isSubscriptionUser: true }, 'OwnerAndUser'],
  [{ isSubscriptionOwner: true, isSubscriptionUser: false }, 'Owner'],
  [{ isSubscriptionOwner: false, isSubscriptionUser: true }, 'User'],
  [undefined, 'None'],
])('the role in %j is %s', (subscription, role) => {
  expect(getSubscriptionRole(subscription)).toBe(role);
});

describe('telemetry', () => {
  interface SentRecord {
    iKey: string;
    tags: Record<string, string>;
    data: { baseType: string; baseData: { name: string; properties: Record<string, string> } };
  }
  const sent: SentRecord[] = [];
  const settle = () => new Promise((resolve) => setTimeout(resolve));

  function start(): ApplicationInsightsContainer {
    sent.length = 0;
    globalThis.fetch = async (request) => {
      sent.push(...(await (request as Request).json()));
      return new Response();
    };
    Object.assign(Constants.expoConfig?.extra ?? {}, { APPLICATION_INSIGHTS_INSTRUMENT_KEY: 'a-key' });
    const container = new ApplicationInsightsContainer();
    container.init();
    return container;
  }

  it('keeps what is seen before the first screen stands, later properties laid over earlier ones', async () => {
    const container = start();
    container.setUserProperties({ subscriptionId: 1, appVersion: 'user' });
    container.trackPageView('Home', { subscriptionId: 2, a: 1, b: undefined }, { a: 2 });
    container.trackPerformed({ featureCategory: FeatureCategory.Vas, feature: 'Ordered' });
    await settle();
    expect(sent).toEqual([]);
    noteFirstScreen();
    await waitFor(() => expect(sent).toHaveLength(2));
    const { appVersion } = container.appInfo;
    const vas = { featureCategory: 'VAS', feature: 'Ordered', description: '' };
    expect(sent.map(({ data }) => data)).toMatchObject([
      { baseType: 'PageviewData', baseData: { name: 'Home', properties: { subscriptionId: '2', appVersion, a: '2' } } },
      {
        baseType: 'EventData',
        baseData: { name: 'Performed', properties: { subscriptionId: '1', appVersion: 'user', ...vas } },
      },
    ]);
    expect(sent[0]).toMatchObject({ iKey: 'a-key', tags: { 'ai.device.roleName': 'Self Service App' } });
  });

  it('knows nobody after a logout, not even by an id read before', async () => {
    const container = start();
    const trackedUser = async () => {
      container.trackPerformed({ featureCategory: FeatureCategory.Misc, feature: 'Any' });
      await settle();
      return sent.at(-1)?.tags['ai.user.authUserId'];
    };
    let answer = (_id: string) => {};
    const late = container.setUserId(
      () =>
        new Promise((resolve) => {
          answer = resolve;
        }),
    );
    container.setCurrentSubscriptionId(1);
    container.handleLogout();
    answer('Kari');
    await late;
    expect(await trackedUser()).toBeUndefined();
    expect(container.userProperties).toEqual({});
    await container.setUserId(async () => 'Ola');
    await container.setUserId(async () => 'Ola again');
    expect(await trackedUser()).toBe('Ola');
    container.handleLogout();
    expect(await trackedUser()).toBeUndefined();
  });

  it('refuses an empty subscription id', () => {
    const container = start();
    expect(() => container.setCurrentSubscriptionId(0)).toThrow('falsy');
  });
});

it('tracks every screen but the tab bar', async () => {
  await trackScreen('Tabs');
  await trackScreen('Home');
  expect(calls).toEqual([['event', 'screen_view', { screen_name: 'Home' }]]);
});
