import { View, type ViewProps } from 'react-native';
import { useScreenWidth } from '@/ui/base/screen';
import { paddingAndMargin } from '@/ui/base/tokens';

export const itemMargin = paddingAndMargin.md;

/** As wide as a phone, but on large screens only as wide as its pictures are meant for. */
export const useShopWidth = () => Math.min(useScreenWidth(), 640);

export const ShopItemWrapper = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[{ marginBottom: itemMargin }, style]} />
);
