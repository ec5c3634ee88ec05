import { buildValue } from '@/platform/build';
import { pageHost } from '@/platform/incomingLinks';
import { getAppRoutes, type Link, type StackName } from './routes';

export const firebaseLinkDomain = buildValue('FIREBASE_LINK_DOMAIN');

const domain = buildValue('DEEP_LINK_DOMAIN');
const webHosts = [firebaseLinkDomain, domain, pageHost].filter(Boolean);
const ownScheme = `${buildValue('TAVIK_APP_URL_SCHEME')}:`;

/** Where the identity server leads back to. The login handles these itself. */
const signInCallback = /(^|\/)(login|logout)\/callback$/;

export interface LinkAddress {
  host: string;
  /** Without empty segments: "products/topups". */
  path: string;
  query: URLSearchParams;
  /** For logs: without the query, which may tell about the customer. */
  shown: string;
  /** The app has kept this link itself, to go on where it was. The customer has not followed it. */
  isOwn: boolean;
}

function parseUrl(link: string): URL | undefined {
  try {
    return new URL(link);
  } catch {
    return undefined;
  }
}

/** Undefined for an address that isn't the app's. The links that the app keeps itself begin with their path. */
export function readLink(link: string): LinkAddress | undefined {
  const isOwn = /^\/(?!\/)/.test(link);
  const url = parseUrl(isOwn ? `https://${domain}${link}` : link);
  if (!url) return undefined;
  const { protocol, host, pathname, searchParams } = url;
  const isPage = host === pageHost && protocol === 'http:';
  if (protocol !== ownScheme && !isPage && !(protocol === 'https:' && webHosts.includes(host))) return undefined;
  const path = pathname.split('/').filter(Boolean).join('/');
  if (signInCallback.test(`${host}/${path}`)) return undefined;
  return { host, path, query: searchParams, shown: `${protocol}//${host}/${path}`, isOwn };
}

/** Ids arrive as text; one that is no plain number is left out. */
export function readNumber(text: string): number | undefined {
  const number = /^\d+$/.test(text) ? Number(text) : undefined;
  return Number.isSafeInteger(number) ? number : undefined;
}

/** What links may open, as the features have it in their route tables. */
export const pathConfig = () =>
  Object.entries(getAppRoutes()).flatMap(([name, { link, stacks }]) => {
    const stack = link?.stack ?? stacks[0];
    return link && stack ? [{ ...link, stack, name }] : [];
  });

/** The routes that a link may open for somebody without an active subscription. */
export const subscriptionlessScreens = (): string[] =>
  pathConfig().flatMap(({ name, withoutSubscription }) => (withoutSubscription ? [name] : []));

export interface LinkTarget {
  stack: StackName;
  name: string;
  params?: Record<string, unknown>;
}

function decode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

/** The parameters in the path, or undefined if the path doesn't match. */
function matchPath(pattern: string, path: string): [name: string, text: string][] | undefined {
  const expected = pattern.split('/');
  const segments = path.split('/');
  const isParameter = (segment: string) => segment.startsWith(':');
  const matches =
    expected.length === segments.length &&
    expected.every((segment, index) => isParameter(segment) || segment === segments[index]);
  if (!matches) return undefined;
  return expected.flatMap((segment, index) =>
    isParameter(segment) ? [[segment.slice(1), decode(segments[index] ?? '')]] : [],
  );
}

export function findLinkTarget({ path, query }: LinkAddress): LinkTarget | undefined {
  for (const { stack, name, path: pattern, parse: ownParse } of pathConfig()) {
    const inPath = matchPath(pattern, path);
    if (!inPath) continue;
    const parse: Link['parse'] = { subscriptionId: readNumber, ...ownParse };
    const params = [...query, ...inPath]
      // Only own keys: a link may name a parameter "toString", which every object has.
      .map(([key, text]) => [key, Object.hasOwn(parse, key) ? parse[key]?.(text) : text] as const)
      .filter(([, value]) => value !== undefined);
    return { stack, name, ...(params.length && { params: Object.fromEntries(params) }) };
  }
  return undefined;
}
