import { openRoute, popToFeed } from '../../../../foundation/navigation';
import { longTimeout } from '../../../../foundation/timers';
import { useDecisionWait } from '../../../../foundation/useDecisionWait';
import { useStrings } from '../../../../localization';
import { api, apiUrls } from '../../../../session/endpoints';
import { addPendingSubscriptionOrder } from '../../../../session/state/subscriptionList';
import { useAppDispatch } from '../../../../session/store';
import { ActionButtonsSection } from '../../../../ui/ActionButtonsSection';
import { SectionInfoBox } from '../../../../ui/InfoBox';
import { ErrorMessage } from '../../../../ui/InfoMessage';
import {
  getOrderConfirmMontlyCost,
  OrderConfirm,
  OrderConfirmProductContent,
  useAgreement,
  useOrderConfirmTerms,
} from '../../../ordering';
import {
  getAdditionalCosts,
  getBuyNewSubscriptionDisclaimers,
  getSimBindingOffer,
  type Offering,
} from '../../../plans';
import { isOffered } from '../../porting/portingTimes';
import { usePortingDates } from '../number/usePortingDates';
import type { OrderParams, SaleScreenProps } from '../screens';
import { trackCheckoutNewSubSale, trackCompleteNewSubSale, trackOrderFailed } from '../tracking';
import { buildPostData } from './order';
import { buildDeliveryInfo, buildPendingOrder, buildReplacementMap, getSanityComponentIds } from './orderTexts';

/** The last step to a new subscription: what it costs, and the order. */
export function ConfirmModalScreen({ navigation, route }: SaleScreenProps<'ConfirmModal'>) {
  const { offering: chosen } = route.params;
  // Whoever goes on tomorrow may find another price.
  const { state: details, busy } = api.newOfferingDetails(chosen.id).useGet<Offering>();
  const isPriceAwaited = useDecisionWait(busy);
  const order = { ...route.params, offering: { ...chosen, ...details } };
  const { offering, serviceOfferingItem, simBinding, userData, portingData } = order;
  const { OrderSubscription, SubscriptionDetails, Errors } = useStrings();
  const texts = OrderSubscription.confirm;
  const dispatch = useAppDispatch();
  const terms = useOrderConfirmTerms(offering);
  const agreement = useAgreement();
  const { state: portingDates, refresh: askForPortingDates } = usePortingDates(order);
  const mustChooseTime = portingData && portingDates?.length && !isOffered(portingDates, portingData);

  const data = buildPostData(order);
  // Ordering the plan alone would cost more than the user has agreed to.
  if (!data) return <ErrorMessage withBackButton message={Errors.general_error} />;

  const discount = (simBinding && getSimBindingOffer(offering)?.discount) || 0;
  const offeringCost = getOrderConfirmMontlyCost(offering);
  return (
    <OrderConfirm
      alwaysFullscreen
      loadingConfirmButton={isPriceAwaited}
      withBankId={!mustChooseTime}
      navigation={navigation}
      url={apiUrls.orderNewSubscription}
      data={data}
      requestOptions={longTimeout}
      confirmContent={(isLoading) =>
        mustChooseTime ? (
          <SectionInfoBox text={texts.portingTimeGone} />
        ) : (
          <OrderConfirmProductContent
            title={texts.heading}
            offeringCost={offeringCost}
            additionalCosts={getAdditionalCosts(texts, discount, serviceOfferingItem)}
            disclaimers={getBuyNewSubscriptionDisclaimers(offering, texts.disclaimers)}
            deliveryInfo={buildDeliveryInfo(texts, order)}
            terms={terms}
            isLoading={isLoading}
            {...agreement.box}
          />
        )
      }
      successContent={() => <Ordered order={order} />}
      {...(mustChooseTime
        ? {
            confirmButtonLabel: SubscriptionDetails.porting.change_porting_time,
            onConfirmPress: () => openRoute('New.Subscription.Sale.PortinInformationScreen', order),
          }
        : agreement.button)}
      closeButtonLabel={texts.closeButton}
      trackCheckout={() => trackCheckoutNewSubSale(offering)}
      trackOrderSuccess={() => trackCompleteNewSubSale(offering, userData !== undefined, offeringCost.price - discount)}
      handleOrderSuccess={() => dispatch(addPendingSubscriptionOrder(buildPendingOrder(order)))}
      onError={(message, responseCode) => {
        trackOrderFailed(responseCode || message);
        askForPortingDates().catch(() => {});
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
