/*
 * Draws the details of a down payment: its status in an info box, the monthly price and a list of
 * facts. Texts and amounts come ready from the agreement helpers. An unknown amount comes back
 * empty, and its row or price block is then left out further down.
 */
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Section, SectionBorder } from '@/ui/rows/sections';
import { type DownPaymentAgreement, formatAmount, getDownPaymentStatus, getPeriod } from './agreement';
import {
  DeviceInstallmentPlanContent,
  DeviceInstallmentPlanDetailsList,
  DeviceInstallmentPlanPrice,
} from './planDetails';

/**
 * Takes the longer status texts, so 3 months left read "3 months until phone is paid off" and not
 * the wording of the card. The mood looks at the early end alone: a plan that is fully paid looks
 * the same as one still running.
 */
export function DownPaymentDetails({ agreement }: { agreement: DownPaymentAgreement }) {
  const { DownPayment, DeviceInstallmentPlans: texts } = useStrings();
  return (
    <Section>
      <DeviceInstallmentPlanContent title={agreement.deviceDescription}>
        <InfoBox
          text={getDownPaymentStatus(agreement, DownPayment)}
          varededuMood={agreement.isTerminatedPrematurely ? VarededuMood.Nervous : VarededuMood.Pensive}
        />
        <DeviceInstallmentPlanPrice agreement={agreement} />
        <SectionBorder />
        <DeviceInstallmentPlanDetailsList
          rows={[
            [texts.imeiLabel, agreement.imei],
            [texts.agreementNumberLabel, agreement.agreementNumber],
            [texts.periodLabel, getPeriod(agreement, texts)],
            [texts.originalAmountLabel, formatAmount(agreement.originalAmount)],
            [texts.remainingAmountLabel, formatAmount(agreement.remainingAmount)],
          ]}
        />
      </DeviceInstallmentPlanContent>
      <SectionBorder />
    </Section>
  );
}
