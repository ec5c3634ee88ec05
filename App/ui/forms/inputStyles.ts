import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { baseLineHeight, darkColors, lightColors, paddingAndMargin, palette } from '../base/tokens';

/** The look of a text field, also for fields that screens frame themselves. */
export const inputStyles = StyleSheet.create({
  inputLabel: { fontSize: 16, lineHeight: baseLineHeight },
  inputText: { fontSize: 16 },
  input: { paddingTop: 26, paddingBottom: 12, paddingHorizontal: paddingAndMargin.md },
  inputWrapper: { borderRadius: 4, borderWidth: 2 },
  inputGroup: { marginBottom: paddingAndMargin.lg },
  withCustomClearButton: { paddingRight: paddingAndMargin.xxl },
});

export const formError = (darkMode = false): TextStyle => ({
  fontSize: 16,
  color: darkMode ? darkColors.error : lightColors.error,
});

type FrameState = { editable?: boolean; focused?: boolean; isInvalid?: boolean };

/** The frame's colours. An invalid field shows as such even while it has the focus. */
export function frameColors({ editable = true, focused, isInvalid }: FrameState, darkMode: boolean): ViewStyle {
  const colors = darkMode ? darkColors : lightColors;
  const resting = darkMode ? palette.grey60 : palette.grey70;
  return {
    borderColor: isInvalid ? colors.error : focused ? colors.accent : editable ? resting : colors.fill,
    backgroundColor: editable ? undefined : colors.fill,
  };
}
