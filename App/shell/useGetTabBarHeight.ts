import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The whole height of the tab bar; messages stand on top of it. */
export const useGetTabBarHeight = (): number => 54 + useSafeAreaInsets().bottom;
