import type { Address } from './records';

/** The server may leave out the address or any part of it. */
type User = { address?: Partial<Record<keyof Address, string | null>> | null } | null | undefined;

const parts = (user: User) => [user?.address?.streetAddress, user?.address?.postCode, user?.address?.city];

export const subscriptionUserMustBeUpdated = (user: User): boolean => !parts(user).every(Boolean);
export const subscriptionUserIsMissingAddress = (user: User): boolean => !parts(user).some(Boolean);
