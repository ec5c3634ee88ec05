const secretWords = new Set('token tokens password passwords pin puk ssn secret otp otac'.split(' '));
const openCodes = new Set(['status', 'error', 'country', 'postal', 'post', 'zip']);

/** "activationCode", "refresh_token" and "PIN1" hold secrets; "statusCode" and "shipping" do not. */
function isSecretKey(key: string): boolean {
  const words = key
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .toLowerCase()
    .split(/[^a-z]+/)
    .filter(Boolean);
  return words.some(
    (word, index) => secretWords.has(word) || (word === 'code' && !openCodes.has(words[index - 1] ?? '')),
  );
}

/** National identity numbers are known by their form, wherever they stand. */
const identityNumber = /\b\d{6}[ -]?\d{5}\b/g;

/** A copy fit for logs and error reports. */
export function maskSecrets(value: unknown): unknown {
  if (typeof value === 'string') return value.replace(identityNumber, '***');
  if (Array.isArray(value)) return value.map(maskSecrets);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, entry]) => [key, isSecretKey(key) && entry ? '***' : maskSecrets(entry)]),
  );
}
