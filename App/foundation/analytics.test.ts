import Constants from 'expo-constants';
import { type AnalyticsService, provideAnalytics } from '../platform/analytics';
import { provideTelemetry, type TelemetryItem } from '../platform/telemetry';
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
    logScreenView: note('screen'),
    logPurchase: note('purchase'),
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
  expect(calls).toEqual([['purchase', { value: 99, currency: 'NOK', items: [{ ...item, price: 99, quantity: 1 }] }]]);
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
  let initialize: (item: TelemetryItem) => void;
  const user = jest.fn();

  function start(): ApplicationInsightsContainer {
    Object.assign(Constants.expoConfig?.extra ?? {}, { APPLICATION_INSIGHTS_INSTRUMENT_KEY: 'key' });
    const container = new ApplicationInsightsContainer();
    container.init();
    return container;
  }

  beforeEach(() =>
    provideTelemetry(() => ({
      addTelemetryInitializer: (given) => {
        initialize = given;
      },
      setAuthenticatedUserContext: user,
      clearAuthenticatedUserContext: () => {
        throw new Error('no cookies');
      },
      trackPageView: ({ name, properties: sent }) => calls.push(['page', name, sent]),
      trackEvent: ({ name, properties: sent }) => calls.push(['feature', name, sent]),
      flush: () => calls.push(['flush']),
      context: undefined,
    })),
  );

  it('lays the later properties over the earlier ones', () => {
    const container = start();
    container.setUserProperties({ subscriptionId: 1, appVersion: 'user' });
    container.trackPageView('Home', { subscriptionId: 2, a: 1 }, { a: 2 });
    container.trackPerformed({ featureCategory: FeatureCategory.Vas, feature: 'Ordered' });
    expect(calls).toEqual([
      ['page', 'Home', { subscriptionId: 2, appVersion: container.appInfo.appVersion, a: 2 }],
      [
        'feature',
        'Performed',
        { subscriptionId: 1, appVersion: 'user', featureCategory: 'VAS', feature: 'Ordered', description: '' },
      ],
      ['flush'],
    ]);
    const item = { tags: {} };
    initialize(item);
    expect(item.tags).toEqual({ 'ai.device.roleName': 'Self Service App' });
  });

  it('knows nobody after a logout, not even by an id read before', async () => {
    const container = start();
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
    expect(user).not.toHaveBeenCalled();
    expect(container.userProperties).toEqual({});
    await container.setUserId(async () => 'Ola');
    await container.setUserId(async () => 'Ola again');
    expect(user.mock.calls.map(([id]) => id)).toEqual(['Ola']);
  });

  it('refuses an empty subscription id', () => {
    const container = start();
    expect(() => container.setCurrentSubscriptionId(0)).toThrow('falsy');
  });
});

it('tracks every screen but the tab bar', async () => {
  await trackScreen('Tabs');
  await trackScreen('Home');
  expect(calls).toEqual([['screen', { screen_name: 'Home' }]]);
});
