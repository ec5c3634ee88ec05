/*
 * Writes a product's price as one text, small lead-in words followed by the amount larger and
 * bold, and draws nothing unless the sum is a number; a sum of 0 is shown.
 */
import { formatPrice } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { Body, Title } from '@/ui/base/text';
import type { ShopProduct } from './product';

export function PriceLabel({ price }: Pick<ShopProduct, 'price'>) {
  const { price: from } = useStrings().ShopDetails;
  // A missing price doesn't mean that the product is free.
  if (typeof price?.sum !== 'number') return null;
  return (
    <Title accessibilityRole="text">
      <Body style={{ fontSize: 15 }}>{from}</Body>
      <Body bold style={{ fontSize: 20 }}>
        {formatPrice(price.sum)}
      </Body>
    </Title>
  );
}
