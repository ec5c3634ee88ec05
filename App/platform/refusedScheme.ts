/**
 * Addresses that run code or read the device. None of the app's own links is one, but editorial content, answers and
 * web pages might hold one.
 */
const refused = new Set(['javascript', 'vbscript', 'data', 'blob', 'file', 'filesystem', 'content']);

/**
 * Answers with the scheme of an address that must not be opened, and undefined for all others. Browsers skip blanks and
 * control characters when they look for the scheme, so they are skipped here too.
 */
export function refusedScheme(address: string): string | undefined {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: these are the characters meant
  const readable = address.replace(/[\u0000-\u0020\u007f-\u00a0]/g, '');
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(readable)?.[1]?.toLowerCase();
  return scheme && refused.has(scheme) ? scheme : undefined;
}
