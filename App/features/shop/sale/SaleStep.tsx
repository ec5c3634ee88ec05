import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Offering } from '@/features/plans';
import { useStrings } from '@/localization';
import { Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { popToAddSubscription } from './navigation';
import { trackAbort } from './tracking';

type SaleStepProps = {
  navigation: { goBack: () => void };
  testID?: string;
  heading?: string;
  children: ReactNode;
};

/** The frame of every step of the sale. */
export function SaleStep({ navigation, testID, heading, children }: SaleStepProps) {
  const { back_button_label } = useStrings().Navigation;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={back_button_label}
      testID={testID}
      render={() => (
        <Section fullHeight>
          <SectionContent style={styles.content}>
            {heading ? <Heading>{heading}</Heading> : null}
            {children}
          </SectionContent>
        </Section>
      )}
    />
  );
}

type StepButtonsProps = {
  onNext: () => unknown;
  disabled?: boolean;
  /**
   * `onNext` submits a form, which a press of the disabled button does, too. That shows what is wrong in it, even in
   * fields that the operator has filled in.
   */
  isForm?: boolean;
  loading?: boolean;
  /** What the analytics know the step by. */
  screenName: string;
  offering: Offering;
};

/** The buttons that lead on and out of the sale. */
export function StepButtons({ onNext, disabled, isForm, loading, screenName, offering }: StepButtonsProps) {
  const { next, cancel } = useStrings().Commons;
  const leave = () => {
    trackAbort(screenName, offering);
    popToAddSubscription();
  };
  return (
    <View style={styles.buttons}>
      <Button
        type={ButtonType.Secondary}
        fullWidth
        testID="nextButton"
        label={next}
        disabled={disabled}
        onDisabledPress={isForm ? onNext : undefined}
        loading={loading}
        onPress={onNext}
      />
      <Button type={ButtonType.Outline} fullWidth testID="cancelButton" label={cancel} onPress={leave} />
    </View>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg, gap: md },
  buttons: { gap: md, marginTop: lg },
});
