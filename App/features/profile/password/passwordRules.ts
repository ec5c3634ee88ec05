export const MINIMUM_PASSWORD_LENGTH = 10;

export const isPasswordValid = (password: string | null | undefined): boolean =>
  (password?.length ?? 0) >= MINIMUM_PASSWORD_LENGTH;

/** Name where the password is used. */
const fixedWords = ['tavik', 'side', 'bedrift'];

/** Whether a password holds words that others would try first. */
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
  return words.some((word) => word && lowerCase.includes(word));
}
