/*
 * Pads the content of a scroll view, not the view itself, by those safe area insets that the
 * caller asks for; by default there are none.
 */
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type ScrollViewWithInsetsProps = ScrollViewProps & { topInsets?: boolean; bottomInsets?: boolean };

export function ScrollViewWithInsets({
  topInsets,
  bottomInsets,
  contentContainerStyle,
  ...rest
}: ScrollViewWithInsetsProps) {
  const { top, bottom } = useSafeAreaInsets();
  const padding = { paddingTop: topInsets ? top : 0, paddingBottom: bottomInsets ? bottom : 0 };
  // The caller's style comes last, so a `paddingTop` in it replaces the inset and isn't added to
  // it.
  return <ScrollView {...rest} contentContainerStyle={[padding, contentContainerStyle]} />;
}
