/** Form fields that a page has filled in itself. */
function fieldsOf(page: string): URLSearchParams {
  const fields = new URLSearchParams();
  for (const [input] of page.matchAll(/<input [^>]*>/g)) {
    const [name, value] = ['name', 'value'].map((key) => input.match(new RegExp(`\\b${key}="([^"]*)"`))?.[1]);
    if (name) fields.set(name, value ?? '');
  }
  return fields;
}

/**
 * Goes from page to page as a browser would, with its cookies, and presses the button of each form on the way. Answers
 * with the first address that is no web page, which leads back into the app.
 */
export async function visit(start: string, firstRequest: RequestInit = {}): Promise<string> {
  const cookies = new Map<string, string>();
  let address = start;
  let request = firstRequest;
  for (let step = 0; step < 20; step++) {
    if (!address.startsWith('http')) return address;
    const headers = { cookie: [...cookies].map((pair) => pair.join('=')).join('; ') };
    const response = await fetch(address, { ...request, headers, redirect: 'manual' });
    for (const cookie of response.headers.getSetCookie()) {
      const [name = '', value = ''] = cookie.split(';', 1)[0]?.split(/=(.*)/s) ?? [];
      cookies.set(name, value);
    }
    const next = response.headers.get('location');
    const page = next ? '' : await response.text();
    const form = page.match(/<form [^>]*>/)?.[0];
    if (!next && !form) break;
    request = next ? {} : { method: 'POST', body: fieldsOf(page) };
    address = new URL(next ?? form?.match(/action="([^"]*)"/)?.[1] ?? address, address).href;
  }
  throw new Error(`${start} does not lead back into the app`);
}
