/*
 * Checks the wording of a down payment's status and how the kind of an agreement is recognised.
 * The expected words are compared with the real localized strings, so a change of those texts must
 * be made here too.
 */
import { localizedStrings } from '@/localization';
import { getDownPaymentStatus, isEquipmentUpgrade } from './agreement';

const { DownPaymentCard, DownPayment } = localizedStrings;

// The first row has 4 months left and still expects the early end to win. The last two show that
// an unknown number counts as 0.
it.each([
  [true, 4, 'Cancelled', 'Cancelled'],
  [false, 3, '3 months remaining', '3 months until phone is paid off'],
  [false, 1, '1 month remaining', '1 month until phone is paid off'],
  [false, 0, 'Paid', 'Payment completed'],
  [false, undefined, 'Paid', 'Payment completed'],
])('ended early: %s, months left: %s', (isTerminatedPrematurely, remainingNumberOfPeriods, onCard, inDetails) => {
  const agreement = { isTerminatedPrematurely, remainingNumberOfPeriods };
  expect(getDownPaymentStatus(agreement, DownPaymentCard)).toBe(onCard);
  expect(getDownPaymentStatus(agreement, DownPayment)).toBe(inDetails);
});

const plan = { agreementNumber: '1', imei: '2', deviceDescription: 'Phone', originalNumberOfPeriods: 24 };
const downPayment = { ...plan, isTerminatedPrematurely: false };
/**
 * Its 0 months matter: a check for a truthy count would take this record for a down payment.
 */
const upgrade = {
  ...plan,
  customerNumber: 7,
  remainingNumberOfPeriodsUntilUpgrade: 0,
  canUpgrade: true,
  hasInsurance: false,
};

// In the first two rows the route contradicts the record, and the record wins. The last two have
// no record, so the type decides, and without a type the answer is false.
it.each([
  [upgrade, 'downPayment', true],
  [downPayment, 'equipmentUpgrade', false],
  [undefined, 'equipmentUpgrade', true],
  [undefined, undefined, false],
] as const)('the record tells its kind before the route does: %#', (agreement, type, expected) => {
  expect(isEquipmentUpgrade(agreement, type)).toBe(expected);
});
