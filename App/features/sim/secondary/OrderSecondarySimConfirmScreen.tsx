import { useRef } from 'react';
import { createListItem } from '@/cms/InfoList';
import {
  OrderConfirm,
  OrderConfirmProductContent,
  type OrderFailureBody,
  OrderSuccessTitleAndDescription,
} from '@/features/ordering';
import { Event, eventTracker } from '@/foundation/analytics';
import { openRoute } from '@/foundation/navigation';
import { getPrice } from '@/foundation/prices';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import type { SecondarySimRefusal } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { useAppDispatch } from '@/session/store/store';
import { IconScale } from '@/ui/icons/Icon';
import { Illustration } from '@/ui/icons/Illustration';
import { createPendingEsimOrder, findListedEsims } from '../esimOrders';
import type { SimScreenProps } from '../screens';
import { noteSimOrder } from '../simOrders';
import type { SecondarySimOrder } from './order';

/**
 * Names the logged-in customer as the contact if none was typed. If her name can't be loaded, the card is sent without
 * one.
 */
async function withContact(order: SecondarySimOrder): Promise<SecondarySimOrder> {
  const { deliveryInfo } = order;
  if (!deliveryInfo || (deliveryInfo.contactName && deliveryInfo.contactEmail)) return order;
  try {
    const { fullName: contactName, email: contactEmail } = await api.user().GET();
    return { ...order, deliveryInfo: { ...deliveryInfo, contactName, contactEmail } };
  } catch {
    return order;
  }
}

async function trackOrder() {
  await eventTracker.track(Event.OrderSecondarySimService);
  telemetry.trackPerformed({ featureCategory: FeatureCategory.Subscription, feature: 'OrderedSlaveSimServices' });
}

export function OrderSecondarySimConfirmScreen({
  navigation,
  route,
}: SimScreenProps<'OrderSecondarySimConfirmScreen'>) {
  const { subscription, simCards, secondarySimService, postData, simType, name } = route.params;
  const { id, isBusinessSubscription: isBusiness } = subscription;
  const { simServiceType, monthlyFee, initialFee } = secondarySimService;
  const { OrderSecondarySimConfirm: texts, OrderConfirm: sheet, ReplacementSIM } = useStrings();
  const dispatch = useAppDispatch();
  const isEsim = simType === 'eSim';
  const listedEsims = useRef<string[]>([]);

  const explain = (body: OrderFailureBody) => {
    const { response, invalidIccs } = body as SecondarySimRefusal;
    return response === 'invalidIcc' && invalidIccs?.length
      ? texts.invalidIcc(invalidIccs.join(', '))
      : texts.submitError(name);
  };
  const unanswered = {
    eSim: sheet.unansweredOrder,
    pSim: sheet.unansweredOrderByPost,
    simFromStore: ReplacementSIM.simcardActivationResponses.unanswered,
  }[simType];
  const establishmentFee = {
    name: texts.establishmentFee,
    price: getPrice(initialFee, isBusiness),
    isOneTimeFee: true,
  };
  return (
    <OrderConfirm
      navigation={navigation}
      endpoint={api
        .orderSecondarySim(id)
        .withMethod('POST')
        .withPostBody(postData)
        .withBodyTransform('POST', withContact)
        .onRequest('POST', async () => {
          if (isEsim) listedEsims.current = await findListedEsims(subscription);
        })}
      confirmContent={() => (
        <OrderConfirmProductContent
          title={texts.confirmTitle}
          offeringCost={{ name, price: getPrice(monthlyFee, isBusiness) }}
          additionalCosts={establishmentFee.price > 0 ? [establishmentFee] : []}
          disclaimers={isEsim ? [] : [createListItem(texts.extraInfo(simType === 'pSim'), 'Info', IconScale.Medium)]}
        />
      )}
      successContent={() => (
        <OrderSuccessTitleAndDescription
          centered={false}
          graphics={<Illustration type="SmileyHappy" />}
          title={texts.successTitle(simType, simServiceType)}
          description={texts.successDescription(simType)}
        />
      )}
      customError={explain}
      unanswered={unanswered}
      trackOrderSuccess={trackOrder}
      handleOrderSuccess={() => {
        if (simType === 'eSim') {
          const listed = [...listedEsims.current, ...simCards.map(({ icc }) => icc)];
          dispatch(createPendingEsimOrder(id, simServiceType, { listed }));
        } else {
          noteSimOrder(id, { simType, simServiceType, listed: simCards.map(({ msisdn }) => msisdn) });
        }
      }}
      shouldAskForCustomerSatisfaction
      onSuccessClose={() =>
        isEsim ? openRoute('Feed', { scrollToTop: true }) : openRoute('Subscription.Details.SimCards')
      }
    />
  );
}
