/** A page can't tell whether anything has taken the address. */
export async function openSms(number: string, text: string): Promise<boolean> {
  // Not in a window of its own: browsers block one that opens some time after the press.
  window.location.assign(`sms:${number}?body=${encodeURIComponent(text)}`);
  return true;
}
