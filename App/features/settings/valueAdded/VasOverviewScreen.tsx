import { StyleSheet, View } from 'react-native';
import { fetchContent } from '@/cms/client';
import { FontWeight, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { usePromise } from '@/session/requests/requestHooks';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, InfoBoxWithRetryButton } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { StatusBadge } from '@/ui/rows/Badge';
import { LinkButtonList } from '@/ui/rows/navigationRow';
import { Section, SectionBorder, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { HelpRows } from './detailParts';
import type { ValueAddedScreenProps } from './screens';
import { isTavikTrygg, isTulva, isVasSupported, type ValueAddedService, type VasEnrichment } from './valueAddedService';

type Props = ValueAddedScreenProps<'VasOverviewScreen'>;
type LinksOfService = Pick<VasEnrichment, 'active_buttonList'> & { vas: { sanityId: string } };

const linksQuery = `
*[_type == "appVASEnrichmentV2" && vas->sanityId in $ids] {
    active_buttonList,
    vas-> { sanityId }
}`;

const fetchLinks = (ids: readonly string[]) =>
  fetchContent<LinksOfService[] | null>(linksQuery, { ids }).catch(() => null);

function useFetchVasEnrichmentList(ids: readonly string[]) {
  const { state: data, busy: isLoading, refresh: refetch } = usePromise(() => fetchLinks(ids));
  return { data, isLoading, refetch };
}

/** The active services, for those who use a subscription that somebody else pays for. */
export function VasOverviewScreen({ navigation, route }: Props) {
  const { services } = route.params;
  const { navBarTitle, title, sectionText } = useStrings().VAS.overview;
  const { data: links, isLoading, refetch } = useFetchVasEnrichmentList(services.map(({ sanityId }) => sanityId));
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={navBarTitle}
      testID="vasOverview"
      render={() =>
        isLoading ? (
          <Loader size="large" />
        ) : (
          <Section>
            <SectionContent style={styles.content}>
              <Heading>{title}</Heading>
              <Body>{sectionText}</Body>
            </SectionContent>
            <Services services={services} links={links} navigation={navigation} onRetry={refetch} />
          </Section>
        )
      }
    />
  );
}

type ServicesProps = Pick<Props, 'navigation'> & {
  services: readonly ValueAddedService[];
  links?: LinksOfService[] | null;
  onRetry: () => unknown;
};

function Services({ services, links, navigation, onRetry }: ServicesProps) {
  const { VAS, Errors, Commons } = useStrings();
  if (!services.length) {
    return (
      <SectionContent style={styles.notice}>
        <InfoBox varededuMood={VarededuMood.Blink} varededuSize={56} text={VAS.overview.noActiveVas} />
      </SectionContent>
    );
  }
  if (!links?.length) {
    return (
      <SectionContent style={styles.notice}>
        <InfoBoxWithRetryButton
          varededuMood={VarededuMood.Nervous}
          strings={{ text: Errors.request_error, retryButton: Commons.try_again }}
          onRetry={onRetry}
        />
      </SectionContent>
    );
  }
  return services.map((service) => (
    <VasOverviewItem
      key={service.valueAddedServiceId}
      vas={service}
      vasEnrichment={links.find(({ vas }) => vas.sanityId === service.sanityId)}
      navigation={navigation}
    />
  ));
}

type ItemProps = Pick<Props, 'navigation'> & { vas: ValueAddedService; vasEnrichment?: LinksOfService };

function VasOverviewItem({ vas, vasEnrichment, navigation }: ItemProps) {
  const { VAS, Errors } = useStrings();
  return (
    <>
      <SectionContent style={styles.item}>
        <View style={styles.firstLine}>
          <Body style={styles.name}>{vas.name}</Body>
          <StatusBadge small isActive={vas.isActive} text={VAS.overview.activated(vas.isActive)} />
        </View>
        {!isVasSupported(vas) && <Body emphasize>{Errors.unsupported}</Body>}
      </SectionContent>
      {isVasSupported(vas) && <LinkButtonList buttons={vasEnrichment?.active_buttonList?.list} />}
      {(isTavikTrygg(vas) || isTulva(vas)) && <HelpRows vas={vas} navigation={navigation} />}
      <SectionBorder thickness={5} />
    </>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg, gap: sm },
  notice: { paddingBottom: lg },
  item: { paddingVertical: md, gap: sm },
  firstLine: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: sm },
  name: { flexShrink: 1, fontWeight: FontWeight.SemiBold },
});
