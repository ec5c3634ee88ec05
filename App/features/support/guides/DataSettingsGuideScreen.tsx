import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SupportScreens } from '../screens';
import { DataSettingsGuide } from './DataSettingsGuide';

type Props = NativeStackScreenProps<SupportScreens, 'DataSettingsGuideScreen'>;

/** How to set up the phone for data and picture messages. */
export const DataSettingsGuideScreen = ({ navigation }: Props) => (
  <ContentWrapper
    navigation={navigation}
    firstNavbarTitle={useStrings().Faq.cardTitle}
    titleInContent
    testID="dataSettingsGuide"
    render={() => (
      <Section>
        <SectionContent style={{ paddingVertical: paddingAndMargin.lg }}>
          <DataSettingsGuide />
        </SectionContent>
      </Section>
    )}
  />
);
