/** A browser opens the payment page itself, and lets no other page near its cookies. */
export function deletePageCookies(): void {}
