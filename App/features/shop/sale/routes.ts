/*
 * Maps the name of each sale screen to a loader for its component and to the stack that holds it.
 * The imports sit inside getComponent, so the code of a screen is requested when its loader is
 * called and not together with this table. The keys come from SaleScreens, which also says what
 * parameters each screen takes.
 */
import type { RouteTable } from '@/shell/routes';
import type { SaleScreens } from './screens';

/**
 * Shared by all the entries below, so a change here moves the whole sale to another stack.
 */
const stacks = ['NewSubSaleStack'] as const;

/** The way to a new subscription, a stack of its own over the tabs. */
export const saleRoutes: RouteTable<SaleScreens> = {
  'New.Subscription.Sale.OfferingListScreen': {
    // The screens are named exports, so the loader picks the component from the module after the
    // import resolves. The path has to stay a literal for the bundler to find it.
    getComponent: async () => (await import('./offerings/OfferingListScreen')).OfferingListScreen,
    stacks,
  },
  'New.Subscription.Sale.OfferingDetailScreen': {
    getComponent: async () => (await import('./offerings/OfferingDetailScreen')).OfferingDetailScreen,
    stacks,
  },
  'New.Subscription.Sale.SelectTierScreen': {
    getComponent: async () => (await import('./offerings/SelectTierScreen')).SelectTierScreen,
    stacks,
  },
  'New.Subscription.Sale.SelectBuyToWhoScreen': {
    getComponent: async () => (await import('./user/SelectBuyToWhoScreen')).SelectBuyToWhoScreen,
    stacks,
  },
  'New.Subscription.Sale.UserInformationScreen': {
    getComponent: async () => (await import('./user/UserInformationScreen')).UserInformationScreen,
    stacks,
  },
  'New.Subscription.Sale.ChooseSimTypeScreen': {
    getComponent: async () => (await import('./simType/ChooseSimTypeScreen')).ChooseSimTypeScreen,
    stacks,
  },
  'New.Subscription.Sale.Sunset2GInfoScreen': {
    // ChooseSimTypeScreen opens this only for a physical SIM, and only when the 2G check asks for
    // a warning.
    getComponent: async () => (await import('./simType/Sunset2GInfoScreen')).Sunset2GInfoScreen,
    stacks,
  },
  'New.Subscription.Sale.SelectPortingOrNewNumberScreen': {
    getComponent: async () => (await import('./number/SelectPortingOrNewNumberScreen')).SelectPortingOrNewNumberScreen,
    stacks,
  },
  'New.Subscription.Sale.PortinInformationScreen': {
    getComponent: async () => (await import('./number/PortinInformationScreen')).PortinInformationScreen,
    stacks,
  },
  'New.Subscription.Sale.EsimActivationRequestPushScreen': {
    getComponent: async () =>
      (await import('./number/EsimActivationRequestPushScreen')).EsimActivationRequestPushScreen,
    stacks,
  },
  'New.Subscription.Sale.OwnerInformationScreen': {
    getComponent: async () => (await import('./owner/OwnerInformationScreen')).OwnerInformationScreen,
    stacks,
  },
  'New.Subscription.Sale.InvoiceScreen': {
    getComponent: async () => (await import('./invoice/InvoiceScreen')).InvoiceScreen,
    stacks,
  },
  'New.Subscription.Sale.ConfirmModal': {
    // The transparent presentation keeps the screen below visible behind the modal.
    getComponent: async () => (await import('./confirm/ConfirmModalScreen')).ConfirmModalScreen,
    stacks,
    presentation: 'transparentModal',
  },
};
