import { FeatureCategory, GestureFeatureType, telemetry } from '@/foundation/telemetry';

export function trackNavigateToPersonalizeFromFeed(withAnimation: boolean, hasEmojiOrNick: boolean): void {
  const animation = withAnimation ? 'With animation' : 'Without animation';
  telemetry.trackFeature({
    featureType: GestureFeatureType.LongPress,
    trackingProps: {
      featureCategory: FeatureCategory.Misc,
      feature: 'NavigateToPersonalizeScreen',
      description: hasEmojiOrNick ? `Have emoji or nick. ${animation}` : animation,
    },
  });
}
