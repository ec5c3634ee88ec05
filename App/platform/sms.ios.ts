import { Linking } from 'react-native';

export async function openSms(number: string, text: string): Promise<boolean> {
  try {
    await Linking.openURL(`sms:${number}&body=${encodeURIComponent(text)}`);
    return true;
  } catch {
    return false;
  }
}
