import { localizedStrings } from '@/localization';

export type PathValue = string | number | boolean;

/**
 * Writes a path and its query with every value percent-encoded, so that typed text and values from links
 * stay within their place: path`subscriptions/${id}/change?offeringId=${offeringId}`.
 */
export function path(texts: TemplateStringsArray, ...values: PathValue[]): string {
  return texts.reduce((written, text, index) => {
    const value = encodeURIComponent(String(values[index - 1]));
    return written + (written.includes('?') ? value : keepPlus(value)) + text;
  });
}

/** Many phone numbers begin with "+". A path may hold it as it is; in a query it would mean a space. */
export function keepPlus(encodedPath: string): string {
  return encodedPath.replaceAll('%2B', '+');
}

/** Encoding leaves "." and ".." alone, and as a whole segment they lead to another resource. */
function hasDotSegment(url: string): boolean {
  const [written = ''] = url.split(/[?#]/, 1);
  return written.split(/[/\\]/).some((segment) => /^(\.|%2e){1,2}$/i.test(segment));
}

/** Such an address can only come from a spoilt link or from typed text. */
export function refuseDotSegments(url: string): void {
  if (!hasDotSegment(url)) return;
  throw Object.assign(new Error('Refused a request whose path leaves its resource'), {
    userFriendlyMessage: localizedStrings.Errors.request_error,
  });
}
