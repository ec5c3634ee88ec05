/** Always answers true: a page can't tell whether an SMS app has opened. */
export async function openSms(number: string, text: string): Promise<boolean> {
  // Not in a window of its own: browsers block one that opens some time after the press.
  window.location.assign(`sms:${number}?body=${encodeURIComponent(text)}`);
  return true;
}
