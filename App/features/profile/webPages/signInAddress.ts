import { buildValue } from '../../../platform/build';

/** The pages of the operator's web site that sign a person in by a one-time access code. */
export const OtacTargetUrl = { DeleteProfile: 'slett-profil', ManageTwoFactor: '2fa' } as const;
export type OtacTargetUrl = (typeof OtacTargetUrl)[keyof typeof OtacTargetUrl];

/** The code goes as the server gave it: it is ready for an address. */
export function buildOtacSignInUrl(
  page: OtacTargetUrl,
  otac: string,
  darkMode: boolean,
  displayInEnglish: boolean,
): string {
  const site = buildValue('SELF_SERVICE_BASE_URL');
  return `${site}innlogging-engangskode?page=${page}&otac=${otac}&darkMode=${darkMode}&displayInEnglish=${displayInEnglish}`;
}
