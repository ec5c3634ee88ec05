import { useEffect, useEffectEvent, useRef } from 'react';
import { byAscendingDataVolume, type Offering, OfferingList } from '@/features/plans';
import { useStrings } from '@/localization';
import { useGetUserQuery } from '@/session/queries/generated/user';
import { api } from '@/session/requests/endpoints';
import { usePromise } from '@/session/requests/requestHooks';
import { LoaderView } from '@/ui/boxes/cards';
import { ErrorMessage } from '@/ui/boxes/InfoMessage';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { SaleStep } from '../SaleStep';
import { useFetchSubscriptionSaleSanityData } from '../saleContent';
import type { SaleScreenProps } from '../screens';
import { trackStartOfNewSubSale } from '../tracking';
import { fetchCustomer } from './buyer';
import { getOfferingsToShow } from './offeringChoice';

/** The first step to a new subscription. It gathers what the later steps need to know. */
export function OfferingListScreen({ navigation, route }: SaleScreenProps<'OfferingListScreen'>) {
  const { buyToOther, offeringId } = route.params ?? {};
  const { Navigation, OrderSubscription } = useStrings();
  const texts = OrderSubscription.offeringList;
  const { isLoading, refetch, ...sale } = useSale();
  useEffect(() => {
    trackStartOfNewSubSale(buyToOther);
  }, [buyToOther]);

  const { offerings, sanityData, user, customer } = sale;
  const isReady = offerings && sanityData && user && customer;
  const open = (offering: Offering) => {
    if (!isReady) return;
    const choice = { offering, sanityData, user, customer, buyToOther };
    navigation.navigate('New.Subscription.Sale.OfferingDetailScreen', choice);
  };
  useOpenOnce(isReady ? offerings.find(({ id }) => String(id) === String(offeringId)) : undefined, open);

  const shown = isReady ? getOfferingsToShow(offerings, buyToOther, user) : [];
  if (shown.length) {
    return (
      <SaleStep navigation={navigation} testID="offeringListScrollView" heading={texts.header}>
        <OfferingList offerings={shown} offeringSelected={open} />
      </SaleStep>
    );
  }
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      render={() =>
        isLoading ? (
          <LoaderView />
        ) : (
          <ErrorMessage withBackButton message={isReady ? texts.none : texts.error} onRetry={refetch} />
        )
      }
    />
  );
}

function useOfferings() {
  const sale = api.newSubscriptionOfferings().neverEmpty().useGet<Offering[]>();
  return { ...sale, offerings: sale.state && [...sale.state].sort(byAscendingDataVolume) };
}

/** Asked for anew at each opening: who orders, and what is for sale. */
function useSale() {
  const forSale = useOfferings();
  const content = useFetchSubscriptionSaleSanityData();
  const user = useGetUserQuery(undefined, { refetchOnMountOrArgChange: true });
  const customer = usePromise(fetchCustomer);
  const loads = [forSale, content, { state: user.data, busy: user.isFetching, refresh: user.refetch }, customer];
  const missing = loads.filter(({ state }) => !state);
  // When nothing is missing, only an empty list of offerings can be a reason to ask again.
  const wanted = missing.length ? missing : [forSale];
  return {
    offerings: forSale.offerings,
    sanityData: content.sanityData,
    user: user.data,
    customer: customer.state,
    isLoading: wanted.some(({ busy }) => busy),
    refetch() {
      for (const { refresh } of wanted) refresh();
    },
  };
}

/** Opens the offering that was pressed in the shop. Only once, so that the customer can go back to the others. */
function useOpenOnce(offering: Offering | undefined, open: (offering: Offering) => void) {
  const isDone = useRef(false);
  const openOffering = useEffectEvent(open);
  useEffect(() => {
    if (!offering || isDone.current) return;
    isDone.current = true;
    openOffering(offering);
  }, [offering]);
}
