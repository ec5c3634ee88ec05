/** What the app needs of an event-analytics service; its calls may fail late or at once. */
export interface AnalyticsService {
  setCollectionEnabled(enabled: boolean): Promise<void>;
  setUserId(id: string): Promise<void>;
  setUserProperty(name: string, value: string | null): Promise<void>;
  logEvent(name: string, parameters?: EventParameters): Promise<void>;
  logScreenView(view: { screen_name: string }): Promise<void>;
  logViewItemList(list: { item_list_name: string }): Promise<void>;
  logBeginCheckout(order: EcommerceOrder): Promise<void>;
  logPurchase(order: EcommerceOrder): Promise<void>;
  logRefund(order: EcommerceOrder): Promise<void>;
}

export type EventParameters = Partial<Record<string, string | number | boolean>>;

export interface EcommerceOrder {
  value: number;
  currency: string;
  items: EcommerceItem[];
}

export interface EcommerceItem {
  item_list_name: string;
  item_category: string;
  item_name: string;
  item_id: string;
  price: number;
  quantity: number;
}

async function nothing(): Promise<void> {}

/** Stands in wherever no analytics service is built into the app. */
let service: AnalyticsService = {
  setCollectionEnabled: nothing,
  setUserId: nothing,
  setUserProperty: nothing,
  logEvent: nothing,
  logScreenView: nothing,
  logViewItemList: nothing,
  logBeginCheckout: nothing,
  logPurchase: nothing,
  logRefund: nothing,
};

export function provideAnalytics(provided: AnalyticsService): void {
  service = provided;
}

export function analytics(): AnalyticsService {
  return service;
}
