import {
  getOrderConfirmMontlyCost,
  OrderConfirm,
  OrderConfirmProductContent,
  useOrderConfirmTerms,
  useTermsCheck,
} from '@/features/ordering';
import { getAdditionalCosts, getBuyNewSubscriptionDisclaimers, getSimBindingOffer } from '@/features/plans';
import { popToFeed } from '@/foundation/navigation';
import { longTimeout } from '@/foundation/timers';
import { useStrings } from '@/localization';
import { apiUrls } from '@/session/requests/endpoints';
import { addPendingSubscriptionOrder } from '@/session/state/subscriptionList';
import { useAppDispatch } from '@/session/store/store';
import { ActionButtonsSection } from '@/ui/boxes/ActionButtonsSection';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionInfoBox } from '@/ui/boxes/InfoBox';
import type { OrderParams, SaleScreenProps } from '../screens';
import { trackCheckoutNewSubSale, trackCompleteNewSubSale, trackOrderFailed } from '../tracking';
import { buildDeliveryInfo, buildPendingOrder, buildReplacementMap, getSanityComponentIds } from './orderTexts';
import { useCurrentOrder } from './useCurrentOrder';

/** The last step to a new subscription: what it costs, and the order. */
export function ConfirmModalScreen({ navigation, route }: SaleScreenProps<'ConfirmModal'>) {
  const { order, data, isAwaited, obstacle, renewPortingDates } = useCurrentOrder(route.params);
  const { offering, serviceOfferingItem, simBinding, userData } = order;
  const texts = useStrings().OrderSubscription.confirm;
  const dispatch = useAppDispatch();
  const terms = useOrderConfirmTerms(offering);
  const termsCheck = useTermsCheck();

  const discount = (simBinding && getSimBindingOffer(offering)?.discount) || 0;
  const offeringCost = getOrderConfirmMontlyCost(offering);
  const drawOrder = (isLoading: boolean) => {
    if (isAwaited) return <LoaderView />;
    if (obstacle) return <SectionInfoBox isOutcome text={obstacle.text} />;
    return (
      <OrderConfirmProductContent
        title={texts.heading}
        offeringCost={offeringCost}
        additionalCosts={getAdditionalCosts(texts, discount, serviceOfferingItem)}
        disclaimers={getBuyNewSubscriptionDisclaimers(offering, texts.disclaimers)}
        deliveryInfo={buildDeliveryInfo(texts, order)}
        terms={terms}
        isLoading={isLoading}
        {...termsCheck.box}
      />
    );
  };
  return (
    <OrderConfirm
      alwaysFullscreen
      withBankId={!obstacle}
      navigation={navigation}
      url={apiUrls.orderNewSubscription}
      data={data}
      requestOptions={longTimeout}
      confirmContent={drawOrder}
      successContent={() => <Ordered order={order} />}
      loadingConfirmButton={isAwaited}
      {...(obstacle?.button ?? termsCheck.button)}
      orderAgainLabel={obstacle?.button.confirmButtonLabel}
      closeButtonLabel={texts.closeButton}
      trackCheckout={() => trackCheckoutNewSubSale(offering)}
      trackOrderSuccess={() => trackCompleteNewSubSale(offering, userData !== undefined, offeringCost.price - discount)}
      handleOrderSuccess={() => dispatch(addPendingSubscriptionOrder(buildPendingOrder(order)))}
      onError={(message, responseCode) => {
        trackOrderFailed(responseCode || message);
        renewPortingDates();
      }}
      onSuccessClose={popToFeed}
    />
  );
}

function Ordered({ order }: { order: OrderParams }) {
  const texts = useStrings().OrderSubscription.confirm;
  return (
    <ActionButtonsSection
      isOutcome
      transparent
      componentPage={order.sanityData.subscriptionSaleConfirm}
      replacementMap={buildReplacementMap(texts, order)}
      {...getSanityComponentIds(order.phoneSetupData.isPortin, order.esimSelected)}
    />
  );
}
