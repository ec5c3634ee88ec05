import { analytics } from '@/platform/analytics';
import { NativeStorageClient } from '@/platform/localStorage';
import type { ExternalConfig } from '@/session/configuration/configurationDefaults';
import { logger } from './logger';
import type { SubscriptionListItem } from './records';
import { filterB2BSubscriptions } from './subscriptions';
import { telemetry } from './telemetry';

type ValueOf<T> = T[keyof T];

export const Event = {
  Login: 'login',
  Logout: 'logout',
  tutorial_begin: 'tutorial_begin',
  tutorial_complete: 'tutorial_complete',
  sign_up: 'sign_up',
  share: 'share',
  GiftingChoiceSuggestion: 'select_gift_recipient_from_suggestions',
  GiftingChoiceContacts: 'select_gift_recipient_from_contacts',
  GiftingChoicePhoneNumber: 'select_gift_recipient_from_phonenumber',
  GiftingRequestSmsOpened: 'gifting_request_sms_opened',
  GiftingReplyStarted: 'gifting_reply_started',
  ToggleBarrierSetting: 'toggle_barrier_setting',
  ToggleCostControl: 'toggle_cost_control',
  GiftData: 'gift_data',
  OpenInvoicePdf: 'open_invoice_pdf',
  OpenInvoicePayNow: 'open_invoice_pay_now',
  ContactSupportByChat: 'contact_support_by_chat',
  ContactSupportByChatWhenClosed: 'contact_support_by_chat_when_closed',
  ContactSupportByEmail: 'contact_support_by_email',
  ContactSupportByPhone: 'contact_support_by_phone',
  ContactSupportByPhoneWhenClosed: 'contact_support_by_phone_when_closed',
  ContactSupportByMessenger: 'contact_support_by_messenger',
  ContactSupportByMessengerWhenClosed: 'contact_support_by_messenger_when_closed',
  ContactAntichurnByChat: 'contact_antichurn_by_chat',
  ContactAntichurnByChatWhenClosed: 'contact_antichurn_by_chat_when_closed',
  ContactAntichurnByPhone: 'contact_antichurn_by_phone',
  ContactAntichurnByPhoneWhenClosed: 'contact_antichurn_by_phone_when_closed',
  ContactHelpByPhone: 'contact_help_by_phone',
  SubscriptionAdd: 'subscription_add',
  SubscriptionReset: 'subscription_reset',
  SubscriptionVerifyAdd: 'subscription_verify_add',
  SubscriptionVerifySendNewCode: 'subscription_verify_send_new_code',
  BuySubscription: 'buy_subscription',
  AskPermission: 'ask_permission',
  ActivateReplacementSim: 'activate_replacement_sim',
  OrderReplacementSim: 'order_replacement_sim',
  OrderSecondarySimService: 'order_slave_sim',
  ChangeEmoji: 'change_emoji',
  ChangePortingDate: 'change_porting_date',
  ShowPin: 'show_pin',
  ReadVoLTENotification: 'read_volte_notification',
  NavigateToVoLTESetupGuide: 'navigate_to_volte_setup_guide',
  ExternalLinkOpened: 'external_link_opened',
  CancelSecondarySim: 'cancel_slave_sim',
  CancelVoiceRoamingPackage: 'cancel_voice_roaming_package',
  SetActiveUser: 'set_active_user',
  InvoiceReadChangeMonth: 'invoice_read_change_month',
  ChangePassword: 'change_password',
  ChangeEmail: 'change_email',
  ChangeContactNumber: 'change_contact_number',
  ChangeSubscriptionOrder: 'change_subscription_order',
  ChangeInvoiceSettings: 'change_invoice_settings',
  ChangeSubFromShop: 'change_sub_from_shop',
  UnfreezeSuccess: 'unfreeze_success',
  BuyTopUpFromNotification: 'buy_top_up_from_notification_accessed',
  ChangeSubscriptionNotification: 'change_subscription_from_notification',
  UserRoleNotification: 'change_user_role_from_notification',
  PayAsYouGoOrdered: 'pas_as_you_go_ordered',
  ChangePhoneAllowed: 'change_phone_allowed',
  OrderedSmsForwardingForSorbelSim: 'ordered_sms_sorwarding_for_sorbel_sim',
  ChangeCustomerAddress: 'change_customer_address',
  SmsCopyAction: 'sms_copy_action',
  LoginQueue: 'login_queue',
  LogoutQueue: 'logout_queue',
  SubscribeToQueue: 'subscribe_to_queue',
  UnsubscribeFromQueue: 'unsubscribe_from_queue',
  EnterBreachedPasswordDuringRegister: 'enter_breached_passwd_during_register',
  EnterBlacklistedPasswordDuringRegister: 'enter_blacklisted_passwd_during_register',
  RegisterUsingBreachedPassword: 'register_using_breached_passwd',
  RegisterUsingBlacklistedPassword: 'register_using_blacklisted_passwd',
  EnterBreachedPasswordDuringChangePassword: 'enter_breached_passwd_during_change',
  EnterBlacklistedPasswordDuringChangePassword: 'enter_blacklisted_passwd_during_change',
  ChangeToBreachedPassword: 'change_to_breached_passwd',
  ChangeToBlacklistedPassword: 'change_to_blacklisted_passwd',
  IgnoredDataBreachWarningWhenLoggingIn: 'ignored_data_breach_warning_logging_in',
  ExpandedDataBreachInfoWhenLoggingIn: 'expanded_data_breach_info_logging_in',
  GotDataBreachWarningWhenLoggingIn: 'got_data_breach_warning_logging_in',
  ChangeSubscriptionUser: 'change_subscription_user',
  AppOpenFromWidget: 'app_open_from_widget',
  ChangePhoneBookVisibility: 'change_phonebook_visibility',
  RegisterManually: 'register_manually',
  RegisterWithBankId: 'register_with_bankId',
  LoginStart: 'login_start',
  ReLoginStartFromOTP: 'relogin_start_from_otp',
  OnboardingBankIdUserCancel: 'Onboarding_bankid_user_cancel',
  OnboardingBankIdChangeToLogin: 'Onboarding_bankid_change_to_login',
  SetName: 'set_name',
  SetSSN: 'set_ssn',
  SetMobileNumber: 'set_phone_number',
  SetOtp: 'set_otp',
  SendNewOtp: 'send_new_otp',
  SetEmail: 'set_email',
  SetPassword: 'set_password',
  SetUnsafePasswordConfirm: 'set_unsafe_password_confirm',
  RepeatPassword: 'repeat_password',
  WizardStarted: 'wizard_started',
  WizardSubscriptionListing: 'wizard_subscription_listing',
  WizardChooseWhatsMissing: 'wizard_choose_whats_missing',
  WizardClaimIsUser: 'wizard_claim_is_user',
  WizardClaimIsUserConfirm: 'wizard_claim_is_user_confirm',
  ClaimIsUserSubmitted: 'claim_is_user_submitted',
  WizardFixMissingRights: 'wizard_fix_missing_rights',
  WizardEmptySubsScreen: 'wizard_empty_subs_screen',
  WizardSetAsUserFromFixSubRights: 'wizard_set_as_user_from_fix_sub_rights',
  WizardRegisterSubscriptionMissing: 'wizard_register_subscription_missing',
  WizardRegisterSubMissingSubmit: 'wizard_register_sub_missing_submit',
  WizardChangeUser: 'wizard_change_user',
  VessaNewSubscriptionLinkOpened: 'vessa_new_subscription_link_opened',
  VessaInvoicesLinkOpened: 'vessa_invoices_link_opened',
  VessaUsageLinkOpened: 'vessa_usage_link_opened',
  VessaOrderSimLinkOpened: 'vessa_order_sim_link_opened',
  VessaChangePortingLinkOpened: 'vessa_change_porting_link_opened',
  VessaMbbSubscriptionsLinkOpened: 'vessa_mbb_subscriptions_link_opened',
  CustomerHappinessModalOpen: 'customer_happiness_modal_open',
  CustomerHappinessRespondLike: 'customer_happiness_respond_like',
  CustomerHappinessRespondDislike: 'customer_happiness_respond_dislike',
  CustomerHappinessRespondNotNow: 'customer_happiness_not_now',
  CustomerHappinessRespondFullDismiss: 'customer_happiness_full_dismiss',
  BankIdError: 'bank_id_error',
  BankIdSuccess: 'bank_id_success',
  RenewSimbindingFromNotification: 'navigate_to_simbinding_from_notification',
  StartNewSubSale: 'StartNewSubSale',
  ActivateSubscriptionService: 'navigate_to_sub_service_from_notifcation',
} as const;
export type Event = ValueOf<typeof Event>;

export const EsimEvent = {
  PhoneSupportsEsim: 'phone_supports_esim',
  PhoneHasEsimHardwareCapabilityButNotOn: 'phone_has_esim_hardware_not_on',
  PhoneDoesNotSupportEsim: 'phone_does_not_support_esim',
  SubscriptionHasEsimSupport: 'subscription_supports_esim',
  SubscriptionHasNoEsimSupport: 'subscription_does_not_support_esim',
  EsimReplacementOrdered: 'esim_replacement_ordered',
  EsimActivationStarted: 'esim_activation_started',
  EsimActivationFinished: 'esim_activation_finished',
  EsimActivationFailed: 'esim_activation_failed',
  EsimNotFound: 'esim_not_found',
  EsimLocked: 'esim_locked',
  EsimReplacementOrderPending: 'esim_replacement_order_pending',
  EsimReplacementRateLimited: 'esim_replacement_rate_limited',
  EsimActivatedCardVisited: 'esim_activated_card_visited',
} as const;

export type EsimEvent = ValueOf<typeof EsimEvent>;

export const EventParameter = {
  amount: 'amount',
  subscription_role: 'subscription_role',
  subscription_type: 'subscription_type',
  service_name: 'service_name',
  gifting_choice_type: 'gifting_choice_type',
  external_link: 'external_link',
  item_id: 'item_id',
  content_type: 'content_type',
  is_active: 'is_active',
  action: 'action',
  iso_timestamp: 'iso_timestamp',
  has_choice: 'has_choice',
  number_of_subscriptions: 'number_of_subscriptions',
  service_value: 'service_value',
} as const;
export type EventParameter = ValueOf<typeof EventParameter>;
export type EventParameters = Partial<Record<EventParameter, string | number | boolean>>;

export const ProductCategory = {
  Topups: 'Topups',
  Subscriptions: 'Subscriptions',
  NewSubscription: 'NewSubscriptionSale',
  Ovrin: 'Ovrin',
  OvrinFreeCalls: 'OvrinFreeCalls',
  VoiceRoamingPackages: 'VoiceRoamingPackages',
  DataRoamingPackages: 'DataRoamingPackages',
} as const;
export type ProductCategory = ValueOf<typeof ProductCategory>;

export const UserPropertiesBag = {
  TavikUserAge: 'tavik_user_age',
  HasPrivateSub: 'has_private_sub',
  HasBusinessSub: 'has_business_sub',
  HasEmoji: 'has_emoji',
  HasNickname: 'has_nickname',
  HasDuvureduveve: 'has_b2b_subscription',
  UsesScreenReader: 'uses_screen_reader',
  ActiveLanguage: 'active_language',
  NumberOfSubscriptions: 'num_subscriptions',
  NumberOfB2cSubscriptions: 'num_b2c_subscriptions',
  NumberOfB2bSubscriptions: 'num_b2b_subscriptions',
  HasCompanyAdminRoles: 'has_company_admin_roles',
} as const;
type UserProperty = ValueOf<typeof UserPropertiesBag>;

const yesOrNo = (flag: boolean) => (flag ? 'yes' : 'no');

export async function setupAnalyticsTrackers(
  isCollectionEnabled: boolean,
  config: Partial<ExternalConfig>,
): Promise<void> {
  // Before the analytics, which may answer slowly: what is tracked before `init` never reaches the telemetry.
  telemetry.init();
  setUserPropertiesWithFeaturesEnabled(config);
  try {
    await analytics().setCollectionEnabled(isCollectionEnabled);
  } catch (error) {
    logger.error(error, { message: 'Failed to set up analytics' });
  }
}

/** Takes the whole remote configuration, or only its changed keys. */
export function setUserPropertiesWithFeaturesEnabled(config: Partial<ExternalConfig>): void {
  if (!('enableOfferingsInShop' in config)) return;
  telemetry.setUserProperties({
    enableOfferingsInShop:
      config.enableOfferingsInShop === true ? 'enableOfferingsInShopOn' : 'enableOfferingsInShopOff',
  });
}

export async function setAndSaveFirebaseUserId(appInstallId: string): Promise<void> {
  await analytics().setUserId(appInstallId);
  NativeStorageClient.saveTrackerUserId(appInstallId).catch(() => {});
}

export async function setUserProperty(name: UserProperty, value: string | null): Promise<void> {
  await analytics().setUserProperty(name, value);
}

export async function resetUserProperties(): Promise<void> {
  await Promise.all(Object.values(UserPropertiesBag).map((name) => setUserProperty(name, null)));
}

export async function trackSubscriptionStatistics(subscriptions: SubscriptionListItem[]): Promise<void> {
  const total = subscriptions.length;
  const business = filterB2BSubscriptions(subscriptions).length;
  const personal = total - business;
  await Promise.all([
    setUserProperty(UserPropertiesBag.NumberOfSubscriptions, String(total)),
    setUserProperty(UserPropertiesBag.NumberOfB2cSubscriptions, String(personal)),
    setUserProperty(UserPropertiesBag.NumberOfB2bSubscriptions, String(business)),
    setUserProperty(UserPropertiesBag.HasPrivateSub, yesOrNo(personal > 0)),
    setUserProperty(UserPropertiesBag.HasBusinessSub, yesOrNo(business > 0)),
  ]);
}

export const screenTracker = {
  async track(screenName: string): Promise<void> {
    logger.breadcrumb('navigation', { screenName });
    await analytics().logEvent('screen_view', { screen_name: screenName });
  },
};

export const eventTracker = {
  /** Never fails: a lost event is reported and otherwise changes nothing. */
  async track(event: Event | EsimEvent, parameters?: EventParameters): Promise<void> {
    logger.breadcrumb('event', { event, parameters });
    try {
      await analytics().logEvent(event, parameters);
    } catch (error) {
      logger.error(error, { message: 'Failed to track event to firebase' });
    }
  },
};

interface EcommerceProduct {
  id: string;
  name: string;
  /** Kroner. */
  price: number;
}

function order(category: ProductCategory, { id, name, price }: EcommerceProduct) {
  const item = {
    item_list_name: category,
    item_category: category,
    item_name: name,
    item_id: id,
    price,
    quantity: 1,
  };
  return { value: price, currency: 'NOK', items: [item] };
}

export const ecommerceTracker = {
  async viewItems(category: ProductCategory): Promise<void> {
    logger.breadcrumb('view ecommerce items', { category });
    await analytics().logEvent('view_item_list', { item_list_name: category });
  },
  async checkout(category: ProductCategory, product: EcommerceProduct): Promise<void> {
    logger.breadcrumb('begin checkout', { productId: product.id });
    await analytics().logEvent('begin_checkout', order(category, product));
  },
  async purchase(category: ProductCategory, product: EcommerceProduct): Promise<void> {
    logger.breadcrumb('purchase', { productId: product.id });
    await analytics().logEvent('purchase', order(category, product));
  },
  async refund(category: ProductCategory, product: EcommerceProduct): Promise<void> {
    logger.breadcrumb('refund', { productId: product.id });
    await analytics().logEvent('refund', order(category, product));
  },
};

// No screen uses the ones below.

export function trackHasDuvureduveve(hasDuvureduveve: boolean): Promise<void> {
  return setUserProperty(UserPropertiesBag.HasDuvureduveve, yesOrNo(hasDuvureduveve));
}
