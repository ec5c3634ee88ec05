/*
 * Loads the product whose slug came with the route and shows it in a modal under a header with the
 * vendor's name. The screen keeps no state of its own: the result of the fetch decides between
 * details, a loader and an error with a retry. The header is drawn in all three cases, so the way
 * back is there from the start. Buying is left to the web shop, which a button opens.
 */
import { StyleSheet, View } from 'react-native';
import { getImageHeight, SanityImage } from '@/cms/images';
import { LocalizedRichText } from '@/cms/RichText';
import { useStrings, useTranslate } from '@/localization';
import { getAddress } from '@/session/configuration/toggles';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ErrorMessage } from '@/ui/boxes/InfoMessage';
import { ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { ExternalLinkButton, useLinkOpener } from '@/ui/controls/links';
import { Section } from '@/ui/rows/sections';
import { AutoFocusableBackButton, BackButtonType } from '@/ui/screen/BackButton';
import { ModalContentWrapper } from '@/ui/screen/ModalContentWrapper';
import { PriceLabel } from './PriceLabel';
import { type ShopProduct, useFetchSanityProduct } from './product';
import { useShopWidth } from './ShopItemWrapper';

type Props = { navigation: { goBack: () => void }; route: { params: { productSlug: string } } };

/** One product of the web shop. */
export function ShopProductDetailsScreen({ navigation, route }: Props) {
  const { data: product, isLoading, refetch } = useFetchSanityProduct(route.params.productSlug);
  const goBack = () => navigation.goBack();

  // The product is tested first, so one that is there stays in view even while isLoading is true.
  // A slug without a matching document yields null and, once loading ends, the same error message
  // as a failed request.
  const draw = () => {
    if (product) return <ShopProductDetailContent product={product} />;
    return isLoading ? <Loader size="large" /> : <ErrorMessage onRetry={refetch} />;
  };
  return (
    <ModalContentWrapper onBack={goBack}>
      <NavHeader vendorTitle={product?.vendorTitle} onGoBack={goBack} />
      {draw()}
    </ModalContentWrapper>
  );
}

/**
 * The vendor's name is undefined until the product has arrived; the minimum height keeps room for
 * the close button meanwhile. That button is positioned absolutely, so the name's side margins of
 * 60 keep the two apart and leave the name centred.
 */
function NavHeader({ vendorTitle, onGoBack }: { vendorTitle?: string; onGoBack: () => void }) {
  return (
    <View style={styles.header}>
      <Title style={styles.vendor}>{vendorTitle}</Title>
      <View style={styles.close}>
        <AutoFocusableBackButton type={BackButtonType.Exit} onPress={onGoBack} />
      </View>
    </View>
  );
}

/**
 * Picture and price may be missing and are then left out. The column is as wide as the shop, so on
 * a screen 800 wide it takes 640 and is centred.
 */
function ShopProductDetailContent({ product }: { product: ShopProduct }) {
  const { name, image, price, shortDescription, description, slug } = product;
  const translate = useTranslate();
  const width = useShopWidth();
  return (
    <Section transparent seperator={false} style={styles.content}>
      <View style={[styles.column, { width }]}>
        <Body bold style={styles.name}>
          {name}
        </Body>
        {image && (
          <SanityImage
            accessible
            role="img"
            aria-label={translate(image.altText)}
            image={image}
            width={width}
            height={getImageHeight(image, width, 2 / 3)}
            style={styles.picture}
          />
        )}
        <PriceLabel price={price} />
        <Title style={styles.shortDescription}>{translate(shortDescription)}</Title>
        <LocalizedRichText content={description} textStyle={styles.centered} style={styles.description} />
        <PurchaseButton slug={slug.current} />
      </View>
    </Section>
  );
}

/** Products are sold in the web shop alone. */
function PurchaseButton({ slug }: { slug: string }) {
  const { purchase } = useStrings().ShopDetails;
  // The base address is awaited before the slug is joined to it with a slash, so it has to come
  // without one at its end.
  const open = useLinkOpener(async () => `${await getAddress('webShopUrl')}/${slug}`);
  return <ExternalLinkButton type={ButtonType.Secondary} label={purchase} onPress={open} style={styles.purchase} />;
}

const { xs, sm, md, lg, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  header: { justifyContent: 'center', minHeight: 44, marginTop: xl, marginBottom: sm },
  vendor: { textAlign: 'center', marginBottom: xs, marginHorizontal: 60 },
  close: { position: 'absolute', left: sm },
  content: { marginBottom: md },
  column: { alignItems: 'center', alignSelf: 'center' },
  centered: { textAlign: 'center' },
  name: { textAlign: 'center', marginHorizontal: lg, marginBottom: md },
  picture: { marginBottom: lg },
  shortDescription: { textAlign: 'center', marginTop: sm, marginHorizontal: lg },
  description: { marginVertical: md, marginHorizontal: lg },
  purchase: { marginBottom: md },
});
