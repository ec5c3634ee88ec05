/*
 * Offers the activation of the one eSIM that is ready. The button hands the order back to the
 * parent through `next`, and the parent picks the screen. The look depends on the kind of SIM, but
 * the button and the wifi reminder are the same for all kinds.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import type { EsimInfo } from '@/session/state/eSimOrders';
import { Tag, ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { StatusCard } from '@/ui/boxes/cards';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Illustration } from '@/ui/icons/Illustration';
import { trackSingleEsimActivationCardVisited } from '../tracking';
import { WifiNotice } from './WifiNotice';

type SingleEsimActivationCardProps = {
  subscriptionId: number;
  eSimInfo: EsimInfo;
  next: (eSimInfo: EsimInfo) => void;
  getBadgeLabel: (simServiceType: string) => string;
};

export function SingleEsimActivationCard(props: SingleEsimActivationCardProps) {
  const { subscriptionId, eSimInfo, next, getBadgeLabel } = props;
  const texts = useStrings().EsimActivationCard;
  // Decides both the tag and the picture: a main SIM has no tag and shows the download, while any
  // other kind is named by its tag.
  const isMainSim = eSimInfo.simServiceType === 'mainSim';
  // Depends on the subscription alone, so a new order object for the same subscription is not
  // reported as another visit.
  useEffect(trackSingleEsimActivationCardVisited, [subscriptionId]);
  return (
    <StatusCard horizontalPadding={false}>
      <View style={styles.content}>
        {!isMainSim && <Tag type="inverted" label={getBadgeLabel(eSimInfo.simServiceType)} />}
        <View style={styles.picture}>
          <Illustration type={isMainSim ? 'DownloadEsim' : 'Esim'} />
        </View>
        <ThemeText variant="heading-m" textAlign="center" accessibilityRole="header">
          {texts.eSimReadyForActivation}
        </ThemeText>
        <WifiNotice>{texts.mustBeConnectedToWifi()}</WifiNotice>
        <Button type={ButtonType.Secondary} fullWidth label={texts.activate} onPress={() => next(eSimInfo)} />
      </View>
    </StatusCard>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { gap: md, padding: lg },
  picture: { alignItems: 'center' },
});
