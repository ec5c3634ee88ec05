import { SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { FeatureCategory, PayInvoiceFeatureType, telemetry } from '@/foundation/telemetry';
import type { Invoice } from '@/session/queries/generated/invoices';

const trackPayment =
  (feature: keyof typeof PayInvoiceFeatureType) =>
  (invoice: Pick<Invoice, 'dueDate' | 'status'> | undefined, screenName: string): void =>
    telemetry.trackFeature({
      featureType: feature,
      trackingProps: {
        feature,
        featureCategory: FeatureCategory.Invoice,
        screenName,
        invoiceDueDate: invoice?.dueDate,
        invoiceStatus: invoice?.status,
      },
    });

export const trackPayInvoiceClicked = trackPayment(PayInvoiceFeatureType.PayInvoiceClicked);
export const trackPayWithVippsClicked = trackPayment(PayInvoiceFeatureType.PayWithVippsClicked);
export const trackPaymentCanceled = trackPayment(PayInvoiceFeatureType.PayInvoiceCanceled);
export const trackPaymentSucceeded = trackPayment(PayInvoiceFeatureType.PayInvoiceSucceeded);

export const displayPaymentSucceededSnackBar = (message: string) => showSnackbar(message, SnackbarStatus.Success);
