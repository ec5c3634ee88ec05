import type { TextInputProps } from 'react-native';

export const emailKeyboard: Pick<TextInputProps, 'keyboardType' | 'inputMode'> = { keyboardType: 'email-address' };
