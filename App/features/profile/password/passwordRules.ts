export const MINIMUM_PASSWORD_LENGTH = 10;

export const isPasswordValid = (password: string | null | undefined): boolean =>
  (password?.length ?? 0) >= MINIMUM_PASSWORD_LENGTH;

/** Words that tell where the password is used. */
const fixedWords = ['tavik', 'side', 'bedrift'];

const anyPhoneNumber = /\d{8}/;

/**
 * Whether a password holds words that others would try first. `phoneNumber` is null for somebody who has none, and
 * undefined while it isn't known: any eight digits count then.
 */
export function passwordContainsBlacklistedWords(
  password: string | null | undefined,
  fullName?: string | null,
  email?: string | null,
  phoneNumber?: string | null,
): boolean {
  const [localPart = ''] = (email ?? '').split('@');
  const personal = [...(fullName ?? '').split(' '), localPart].filter((word) => word.length > 1);
  const words = [...personal.map((word) => word.toLowerCase()), phoneNumber, ...fixedWords];
  const lowerCase = password?.toLowerCase() ?? '';
  const mayHoldNumber = phoneNumber === undefined && anyPhoneNumber.test(lowerCase);
  return mayHoldNumber || words.some((word) => word && lowerCase.includes(word));
}
