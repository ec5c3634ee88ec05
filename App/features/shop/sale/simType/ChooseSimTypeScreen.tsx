/*
 * Lets the customer choose between a physical SIM and an eSIM, and sends the order on to the next
 * step. The outer component waits until the phone's eSIM support is settled, and SimTypes then
 * holds the choice. An eSIM leads straight to the choice of number, while a physical SIM first
 * goes through the 2G check and may take a detour by its information screen. What can be chosen
 * depends both on the phone and on whether the subscription is for somebody else, because this
 * phone says nothing about another person's.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackEsimSelected, trackOpenedEsimWizard, trackPhysicalSimSelected, useSupportsEsim } from '@/features/sim';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { SimOptionBox } from '@/ui/boxes/SimOptionBox';
import { LinkButton } from '@/ui/controls/links';
import { Checkbox } from '@/ui/forms/Checkbox';
import { Icon } from '@/ui/icons/Icon';
import { EsimWizard } from '@/ui/pager/EsimWizard';
import { SaleStep, StepButtons } from '../SaleStep';
import type { SaleScreenProps } from '../screens';
import { getAgeOfUser, mustWarnAbout2GSunset } from './sunset2G';

const screenName = 'ChooseSimTypeScreen';
type Props = SaleScreenProps<typeof screenName>;

/**
 * Support has three settled values: true, false, and null when the phone can't tell. Undefined
 * means that the answer is still awaited. SimTypes must not mount before that, because its first
 * choice is computed from supportsEsim only once.
 */
export function ChooseSimTypeScreen(props: Props) {
  const supportsEsim = useSupportsEsim();
  return (
    <SaleStep
      navigation={props.navigation}
      testID="chooseSimTypeScrollView"
      heading={useStrings().OrderSubscription.chooseSimType.header}
    >
      {supportsEsim === undefined ? <LoaderView /> : <SimTypes {...props} supportsEsim={supportsEsim} />}
    </SaleStep>
  );
}

function SimTypes({ navigation, route, supportsEsim }: Props & { supportsEsim: boolean | null }) {
  const { offering, sanityData, buyToOther = false, esimSelected: wasEsimSelected } = route.params;
  const { OrderSubscription, ReplacementEsimCheckPhoneSupport } = useStrings();
  const texts = OrderSubscription.chooseSimType;
  // Only the first render uses getFirstChoice; after that the choice changes by the customer's
  // presses alone.
  const [simType, setSimType] = useState(getFirstChoice(supportsEsim, wasEsimSelected));
  const [isAsking, setIsAsking] = useState(false);
  // Where the phone can't tell whether it supports eSIM, the customer has to confirm that it does.
  const isUnknown = !buyToOther && supportsEsim === null;
  // Somebody who comes back after choosing eSIM has already confirmed it. The state lives here and
  // not in the checkbox, so it also survives a switch to the physical SIM and back, which removes
  // the checkbox for a while.
  const [isConfirmed, setIsConfirmed] = useState(wasEsimSelected === true);
  // False for an unknown phone as well, which then gets the same eSIM texts as a purchase for
  // somebody else. With supportsEsim false, the eSIM option is disabled for the customer's own
  // phone but stays open when buyToOther is true.
  const isForThisPhone = !buyToOther && !isUnknown;

  const goOn = async () => {
    const esimSelected = simType === 'eSim';
    // The new parameters are also built by hand, since route.params still holds the old ones
    // during this call.
    const choice = { ...route.params, esimSelected };
    navigation.setParams({ esimSelected });
    if (esimSelected) {
      trackEsimSelected();
      navigation.navigate('New.Subscription.Sale.SelectPortingOrNewNumberScreen', choice);
      return;
    }
    trackPhysicalSimSelected();
    // Locks both options and shows the button as loading, so the choice can't change while the 2G
    // check is under way.
    setIsAsking(true);
    const mustWarn = await mustWarnAbout2GSunset(offering.id, getAgeOfUser(route.params));
    // Unlocked before the focus check, so the options work again whichever way the function ends.
    setIsAsking(false);
    // The user may have gone back meanwhile.
    if (!navigation.isFocused()) return;
    // Both ways carry the same choice, so the information screen can pass its parameters on
    // unchanged.
    if (mustWarn) navigation.navigate('New.Subscription.Sale.Sunset2GInfoScreen', choice);
    else navigation.navigate('New.Subscription.Sale.SelectPortingOrNewNumberScreen', choice);
  };
  return (
    <>
      <SimOptionBox
        radioButtonLabel={texts.normalSimLabel}
        checked={simType === 'pSim'}
        disabled={isAsking}
        componentPage={sanityData.chooseSimType}
        componentId="radioPsim"
        onPress={() => setSimType('pSim')}
      />
      <SimOptionBox
        radioButtonLabel={texts.esimLabel}
        checked={simType === 'eSim'}
        disabled={isAsking || (isForThisPhone && !supportsEsim)}
        badgeText={isForThisPhone && supportsEsim ? texts.badgeLabel : undefined}
        componentPage={sanityData.chooseSimType}
        componentId="radioEsim"
        onPress={() => setSimType('eSim')}
      >
        <AboutEsim isForThisPhone={isForThisPhone} supportsEsim={!!supportsEsim} steps={sanityData.wizardEnrichment} />
        {isUnknown && simType === 'eSim' && (
          <Checkbox
            label={ReplacementEsimCheckPhoneSupport.checkboxPromise}
            defaultValue={isConfirmed}
            onPress={setIsConfirmed}
            style={styles.promise}
          />
        )}
      </SimOptionBox>
      <StepButtons
        screenName={screenName}
        offering={offering}
        disabled={!simType || (isUnknown && simType === 'eSim' && !isConfirmed)}
        loading={isAsking}
        onNext={goOn}
      />
    </>
  );
}

/**
 * An earlier choice wins, even over what the phone supports. Otherwise a phone with eSIM starts
 * with nothing chosen, which keeps the next button disabled until the customer decides, and any
 * other phone starts with the physical SIM. For example, (true, undefined) gives undefined, (null,
 * undefined) gives 'pSim' and (true, false) gives 'pSim'.
 */
function getFirstChoice(supportsEsim: boolean | null, wasEsimSelected?: boolean): 'eSim' | 'pSim' | undefined {
  if (wasEsimSelected !== undefined) return wasEsimSelected ? 'eSim' : 'pSim';
  return supportsEsim ? undefined : 'pSim';
}

type AboutEsimProps = {
  isForThisPhone: boolean;
  supportsEsim: boolean;
  steps: Props['route']['params']['sanityData']['wizardEnrichment'];
};

/**
 * Explains eSIM inside its option box. For this phone it tells whether eSIM is supported and links
 * to the guide below the text; otherwise the guide link stands above the box and the box links to
 * the list of devices.
 */
function AboutEsim({ isForThisPhone, supportsEsim, steps }: AboutEsimProps) {
  const texts = useStrings().OrderSubscription.chooseSimType;
  const [isGuideOpen, setIsGuideOpen] = useState(false);
  const openGuide = () => {
    trackOpenedEsimWizard();
    setIsGuideOpen(true);
  };
  const link = (label: string, onPress: () => unknown) => (
    <View style={styles.link}>
      <LinkButton accessibilityRole="button" label={label} onPress={onPress} />
    </View>
  );
  return (
    <View style={styles.about}>
      {!isForThisPhone && link(texts.wizardBuyToOtherButtonLabel, openGuide)}
      <HighlightBox important={!isForThisPhone} style={styles.box}>
        <Icon type={isForThisPhone ? 'SimCardEsim' : 'TabProfile'} />
        <View style={styles.texts}>
          <Body>{isForThisPhone ? texts[infoOf(supportsEsim)] : texts.buyToOtherDeviceSupportedInfo}</Body>
          {isForThisPhone
            ? link(texts.wizardBuyToSelfButtonLabel(supportsEsim), openGuide)
            : link(texts.checkCompatibleDevicesButton, () =>
                openRoute('FaqScreen', { questionName: 'eSimDeviceList' }),
              )}
        </View>
      </HighlightBox>
      <EsimWizard visible={isGuideOpen} steps={steps} closeBottomSheet={() => setIsGuideOpen(false)} />
    </View>
  );
}

/**
 * Returns the key of a text and not the text itself, so the caller looks it up in the current
 * language.
 */
const infoOf = (supportsEsim: boolean) => (supportsEsim ? 'deviceSupportedInfo' : 'deviceNotSupportedInfo');

const { xs, sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  about: { gap: md, marginTop: md },
  box: { flexDirection: 'row', gap: sm },
  texts: { flexShrink: 1, gap: xs },
  link: { alignItems: 'flex-start' },
  promise: { marginTop: md },
});
