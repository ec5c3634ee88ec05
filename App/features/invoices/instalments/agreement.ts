import { formatDate } from '@/foundation/dates';
import { formatPrice } from '@/foundation/formatting';
import type { Price } from '@/foundation/records';
import { AgreementType, DateFormatType } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';

interface InstalmentPlan {
  agreementNumber: string;
  imei: string;
  deviceDescription: string;
  originalNumberOfPeriods: number;
  startDate?: string;
  endDate?: string;
  originalAmount?: Price;
  remainingAmount?: Price;
  periodAmount?: Price;
}

/** A phone that is paid monthly and may be swapped for a new one after some time. */
export interface EquipmentUpgradeAgreement extends InstalmentPlan {
  customerNumber: string | number;
  remainingNumberOfPeriodsUntilUpgrade: number;
  canUpgrade: boolean;
  hasInsurance: boolean;
  accessoryKit?: AccessoryKit | null;
}

interface AccessoryKit {
  /** For each month. */
  amount?: Price;
  servicePeriodInMonths: number;
}

/** A phone that is paid monthly without interest. */
export interface DownPaymentAgreement extends InstalmentPlan {
  remainingNumberOfPeriods?: number;
  isTerminatedPrematurely: boolean;
}

export type Agreement = EquipmentUpgradeAgreement | DownPaymentAgreement;
export interface AgreementsDetails {
  equipmentUpgradeAgreements?: EquipmentUpgradeAgreement[];
  downPaymentAgreements?: DownPaymentAgreement[];
}

export const isOfEquipmentUpgradeType = (agreement: Agreement): agreement is EquipmentUpgradeAgreement =>
  (agreement as Partial<EquipmentUpgradeAgreement>).remainingNumberOfPeriodsUntilUpgrade != null;

const hasAgreementAndIsEquipmentUpgrade = (agreement: Agreement | undefined): boolean | undefined =>
  agreement && isOfEquipmentUpgradeType(agreement);

/** A record tells its kind itself; without one the type from the route counts. */
export const isEquipmentUpgrade = (agreement: Agreement | undefined, type: AgreementType | undefined): boolean =>
  hasAgreementAndIsEquipmentUpgrade(agreement) ?? type === AgreementType.EquipmentUpgrade;

type StatusTexts = StringTypes['DownPaymentCard' | 'DownPayment'];

/** The card and the details tell the same in words of their own. */
export function getDownPaymentStatus(
  {
    isTerminatedPrematurely,
    remainingNumberOfPeriods = 0,
  }: Pick<DownPaymentAgreement, 'isTerminatedPrematurely' | 'remainingNumberOfPeriods'>,
  texts: Pick<StatusTexts, 'canceled' | 'monthsRemaining' | 'monthsRemainingSingular' | 'paymentFinished'>,
): string {
  if (isTerminatedPrematurely) return texts.canceled;
  if (!(remainingNumberOfPeriods > 0)) return texts.paymentFinished;
  const words = remainingNumberOfPeriods === 1 ? texts.monthsRemainingSingular : texts.monthsRemaining;
  return `${remainingNumberOfPeriods} ${words}`;
}

/** Companies see these amounts with VAT, too. An unknown one stays empty: `formatPrice` would make it 0. */
export const formatAmount = (price: Price | null | undefined) => price && formatPrice(price.includingVAT);

export const getPeriod = (
  { originalNumberOfPeriods, startDate, endDate }: InstalmentPlan,
  { period }: StringTypes['DeviceInstallmentPlans'],
) =>
  period(
    originalNumberOfPeriods,
    formatDate(startDate, DateFormatType.ShortDate),
    formatDate(endDate, DateFormatType.ShortDate),
  );
