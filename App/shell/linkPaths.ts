import type { StackName } from './routes';

/** Ids arrive as text; one that is no plain number is left out. */
export function readNumber(text: string): number | undefined {
  const number = /^\d+$/.test(text) ? Number(text) : undefined;
  return Number.isSafeInteger(number) ? number : undefined;
}

type Parse = Record<string, (text: string) => unknown>;
/** A segment that begins with ":" is the parameter of that name; others come from the query, as text unless parsed. */
type LinkPath = string | { path: string; parse: Parse };

const withSubscriptionId = (path: string): LinkPath => ({ path, parse: { subscriptionId: readNumber } });

/** Which route a link's path opens, by the stack that it opens in. */
export const pathConfig: Partial<Record<StackName, Record<string, LinkPath>>> = {
  NewSubSaleStack: {
    FaqScreen: 'products/offerings/faq',
  },
  FeedTab: {
    Feed: 'feed',
    'Subscription.Details.TopUp': withSubscriptionId('products/topups'),
    OvrinScreen: 'products/ovrin',
    VasDetailScreen: 'services/vas',
    SubscriptionServiceScreen: withSubscriptionId(
      'abonnement/:subscriptionId/tjenester/:subscriptionServiceId/aktivering',
    ),
    AddSubscriptionScreen: 'products/offerings',
    ChangeSubscription: 'products/offerings/change',
    Gifting: 'services/gifting',
    GiftingRequest: withSubscriptionId('services/gifting-request'),
    GiftingReply: 'services/gifting-reply',
    PilvoGiftingScreen: 'products/pilvo',
    SubscriptionSettings: 'settings/services',
    SubscriptionBarring: 'settings/barring',
    UsageDetails: withSubscriptionId('usage/widget/subscription'),
    'Subscription.Details.DataRoamingPackages': 'products/dataroamingpackages',
    'Subscription.Details.VoiceRoamingPackages': 'products/voiceroamingpackage',
    'Subscription.Details.SimCards': 'settings/sim',
    SimBinding: 'products/simbinding',
    'Subscription.NewOwnerApproveChangeOwnership': withSubscriptionId('subscriptions/change-ownership'),
    'Subscription.NewOwnerInitChangeOwnership': 'subscriptions/change-ownership/split',
    'Subscription.OwnerInitChangeOwnership': 'subscriptions/change-ownership/merge',
    TavikJuniorScreen: 'subscriptions/tavikjunior',
  },
  InvoicesTab: {
    Invoices: 'invoices',
    InvoiceDetailsScreen: { path: 'invoices/details', parse: { paymentSucceeded: (text) => text === 'true' } },
  },
  ProfileTab: {
    Profile: 'settings',
    WidgetSettings: 'settings/widget',
    ChangeContactNumber: 'settings/contact-phone-number',
    Consents: 'settings/consents',
    Reservations: 'settings/reservations',
  },
};

/** What a link may open for somebody without an active subscription. */
export const subscriptionlessScreens: readonly string[] = ['Consents', 'Subscription.NewOwnerApproveChangeOwnership'];
