import type { TextInputProps } from 'react-native';

/**
 * A browser's own field for e-mail addresses rewrites "post@bjørk.no" as "post@xn--bjrk-hra.no" before anybody can
 * check it. In capitals the attribute still brings up the keyboard, while the field stays one for text.
 */
export const emailKeyboard: Pick<TextInputProps, 'keyboardType' | 'inputMode'> = { inputMode: 'EMAIL' as 'email' };
