import { StyleSheet, View } from 'react-native';

/** What lies around a dialog. Not a button: neither the keyboard nor a screen reader is to stop here. */
export const PressBeside = ({ onPress }: { onPress: () => void }) => (
  <View onStartShouldSetResponder={() => true} onResponderRelease={onPress} style={StyleSheet.absoluteFill} />
);
