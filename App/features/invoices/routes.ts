/*
 * Ties each invoice screen to how it is loaded, which stacks can show it and, for two of them,
 * which link opens it. Every `getComponent` imports its module only when called, so no screen's
 * code is loaded along with this table. `RouteTable<InvoiceScreens>` checks the entries against
 * the parameter types in `./screens`, so the two change together.
 */
import type { RouteTable } from '@/shell/routes';
import type { InvoiceScreens } from './screens';

export const invoiceRoutes: RouteTable<InvoiceScreens> = {
  Invoices: {
    getComponent: async () => (await import('./overview/Invoices')).Invoices,
    stacks: ['InvoicesTab'],
    link: { path: 'invoices', withoutSubscription: true },
  },
  VippsInformationScreen: {
    getComponent: async () => (await import('./overview/VippsInformationScreen')).VippsInformationScreen,
    stacks: ['InvoicesTab', 'ProfileTab'],
  },
  InvoiceListScreen: {
    getComponent: async () => (await import('./list/InvoiceListScreen')).InvoiceListScreen,
    stacks: ['InvoicesTab'],
  },
  InvoiceDetailsScreen: {
    // Link parameters arrive as text. `parse` turns `paymentSucceeded` into a boolean: 'true'
    // gives true, and other text such as 'True' or '1' gives false.
    getComponent: async () => (await import('./details/InvoiceDetailsScreen')).InvoiceDetailsScreen,
    stacks: ['InvoicesTab'],
    link: {
      path: 'invoices/details',
      parse: { paymentSucceeded: (text) => text === 'true' },
      withoutSubscription: true,
    },
  },
  InvoiceSettingsScreen: {
    getComponent: async () => (await import('./delivery/InvoiceSettingsScreen')).InvoiceSettingsScreen,
    stacks: ['InvoicesTab', 'ProfileTab'],
  },
  InvoicePdfScreen: {
    getComponent: async () => (await import('./pdf/InvoicePdfScreen')).InvoicePdfScreen,
    stacks: ['InvoicesTab'],
  },
  InvoicePayNowScreen: {
    getComponent: async () => (await import('./payment/InvoicePayNowScreen')).InvoicePayNowScreen,
    stacks: ['InvoicesTab'],
  },
  PostponeInvoiceScreen: {
    getComponent: async () => (await import('./postponement/PostponeInvoiceScreen')).PostponeInvoiceScreen,
    stacks: ['InvoicesTab'],
  },
  PostponeInvoiceConfirmScreen: {
    // Lies in 'Main', not in the tab's stack like the screen before it, and opens as a transparent
    // modal.
    getComponent: async () =>
      (await import('./postponement/PostponeInvoiceConfirmScreen')).PostponeInvoiceConfirmScreen,
    stacks: ['Main'],
    presentation: 'transparentModal',
  },
  DeviceInstallmentPlanScreen: {
    getComponent: async () => (await import('./instalments/DeviceInstallmentPlanScreen')).DeviceInstallmentPlanScreen,
    stacks: ['FeedTab'],
  },
};
