/** The size of the part of the screen that the app fills. */
export { useSafeAreaFrame as useFrame } from 'react-native-safe-area-context';
