import { type StyleProp, View, type ViewStyle } from 'react-native';
import { paddingAndMargin } from '@/ui/base/tokens';
import { OfferingItem, type OfferingItemProps } from './OfferingItem';
import type { Offering } from './offering';

type OfferingListProps = Pick<OfferingItemProps, 'offeringSelected' | 'currentSubscription'> & {
  offerings: readonly Offering[];
  style?: StyleProp<ViewStyle>;
};

export const OfferingList = ({ offerings, style, ...rest }: OfferingListProps) => (
  <View style={[{ marginTop: paddingAndMargin.md }, style]}>
    {offerings.map((offering) => (
      <OfferingItem key={offering.id} {...rest} offering={offering} testID={offering.name} />
    ))}
  </View>
);
