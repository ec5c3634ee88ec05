/*
 * Shows one agreement, which the route either brings along whole or names by its id and type. In
 * the second case it is fetched first. Both ways end in `AgreementDetails`, which chooses the view
 * by the record itself.
 */
import type { AgreementType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { type Agreement, isEquipmentUpgrade, isOfEquipmentUpgradeType } from './agreement';
import { DownPaymentDetails } from './DownPaymentDetails';
import { EquipmentUpgradeDetails } from './EquipmentUpgradeDetails';

type DeviceInstallmentPlanScreenProps = {
  navigation: { goBack: () => void };
  /**
   * When `agreement` is given, the other two have no effect. With an id alone the type matters, as
   * it chooses both the title and the endpoint; without a type the plan is treated as a down
   * payment.
   */
  route: { params?: { agreement?: Agreement; agreementId?: string; agreementType?: AgreementType } };
};

/** One phone that is paid for month by month. */
export function DeviceInstallmentPlanScreen({ navigation, route }: DeviceInstallmentPlanScreenProps) {
  const { EquipmentUpgrade, DownPayment } = useStrings();
  const { agreement, agreementId = '', agreementType } = route.params ?? {};
  const isUpgrade = isEquipmentUpgrade(agreement, agreementType);
  const { title } = isUpgrade ? EquipmentUpgrade : DownPayment;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={title}
      firstTitle={title}
      secondNavbarTitle={title}
      render={() =>
        agreement ? (
          <AgreementDetails agreement={agreement} />
        ) : (
          <FetchedAgreement key={agreementId} id={agreementId} isUpgrade={isUpgrade} />
        )
      }
    />
  );
}

/**
 * The check is for a present month count, not a positive one, so an upgrade agreement with 0
 * months to go still gets its own view.
 */
const AgreementDetails = ({ agreement }: { agreement: Agreement }) =>
  isOfEquipmentUpgradeType(agreement) ? (
    <EquipmentUpgradeDetails agreement={agreement} />
  ) : (
    <DownPaymentDetails agreement={agreement} />
  );

function FetchedAgreement({ id, isUpgrade }: { id: string; isUpgrade: boolean }) {
  const endpoint = isUpgrade ? api.agreementEquipmentUpgradeDetail(id) : api.agreementDownpaymentsDetail(id);
  const { state: agreement, isLoading, error, refresh } = endpoint.useGet<Agreement>();
  if (isLoading) return <Loader />;
  // A record at hand wins over an error, so the error box appears only when there is nothing to
  // show.
  if (agreement) return <AgreementDetails agreement={agreement} />;
  return <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />;
}
