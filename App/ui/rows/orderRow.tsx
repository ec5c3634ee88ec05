/*
 * Draws one item that can be bought: its texts, its price and an order button.
 * `OrderItemContainer` receives plain numbers, turns them into price texts and button props, and
 * passes these to one of two layouts, with or without a campaign. The layouts do no arithmetic of
 * their own, so rules about prices belong in `orderPriceText` and the container. The remaining
 * props travel unchanged through `content`, and the container adds the line that closes the row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type TextProps, useWindowDimensions, View } from 'react-native';
import { formatPrice } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { useColors } from '../base/appearance';
import { Label, TextWithStyledFont, Title } from '../base/text';
import { FontWeight, paddingAndMargin } from '../base/tokens';
import { Button, type ButtonProps, type ButtonType } from '../controls/Button';
import { SectionBorder, SectionContent } from './sections';

/** The amount, or how much it lies above or below the price that it is compared to. */
export function orderPriceText(amount = 0, comparisonPrice = 0, postFix = ''): string {
  // A comparison price of 0 counts as no comparison: 299 against 0 gives the plain price, not "+
  // 299".
  if (!comparisonPrice) return formatPrice(amount) + postFix;
  const difference = amount - comparisonPrice;
  // The sign is written here and the amount formatted without its own, so a lower price does not
  // get two minus signs. 149 against 199 has a difference of -50 and becomes "- 50 kr", while
  // equal prices give "+ 0 kr".
  return `${difference < 0 ? '-' : '+'} ${formatPrice(Math.abs(difference))}${postFix}`;
}

type RowContent = {
  label?: string;
  /** Not shown in a campaign. */
  description?: string;
  /**
   * Finished text, shown as it is given; an empty string draws nothing.
   */
  additionalFee?: string;
  /** Without room around it and without the line below. */
  standalone?: boolean;
  children?: ReactNode;
};

type OrderItemContainerProps = RowContent & {
  /**
   * If missing, it is formatted as 0.
   */
  price?: number;
  /**
   * Applies to the price during the campaign and the price after it alike.
   */
  comparisonPrice?: number;
  /**
   * Falls back to `price` and is shown struck through, in a campaign only.
   */
  priceAfterCampaign?: number;
  pricePostFix?: string;
  isCampaign?: boolean;
  campaignPeriodMonths?: number;
  buttonType: ButtonType;
  buttonLabel?: string;
  onOrder?: () => unknown;
  /**
   * Must be given as true for the button to work: leaving it out disables the button.
   */
  allowed?: boolean;
  /** Something that the order depends on is still loading. */
  loading?: boolean;
  testID?: string;
};

/** Something to buy, with its price and the button that orders it. */
export function OrderItemContainer({
  price,
  comparisonPrice,
  priceAfterCampaign = price,
  pricePostFix,
  isCampaign,
  campaignPeriodMonths,
  buttonType,
  buttonLabel,
  onOrder,
  allowed,
  loading,
  testID,
  ...content
}: OrderItemContainerProps) {
  // The hook draws the row again when the window or the text size changes, which keeps the
  // button's padding right. In a window 800 high the padding is 8, and with text at double size it
  // is 4, so that large text does not make the button grow even more.
  const { height, fontScale } = useWindowDimensions();
  const priceText = (amount?: number) => orderPriceText(amount, comparisonPrice, pricePostFix);
  // Both layouts get the same button. Its hint drops a missing label, so it does not begin with a
  // comma, and in a campaign it names the campaign price. A row that is not allowed shows a
  // disabled button rather than a loading one.
  const button: ButtonProps = {
    type: buttonType,
    label: buttonLabel,
    // Tells screen readers what is ordered, as several rows may have the same label on their button.
    accessibilityHint: [content.label, priceText(price)].filter(Boolean).join(', '),
    onPress: onOrder,
    disabled: !allowed,
    loading: allowed && loading,
    testID,
    style: { paddingVertical: (height * 0.01) / fontScale },
  };
  // The closing line stands outside both layouts and thus comes below any children.
  return (
    <>
      {isCampaign ? (
        <OrderItemWithCampaignPrice
          {...content}
          price={priceText(price)}
          priceAfterCampaign={priceText(priceAfterCampaign)}
          campaignPeriodMonths={campaignPeriodMonths}
          button={button}
        />
      ) : (
        <OrderItem {...content} price={priceText(price)} button={button} />
      )}
      {!content.standalone && <SectionBorder />}
    </>
  );
}

type OrderItemProps = RowContent & { price: string; button: ButtonProps };

/**
 * Without a label the price takes the place of the title, and the description is left out too, as
 * it belongs to the label. Children stand below the two halves, at full width.
 */
function OrderItem({ label, description, additionalFee, standalone, children, price, button }: OrderItemProps) {
  return (
    <>
      <SectionContent style={[styles.spread, standalone ? styles.bare : { paddingVertical: lg }]}>
        <View style={styles.half}>
          {label ? (
            <>
              <TextWithStyledFont style={[styles.line, styles.gap, description ? styles.semiBold : null]}>
                {label}
              </TextWithStyledFont>
              {description ? (
                <TextWithStyledFont style={[styles.line, styles.gap]}>{description}</TextWithStyledFont>
              ) : null}
              <TextWithStyledFont style={[styles.line, styles.bold]}>{price}</TextWithStyledFont>
            </>
          ) : (
            <Title style={styles.bold}>{price}</Title>
          )}
          <AdditionalFee>{additionalFee}</AdditionalFee>
        </View>
        <View style={[styles.half, styles.trailing]}>
          <Button {...button} />
        </View>
      </SectionContent>
      {children}
    </>
  );
}

type CampaignProps = OrderItemProps & { priceAfterCampaign: string; campaignPeriodMonths?: number };

/**
 * The later price stands struck through beside the label, and the price that applies now stands
 * below it. The text for the period is kept even when it is empty, because it is what pushes the
 * price to the far end of its row.
 */
function OrderItemWithCampaignPrice({
  label,
  additionalFee,
  standalone,
  children,
  price,
  priceAfterCampaign,
  campaignPeriodMonths,
  button,
}: CampaignProps) {
  const { campaignMonths } = useStrings().ChangeSubscription;
  return (
    <>
      <View style={!standalone && { padding: md }}>
        <View style={styles.spread}>
          {label ? <Label style={{ flex: 1 }}>{label}</Label> : null}
          <StrikethroughText>{priceAfterCampaign}</StrikethroughText>
        </View>
        <View style={styles.spread}>
          <TextWithStyledFont style={{ flexShrink: 1 }}>
            {campaignPeriodMonths ? campaignMonths(campaignPeriodMonths) : null}
          </TextWithStyledFont>
          <Label>{price}</Label>
          <AdditionalFee>{additionalFee}</AdditionalFee>
        </View>
      </View>
      <View style={{ paddingHorizontal: md, paddingBottom: md }}>
        <Button {...button} />
        {children}
      </View>
    </>
  );
}

/**
 * Draws nothing without a text, so both layouts can use it without checking first. The colour is
 * read before that choice, since hooks must run in the same order on every render.
 */
function AdditionalFee({ children }: { children?: string }) {
  const { dimmed } = useColors();
  return children ? <TextWithStyledFont style={[styles.fee, { color: dimmed }]}>{children}</TextWithStyledFont> : null;
}

/**
 * The caller's style comes last and can therefore change the size or the line.
 */
export const StrikethroughText = ({ style, ...rest }: TextProps) => (
  <TextWithStyledFont {...rest} style={[styles.struckThrough, style]} />
);

/**
 * The components above may use these constants because they read them when they render, after the
 * whole module has run. `styles` reads them at once and must stay below this line.
 */
const { xs, sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  spread: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  bare: { paddingHorizontal: 0 },
  half: { width: '50%' },
  trailing: { alignItems: 'flex-end', justifyContent: 'center' },
  line: { fontSize: 16, lineHeight: 24 },
  gap: { marginBottom: xs },
  semiBold: { fontWeight: FontWeight.SemiBold },
  bold: { fontWeight: FontWeight.Bold },
  fee: { marginTop: sm, fontSize: 14 },
  struckThrough: { fontSize: 16, textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
});
