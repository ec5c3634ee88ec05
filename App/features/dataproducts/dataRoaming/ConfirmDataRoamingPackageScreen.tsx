import { addDays } from 'date-fns/addDays';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createListItem } from '@/cms/InfoList';
import { LocalizedRichText } from '@/cms/RichText';
import {
  getOrderConfirmOneTimeCost,
  OrderConfirm,
  OrderConfirmProductContent,
  OrderSuccessHeader,
} from '@/features/ordering';
import { formatDate } from '@/foundation/dates';
import {
  formatPrice,
  preventBreakOnWhitespace,
  type ReplacementMap,
  replaceSanityVariable,
} from '@/foundation/formatting';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings, useTranslate } from '@/localization';
import { path } from '@/session/http/paths';
import type { DataRoamingPackage } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { IconScale } from '@/ui/icons/Icon';
import type { DataProductScreenProps } from '../screens';
import { trackDataRoamingPackageCheckout, trackDataRoamingPackagePurchase } from '../tracking';
import { usePaysUpfront } from '../usePaysUpfront';
import type { OrderableContent } from './loadPackages';

/** The values for placeholders such as `{{productName}}` in the editors' texts. */
const getPackageVariables = (
  { name, validityPeriodInDays }: DataRoamingPackage,
  price: number,
  today: Date,
): ReplacementMap =>
  new Map([
    ['validityPeriodInDays', String(validityPeriodInDays)],
    ['productPrice', formatPrice(price)],
    ['productName', name],
    ['expirationDate', preventBreakOnWhitespace(formatDate(addDays(today, validityPeriodInDays)))],
  ]);

export function ConfirmDataRoamingPackageScreen({
  navigation,
  route,
}: DataProductScreenProps<'Subscription.Details.ConfirmDataRoamingPackage'>) {
  const { subscriptionId, isBusinessSubscription, dataRoamingPackage, orderableContent } = route.params;
  const texts = useStrings().DataRoamingPackageScreen;
  const { paysUpfront, sheet } = usePaysUpfront(route.params);
  const cost = getOrderConfirmOneTimeCost(dataRoamingPackage, isBusinessSubscription);
  const [variables] = useState(() => getPackageVariables(dataRoamingPackage, cost.price, new Date()));
  const notes = orderableContent.confirmDisclaimer?.description;
  return (
    <OrderConfirm
      navigation={navigation}
      endpoint={api.dataRoamingPackageOffering(subscriptionId, dataRoamingPackage.id).withMethod('POST')}
      upfrontPaymentUrlForB2B={path`subscriptions/${subscriptionId}/dataroamingpackages/${dataRoamingPackage.id}/upfront-payment`}
      {...sheet}
      confirmContent={() => (
        <OrderConfirmProductContent
          title={texts.confirmTitle}
          offeringCost={cost}
          disclaimers={[
            ...(notes ? [createListItem(notes, 'Clock', undefined, variables)] : []),
            ...(paysUpfront ? [createListItem(texts.businessUpfrontPaymentDisclaimer, 'Info', IconScale.Medium)] : []),
          ]}
        />
      )}
      successContent={() => <Ordered content={orderableContent} variables={variables} />}
      trackCheckout={() => trackDataRoamingPackageCheckout(dataRoamingPackage, cost.price)}
      trackOrderSuccess={() => trackDataRoamingPackagePurchase(dataRoamingPackage, cost.price)}
    />
  );
}

function Ordered({ content, variables }: { content: OrderableContent; variables: ReplacementMap }) {
  const translate = useTranslate();
  const { successTitle, summary, successDisclaimer } = content;
  return (
    <View style={styles.ordered}>
      <OrderSuccessHeader varededuMood={VarededuMood.Grinning} title={translate(successTitle)} />
      <LocalizedRichText content={summary} replacementMap={variables} textStyle={styles.summary} />
      {successDisclaimer && (
        <InfoBox
          centered
          type={successDisclaimer.infoBoxType}
          varededuMood={successDisclaimer.varededuMood}
          title={replaceSanityVariable(translate(successDisclaimer.title), variables)}
          text={successDisclaimer.description}
          replacementMap={variables}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ordered: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: paddingAndMargin.lg },
  summary: { textAlign: 'center' },
});
