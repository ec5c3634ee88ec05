import { addMonths } from 'date-fns/addMonths';
import { formatDate, getDateInNorway } from '@/foundation/dates';
import { upperFirst } from '@/foundation/formatting';
import type { SubscriptionListItem } from '@/foundation/records';
import { DateFormatType, OfferingType, ServiceStatus } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { VoiceWhitelist } from '@/session/queries/generated/settings';
import type { FreeVoiceProduct } from '@/session/queries/generated/subscriptions';
import { isValidNorwegianPrivatePhoneNumber } from '@/ui/forms/rules';

export type VoiceWhitelistEntry = NonNullable<VoiceWhitelist['whitelist']>[number];

/** A child's plan has this many numbers to call. */
const slotCount = 3;

const fill = <Slot>(slots: readonly Slot[], empty: Slot): Slot[] => [
  ...slots,
  ...Array.from({ length: Math.max(0, slotCount - slots.length) }, () => empty),
];

type Roles = Pick<SubscriptionListItem, 'isSubscriptionOwner' | 'isSubscriptionUser'>;

/**
 * The numbers to list. Free places are added only for a parent, as a child can't fill them. The parent may be the
 * registered user, too.
 */
export function getWhitelistedNumbers(
  emptySlot: string,
  whitelist: readonly VoiceWhitelistEntry[] | undefined,
  { isSubscriptionOwner, isSubscriptionUser }: Roles,
): VoiceWhitelistEntry[] {
  const entries = whitelist ?? [];
  const isChild = isSubscriptionUser && !isSubscriptionOwner;
  return isChild ? [...entries] : fill(entries, { nickname: emptySlot, emoji: '', msisdn: '' });
}

/** Also while it is being turned off: the child can still call everybody. */
export const canCallEverybody = (lusko: FreeVoiceProduct | null | undefined): lusko is FreeVoiceProduct =>
  lusko?.status === ServiceStatus.active || lusko?.status === ServiceStatus.terminating;

export const getTavikJuniorPremium = <Offering extends { offeringType?: string }>(
  offerings: readonly Offering[] | undefined,
): Offering | undefined => offerings?.find(({ offeringType }) => offeringType === OfferingType.TavikJuniorPremium);

/** The numbers to save, with an empty text for each free place. */
export function updateMsisdns(
  msisdns: readonly string[],
  oldNumber: string,
  newNumber: string,
  isDelete = false,
): string[] {
  const slots = fill(msisdns, '');
  const place = slots.indexOf(oldNumber);
  if (isDelete) return place < 0 ? slots : [...slots.filter((_, index) => index !== place), ''];
  const target = place < 0 ? slots.indexOf('') : place;
  return slots.map((msisdn, index) => (index === target ? newNumber : msisdn));
}

/** What keeps a number from being allowed; nothing when it may be. */
export function validatePhoneNumber(
  text: string,
  ownNumber: string | undefined,
  msisdns: readonly string[],
  errors: StringTypes['ChangePhoneAllowed']['phone'],
): string {
  if (!isValidNorwegianPrivatePhoneNumber(text)) return errors.error;
  const isPhoneNumberUsedByOtherContact = text !== ownNumber && msisdns.includes(text);
  return isPhoneNumberUsedByOtherContact ? errors.in_use_error : '';
}

export interface AllowedNumberFields {
  phone: string;
  nickname: string;
  emoji: string;
}

const hasChangedValue = (oldValue: string | undefined, newText: string): boolean => (oldValue ?? '') !== newText;

export function canSubmit(
  { phone, nickname, emoji }: AllowedNumberFields,
  phoneError: string,
  selectedItem: VoiceWhitelistEntry | null,
  isSubscriptionOwner: boolean | undefined,
): boolean {
  if (phoneError || !isValidNorwegianPrivatePhoneNumber(phone)) return false;
  const isPersonal = hasChangedValue(selectedItem?.emoji, emoji) || hasChangedValue(selectedItem?.nickname, nickname);
  return isPersonal || (Boolean(isSubscriptionOwner) && phone !== selectedItem?.msisdn);
}

/** What a contact of the phone book is called here. */
export const nicknameOf = (firstName: string): string => upperFirst([...firstName].slice(0, 20).join(''));

/** The month in which the numbers can be changed again. */
export const getNextMonthName = (today: Date | number): string =>
  formatDate(addMonths(getDateInNorway(today), 1), DateFormatType.MonthName);
