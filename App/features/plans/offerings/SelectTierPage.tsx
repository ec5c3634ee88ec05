import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper, type ContentWrapperProps } from '@/ui/screen/ContentWrapper';
import { getTieredSubscriptionServiceOffering } from './offeringRules';
import { TierSelector, type TierSelectorProps } from './TierSelector';

type SelectTierPageProps = TierSelectorProps & Pick<ContentWrapperProps, 'navigation' | 'firstNavbarTitle'>;

/** The step between choosing a plan and ordering it, for plans that come with a service in several tiers. */
export function SelectTierPage({ navigation, firstNavbarTitle, ...selector }: SelectTierPageProps) {
  const { selectTierTitle } = useStrings().SubscriptionService;
  const service = getTieredSubscriptionServiceOffering(selector.offering);
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={firstNavbarTitle}
      firstTitle={selectTierTitle(service?.name ?? '')}
      render={() =>
        service && (
          <Section fullHeight>
            <SectionContent style={{ paddingVertical: paddingAndMargin.lg }}>
              <TierSelector {...selector} />
            </SectionContent>
          </Section>
        )
      }
    />
  );
}
