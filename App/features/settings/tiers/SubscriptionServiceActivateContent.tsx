import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { BlockContent, ThemedImage } from '@/cms/documents';
import { ThemedSanityImage } from '@/cms/images';
import { BlockContentRendererV2 } from '@/cms/RichText';
import { api } from '@/session/requests/endpoints';
import { Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { Section, SectionContent } from '@/ui/rows/sections';
import type { ServiceOfSubscription } from './SubscriptionServiceScreen';
import { trackShowActivationContent } from './tracking';

interface ActivationView {
  type: 'result' | 'fullscreen';
  title: string;
  content: BlockContent;
  icon?: ThemedImage;
}

/** What the operator tells about activating the service. */
export function SubscriptionServiceActivateContent({ subscription, service }: ServiceOfSubscription) {
  const { id, isSubscriptionOwner } = subscription;
  const { name } = service;
  useEffect(() => trackShowActivationContent(isSubscriptionOwner, name), [isSubscriptionOwner, name]);
  const endpoint = api.subscriptionServiceActivationInfo(id, service.id).neverEmpty();
  const { state: view, error, busy, refresh } = endpoint.useGet<ActivationView>();

  if (!view) {
    return busy ? <Loader /> : <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />;
  }
  const isResult = view.type === 'result';
  return (
    <Section fullHeight>
      <SectionContent style={[styles.content, isResult && styles.centered]}>
        {isResult && view.icon && <ThemedSanityImage image={view.icon} width={80} height={80} />}
        <Heading style={isResult && styles.centeredText}>{view.title}</Heading>
        <BlockContentRendererV2 blocks={view.content} textStyle={isResult && styles.centeredText} />
      </SectionContent>
    </Section>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg, gap: md },
  centered: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  centeredText: { textAlign: 'center' },
});
