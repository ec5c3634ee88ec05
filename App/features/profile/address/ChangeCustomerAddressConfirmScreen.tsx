import { OrderConfirm, OrderConfirmContent, OrderSuccessTitleAndDescription } from '@/features/ordering';
import { Event, eventTracker } from '@/foundation/analytics';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import { enhancedApi } from '@/session/queries/generated/customer';
import { apiUrls } from '@/session/requests/apiUrls';
import { changeLegalAddress } from '@/session/state/customer';
import { useAppDispatch } from '@/session/store/store';
import type { ProfileScreenProps } from '../screens';

function trackAddressChange() {
  eventTracker.track(Event.ChangeCustomerAddress);
  telemetry.trackPerformed({ feature: 'UpdatedCustomerAddress', featureCategory: FeatureCategory.Profile });
}

export function ChangeCustomerAddressConfirmScreen({
  navigation,
  route,
}: ProfileScreenProps<'ChangeCustomerAddressConfirm'>) {
  const { legalAddress, updateInvoiceAddress } = route.params;
  const texts = useStrings().ChangeCustomerAddressConfirm;
  const dispatch = useAppDispatch();
  const keepAddress = () => {
    dispatch(changeLegalAddress(legalAddress, updateInvoiceAddress));
    const accepted = { legalAddress, ...(updateInvoiceAddress && { invoiceAddress: legalAddress }) };
    acceptInQuery(enhancedApi.endpoints.getCustomer, undefined, accepted);
  };
  return (
    <OrderConfirm
      navigation={navigation}
      isChange
      withBankId
      apiMethod="PUT"
      url={apiUrls.changeCustomerAddress(updateInvoiceAddress)}
      data={legalAddress}
      confirmContent={() => (
        <OrderConfirmContent iconType="User" title={texts.confirmTitle} description={texts.confirmDescription} />
      )}
      successContent={() => (
        <OrderSuccessTitleAndDescription
          title={texts.successTitle}
          infoMessage={texts.successDescription(legalAddress)}
        />
      )}
      trackOrderSuccess={trackAddressChange}
      handleOrderSuccess={keepAddress}
    />
  );
}
