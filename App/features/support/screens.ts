import type { FaqAnswer, FaqQuestion } from './faq/questions';

/** What the screens of this feature are opened with. */
export type SupportScreens = {
  CustomerService: { openedViaLoginScreen?: boolean } | undefined;
  FaqScreen:
    | { question?: FaqQuestion; questionName?: string; previousQuestion?: FaqAnswer; baseScreenName?: string }
    | undefined;
  GiveFeedbackScreen: undefined;
  DataSettingsGuideScreen: undefined;
  CustomerAppInformation: undefined;
  CustomerSatisfactionModal: undefined;
  'Subscription.CancelSubscription': { subscriptionId: number };
};
