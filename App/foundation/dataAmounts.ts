/*
 * Turns byte amounts and plain counts into texts, and into the numbers, postfix and percentage of
 * a usage counter. The texts for data round to one decimal before getCount trims them, while
 * getCountByCounterType starts from the unrounded amount. For counters, text, number and postfix
 * all ask isShownInGB for the unit, so they agree on it for the same value and type.
 */
import { toFixedDecimals } from './formatting';
import { CounterTypes } from './vocabulary';

const MB = 1024 ** 2;
const GB = 1024 ** 3;

/** From here on an amount is shown in GB. */
const gigabyteThreshold = 999 * MB;

export const counterTypeDecimalsMap: Record<CounterTypes, number> = {
  [CounterTypes.Default]: 0,
  [CounterTypes.Data]: 1,
  [CounterTypes.DataForcedGB]: 1,
  [CounterTypes.Percentage]: 0,
  [CounterTypes.Minutes]: 0,
  [CounterTypes.Sms]: 0,
};

/** Milliseconds in which a usage counter or bar moves to a new value. */
export const ANIMATION_DURATION = 1200;

type Amount = number | null | undefined;

export const getBytesAsMB = (bytes: number): number => bytes / MB;
export const getBytesAsGB = (bytes: number): number => bytes / GB;
export const getMBAsBytes = (megabytes: number): number => megabytes * MB;

/**
 * Going back to a number drops a trailing zero, so 2.0 is later written as "2".
 */
const toOneDecimal = (value: number): number => Number(toFixedDecimals(value, 1));

export const bytesToMb = (bytes: number): number => toOneDecimal(getBytesAsMB(bytes));
export const bytesToGb = (bytes: number): number => toOneDecimal(getBytesAsGB(bytes));

export function formatBytesToObject(bytes: number): { value: number; type: 'GB' | 'MB' } {
  return bytes >= gigabyteThreshold ? { value: bytesToGb(bytes), type: 'GB' } : { value: bytesToMb(bytes), type: 'MB' };
}

/**
 * Zero, null, undefined and NaN all end here as "0 GB"; without this check zero would come out as
 * "0 MB".
 */
export function formatBytes(bytes: Amount): string {
  if (!bytes) return '0 GB';
  const { value, type } = formatBytesToObject(bytes);
  return `${value} ${type}`;
}

/** The number with at most that many decimals, without trailing zeros. */
export function getCount(value: number, decimals = 0): string {
  // The first replacement needs a decimal point, so "100" keeps its zeros. "2.50" becomes "2.5",
  // and "2.00" becomes "2.", whose bare point the second one removes; the order therefore matters.
  return toFixedDecimals(value, decimals)
    .replace(/(\.\d*?)0+$/, '$1')
    .replace(/\.$/, '');
}

/**
 * The amount has one decimal at most by the time getCount sees it, so asking for more adds
 * nothing, and leaving decimals out gives a whole number.
 */
export const data = (bytes: number, decimals?: number): string => `${getCount(bytesToMb(bytes), decimals)} MB`;
export const dataForcedGB = (bytes: number, decimals?: number): string => `${getCount(bytesToGb(bytes), decimals)} GB`;

/**
 * A missing value counts as 0 and so stays in MB, unless the type forces GB.
 */
function isShownInGB(value: Amount, type: CounterTypes): boolean {
  return type === CounterTypes.DataForcedGB || (type === CounterTypes.Data && (value ?? 0) >= gigabyteThreshold);
}

/**
 * A missing value gives the empty text, unlike 0, which is written with its unit.
 */
export function getFormattedCount(value: Amount, type: CounterTypes, decimals?: number): string {
  if (value == null) return '';
  if (isShownInGB(value, type)) return dataForcedGB(value, decimals);
  return type === CounterTypes.Data ? data(value, decimals) : getCount(value, decimals);
}

export function getCountByCounterType(value: number, type: CounterTypes, decimals?: number): number {
  if (isShownInGB(value, type)) return Number(getCount(getBytesAsGB(value), decimals));
  return Number(getCount(type === CounterTypes.Data ? getBytesAsMB(value) : value, decimals));
}

export function getPostfixByCounterType(value: Amount, type: CounterTypes): string {
  if (isShownInGB(value, type)) return ' GB';
  if (type === CounterTypes.Data) return ' MB';
  return type === CounterTypes.Percentage ? '%' : '';
}

/**
 * The percentage is not capped: a value above the maximum gives more than 100.
 */
export interface UsageCountProps {
  max: number;
  to: number;
  postfix: string;
  percentage: number;
}

/** `max` and `to` each choose their own unit; the postfix is that of `to`. */
export function getUsageCountProps(
  maximum: Amount,
  value: Amount,
  decimalsChoice: readonly number[],
  type: CounterTypes,
): UsageCountProps {
  // With || a choice of 0 is treated like an empty list, and the default of the type applies.
  const decimals = decimalsChoice[0] || counterTypeDecimalsMap[type];
  const total = maximum ?? 0;
  const left = value ?? 0;
  // Without a maximum the share is 0, which avoids dividing by zero. Otherwise 1 of 8 gives 12.5.
  const share = total === 0 ? 0 : (left / total) * 100;
  return {
    max: getCountByCounterType(total, type, decimals),
    to: getCountByCounterType(left, type, decimals),
    postfix: getPostfixByCounterType(left, type),
    percentage: type === CounterTypes.Percentage ? left : share,
  };
}

/**
 * The direction does not matter, as the distance is absolute. With a longest time of 1200 the
 * limit is reached at 60 units.
 */
export function getScaledDuration(shown: number, target: number, longest: number): number {
  return Math.min(longest, Math.abs(target - shown) * 20);
}

// No screen uses the ones below.

export const getGBAsBytes = (gigabytes: number): number => gigabytes * GB;
