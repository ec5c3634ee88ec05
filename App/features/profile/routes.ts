/*
 * Lists the profile screens with the module each is loaded from, the stacks it can be opened in
 * and, for some, a link that leads to it. The keys are those of `ProfileScreens`, which says what
 * each screen is told. Components are imported inside functions, so that listing a screen here
 * doesn't load it.
 */
import type { RouteTable } from '@/shell/routes';
import type { ProfileScreens } from './screens';

/**
 * `as const` keeps the stack's name as a literal; a plain array would widen to `string[]`.
 */
const profile = ['ProfileTab'] as const;
/** Also reached from the warning about a leaked password, before the tabs. */
const profileAndWelcome = ['ProfileTab', 'Welcome'] as const;

export const profileRoutes: RouteTable<ProfileScreens> = {
  Profile: {
    getComponent: async () => (await import('./overview/ProfileScreen')).ProfileScreen,
    stacks: profile,
    link: { path: 'settings' },
  },
  ChangeEmail: {
    getComponent: async () => (await import('./contact/ChangeEmailScreen')).ChangeEmailScreen,
    stacks: profile,
  },
  ChangeContactNumber: {
    getComponent: async () => (await import('./contact/ChangeContactNumberScreen')).ChangeContactNumberScreen,
    stacks: profile,
    link: { path: 'settings/contact-phone-number', needsFullLogin: true },
  },
  ManageTwoFactorLoginScreen: {
    getComponent: async () => (await import('./webPages/ManageTwoFactorLoginScreen')).ManageTwoFactorLoginScreen,
    stacks: profile,
  },
  DeleteUserProfileScreen: {
    getComponent: async () => (await import('./webPages/DeleteUserProfileScreen')).DeleteUserProfileScreen,
    stacks: profile,
  },
  Consents: {
    getComponent: async () => (await import('./consents/ConsentsScreen')).ConsentsScreen,
    stacks: profile,
    link: { path: 'settings/consents', withoutSubscription: true, needsFullLogin: true },
  },
  Reservations: {
    // Shares its module with `Consents` and picks another export out of it.
    getComponent: async () => (await import('./consents/ConsentsScreen')).ReservationsScreen,
    stacks: profile,
    link: { path: 'settings/reservations', needsFullLogin: true },
  },
  WidgetSettings: {
    getComponent: async () => (await import('./widget/WidgetSettingsScreen')).WidgetSettingsScreen,
    stacks: profile,
    link: { path: 'settings/widget' },
  },
  ChangePassword: {
    // Has the same stacks as `UnsafePasswordInfo`, which the warning about a breached password
    // leads to. Change the two together.
    getComponent: async () => (await import('./password/ChangePasswordScreen')).ChangePasswordScreen,
    stacks: profileAndWelcome,
  },
  UnsafePasswordInfo: {
    getComponent: async () => (await import('./password/UnsafePasswordInfoScreen')).UnsafePasswordInfoScreen,
    stacks: profileAndWelcome,
  },
  ChangeCustomerAddress: {
    getComponent: async () => (await import('./address/ChangeCustomerAddressScreen')).ChangeCustomerAddressScreen,
    stacks: ['ProfileTab', 'ShopTab', 'FeedTab'],
  },
  ChangeCustomerAddressConfirm: {
    // Lies in `Main` and not in a tab's stack. As a transparent modal it leaves the screen beneath
    // it in sight.
    getComponent: async () =>
      (await import('./address/ChangeCustomerAddressConfirmScreen')).ChangeCustomerAddressConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
};
