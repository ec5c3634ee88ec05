/*
 * Shows a titled set of products as a carousel to swipe through, or as a grid of pairs while a
 * screen reader is on. The card drops products that cannot be opened, then hands the rest and one
 * press handler to whichever layout is in use. The layouts work out the item width from the shop
 * width and pass it down, so an item just draws a product and reports a press on it. A press leads
 * to the details screen by way of the product's slug.
 */
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { getImageHeight, SanityImage } from '@/cms/images';
import { openRoute } from '@/foundation/navigation';
import { openUrl } from '@/foundation/openUrl';
import { useStrings, useTranslate } from '@/localization';
import { getAddress } from '@/session/configuration/toggles';
import { useDarkMode, useIsScreenReaderEnabled } from '@/ui/base/appearance';
import { Body, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin, palette } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { ButtonType } from '@/ui/controls/Button';
import { ExternalLinkButton } from '@/ui/controls/links';
import { Pager } from '@/ui/pager/Pager';
import { ProgressDots } from '@/ui/pager/ProgressDots';
import { Section } from '@/ui/rows/sections';
import { PriceLabel } from './PriceLabel';
import type { ShopProduct } from './product';
import { ShopItemWrapper, useShopWidth } from './ShopItemWrapper';
import type { CuratedProducts } from './shopContent';

/** A product that has been removed arrives as null, and a draft may have no address yet. */
const canBeOpened = (product: ShopProduct | null): product is ShopProduct => Boolean(product?.slug?.current);

/** Products that the editors have put together. */
export function CuratedProductsCard({ item }: { item: CuratedProducts }) {
  const translate = useTranslate();
  // Both layouts take the same props, so either can stand here. They are different component
  // types, so turning a screen reader on or off while the card is shown mounts the other one
  // afresh.
  const ProductList = useIsScreenReaderEnabled() ? ProductGrid : ProductCarousel;
  // Filtering comes before the layouts, so the number of dots equals the number of pages and open
  // can read slug.current without a check. A missing list counts as empty.
  const products = (item.products ?? []).filter(canBeOpened);
  const open = ({ slug }: ShopProduct) => openRoute('ShopProductDetailsScreen', { productSlug: slug.current });
  return (
    <ShopItemWrapper>
      <Section seperator={false} style={styles.section}>
        <Title style={styles.title}>{translate(item.name)}</Title>
        <ProductList products={products} onPressItem={open} />
      </Section>
    </ShopItemWrapper>
  );
}

type ProductListProps = { products: ShopProduct[]; onPressItem: (product: ShopProduct) => void };
type ProductProps = { product: ShopProduct; onPressItem: (product: ShopProduct) => void; width: number };

function ProductCarousel({ products, onPressItem }: ProductListProps) {
  // The section takes md as margin and md as padding on both sides, four times md in all. With an
  // md of 16, a shop width of 375 would leave 311 for a page.
  const width = useShopWidth() - 4 * md;
  // Pager and dots get the same shared value and the same width, so that the dots can be matched
  // to the pages.
  const scrollX = useSharedValue(0);
  return (
    <>
      <Pager
        scrollX={scrollX}
        pageWidth={width}
        pages={products.map((product, index) => (
          <ProductCarouselItem key={index} product={product} onPressItem={onPressItem} width={width} />
        ))}
      />
      <View style={styles.below}>
        <ProgressDots scrollX={scrollX} width={width} numberOfDots={products.length} />
      </View>
    </>
  );
}

function ProductCarouselItem({ product, onPressItem, width }: ProductProps) {
  const { vendorTitle, name, image, price, shortDescription } = product;
  const translate = useTranslate();
  const shopWidth = useShopWidth();
  return (
    <AnimatedTapView onPress={() => onPressItem(product)} style={[styles.product, { width }]}>
      <Title style={styles.centered}>{vendorTitle}</Title>
      <Body bold style={[styles.centered, { marginVertical: sm }]}>
        {name}
      </Body>
      {image && (
        <SanityImage
          image={image}
          width={width}
          height={getImageHeight(image, shopWidth, 2 / 3)}
          style={{ marginBottom: sm }}
        />
      )}
      <PriceLabel price={price} />
      <Body style={[styles.centered, { marginTop: sm }]}>{translate(shortDescription)}</Body>
    </AnimatedTapView>
  );
}

/** Shows all products at once to those who cannot swipe. */
function ProductGrid({ products, onPressItem }: ProductListProps) {
  const { link } = useStrings().Shop.carousel;
  const lineColor = useDarkMode() ? palette.grey100 : palette.grey70;
  // Half of what the section leaves inside its margins and padding, as two products stand side by
  // side.
  const width = (useShopWidth() - 4 * md) / 2;
  // Five products give Math.ceil(2.5) = 3 rows. The last slice asks for 4 to 6 but stops at the
  // end of the list, so that row holds one product, which the row style centres. Without products
  // there are no rows and just the button remains.
  const rows = Array.from({ length: Math.ceil(products.length / 2) }, (_, row) => products.slice(2 * row, 2 * row + 2));
  const openShop = () => openUrl(getAddress('webShopUrl'), { counted: false });
  return (
    <>
      {rows.map((row, index) => (
        <View key={index}>
          {index > 0 && <View style={[styles.line, { backgroundColor: lineColor }]} />}
          <View style={styles.row}>
            {row.map((product) => (
              <ProductGridItem key={product._id} product={product} onPressItem={onPressItem} width={width} />
            ))}
          </View>
        </View>
      ))}
      <View style={styles.below}>
        <ExternalLinkButton type={ButtonType.Secondary} label={link} onPress={openShop} />
      </View>
    </>
  );
}

/**
 * The spoken label needs the sum as a number, so it is left undefined when the price is missing; a
 * sum of 0 still gets a label. The picture is square here and hidden from the screen reader.
 */
function ProductGridItem({ product, onPressItem, width }: ProductProps) {
  const { vendorTitle, name, image, price } = product;
  const { showDetailsAccessibilityLabel, showDetailsAccessibilityHint } = useStrings().ShopDetails;
  return (
    <AnimatedTapView
      accessibilityLabel={
        typeof price?.sum === 'number' ? showDetailsAccessibilityLabel(vendorTitle, name, price.sum) : undefined
      }
      accessibilityHint={showDetailsAccessibilityHint}
      onPress={() => onPressItem(product)}
      style={[styles.product, { width }]}
    >
      <Title style={styles.centered}>{vendorTitle}</Title>
      <Body bold style={[styles.centered, { marginVertical: xs }]}>
        {name}
      </Body>
      {image && <SanityImage aria-hidden image={image} width={width} height={width} style={styles.gridPicture} />}
      <PriceLabel price={price} />
    </AnimatedTapView>
  );
}

/**
 * The components above read these names when they render, but the styles below read them while the
 * module loads, so this line has to stay above the styles.
 */
const { xs, sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  section: { marginHorizontal: md, padding: md },
  title: { fontWeight: FontWeight.Bold, marginLeft: sm, marginBottom: lg },
  below: { alignItems: 'center', marginTop: lg, marginBottom: sm },
  product: { alignItems: 'center' },
  centered: { textAlign: 'center' },
  line: { height: 1, margin: lg },
  row: { flexDirection: 'row', justifyContent: 'center' },
  gridPicture: { marginTop: sm, marginBottom: md },
});
