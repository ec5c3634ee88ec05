/*
 * Tells the customer that one ordered eSIM is not ready yet, with a floating picture and a
 * reminder about wifi. Nothing here can be pressed; the card goes away when its parent finds other
 * orders.
 */
import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { Tag, ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { StatusCard } from '@/ui/boxes/cards';
import { EsimSoonReadyAnimation } from '../animations';
import { WifiNotice } from './WifiNotice';

type EsimPendingCardProps = {
  /** The `simServiceType` ordered. */
  pendingOrderType?: string;
  /**
   * Used only together with an ordered type other than the main SIM.
   */
  badgeLabel?: string;
};

/** An eSIM has been ordered, and the operator still prepares it. */
export function EsimPendingCard({ pendingOrderType, badgeLabel }: EsimPendingCardProps) {
  const texts = useStrings().EsimPendingCard;
  // 'sorbel' with the label 'Twin eSIM' gives that label, while 'mainSim' gives false and so no
  // badge. The card turns a falsy badge into null, because React Native can't show a bare string
  // outside a text.
  const badge = pendingOrderType && pendingOrderType !== 'mainSim' && badgeLabel;
  return (
    <StatusCard horizontalPadding={false}>
      <View style={badge && styles.belowBadge}>
        <EsimSoonReadyAnimation />
      </View>
      {badge ? (
        <View style={styles.badge}>
          <Tag type="inverted" label={badge} />
        </View>
      ) : null}
      <View style={styles.content}>
        <ThemeText variant="heading-m" textAlign="center" accessibilityRole="header">
          {texts.title}
        </ThemeText>
        {texts.description()}
        <WifiNotice>{texts.mustBeConnectedToWifi()}</WifiNotice>
      </View>
    </StatusCard>
  );
}

const { md, lg, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  /** On a narrow phone a long label would lie on the picture. */
  belowBadge: { paddingTop: xl },
  badge: { position: 'absolute', top: lg, left: lg },
  content: { gap: md, paddingHorizontal: lg, paddingBottom: lg },
});
