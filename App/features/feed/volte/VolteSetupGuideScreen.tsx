import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useStrings } from '../../../localization';
import { useEmojiFromUserSettings } from '../../../session/hooks';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { ContentWrapper } from '../../../ui/ContentWrapper';
import { Section, SectionContent } from '../../../ui/sections';
import { UpgradeIosForVolteSteps, VolteSetupDescriptionSteps } from '../../support';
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
