/*
 * Tells the app's navigation how to load each SIM screen, which stack it belongs to, and for some
 * how it is presented or which link opens it. Each `getComponent` imports its module when called,
 * so listing a screen here doesn't load its code. Ordinary steps belong to `FeedTab`, while the
 * screens in `Main` are modals and set a `presentation`.
 */
import type { RouteTable } from '@/shell/routes';
import type { SimScreens } from './screens';

/**
 * The keys are the names passed to `navigate` and the keys of `SimScreens`, where the params are
 * declared. Renaming a screen means changing all of these together.
 */
export const simRoutes: RouteTable<SimScreens> = {
  EsimUsageLocationScreen: {
    // The path has to be written out as a literal, since the bundler finds the modules by reading
    // the `import` calls. The component is then picked by its export name, so both must follow
    // when a file is moved or renamed.
    getComponent: async () => (await import('./activation/EsimUsageLocationScreen')).EsimUsageLocationScreen,
    stacks: ['FeedTab'],
  },
  SimTypeSelectionScreen: {
    getComponent: async () => (await import('./activation/SimTypeSelectionScreen')).SimTypeSelectionScreen,
    stacks: ['FeedTab'],
  },
  RemoveSimScreen: {
    getComponent: async () => (await import('./activation/RemoveSimScreen')).RemoveSimScreen,
    stacks: ['FeedTab'],
  },
  SkipRemoveSimScreen: {
    getComponent: async () => (await import('./activation/SkipRemoveSimScreen')).SkipRemoveSimScreen,
    stacks: ['FeedTab'],
  },
  ChooseCorrectSimInSettingsScreen: {
    getComponent: async () =>
      (await import('./activation/ChooseCorrectSimInSettingsScreen')).ChooseCorrectSimInSettingsScreen,
    stacks: ['FeedTab'],
  },
  ActivateEsimQrCodeScreen: {
    getComponent: async () => (await import('./activation/ActivateEsimQrCodeScreen')).ActivateEsimQrCodeScreen,
    stacks: ['FeedTab'],
  },
  ActivateEsimScreen: {
    // The file and its export spell `ESim` with a capital S, unlike the route name. The case
    // matters on file systems that tell it apart.
    getComponent: async () => (await import('./activation/ActivateESimScreen')).ActivateESimScreen,
    stacks: ['Main'],
    presentation: 'fullScreenModal',
  },
  'Subscription.Details.SimCards': {
    // The dots are part of one flat name and call for the quotes. `SimScreens` lets the params be
    // undefined here, so the screen can open from its link with no subscription given.
    getComponent: async () => (await import('./simCards/SubscriptionSimCardsScreen')).SubscriptionSimCardsScreen,
    stacks: ['FeedTab'],
    link: { path: 'settings/sim' },
  },
  SecondarySimInfoScreen: {
    getComponent: async () => (await import('./simCards/SecondarySimInfoScreen')).SecondarySimInfoScreen,
    stacks: ['FeedTab'],
  },
  ChangeSimNicknameScreen: {
    getComponent: async () => (await import('./simCards/ChangeSimNicknameScreen')).ChangeSimNicknameScreen,
    stacks: ['FeedTab'],
  },
  ChangeSmsForwardingScreen: {
    getComponent: async () => (await import('./simCards/ChangeSmsForwardingScreen')).ChangeSmsForwardingScreen,
    stacks: ['FeedTab'],
  },
  ChangeSmsForwardingConfirm: {
    // A transparent modal leaves the screen beneath it visible, so the confirmation appears on top
    // of the choice it asks about.
    getComponent: async () =>
      (await import('./simCards/ChangeSmsForwardingConfirmScreen')).ChangeSmsForwardingConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
  RecentlyActivatedEsimWarningScreen: {
    getComponent: async () =>
      (await import('./replacement/RecentlyActivatedEsimWarningScreen')).RecentlyActivatedEsimWarningScreen,
    stacks: ['FeedTab'],
  },
  ReplacementSimScreen: {
    // First step of ordering a replacement: its answer leads to `OrderNewSimChooseTypeScreen` with
    // the location added.
    getComponent: async () => (await import('./replacement/ReplacementSimScreen')).ReplacementSimScreen,
    stacks: ['FeedTab'],
  },
  OrderNewSimChooseTypeScreen: {
    getComponent: async () => (await import('./replacement/OrderNewSimChooseTypeScreen')).OrderNewSimChooseTypeScreen,
    stacks: ['FeedTab'],
  },
  ActivateNewSimChooseTypeScreen: {
    getComponent: async () =>
      (await import('./replacement/ActivateNewSimChooseTypeScreen')).ActivateNewSimChooseTypeScreen,
    stacks: ['FeedTab'],
  },
  OrderReplacementSIMScreen: {
    getComponent: async () => (await import('./replacement/OrderReplacementSIMScreen')).OrderReplacementSIMScreen,
    stacks: ['FeedTab'],
  },
  OrderReplacementSimConfirm: {
    // The file and the export end in `Screen`, the route name doesn't.
    getComponent: async () =>
      (await import('./replacement/OrderReplacementSimConfirmScreen')).OrderReplacementSimConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
  ActivateReplacementPsimScreen: {
    getComponent: async () =>
      (await import('./replacement/ActivateReplacementPsimScreen')).ActivateReplacementPsimScreen,
    stacks: ['FeedTab'],
  },
  ReplacementEsimCheckPhoneSupportScreen: {
    getComponent: async () =>
      (await import('./replacement/ReplacementEsimCheckPhoneSupportScreen')).ReplacementEsimCheckPhoneSupportScreen,
    stacks: ['FeedTab'],
  },
  ReplacementEsimInfoScreen: {
    // Navigates to `ReplacementEsimConfirmScreen` by name and passes on its own params except
    // `skipPhoneSupportCheck`.
    getComponent: async () => (await import('./replacement/ReplacementEsimInfoScreen')).ReplacementEsimInfoScreen,
    stacks: ['FeedTab'],
  },
  ReplacementEsimConfirmScreen: {
    // Shares its stack with the steps before it. After an order the screen keeps just the first
    // route of that stack and itself, and its close button goes to that first route, so another
    // stack here would change where both lead.
    getComponent: async () => (await import('./replacement/ReplacementEsimConfirmScreen')).ReplacementEsimConfirmScreen,
    stacks: ['FeedTab'],
  },
  OrderSecondarySimChooseSimTypeScreen: {
    getComponent: async () =>
      (await import('./secondary/OrderSecondarySimChooseSimTypeScreen')).OrderSecondarySimChooseSimTypeScreen,
    stacks: ['FeedTab'],
  },
  OrderSecondarySimScreen: {
    getComponent: async () => (await import('./secondary/OrderSecondarySimScreen')).OrderSecondarySimScreen,
    stacks: ['FeedTab'],
  },
  OrderSecondarySimConfirmScreen: {
    getComponent: async () =>
      (await import('./secondary/OrderSecondarySimConfirmScreen')).OrderSecondarySimConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
  CancelSecondarySimScreen: {
    // Here it is the route name that ends in `Screen`, while the file and the export don't.
    getComponent: async () => (await import('./secondary/CancelSecondarySim')).CancelSecondarySim,
    stacks: ['FeedTab'],
  },
  CancelSecondarySimConfirmScreen: {
    getComponent: async () =>
      (await import('./secondary/CancelSecondarySimConfirmScreen')).CancelSecondarySimConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
  SimBinding: {
    // Can be opened by a link as well, and its params may likewise be undefined.
    getComponent: async () => (await import('./simBinding/SimBindingScreen')).SimBindingScreen,
    stacks: ['FeedTab'],
    link: { path: 'products/simbinding' },
  },
  SimBindingSelectOfferingToRebindScreen: {
    getComponent: async () =>
      (await import('./simBinding/SimBindingSelectOfferingToRebindScreen')).SimBindingSelectOfferingToRebindScreen,
    stacks: ['FeedTab'],
  },
  SimBindingRebindConfirmScreen: {
    // Gets the plan, the price and the offering as params, so `SimScreens` has to change along
    // with what this confirmation shows.
    getComponent: async () =>
      (await import('./simBinding/SimBindingRebindConfirmScreen')).SimBindingRebindConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
};
