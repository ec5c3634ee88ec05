import { useState } from 'react';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { useEmojiFromUserSettings } from '@/session/store/hooks';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ActionButtonsSection } from '@/ui/boxes/ActionButtonsSection';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { LinkButton } from '@/ui/controls/links';
import { Checkbox } from '@/ui/forms/Checkbox';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { SimScreenProps } from '../screens';
import { isMainSim } from '../simCards/simCard';

/** The app can't look into another device, so the user vouches for it. */
export function ReplacementEsimCheckPhoneSupportScreen({
  navigation,
  route,
}: SimScreenProps<'ReplacementEsimCheckPhoneSupportScreen'>) {
  const { ReplacementEsimCheckPhoneSupport: texts, ReplacementSIM } = useStrings();
  const emoji = useEmojiFromUserSettings(route.params.subscriptionId);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const showList = () =>
    openRoute('FaqScreen', { questionName: 'eSimDeviceList', baseScreenName: ReplacementSIM.navbarTitle });
  const goOn = () =>
    navigation.navigate('ReplacementEsimInfoScreen', { ...route.params, skipPhoneSupportCheck: true, toOthers: true });
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={ReplacementSIM.navbarTitle}
      titleInContent
      emoji={emoji}
      render={() => (
        <ActionButtonsSection
          textAlign="left"
          heading={texts.title}
          body={texts.body}
          secondaryButton={{ text: texts.buttonNext, disabled: !isConfirmed, onPress: goOn }}
          outlineButton={{ text: ReplacementSIM.buttonCancel, onPress: () => navigation.popToTop() }}
        >
          {isMainSim(route.params) && (
            <LinkButton label={texts.buttonCheckPhones} onPress={showList} style={{ marginTop: md }} />
          )}
          <HighlightBox style={{ alignSelf: 'stretch', marginTop: lg, paddingHorizontal: md }}>
            <Checkbox label={texts.checkboxPromise} onPress={setIsConfirmed} />
          </HighlightBox>
        </ActionButtonsSection>
      )}
    />
  );
}

const { md, lg } = paddingAndMargin;
