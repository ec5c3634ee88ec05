import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatPhoneNumber, formatPrice } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { Body, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { isValidNorwegianMobileNumber } from '@/ui/forms/rules';
import { Icon } from '@/ui/icons/Icon';
import { ListRow } from '@/ui/rows/ListRow';
import { RadioInput } from '@/ui/rows/radio';
import { Section, SectionBorder, SectionContent } from '@/ui/rows/sections';
import {
  type ChangeOwnershipBinding,
  type ChangeOwnershipCostItem,
  formatExpirationDate,
  getCommitmentPrices,
  getMonthlyChangeOwnershipCostItems,
  getTotalCostPrice,
  isZurezerada,
} from './transfer';

type DefaultSectionProps = { title: string; subtitle?: string; style?: StyleProp<ViewStyle>; children?: ReactNode };

export const DefaultSection = ({ title, subtitle, style, children }: DefaultSectionProps) => (
  <Section>
    <SectionContent style={[styles.section, style]}>
      <View>
        <Title style={styles.title}>{title}</Title>
        {subtitle ? <Body dimmed>{subtitle}</Body> : null}
      </View>
      {children}
    </SectionContent>
  </Section>
);

/** The number with its label. That of a machine can't be called, so its label doesn't say "phone number". */
export function useNumberLabel(msisdn: string): string {
  const { phoneNumber, msisdn: machineNumber } = useStrings().ChangeOwnership;
  return `${isValidNorwegianMobileNumber(msisdn) ? phoneNumber : machineNumber} ${formatPhoneNumber(msisdn)}`;
}

type CostRowsProps = {
  costs: readonly ChangeOwnershipCostItem[];
  /** Whether the commitment ends, and its discount with it. Null or undefined until the new owner has chosen. */
  terminateBinding?: boolean | null;
};

export function ChangeOwnershipSubscriptionInfoRows({ costs, terminateBinding }: CostRowsProps) {
  const { ChangeOwnership, Commons } = useStrings();
  const isTerminated = terminateBinding === true;
  const rows = getMonthlyChangeOwnershipCostItems(costs, isTerminated);
  const perMonth = (kroner: number) => formatPrice(kroner) + Commons.post_price_monthly;
  return (
    <View>
      {rows.map(({ name, price }, position) => (
        <ListRow key={`${position} ${name}`} label={name} value={perMonth(price.includingVAT)} />
      ))}
      {costs.length > 1 && (
        <>
          <SectionBorder style={styles.line} />
          <ListRow
            label={ChangeOwnership.subscriptionInfo.total}
            value={perMonth(getTotalCostPrice(rows, isTerminated))}
          />
        </>
      )}
    </View>
  );
}

type ChangeOwnershipBindingSectionProps = {
  binding: ChangeOwnershipBinding;
  allCosts: readonly ChangeOwnershipCostItem[];
  /** The current owner's. */
  ownerName: string;
  terminateBinding: boolean | null;
  onPressKeepBinding: () => void;
  onPressTerminateBinding: () => void;
};

/** Lets the new owner keep the commitment, or end it at the old owner's cost. */
export function ChangeOwnershipBindingSection({
  binding,
  allCosts,
  ownerName,
  terminateBinding,
  onPressKeepBinding,
  onPressTerminateBinding,
}: ChangeOwnershipBindingSectionProps) {
  const texts = useStrings().ChangeOwnership.binding;
  const hasDiscount = isZurezerada(binding);
  const { price, discount } = getCommitmentPrices(binding, allCosts);
  // Costs that are missing would pass for a free plan, or for one without a discount.
  const showsPrices = hasDiscount && discount > 0 && price >= 0;
  const fee = binding.remainingTerminationFee?.includingVAT;
  const endDate = formatExpirationDate(binding);
  const title = hasDiscount ? texts.zurezeradaTitle : texts.terminalBindingTitle;
  return (
    <DefaultSection title={title}>
      <Body dimmed style={terminateBinding && styles.ended}>
        {endDate && `${texts.commitmentEndDate} ${endDate}`}
      </Body>
      <View role="radiogroup" accessibilityLabel={title} style={styles.choices}>
        <RadioInput isChecked={terminateBinding === false} onPress={onPressKeepBinding} testID="keepBinding">
          <Body bold>{texts.keepRadioButtonStart}</Body>
          {showsPrices && <Body>{texts.keepRadioButtonSimBinding(price, discount).trim()}</Body>}
        </RadioInput>
        <RadioInput isChecked={terminateBinding === true} onPress={onPressTerminateBinding} testID="terminateBinding">
          <Body bold>{texts.cancelRadioButtonStart}</Body>
          <Body>
            {showsPrices
              ? texts.cancelRadioButtonSimBinding(price + discount).trim()
              : texts.cancelRadioButtonTerminalBinding.trim()}
          </Body>
        </RadioInput>
      </View>
      {terminateBinding && (
        <HighlightBox important style={styles.warning}>
          <Icon type="TabInvoice" />
          <View style={styles.warningText}>{texts.cancelWarning(showsPrices, ownerName, fee, price + discount)}</View>
        </HighlightBox>
      )}
    </DefaultSection>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  section: { paddingVertical: lg, gap: md },
  title: { fontWeight: FontWeight.Bold },
  line: { marginVertical: sm },
  ended: { textDecorationLine: 'line-through' },
  choices: { gap: md },
  warning: { flexDirection: 'row', gap: sm, paddingHorizontal: md },
  warningText: { flex: 1 },
});
