/** Pages are shown by the browser itself, which keeps their cookies to itself. */
export function deletePageCookies(): void {}
