import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The whole height of the tab bar; what floats above the screens stands on it. */
export const useGetTabBarHeight = (): number => 54 + useSafeAreaInsets().bottom;
