import { logger } from '@/foundation/logger';
import { getLaunchLink, onIncomingLink } from '@/platform/incomingLinks';
import { findLinkTarget, firebaseLinkDomain, type LinkAddress, readLink } from './linkTarget';

/** A link like "https://link.tavik.example/aB3x". The service that knew where these lead has been shut down. */
const isShortCode = (address: LinkAddress) => /^[^/]+$/.test(address.path) && !findLinkTarget(address);

export const isHandledByFirebase = (link: string): boolean => readLink(link)?.host === firebaseLinkDomain;

/**
 * What a link on the dynamic-link domain leads to: the link in its parameter "link", or else the screen that it names
 * itself. Undefined for a short code, and for a link of any other domain.
 */
function unwrap(link: string): string | undefined {
  const address = readLink(link);
  if (address?.host !== firebaseLinkDomain) return undefined;
  const inner = address.query.get('link');
  if (inner && readLink(inner)) return inner;
  if (!isShortCode(address)) return link;
  logger.breadcrumb('Dynamic link with a short code', { link: address.shown });
  return undefined;
}

export function onLink(listener: (link: { url: string }) => void): () => void {
  return onIncomingLink((link) => {
    const url = unwrap(link);
    if (url) listener({ url });
  });
}

/** The dynamic link that started the app. Never fails. */
export async function getInitialLink(): Promise<{ url: string } | null> {
  try {
    const url = unwrap((await getLaunchLink()) ?? '');
    return url ? { url } : null;
  } catch {
    return null;
  }
}
