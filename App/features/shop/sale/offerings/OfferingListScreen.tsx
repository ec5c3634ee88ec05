import { useEffect, useEffectEvent, useRef } from 'react';
import { CustomerRetrievalStatus } from '../../../../foundation/vocabulary';
import { useStrings } from '../../../../localization';
import { useGetCustomerQuery } from '../../../../session/api/generated/customer';
import { useGetUserQuery } from '../../../../session/api/generated/user';
import { api } from '../../../../session/endpoints';
import { useAppSelector } from '../../../../session/store';
import { LoaderView } from '../../../../ui/cards';
import { ErrorMessage } from '../../../../ui/infoBox';
import { ContentWrapper } from '../../../../ui/scaffold';
import { byAscendingDataVolume, type Offering, OfferingList } from '../../../plans';
import { SaleStep } from '../SaleStep';
import { useFetchSubscriptionSaleSanityData } from '../saleContent';
import type { SaleScreenProps } from '../screens';
import { trackStartOfNewSubSale } from '../tracking';
import { getOfferingsToShow } from './offeringChoice';

/** The first step to a new subscription. It gathers what the later steps need to know. */
export function OfferingListScreen({ navigation, route }: SaleScreenProps<'OfferingListScreen'>) {
  const { buyToOther, offeringId } = route.params ?? {};
  const { Navigation, OrderSubscription } = useStrings();
  const { header, error } = OrderSubscription.offeringList;
  const { offerings, isLoading, isError } = useOfferings();
  const content = useFetchSubscriptionSaleSanityData();
  const { data: user, isLoading: isUserLoading } = useGetUserQuery(undefined, { refetchOnMountOrArgChange: true });
  const customer = useReloadedCustomer(buyToOther);

  const { sanityData } = content;
  const isBusy = isLoading || content.isLoading || isUserLoading || customer.isLoading;
  const isReady = !isBusy && !isError && user && sanityData;
  const open = (offering: Offering) => {
    if (!isReady) return;
    const choice = { offering, sanityData, user, customer, buyToOther };
    navigation.navigate('New.Subscription.Sale.OfferingDetailScreen', choice);
  };
  // Who is no customer yet can order, too.
  const isCustomerKnown = !customer.error || customer.error === CustomerRetrievalStatus.noCustomer;
  const preselected = offerings.find(({ id }) => String(id) === String(offeringId));
  useOpenOnce(isReady && isCustomerKnown ? preselected : undefined, open);

  if (isReady) {
    return (
      <SaleStep navigation={navigation} testID="offeringListScrollView" heading={header}>
        <OfferingList offerings={getOfferingsToShow(offerings, buyToOther, user)} offeringSelected={open} />
      </SaleStep>
    );
  }
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      render={() => (isBusy ? <LoaderView /> : <ErrorMessage withBackButton message={error} />)}
    />
  );
}

function useOfferings() {
  const { state, error, busy } = api.newSubscriptionOfferings().useGet<Offering[]>();
  return {
    offerings: [...(state ?? [])].sort(byAscendingDataVolume),
    isLoading: busy,
    isError: Boolean(error),
  };
}

function useReloadedCustomer(buyToOther: boolean | null | undefined) {
  const { isLoading } = useGetCustomerQuery(undefined, { refetchOnMountOrArgChange: true });
  const customer = useAppSelector((state) => state.customer);
  useEffect(() => {
    trackStartOfNewSubSale(buyToOther);
  }, [buyToOther]);
  return { ...customer, isLoading };
}

/** The shop leads to one offering; from there the user can go back to the others. */
function useOpenOnce(offering: Offering | undefined, open: (offering: Offering) => void) {
  const isDone = useRef(false);
  const openOffering = useEffectEvent(open);
  useEffect(() => {
    if (!offering || isDone.current) return;
    isDone.current = true;
    openOffering(offering);
  }, [offering]);
}
