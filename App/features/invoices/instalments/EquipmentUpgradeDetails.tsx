/*
 * Draws the details of an agreement with an upgrade, joining the record's own figures with texts
 * and links that editors keep in the CMS. The record is first turned into values for placeholders,
 * which go along with the request for the page. Once that has finished, components are picked from
 * the page by their ids and set between the figures. A page that didn't arrive takes only its own
 * parts with it, as the figures don't depend on it.
 */
import { addMonths } from 'date-fns/addMonths';
import { findInfoBoxComponent, SanityComponentFactory } from '@/cms/componentPage';
import type { Disclaimer } from '@/cms/documents';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { createReplacementMapVariable } from '@/cms/replacements';
import { formatDistanceToNowStrictWithLocale } from '@/foundation/dates';
import { useNow } from '@/foundation/useNow';
import { type StringTypes, useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { Section, SectionBorder } from '@/ui/rows/sections';
import { type EquipmentUpgradeAgreement, formatAmount, getPeriod } from './agreement';
import {
  DeviceInstallmentPlanContent,
  DeviceInstallmentPlanDetailsList,
  DeviceInstallmentPlanPrice,
} from './planDetails';

/** The values for the placeholders in the editors' texts. */
function createVariables(agreement: EquipmentUpgradeAgreement, { Speech }: StringTypes, now: number) {
  // The count of months becomes a date and is then put into words as a distance. Both steps use
  // the same `now`, so the clock can't move on between them: with 4 months to go on 10 March the
  // date is 10 July, measured from 10 March again.
  const upgradeDate = addMonths(now, agreement.remainingNumberOfPeriodsUntilUpgrade);
  // Each call yields a pair of name and value, which are gathered into one map. A missing customer
  // number becomes an empty text, as `String` would otherwise put the word "undefined" into what
  // the customer reads.
  return Object.fromEntries([
    createReplacementMapVariable('agreementId', agreement.agreementNumber),
    createReplacementMapVariable('customerNumber', String(agreement.customerNumber ?? '')),
    createReplacementMapVariable('imei', agreement.imei),
    createReplacementMapVariable(
      'remainingMonths',
      formatDistanceToNowStrictWithLocale(upgradeDate, Speech, false, 'month', now),
    ),
  ]);
}

export function EquipmentUpgradeDetails({ agreement }: { agreement: EquipmentUpgradeAgreement }) {
  const strings = useStrings();
  const { DeviceInstallmentPlans: texts, DeviceInstallmentPlansCard, EquipmentUpgrade } = strings;
  const { page, isLoading } = useFetchComponentPage('paymentAgreements', createVariables(agreement, strings, useNow()));
  // Waits for the whole page, so that the notice and the links don't push the figures around when
  // they arrive.
  if (isLoading) return <Loader />;

  const components = page?.components;
  // Exactly one of two notices is looked up, by whether the phone can be switched now. The ids
  // have to match those in the CMS; if the component isn't found, the box is left out together
  // with the button inside it.
  const notice = findInfoBoxComponent(components, agreement.canUpgrade ? 'canMakeSwitch' : 'timeRemaining');
  // May be null or lack its amount, and the line about it is then left out. The check is on the
  // price object and not on its number, so a kit that costs 0 is still mentioned.
  const { accessoryKit } = agreement;
  return (
    <Section>
      <DeviceInstallmentPlanContent title={agreement.deviceDescription}>
        {notice && (
          <DisclaimerBox {...notice}>
            {agreement.canUpgrade && (
              <SanityComponentFactory id="makeSwitchButton" components={components} isExternalLink />
            )}
          </DisclaimerBox>
        )}
        <DeviceInstallmentPlanPrice agreement={agreement} />
        {agreement.hasInsurance && (
          <Body highlight style={{ fontStyle: 'italic' }}>
            {EquipmentUpgrade.insurance_included}
          </Body>
        )}
        <SanityComponentFactory id="reportDamage" components={components} isExternalLink />
        <SectionBorder />
        <DeviceInstallmentPlanDetailsList
          rows={[
            [texts.periodLabel, getPeriod(agreement, texts)],
            [
              EquipmentUpgrade.switch_phone_label,
              agreement.canUpgrade
                ? DeviceInstallmentPlansCard.drevo.youCanSwitch
                : EquipmentUpgrade.switch_phone(agreement.remainingNumberOfPeriodsUntilUpgrade),
            ],
            [texts.originalAmountLabel, formatAmount(agreement.originalAmount)],
            [texts.remainingAmountLabel, formatAmount(agreement.remainingAmount)],
            [texts.imeiLabel, agreement.imei],
            [texts.agreementNumberLabel, agreement.agreementNumber],
          ]}
        />
        {accessoryKit?.amount && (
          <Body emphasize>
            {EquipmentUpgrade.extra_equipment_pack(
              accessoryKit.amount.includingVAT,
              accessoryKit.servicePeriodInMonths,
            )}
          </Body>
        )}
      </DeviceInstallmentPlanContent>
      <SanityComponentFactory id="links" components={components} />
    </Section>
  );
}

/**
 * Fits the editors' fields to the names that `InfoBox` uses. While the phone can't be switched
 * yet, `children` is false, and React draws nothing for it.
 */
const DisclaimerBox = ({
  title,
  description,
  varededuMood,
  infoBoxType,
  children,
}: Disclaimer & { children: React.ReactNode }) => (
  <InfoBox
    title={title}
    text={description}
    varededuMood={varededuMood}
    type={infoBoxType}
    style={{ gap: paddingAndMargin.sm }}
  >
    {children}
  </InfoBox>
);
