import { buildValue } from '@/platform/build';

/** The operator's web site as texts name it. */
export const webDomain = buildValue('WEB_DOMAIN');

/** The address of one of the operator's own web pages. */
export const webPage = (path: string) => buildValue('SELF_SERVICE_BASE_URL').replace(/\/$/, '') + path;
