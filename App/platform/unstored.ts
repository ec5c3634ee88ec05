/**
 * Goes with each request for personal data, so that no answer stays on the device. iPhones ignore it: there, the app's
 * own cache leaves out all that was asked for with a token (prebuild/publicCache.js).
 */
export const unstored = { headers: { 'Cache-Control': 'no-store' }, fetchOptions: {} };
