import { signInAddress } from '@/foundation/signInAddress';

/** The pages of the operator's web site that sign a person in by a one-time access code. */
export const OtacTargetUrl = { DeleteProfile: 'slett-profil', ManageTwoFactor: '2fa' } as const;
export type OtacTargetUrl = (typeof OtacTargetUrl)[keyof typeof OtacTargetUrl];

export const buildOtacSignInUrl = (
  page: OtacTargetUrl,
  otac: string,
  darkMode: boolean,
  displayInEnglish: boolean,
): string => signInAddress({ page, otac, darkMode, displayInEnglish });
