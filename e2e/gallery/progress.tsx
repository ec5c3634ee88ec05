import { View } from 'react-native';
import { Direction, HorizontalProgressBar, SmallTriangle } from '../../App/ui/controls/progress';

export function ProgressSection() {
  return (
    <View style={{ gap: 12 }}>
      <HorizontalProgressBar to={60} />
      <HorizontalProgressBar to={60} pale />
      <HorizontalProgressBar to={0} />
      <HorizontalProgressBar to={3} />
      <HorizontalProgressBar to={95} withSeparator fadeOut />
      <HorizontalProgressBar to={40} removeTriangle height={16} />
      <View style={{ flexDirection: 'row', gap: 12 }}>
        {Object.values(Direction).map((direction) => (
          <SmallTriangle key={direction} direction={direction} color="#888B90" />
        ))}
      </View>
    </View>
  );
}
