import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { UpgradeIosForVolteSteps, VolteSetupDescriptionSteps } from '@/features/support';
import { useStrings } from '@/localization';
import { useEmojiFromUserSettings } from '@/session/store/hooks';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { FeedScreens } from '../screens';

/** How to switch on calls over 4G on an iPhone. */
export function VolteSetupGuideScreen({ route, navigation }: NativeStackScreenProps<FeedScreens, 'VolteGuideScreen'>) {
  const { subscriptionId, previousPageLabel, hasAnySubscriptionsThatNeedOsUpgrade } = route.params ?? {};
  const { title } = useStrings().VoLTESetupGuide;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={previousPageLabel}
      secondNavbarTitle={title}
      firstTitle={title}
      emoji={useEmojiFromUserSettings(subscriptionId)}
      testID="VolteSetupGuide"
      render={() => (
        <Section>
          <SectionContent style={{ paddingVertical: paddingAndMargin.lg }}>
            {hasAnySubscriptionsThatNeedOsUpgrade && <UpgradeIosForVolteSteps />}
            <VolteSetupDescriptionSteps />
          </SectionContent>
        </Section>
      )}
    />
  );
}
