import type { EligibilityReason } from '@/foundation/vocabulary';

const reasons: Partial<Record<EligibilityReason, string>> = {
  unsupportedProductType: 'UnsupportedProductType',
  invalidSubscriptionStatus: 'InvalidSubscriptionStatus',
  cannotChangeSharedSubscription: 'SharedSubscription',
};

/** The parts of the CMS page that tell why a subscription can't have a new eSIM. */
export function getEligibilityErrorMessageSanityIds(eligibility: EligibilityReason | undefined) {
  const reason = (eligibility && reasons[eligibility]) ?? 'Other';
  return { headingId: `eligibilityError${reason}Title`, bodyId: `eligibilityError${reason}Body` };
}
