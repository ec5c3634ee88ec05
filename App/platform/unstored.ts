/**
 * Goes with each request for what the operator knows of a person: the answer is not to stay on the device. An iPhone needs
 * no such word, as its cache leaves out whatever was asked for with a token (prebuild/publicCache.js).
 */
export const unstored = { headers: { 'Cache-Control': 'no-store' }, fetchOptions: {} };
