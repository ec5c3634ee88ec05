/*
 * Tells what an eSIM replacement requires and lets the user go on to the confirm screen once the
 * phone is fit and on Wi-Fi. `Information` settles the cases in a fixed order: loading, failed
 * pages, unfit phone, the request for Wi-Fi, and last the plain list of requirements. The Wi-Fi
 * request appears only after a press on Next without a connection, and then changes with the
 * connection.
 */
import { useEffect, useState } from 'react';
import { SanityComponentFactory } from '@/cms/componentPage';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { useStrings } from '@/localization';
import { useEmojiFromUserSettings } from '@/session/store/hooks';
import { ActionButtonsSection } from '@/ui/boxes/ActionButtonsSection';
import { SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { Icon, IconScale } from '@/ui/icons/Icon';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { useHasWifiConnection } from '../deviceSupport';
import type { SimScreenProps } from '../screens';
import { trackWifiNotConnected } from '../tracking';
import { useSupportsEsim } from '../useSupportsEsim';

type Props = SimScreenProps<'ReplacementEsimInfoScreen'>;

/** What it takes to have a SIM replaced by an eSIM. */
export function ReplacementEsimInfoScreen(props: Props) {
  const { navbarTitle } = useStrings().ReplacementSIM;
  const emoji = useEmojiFromUserSettings(props.route.params.subscriptionId);
  return (
    <ContentWrapper
      navigation={props.navigation}
      firstNavbarTitle={navbarTitle}
      titleInContent
      emoji={emoji}
      render={() => <Information {...props} />}
    />
  );
}

function Information({ navigation, route }: Props) {
  // Taken out because the confirm screen has no such param. The rest is passed on to it as it is.
  const { skipPhoneSupportCheck, ...order } = route.params;
  const { ReplacementSIM: texts, Errors } = useStrings();
  const information = useFetchComponentPage('replacementEsimInfo');
  const refusal = useFetchComponentPage('replacementEsim');
  const supportsEsim = useSupportsEsim(!skipPhoneSupportCheck);
  // Three outcomes: true, false, or undefined while support is still unknown. Undefined leads to
  // the loader below, so it must not be turned into false, which would refuse the phone.
  const isPhoneFit = skipPhoneSupportCheck || supportsEsim;
  // A connection state that isn't known yet counts as no Wi-Fi.
  const hasWifi = useHasWifiConnection() ?? false;
  // Stays true once set, so the user who connects sees the "enabled" texts and an active Next
  // button instead of being sent back to the list.
  const [isAskedForWifi, setIsAskedForWifi] = useState(false);
  const isMissingWifi = isAskedForWifi && !hasWifi;
  // Tracks each change into the missing state, not each render. Losing Wi-Fi again after
  // connecting is tracked a second time.
  useEffect(() => {
    if (isMissingWifi) trackWifiNotConnected();
  }, [isMissingWifi]);

  if (information.isLoading || refusal.isLoading || isPhoneFit === undefined) {
    return <Loader size="large" />;
  }
  if (information.isError || refusal.isError) {
    // Fetches both pages, whichever of them failed.
    const retry = () => {
      information.refetch();
      refusal.refetch();
    };
    return <SectionErrorWithInfoBox error={Errors.general_error} onRetry={retry} />;
  }

  const cancel = { text: texts.buttonCancel, onPress: () => navigation.popToTop() };
  if (!isPhoneFit) {
    return (
      <ActionButtonsSection
        componentPage={refusal.page}
        graphicId="phoneNotSupportedImage"
        headingId="phoneNotSupportedTitle"
        bodyId="phoneNotSupportedBody"
        secondaryButton={cancel}
      />
    );
  }
  // On the first view this either navigates or opens the Wi-Fi request. In the request itself the
  // button is disabled without Wi-Fi, so there it only navigates.
  const goOn = () => {
    if (hasWifi) navigation.navigate('ReplacementEsimConfirmScreen', order);
    else setIsAskedForWifi(true);
  };
  if (isAskedForWifi) {
    return (
      <ActionButtonsSection
        graphic={<Icon type="Wifi" scale={IconScale.Huge} />}
        componentPage={information.page}
        headingId={hasWifi ? 'wifiEnabledTitle' : 'noWifiTitle'}
        bodyId={hasWifi ? 'wifiEnabledBody' : 'noWifiBody'}
        secondaryButton={{ text: texts.buttonNext, onPress: goOn, disabled: !hasWifi }}
        outlineButton={cancel}
      />
    );
  }
  return (
    <ActionButtonsSection
      textAlign="left"
      componentPage={information.page}
      headingId="title"
      secondaryButton={{ text: texts.buttonNext, onPress: goOn }}
      outlineButton={cancel}
    >
      <SanityComponentFactory components={information.page?.components} id="bulletPoints" />
    </ActionButtonsSection>
  );
}
