/*
 * Shows the family's cost and usage as two sections under one title. The screen reads the family
 * query only to choose between loader, error and content; the sections take no props and read the
 * same query through their own hooks.
 */
import { StyleSheet } from 'react-native';
import { failureText } from '@/foundation/failureText';
import { useStrings } from '@/localization';
import { useGetFamilyQuery } from '@/session/queries/generated/family';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ErrorMessage } from '@/ui/boxes/InfoMessage';
import { Section, SectionContent, SectionLoader } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { FamilyCostSection, FamilyUsageSection } from './sections';

/** What the family costs and uses, in all and by member. */
export function FamilyScreen({ navigation }: { navigation: { goBack: () => void } }) {
  const { navbarTitle, title } = useStrings().Family;
  const { data: family, error, isFetching, refetch } = useGetFamilyQuery(false);
  // Data comes first: as long as the query holds a family, a renewal that is running or has failed
  // does not take the sections away.
  const drawBody = () => {
    // A refetch sets isFetching as well, so a press on retry replaces the error with the loader.
    if (!family)
      return isFetching ? <SectionLoader /> : <ErrorMessage message={failureText(error)} onRetry={refetch} />;
    return (
      <>
        <Section>
          <SectionContent style={styles.content}>
            <FamilyCostSection />
          </SectionContent>
        </Section>
        <Section>
          <SectionContent style={styles.content}>
            <FamilyUsageSection />
          </SectionContent>
        </Section>
      </>
    );
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={navbarTitle}
      firstTitle={title}
      testID="familyScrollView"
      render={drawBody}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: paddingAndMargin.lg } });
