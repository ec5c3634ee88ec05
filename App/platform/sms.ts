import { startActivityAsync } from 'expo-intent-launcher';

/** Opens the phone's SMS app on a new message. Answers whether it opened; what is sent is up to the user. */
export async function openSms(number: string, text: string): Promise<boolean> {
  try {
    await startActivityAsync('android.intent.action.SENDTO', { data: `smsto:${number}`, extra: { sms_body: text } });
    return true;
  } catch {
    return false;
  }
}
