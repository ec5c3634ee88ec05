import type { BlockContent } from '@/cms/documents';
import { BlockContentRenderer, SanityRenderProvider } from '@/cms/editorialText';
import { useStrings } from '@/localization';
import { useGetV2InvoicesVippsinfoQuery } from '@/session/queries/generated/invoices';
import { whyMissing } from '@/session/requests/whyMissing';
import { paddingAndMargin } from '@/ui/base/tokens';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';

/** How to get invoices straight to the bank and the payment app. */
export function VippsInformationScreen({ navigation }: { navigation: { goBack: () => void } }) {
  const { back_button_label } = useStrings().Navigation;
  return (
    <ContentWrapper navigation={navigation} firstNavbarTitle={back_button_label} render={() => <VippsInformation />} />
  );
}

function VippsInformation() {
  const query = useGetV2InvoicesVippsinfoQuery();
  const { data, isLoading, refetch } = query;
  if (isLoading) return <Loader />;
  if (!data?.content) return <SectionEndpointErrorWithInfoBox error={whyMissing(query)} onRetry={refetch} />;
  return (
    <Section>
      <SectionContent style={{ paddingVertical: paddingAndMargin.lg }}>
        <SanityRenderProvider>
          <BlockContentRenderer value={data.content as BlockContent} />
        </SanityRenderProvider>
      </SectionContent>
    </Section>
  );
}
