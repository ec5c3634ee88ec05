import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WizardStep } from '@/cms/documents';
import { useFetchComponentPage, useFetchSanityWizard } from '@/cms/fetchHooks';
import type { SubscriptionListItem } from '@/foundation/records';
import { telemetry } from '@/foundation/telemetry';
import { EligibilityReason, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useDarkMode } from '@/ui/base/appearance';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { ActionButtonsSection } from '@/ui/boxes/ActionButtonsSection';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { ErrorMessage } from '@/ui/boxes/InfoMessage';
import { SimOptionBox } from '@/ui/boxes/SimOptionBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { LinkButton } from '@/ui/controls/links';
import { Icon } from '@/ui/icons/Icon';
import { EsimWizard } from '@/ui/pager/EsimWizard';
import { SimScreen } from '../SimScreen';
import type { SimScreenProps } from '../screens';
import { replacedIcc, useEsimProgress } from '../simOrders';
import { trackSubscriptionDoesNotSupportEsim, trackSubscriptionSupportsEsim } from '../tracking';
import { useSupportsEsim } from '../useSupportsEsim';
import { getEligibilityErrorMessageSanityIds } from './eligibility';

type Props = SimScreenProps<'OrderNewSimChooseTypeScreen'>;
type SimType = 'eSim' | 'pSim';

/** Whether a replacement is to be an eSIM or a card. */
export const OrderNewSimChooseTypeScreen = (props: Props) => (
  <SimScreen navigation={props.navigation}>
    <SimTypeChoice {...props} />
  </SimScreen>
);

function SimTypeChoice({ navigation, route }: Props) {
  const { subscription, simCard, location } = route.params;
  const { OrderSubscription, Commons, ReplacementSIM } = useStrings();
  const texts = OrderSubscription.chooseSimType;
  const optionsPage = useFetchComponentPage('chooseSimType');
  const refusalPage = useFetchComponentPage('replacementEsim');
  const guide = useFetchSanityWizard('esimInfo');
  const supportsEsim = useSupportsEsim();
  const [chosenType, setChosenType] = useState<SimType>();
  const [isRefused, setIsRefused] = useState(false);

  const esimProgress = useEsimProgress(subscription.id, simCard);
  // Where the app can't find out whether this phone takes eSIMs, it asks the customer, as it does for another phone.
  const isForThisPhone = location === 'thisPhone' && supportsEsim !== null;
  const fittingType = supportsEsim && !esimProgress ? 'eSim' : 'pSim';
  const badgeText = isForThisPhone && supportsEsim ? texts.badgeLabel : undefined;
  const isLoading = supportsEsim === undefined || optionsPage.isLoading || refusalPage.isLoading || guide.isLoading;
  const simType = chosenType ?? (isForThisPhone && !isLoading ? fittingType : undefined);
  useTracking(subscription, simType);

  if (isLoading) return <Loader size="large" />;
  if (optionsPage.isError || refusalPage.isError) {
    const retry = () => {
      optionsPage.refetch();
      refusalPage.refetch();
    };
    return <ErrorMessage message={Commons.errorTitle} withBackButton onRetry={retry} />;
  }
  if (isRefused) {
    return (
      <ActionButtonsSection
        transparent
        varededuMood={VarededuMood.Worried}
        componentPage={refusalPage.page}
        {...getEligibilityErrorMessageSanityIds(subscription.esimReplacementEligibility)}
        secondaryButton={{ text: ReplacementSIM.buttonCancel, onPress: () => navigation.goBack() }}
      />
    );
  }

  const goOn = () => {
    const { simServiceType, msisdn } = simCard;
    const order = { subscriptionId: subscription.id, simServiceType, msisdn, replaced: replacedIcc(simCard) };
    if (simType === 'pSim') {
      navigation.navigate('OrderReplacementSIMScreen', { subscription, simCard });
    } else if (subscription.esimReplacementEligibility !== EligibilityReason.eligible) {
      setIsRefused(true);
    } else if (isForThisPhone) {
      navigation.navigate('ReplacementEsimInfoScreen', { ...order, skipPhoneSupportCheck: false, toOthers: false });
    } else {
      navigation.navigate('ReplacementEsimCheckPhoneSupportScreen', order);
    }
  };
  return (
    <>
      <ThemeText variant="heading-m" accessibilityRole="header">
        {texts.header}
      </ThemeText>
      <SimOptionBox
        radioButtonLabel={texts.esimLabel}
        checked={simType === 'eSim'}
        disabled={!!esimProgress || (isForThisPhone && !supportsEsim)}
        badgeText={esimProgress ?? badgeText}
        componentPage={optionsPage.page}
        componentId="radioEsim"
        onPress={() => setChosenType('eSim')}
      >
        {isForThisPhone && <AboutEsim isSupported={supportsEsim} steps={guide.steps} />}
      </SimOptionBox>
      <SimOptionBox
        radioButtonLabel={texts.normalSimLabel}
        checked={simType === 'pSim'}
        componentPage={optionsPage.page}
        componentId="radioPsim"
        onPress={() => setChosenType('pSim')}
      />
      <SimInStore />
      <Button type={ButtonType.Secondary} fullWidth label={texts.continueButton} disabled={!simType} onPress={goOn} />
    </>
  );
}

function useTracking({ id, esimReplacementEligibility }: SubscriptionListItem, simType: SimType | undefined) {
  useEffect(() => {
    if (simType !== 'eSim') return;
    telemetry.setCurrentSubscriptionId(id);
    if (esimReplacementEligibility === EligibilityReason.eligible) trackSubscriptionSupportsEsim();
    else trackSubscriptionDoesNotSupportEsim(esimReplacementEligibility ?? '');
  }, [id, esimReplacementEligibility, simType]);
}

function AboutEsim({ isSupported, steps }: { isSupported: boolean; steps: WizardStep[] }) {
  const texts = useStrings().OrderSubscription.chooseSimType;
  const [isGuideOpen, setIsGuideOpen] = useState(false);
  return (
    <HighlightBox style={styles.about}>
      <Icon type="SimCardEsim" />
      <View style={styles.aboutText}>
        <ThemeText>{isSupported ? texts.deviceSupportedInfo : texts.deviceNotSupportedInfo}</ThemeText>
        {steps.length > 0 && (
          <View style={styles.link}>
            <LinkButton
              accessibilityRole="button"
              label={texts.wizardBuyToSelfButtonLabel(isSupported)}
              onPress={() => setIsGuideOpen(true)}
            />
          </View>
        )}
      </View>
      <EsimWizard visible={isGuideOpen} steps={steps} closeBottomSheet={() => setIsGuideOpen(false)} />
    </HighlightBox>
  );
}

function SimInStore() {
  const texts = useStrings().OrderSubscription.chooseSimType;
  const backgroundColor = useDarkMode() ? palette.grey20 : palette.beige80;
  return (
    <View style={[styles.store, { backgroundColor }]}>
      <ThemeText variant="body-m-bold">{texts.simInStoreTitle}</ThemeText>
      <ThemeText>{texts.simInStoreDescription}</ThemeText>
    </View>
  );
}

const { xs, sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  about: { flexDirection: 'row', gap: sm, marginTop: md },
  aboutText: { flexShrink: 1, gap: xs },
  link: { alignItems: 'flex-start' },
  store: { gap: xs, padding: md, borderRadius: sm },
});
