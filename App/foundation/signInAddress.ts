import { buildValue } from '@/platform/build';

/**
 * Encodes what would end the value too early in an address. What comes encoded already, as a one-time code may, stays
 * as it is.
 */
const encodeOnce = (text: string) =>
  text.replace(/%[0-9a-fA-F]{2}|[^\w.~-]/gu, (part) =>
    part.length === 3 && part[0] === '%' ? part : encodeURIComponent(part),
  );

/** Leads to a page of the operator's web site, with the person signed in by the one-time access code `otac`. */
export const signInAddress = (values: { page: string; otac: string } & Record<string, string | number | boolean>) =>
  `${buildValue('SELF_SERVICE_BASE_URL')}innlogging-engangskode?${Object.entries(values)
    .map(([name, value]) => `${name}=${encodeOnce(String(value))}`)
    .join('&')}`;
