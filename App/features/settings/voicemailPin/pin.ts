import type { StringTypes } from '@/localization';

type Messages = StringTypes['SettingsDetail']['voicemailPinCode']['validation'];

/** Each digit is one more than the one before, or each is one less. */
export function isSequential(pin: string): boolean {
  const steps = [...pin].slice(1).map((digit, index) => Number(digit) - Number(pin[index]));
  return steps.length > 0 && (steps.every((step) => step === 1) || steps.every((step) => step === -1));
}

export const isRepeated = (pin: string): boolean => pin.length > 1 && new Set(pin).size === 1;

/** What is wrong with a PIN; nothing when it is good. */
export function validateVoiceMailPin(pin: string, messages: Messages): string | undefined {
  if (pin.length !== 4) return messages.length;
  if (isSequential(pin)) return messages.sequential;
  return isRepeated(pin) ? messages.repeated : undefined;
}
