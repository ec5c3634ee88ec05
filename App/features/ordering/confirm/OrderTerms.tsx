import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { BulletList, BulletStyle } from '@/ui/rows/BulletList';
import { AgreementBox, type AgreementBoxProps } from './AgreementBox';
import { TextWithIcon } from './TextWithIcon';

export type OrderTermsProps = Pick<
  AgreementBoxProps,
  'hasAcceptedTerms' | 'onAcceptTerms' | 'shouldHighlight' | 'onHighlightFinished'
> & {
  terms: readonly ReactElement[];
  isLoading?: boolean;
};

export function OrderTerms({ terms, isLoading, ...agreement }: OrderTermsProps) {
  const { termsTitle, checkboxText } = useStrings().OrderConfirm.content;
  return (
    <View style={styles.terms}>
      <TextWithIcon
        textType="headline5"
        iconType="DocumentCheck"
        iconScale={4 / 3}
        label={termsTitle}
        spacing={sm}
        style={styles.title}
      />
      <BulletList items={terms} bulletStyle={BulletStyle.Dot} style={styles.list} />
      <AgreementBox
        {...agreement}
        testID="agreementBox"
        description={checkboxText}
        disabled={isLoading}
        style={styles.agreement}
      />
    </View>
  );
}

const { sm, lg, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  terms: { marginTop: xl },
  title: { marginBottom: lg },
  list: { marginBottom: sm, paddingRight: lg },
  agreement: { marginTop: sm },
});
