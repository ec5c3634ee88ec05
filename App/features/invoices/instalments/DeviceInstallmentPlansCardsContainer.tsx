/*
 * Loads the customer's agreements of both kinds and lists them in a single card, those with an
 * upgrade first. Each entry shares one frame and differs in its icon, description and footer. A
 * press hands the whole record to the detail screen, which then has no need to fetch it again.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CallbackRegistry } from '@/foundation/callbackRegistry';
import { failureText } from '@/foundation/failureText';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { useEndpoint } from '@/session/requests/endpointBuilder';
import { api } from '@/session/requests/endpoints';
import { useYellow } from '@/ui/base/appearance';
import { Body, SubHeading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardHeader, ErrorCard, LoaderView } from '@/ui/boxes/cards';
import { Icon, IconScale, type IconType } from '@/ui/icons/Icon';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import {
  type Agreement,
  type AgreementsDetails,
  type DownPaymentAgreement,
  type EquipmentUpgradeAgreement,
  getDownPaymentStatus,
} from './agreement';

/** The phones that the customer pays for month by month. */
export function DeviceInstallmentPlansCardsContainer({ refreshRegistry }: { refreshRegistry: CallbackRegistry }) {
  const texts = useStrings().DeviceInstallmentPlansCard;
  const { state, busy, error, refresh } = useEndpoint(api.agreementsDetails, true).useGet<AgreementsDetails>();
  // Registered before any of the early returns, because it is a hook and because the refresh must
  // be within reach while the card is loading, has failed or shows nothing.
  refreshRegistry.useRegister(refresh);

  if (busy) return <LoaderView height={200} />;
  // Checked before the empty lists, or a failed request would pass for a customer without any
  // plans.
  if (error) return <ErrorCard title={texts.title} message={failureText(error)} refetch={refresh} />;
  // Either list may be absent from the answer, and so may the answer itself; the defaults turn all
  // of this into empty lists.
  const { equipmentUpgradeAgreements = [], downPaymentAgreements = [] } = state ?? {};
  // A customer without agreements sees no card at all, not even its title.
  if (!equipmentUpgradeAgreements.length && !downPaymentAgreements.length) return null;
  return (
    <Card testID="deviceInstallmentPlansCard">
      <CardHeader title={texts.title} />
      {equipmentUpgradeAgreements.map((agreement) => (
        <DeviceInstallmentPlanCardContent
          key={`agreement_${agreement.agreementNumber}`}
          agreement={agreement}
          icon="Drevo"
          description={texts.description(true)}
        >
          <EquipmentUpgradeCardFooter agreement={agreement} />
        </DeviceInstallmentPlanCardContent>
      ))}
      {downPaymentAgreements.map((agreement) => (
        <DeviceInstallmentPlanCardContent
          key={`agreement_${agreement.agreementNumber}`}
          agreement={agreement}
          description={texts.description(false)}
        >
          <DownPaymentCardFooter agreement={agreement} />
        </DeviceInstallmentPlanCardContent>
      ))}
    </Card>
  );
}

/**
 * `children` is the footer line. Only the upgrade agreements pass an icon; without one the
 * description stands alone in its line.
 */
type CardContentProps = { agreement: Agreement; description: string; icon?: IconType; children: ReactNode };

const DeviceInstallmentPlanCardContent = ({ agreement, description, icon, children }: CardContentProps) => (
  <TapNavigationButton
    accessibilityLabel={agreement.deviceDescription}
    onPress={() => openRoute('DeviceInstallmentPlanScreen', { agreement })}
  >
    <SubHeading>{agreement.deviceDescription}</SubHeading>
    <View style={styles.line}>
      {icon && <Icon type={icon} scale={IconScale.Small} />}
      <Body>{description}</Body>
    </View>
    <View style={styles.line}>{children}</View>
  </TapNavigationButton>
);

/**
 * Only `canUpgrade` decides here. The month count is read just for the text of those who must
 * still wait, so a count of 0 doesn't by itself announce that the phone can be switched.
 */
function EquipmentUpgradeCardFooter({ agreement }: { agreement: EquipmentUpgradeAgreement }) {
  const { DeviceInstallmentPlansCard, EquipmentUpgrade } = useStrings();
  // Fetched even when the dot isn't drawn, since a hook mustn't come after the early return.
  const color = useYellow();
  if (!agreement.canUpgrade) {
    return (
      <Body emphasize dimmed>
        {EquipmentUpgrade.switch_phone(agreement.remainingNumberOfPeriodsUntilUpgrade)}
      </Body>
    );
  }
  return (
    <>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Body emphasize highlight>
        {DeviceInstallmentPlansCard.drevo.youCanSwitch}
      </Body>
    </>
  );
}

/**
 * With the short texts of the card, 3 months left give "3 months remaining" and 1 gives "1 month
 * remaining". None left, or an unknown number, gives "Paid", and an early end comes before all of
 * these.
 */
const DownPaymentCardFooter = ({ agreement }: { agreement: DownPaymentAgreement }) => (
  <Body emphasize>{getDownPaymentStatus(agreement, useStrings().DownPaymentCard)}</Body>
);

const { xs, sm } = paddingAndMargin;

/**
 * The radius of the dot is half its width of 10, which makes it a circle; change them together.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: sm, marginTop: xs },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
