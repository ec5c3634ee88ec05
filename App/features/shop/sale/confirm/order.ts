import { findTier, getOfferingId, type Offering } from '@/features/plans';
import type { Address } from '@/foundation/records';
import { InvoiceType, type PhoneBookVisibility } from '@/foundation/vocabulary';
import type { InvoiceData, OrderParams, PortingData } from '../screens';

interface InvoiceFields {
  invoiceEmail?: string;
  invoiceType: InvoiceType;
  invoiceAddress: Partial<Address> | null;
}

export interface NewSubscriptionPostData extends InvoiceFields {
  contactNumber: string;
  /** The number to move here, and when. */
  aNumber?: string;
  changePortingTimeRequest?: PortingData;
  email: string;
  legalAddress: Address | null;
  phoneBookVisibility: PhoneBookVisibility;
  offeringId: string;
  useEsim: boolean;
  /** The day of birth goes as it was typed: dd.MM.yyyy. */
  subscriptionUser?: { name: string; dateOfBirth: string };
}

const isComplete = ({ streetAddress, postCode, city }: Partial<Address>) => Boolean(streetAddress && postCode && city);

export function getInvoiceAdresse(data: InvoiceData): InvoiceFields {
  const { isEfaktura, isAvtaleGiro, useEmail, email, address } = data;
  if (isEfaktura) return { invoiceType: InvoiceType.Efaktura, invoiceAddress: address };
  if (isAvtaleGiro) return { invoiceType: InvoiceType.Suppress, invoiceAddress: address };
  if (useEmail) return { invoiceEmail: email ?? '', invoiceType: InvoiceType.Email, invoiceAddress: null };
  return { invoiceType: InvoiceType.Paper, invoiceAddress: isComplete(address) ? address : null };
}

/** The same order at current prices. Undefined if the offering no longer comes with the tier that was chosen. */
export function renewOrder(order: OrderParams, offering: Offering): OrderParams | undefined {
  const { serviceOfferingItem: chosen } = order;
  if (!chosen) return { ...order, offering };
  const serviceOfferingItem = findTier(offering, chosen.id);
  return serviceOfferingItem && { ...order, offering, serviceOfferingItem };
}

/** Nothing when the offering does not come with the agreement that was chosen. */
export function buildPostData(params: OrderParams): NewSubscriptionPostData | undefined {
  const { phoneSetupData, portingData, ownerData, userData, invoiceData, esimSelected } = params;
  const { isPortin, portedNumber, phoneBookVisibility } = phoneSetupData;
  const { contactNumber, email, registredAddress } = ownerData;
  const offeringId = getOfferingId(params);
  if (!offeringId) return undefined;
  return {
    contactNumber,
    ...(isPortin && { aNumber: portedNumber, changePortingTimeRequest: portingData }),
    email,
    legalAddress: registredAddress ?? null,
    phoneBookVisibility,
    offeringId,
    useEsim: esimSelected,
    ...(userData && {
      subscriptionUser: {
        name: `${userData.firstname.trim()} ${userData.lastname.trim()}`,
        dateOfBirth: userData.birthdate,
      },
    }),
    ...getInvoiceAdresse(invoiceData),
  };
}
