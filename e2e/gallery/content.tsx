import { View } from 'react-native';
import { SanityComponentFactory } from '../../App/cms/componentPage';
import type { BlockContent, ComponentPage, WizardStep } from '../../App/cms/documents';
import { BlockContentRenderer, SanityRenderProvider } from '../../App/cms/editorialText';
import { ThemedSanityImage } from '../../App/cms/images';
import { LocalizedRichText } from '../../App/cms/RichText';
import { useTranslate } from '../../App/localization';
import { Heading } from '../../App/ui/base/text';
import buildingBlocks from '../../operator/cms/buildingBlocks.json';
import wizards from '../../operator/cms/wizards.json';

type Document = { _type: string };
const ofType = <T,>(type: string, documents: Document[]) => documents.filter(({ _type }) => _type === type) as T[];

const [page] = ofType<ComponentPage>('componentPage', buildingBlocks);
const [article] = ofType<{ body: BlockContent }>('article', buildingBlocks);
const steps = ofType<WizardStep>('wizardStep', wizards);

const variables = new Map([
  ['subscriptionName', 'Tavik 10 GB'],
  ['price', '299 kr'],
]);

/** Every kind of component that a page of the CMS may hold. */
export const PageSection = () => (
  <View style={{ gap: 12 }}>
    {page?.components?.map(({ id }) => (
      <View key={id}>
        <SanityComponentFactory id={id} components={page.components} replacementMap={variables} />
      </View>
    ))}
  </View>
);

export const ArticleSection = () => (
  <SanityRenderProvider>
    <BlockContentRenderer value={article?.body} />
  </SanityRenderProvider>
);

export function WizardSection() {
  const translate = useTranslate();
  return (
    <View style={{ gap: 12 }}>
      {steps.map((step, index) => (
        <View key={index} style={{ alignItems: 'center' }}>
          <ThemedSanityImage image={step.image} width={150} height={150} />
          <Heading aria-level={3}>{translate(step.title)}</Heading>
          <LocalizedRichText content={step.content} textStyle={{ textAlign: 'center' }} />
        </View>
      ))}
    </View>
  );
}
