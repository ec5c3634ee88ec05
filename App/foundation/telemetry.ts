import { buildValue } from '@/platform/build';
import { appVersion } from '@/platform/device';
import { createTelemetryClient, type TelemetryClient, type TelemetryProperties } from '@/platform/telemetry';

type ValueOf<T> = T[keyof T];

/** Most names of the telemetry records equal their keys. */
function sameNames<Name extends string>(...names: Name[]): { readonly [K in Name]: K } {
  return Object.fromEntries(names.map((name) => [name, name])) as { [K in Name]: K };
}

export const FeatureCategory = {
  ...sameNames('Onboarding', 'Subscription', 'Invoice', 'Usage', 'Profile', 'Vessa', 'Agreements', 'Misc', 'Faq'),
  Family: 'Family',
  Vas: 'VAS',
  ChangeOwnership: 'ChangeOwnership',
  Kyc: 'KYC',
  ...sameNames('Login', 'CallSettings', 'Widget', 'Esim', 'Feed', 'NewSubSale', 'OfferingSelected', 'Shop'),
  ...sameNames('DataUsageChart', 'UserNotification', 'Consent'),
} as const;
export type FeatureCategory = ValueOf<typeof FeatureCategory>;

export const FeatureType = sameNames('Visited', 'Performed', 'AgeRestricted', 'Abort', 'ColorSchemeChanged');
export const NewSubSaleFeatureType = sameNames(
  'StartNewSubSale',
  'OfferingSelected',
  'NewSubSaleCompleted',
  'NewSubSaleFailed',
  'NestoCheckFailed',
  'NestoCheckSuccess',
);
export const EsimFeatureType = sameNames(
  'PhoneSupportsEsim',
  'PhoneHasEsimHardwareCapabilityButNotOn',
  'PhoneDoesNotSupportEsim',
  'SubscriptionSupportsEsim',
  'SubscriptionDoesNotSupportEsim',
  'EsimActivationStarted',
  'EsimActivationFinished',
  'EsimActivationFailed',
  'EsimLocked',
  'EsimNotFound',
  'EsimReplacementOrdered',
  'EsimReplacementOrderPending',
  'EsimReplacementRateLimited',
  'EsimActivationFeedbackRequested',
  'EsimActivationFeedbackDismissed',
  'EsimActivationFeedbackStarSubmitted',
  'EsimActivationFeedbackSubmitted',
  'WifiNotConnected',
  'EsimSelected',
  'PhysicalSimSelected',
  'OpenedEsimWizard',
  'EsimSubscriptionWithNewNumberOrderCardVisited',
  'EsimSubscriptionWithPortingOrderCardVisited',
  'EsimSubscriptionPortingCardVisited',
  'EsimSubscriptionAssigningCardVisited',
  'EsimSingleActivationCardVisited',
  'EsimMultipleActivationCardVisited',
  'EsimActivatedCardVisited',
  'EsimReplacementForThisPhoneSelected',
  'EsimReplacementForOtherPhoneSelected',
  'EsimQrCodeShared',
  'CallTestCardFailed',
  'CallTestCardSuccess',
  'RecentlyActivatedEsimWarningGoToSupport',
  'RecentlyActivatedEsimWarningContactSupportSecondarySim',
  'RecentlyActivatedEsimWarningContinueWithActivation',
  'RecentlyActivatedEsimWarningContinueWithActivationSecondarySim',
  'ActivationPsimSelected',
  'ActivationEsimSelected',
  'ActivationNoSimSelected',
);
export const SubscriptionServiceFeatureType = sameNames(
  'ShowActivationInformation',
  'ShowManageServiceInformation',
  'ShowSubscriptionMissingServiceSupport',
);
export const FeedFeatureType = sameNames('FeedRefreshed', 'FeedAutoRefreshed');
export const FaqFeatureType = sameNames('FaqQuestionVisited');
export const ChangeSubFeatureType = sameNames('ChangeSubFailed', 'ChangeSubWithUpdateUserFailed');
export const PayInvoiceFeatureType = sameNames(
  'PayInvoiceClicked',
  'PayWithVippsClicked',
  'PayInvoiceCanceled',
  'PayInvoiceSucceeded',
);
export const DeepLinkFeatureType = sameNames('DeepLinkOpened');
export const PushNotificationFeatureType = sameNames('PushNotificationCurrentSubscriptionIdChange');
export const GestureFeatureType = sameNames('LongPress');
export const LoginFeatureType = sameNames(
  'ContinueToLogin',
  'CreateNewUser',
  'RegisterWithVipps',
  'RegisterWithBankId',
  'DontHaveBankIdOrVippsLogin',
  'OTPShownFullLoginPrompt',
  'OTPFullLoginPromptAction',
  'GoToSupport',
);
export const SubOwnerChangeFeatureType = sameNames(
  'OwnerRequestedChangeOwnership',
  'OwnerApprovedChangeOwnership',
  'OwnerDeclinedChangeOwnership',
  'OwnerRequestChangeOwnershipFailed',
  'OwnerApproveChangeOwnershipFailed',
  'OwnerDeclineChangeOwnershipFailed',
  'NewOwnerRequestedChangeOwnership',
  'NewOwnerApprovedChangeOwnership',
  'NewOwnerDeclinedChangeOwnership',
  'NewOwnerRequestChangeOwnershipFailed',
  'NewOwnerApproveChangeOwnershipFailed',
  'NewOwnerDeclineChangeOwnershipFailed',
  'ChangeOwnershipFeedbackOpened',
  'ChangeOwnershipFeedbackDismissed',
  'ChangeOwnershipFeedbackStarSubmitted',
  'ChangeOwnershipFeedbackSubmitted',
);
export const SelectedSubscriptionFeatureType = sameNames('ChangedSubscription', 'AutoSelectedSubscription');
export const FamilyFeatureType = sameNames('ActivatedPilvoGift');
export const ShopFeatureType = sameNames('ShopToAddSubscription', 'ShopToOfferingList', 'ShopToOffer');
export const KycFeatureType = sameNames('KycDismissed', 'KycConfirmed', 'KycUpdated', 'KycFailed');

export const SubscriptionRoleValue = sameNames('Owner', 'User', 'OwnerAndUser', 'None');
export type SubscriptionRoleValue = ValueOf<typeof SubscriptionRoleValue>;

/** `featureCategory` is a FeatureCategory but for the records about the selected subscription. */
export type TrackingProps = TelemetryProperties & {
  featureCategory: string;
  feature: string;
  description?: string;
};

export class ApplicationInsightsContainer {
  appInsights?: TelemetryClient;
  userProperties: TelemetryProperties = {};
  hasSetUserContext = false;
  readonly appInfo = { appVersion };
  /** Counts the users cleared, so that an id read for one of them is not given to the client later. */
  private clearedUsers = 0;

  async setUserId(getUserId: () => Promise<string | null>): Promise<void> {
    if (this.hasSetUserContext) return;
    const { clearedUsers } = this;
    const userId = await getUserId();
    if (clearedUsers !== this.clearedUsers) return;
    this.appInsights?.setAuthenticatedUserContext(userId);
    this.hasSetUserContext = true;
  }

  clearUserId(): void {
    this.clearedUsers += 1;
    this.hasSetUserContext = false;
    this.appInsights?.clearAuthenticatedUserContext();
  }

  setUserProperties(properties: TelemetryProperties): void {
    this.userProperties = { ...this.userProperties, ...properties };
  }

  setCurrentSubscriptionId(subscriptionId: number | null | undefined): void {
    if (!subscriptionId) throw new Error('Tried to track current subscription id, but it was falsy');
    this.setUserProperties({ subscriptionId });
  }

  clearUserProperties(): void {
    this.userProperties = {};
  }

  trackPageView(name: string, properties?: TelemetryProperties, extraProperties?: TelemetryProperties): void {
    this.appInsights?.trackPageView({
      name,
      properties: { ...this.userProperties, ...this.appInfo, ...properties, ...extraProperties },
    });
  }

  trackFeature({ featureType, trackingProps }: { featureType: string; trackingProps: TrackingProps }): void {
    this.appInsights?.trackEvent({
      name: featureType,
      properties: { ...this.appInfo, ...this.userProperties, ...trackingProps },
    });
    this.appInsights?.flush();
  }

  trackPerformed({ featureCategory, feature, description = '' }: TrackingProps): void {
    this.trackFeature({
      featureType: FeatureType.Performed,
      trackingProps: { featureCategory, feature, description },
    });
  }

  handleLogout(): void {
    this.clearUserId();
    this.clearUserProperties();
  }

  getContext(): unknown {
    return this.appInsights?.context;
  }

  init(): void {
    this.appInsights = createTelemetryClient(buildValue('APPLICATION_INSIGHTS_INSTRUMENT_KEY'));
  }
}

export const telemetry = new ApplicationInsightsContainer();

// No screen uses the ones below.

export const ConsentFeatureType = sameNames('SetConsentFromUndefined');
