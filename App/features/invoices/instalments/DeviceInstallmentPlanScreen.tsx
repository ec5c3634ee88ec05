import type { AgreementType } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import { apiUrls } from '../../../session/endpoints';
import { FetchContainer, type FetchResult } from '../../../session/FetchContainer';
import { ContentWrapper } from '../../../ui/ContentWrapper';
import { SectionEndpointErrorWithInfoBox } from '../../../ui/InfoBox';
import { Loader } from '../../../ui/Loader';
import { type Agreement, isEquipmentUpgrade, isOfEquipmentUpgradeType } from './agreement';
import { DownPaymentDetails } from './DownPaymentDetails';
import { EquipmentUpgradeDetails } from './EquipmentUpgradeDetails';

type DeviceInstallmentPlanScreenProps = {
  navigation: { goBack: () => void };
  route: { params?: { agreement?: Agreement; agreementId?: string; agreementType?: AgreementType } };
};

/** One phone that is paid for month by month. */
export function DeviceInstallmentPlanScreen({ navigation, route }: DeviceInstallmentPlanScreenProps) {
  const { EquipmentUpgrade, DownPayment } = useStrings();
  const { agreement, agreementId = '', agreementType } = route.params ?? {};
  const isUpgrade = isEquipmentUpgrade(agreement, agreementType);
  const { title } = isUpgrade ? EquipmentUpgrade : DownPayment;
  const url = isUpgrade
    ? apiUrls.agreementEquipmentUpgradeDetail(agreementId)
    : apiUrls.agreementDownpaymentsDetail(agreementId);
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={title}
      firstTitle={title}
      secondNavbarTitle={title}
      render={() => (agreement ? <AgreementDetails agreement={agreement} /> : <FetchedAgreement url={url} />)}
    />
  );
}

const AgreementDetails = ({ agreement }: { agreement: Agreement }) =>
  isOfEquipmentUpgradeType(agreement) ? (
    <EquipmentUpgradeDetails agreement={agreement} />
  ) : (
    <DownPaymentDetails agreement={agreement} />
  );

function FetchedAgreement({ url }: { url: string }) {
  return (
    <FetchContainer<FetchResult<Agreement>> fetch={{ url }}>
      {({ response, isLoading, error, refresh }) => {
        if (isLoading) return <Loader />;
        if (response?.data) return <AgreementDetails agreement={response.data} />;
        return <SectionEndpointErrorWithInfoBox error={error} onRetry={refresh} />;
      }}
    </FetchContainer>
  );
}
