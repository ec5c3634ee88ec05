import { StyleSheet, View } from 'react-native';
import { InfoList, type InfoListItem } from '@/cms/InfoList';
import { useStrings } from '@/localization';
import { AlwaysLightMode } from '@/ui/base/appearance';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { SectionContent } from '@/ui/rows/sections';
import { OrderConfirmProductDetails, type OrderConfirmProductDetailsProps } from './OrderConfirmProductDetails';
import { OrderTerms, type OrderTermsProps } from './OrderTerms';
import { TextWithIcon } from './TextWithIcon';

type OrderConfirmProductContentProps = Omit<OrderConfirmProductDetailsProps, 'withBottomBorder'> &
  Partial<OrderTermsProps> & {
    title?: string;
    disclaimers?: readonly InfoListItem[];
    hideTerms?: boolean;
  };

/** What an order with a price asks the user to confirm. The terms show once `hasAcceptedTerms` is true or false. */
export function OrderConfirmProductContent({
  title,
  offeringCost,
  additionalCosts,
  deliveryInfo,
  disclaimers = [],
  hideTerms = false,
  terms,
  hasAcceptedTerms,
  onAcceptTerms,
  ...rest
}: OrderConfirmProductContentProps) {
  const agreement =
    !hideTerms && terms && onAcceptTerms && hasAcceptedTerms !== undefined
      ? { ...rest, terms, onAcceptTerms, hasAcceptedTerms }
      : undefined;
  return (
    <SectionContent style={styles.content}>
      <TextWithIcon textType="headline5" iconType="TabInvoice" label={title} spacing={sm} style={styles.title} />
      <OrderConfirmProductDetails
        offeringCost={offeringCost}
        additionalCosts={additionalCosts}
        deliveryInfo={deliveryInfo}
        withBottomBorder={disclaimers.length > 0 || agreement !== undefined}
      />
      {disclaimers.length > 0 && <Disclaimers disclaimers={disclaimers} />}
      {agreement && <OrderTerms {...agreement} />}
    </SectionContent>
  );
}

function Disclaimers({ disclaimers }: { disclaimers: readonly InfoListItem[] }) {
  const { disclaimerTitle } = useStrings().OrderConfirm.content;
  return (
    <View style={styles.disclaimers}>
      <TextWithIcon
        textType="headline5"
        iconType="Megaphone"
        label={disclaimerTitle}
        spacing={sm}
        style={styles.title}
      />
      <AlwaysLightMode>
        <InfoList listItems={disclaimers} itemMarginTop={md} rowStyle={styles.disclaimer} />
      </AlwaysLightMode>
    </View>
  );
}

const { sm, md, lg, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg },
  title: { marginBottom: lg },
  disclaimers: { marginTop: xl },
  disclaimer: { backgroundColor: palette.grey80, borderRadius: 4, paddingHorizontal: sm, paddingVertical: md },
});
