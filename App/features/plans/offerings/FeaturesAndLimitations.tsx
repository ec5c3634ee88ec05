import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type InfoListItem, SanityBulletList } from '@/cms/InfoList';
import { BlockContentRendererV2 } from '@/cms/RichText';
import { type StringTypes, useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { BulletList, BulletStyle } from '@/ui/rows/BulletList';
import type { FeatureLists } from './features';
import type { OfferingFeature } from './offering';

type TwoListsProps = {
  texts: Pick<StringTypes['OrderSubscription']['featuresAndLimitations'], 'includes' | 'limitations'>;
  features?: ReactNode;
  limitations?: ReactNode;
};

/** The features need a title only where limitations follow, to tell the two lists apart. */
const TwoLists = ({ texts, features, limitations }: TwoListsProps) => (
  <View style={{ gap: paddingAndMargin.sm }}>
    {limitations && features ? <ListTitle>{texts.includes}</ListTitle> : null}
    {features}
    {limitations ? <ListTitle>{texts.limitations}</ListTitle> : null}
    {limitations}
  </View>
);

const ListTitle = ({ children }: { children: string }) => (
  <Body bold accessibilityRole="header" style={{ marginTop: paddingAndMargin.sm }}>
    {children}
  </Body>
);

export const FeaturesAndLimitations = ({ tickedItems, lockedItems }: Partial<FeatureLists>) => (
  <TwoLists
    texts={useStrings().OrderSubscription.featuresAndLimitations}
    features={tickedItems?.length ? <BulletList items={tickedItems} bulletStyle={BulletStyle.Tick} /> : null}
    limitations={lockedItems?.length ? <BulletList items={lockedItems} bulletStyle={BulletStyle.Lock} /> : null}
  />
);

const toRows = (icon: string, entries: readonly OfferingFeature[]): InfoListItem[] =>
  entries.map(({ content }) => ({ icon, textContent: () => <BlockContentRendererV2 endsTight blocks={content} /> }));

type FeaturesAndLimitationsV2Props = {
  strings: Pick<StringTypes['OrderSubscription'], 'featuresAndLimitations'>;
  features?: readonly OfferingFeature[] | null;
  limitations?: readonly OfferingFeature[] | null;
};

/** The same for lists that the editors wrote. */
export function FeaturesAndLimitationsV2({ strings, features, limitations }: FeaturesAndLimitationsV2Props) {
  const draw = (icon: string, entries: readonly OfferingFeature[] | null | undefined) =>
    entries?.length ? <SanityBulletList listItems={toRows(icon, entries)} itemMarginTop={paddingAndMargin.sm} /> : null;
  return (
    <TwoLists
      texts={strings.featuresAndLimitations}
      features={draw('Tick', features)}
      limitations={draw('Lock', limitations)}
    />
  );
}
