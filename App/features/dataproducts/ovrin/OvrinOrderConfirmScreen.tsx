import { StyleSheet, View } from 'react-native';
import { LocalizedRichText } from '@/cms/RichText';
import {
  getOrderConfirmMontlyCost,
  OrderConfirm,
  OrderConfirmProductContent,
  OrderSuccessHeader,
  useOrderConfirmTerms,
  useTermsCheck,
} from '@/features/ordering';
import { getPrice } from '@/foundation/prices';
import { ProductState } from '@/foundation/vocabulary';
import { useStrings, useTranslate } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import type { DataProductScreenProps } from '../screens';
import { trackOvrinCheckout, trackOvrinPurchase } from '../tracking';
import { noteOvrinOrder } from '../usePendingOvrinState';
import type { OvrinOrderTexts } from './loadOvrin';

/** Turns the product on, for which the customer has to accept the terms, or off. */
export function OvrinOrderConfirmScreen({ navigation, route }: DataProductScreenProps<'OvrinOrderConfirm'>) {
  const { subscriptionId, isBusinessSubscription, apiData: service, isActive, productState } = route.params;
  const texts = route.params.orderConfirmSanityEnrichment ?? {};
  const translate = useTranslate();
  const { goBackButton } = useStrings().OrderConfirm;
  const terms = useOrderConfirmTerms(service);
  const termsCheck = useTermsCheck({ isNeeded: !isActive });
  const price = getPrice(service.priceInformation.price, isBusinessSubscription);

  return (
    <OrderConfirm
      navigation={navigation}
      isChange={isActive}
      cancelButtonLabel={isActive ? goBackButton : undefined}
      url={api.changeOvrin(subscriptionId).url}
      apiMethod={isActive ? 'DELETE' : 'POST'}
      requestOptions={{ timeout: 25_000 }}
      alwaysFullscreen={!isActive}
      confirmContent={(isLoading) => (
        <OrderConfirmProductContent
          title={translate(texts.confirmTitle)}
          offeringCost={getOrderConfirmMontlyCost(service, isBusinessSubscription)}
          terms={terms}
          hideTerms={isActive}
          isLoading={isLoading}
          {...termsCheck.box}
        />
      )}
      successContent={() => <Ordered texts={texts} />}
      confirmButtonLabel={translate(texts.confirmActionButtonLabel)}
      {...termsCheck.button}
      trackCheckout={() => trackOvrinCheckout(service, price)}
      trackOrderSuccess={() => trackOvrinPurchase(service, price, isActive)}
      handleOrderSuccess={() =>
        noteOvrinOrder(subscriptionId, productState, isActive ? ProductState.Terminating : ProductState.Assigning)
      }
    />
  );
}

function Ordered({ texts }: { texts: OvrinOrderTexts }) {
  const translate = useTranslate();
  const { varededuMood, successTitle, summary, successDisclaimer } = texts;
  return (
    <View style={styles.ordered}>
      <OrderSuccessHeader varededuMood={varededuMood} title={translate(successTitle)} />
      {summary && <LocalizedRichText endsTight content={summary} textStyle={styles.summary} />}
      {successDisclaimer && (
        <InfoBox
          centered
          title={successDisclaimer.title}
          text={successDisclaimer.description}
          varededuMood={successDisclaimer.varededuMood}
          type={successDisclaimer.infoBoxType}
          style={styles.disclaimer}
        />
      )}
    </View>
  );
}

const { xl } = paddingAndMargin;

const styles = StyleSheet.create({
  ordered: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingTop: xl, paddingHorizontal: xl },
  summary: { textAlign: 'center' },
  disclaimer: { marginTop: xl },
});
