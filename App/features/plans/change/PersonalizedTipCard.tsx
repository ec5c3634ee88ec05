import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getImageHeight, SanityImage } from '@/cms/images';
import { LocalizedRichText } from '@/cms/RichText';
import { formatPrice } from '@/foundation/formatting';
import { getPrice } from '@/foundation/prices';
import { type StringTypes, useTranslate } from '@/localization';
import { useScreenWidth } from '@/ui/base/screen';
import { Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { Section, SectionContent, SectionHeader } from '@/ui/rows/sections';
import { type PersonalizedTipDocument, useFetchPersonalizedTip } from './personalizedTipDocument';
import type { PersonalizedTip } from './planRequests';
import { trackTip } from './tracking';

type PersonalizedTipCardProps = {
  personalizedTip: PersonalizedTip;
  strings: StringTypes;
  handleOfferingSelect: () => unknown;
};

/** Presents the plan that suits the subscription best. Without words from the editors there is no card. */
export function PersonalizedTipCard(props: PersonalizedTipCardProps) {
  const { personalizedTipId, suggestionId } = props.personalizedTip;
  const { data, isLoading } = useFetchPersonalizedTip(suggestionId);
  useEffect(() => trackTip('ReceivedPersonalizationTip', personalizedTipId), [personalizedTipId]);
  if (isLoading) return <Loader style={styles.loading} />;
  return data ? <TipCard {...props} document={data} /> : null;
}

function TipCard({
  personalizedTip,
  strings,
  handleOfferingSelect,
  document,
}: PersonalizedTipCardProps & { document: PersonalizedTipDocument }) {
  const { Commons, ChangeSubscription } = strings;
  const { offeringName, monthlyFee, personalizedTipId } = personalizedTip;
  const translate = useTranslate();
  const follow = () => {
    trackTip('FollowedPersonalizationTip', personalizedTipId);
    handleOfferingSelect();
  };
  return (
    <Section>
      <SectionContent style={styles.card}>
        <SectionHeader heading={ChangeSubscription.personalizedTipCardTitle} wrapperStyle={styles.header} />
        {document.image && <TipImage image={document.image} />}
        <View accessible style={styles.offer}>
          <Title style={styles.bold}>{offeringName}</Title>
          <Title accessibilityRole="text" style={styles.bold}>
            {formatPrice(getPrice(monthlyFee))}
            <Title accessibilityRole="text" style={styles.regular}>
              {Commons.post_price_monthly}
            </Title>
          </Title>
        </View>
        <LocalizedRichText endsTight content={document.description} />
        <View style={styles.button}>
          <Button
            type={ButtonType.Primary}
            label={translate(document.buttonText)}
            accessibilityHint={ChangeSubscription.read_more_hint(offeringName)}
            onPress={follow}
          />
        </View>
      </SectionContent>
    </Section>
  );
}

function TipImage({ image }: { image: NonNullable<PersonalizedTipDocument['image']> }) {
  const height = getImageHeight(image, useScreenWidth(), 2 / 3);
  return (
    <SanityImage
      image={image}
      height={height}
      accessibilityRole="image"
      accessibilityLabel={useTranslate()(image.altText)}
      style={styles.image}
    />
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  // As high as the card on a phone: the plans below stay where they are.
  loading: { height: 490 },
  card: { paddingBottom: lg, gap: md },
  header: { paddingBottom: 0 },
  image: { width: '100%' },
  offer: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: sm },
  bold: { fontWeight: FontWeight.Bold },
  regular: { fontWeight: FontWeight.Regular },
  button: { alignItems: 'center' },
});
