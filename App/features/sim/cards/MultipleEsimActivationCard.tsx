/*
 * Lists several eSIM orders of one subscription in a single card, the ready ones before the
 * pending ones. A ready order is a button that hands itself to `next`; a pending one is plain
 * information. The parent decides which orders belong here and where a press leads, so this card
 * holds no state and only reports that it was seen.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import type { EsimInfo, PendingEsimOrder } from '@/session/state/eSimOrders';
import { useColors } from '@/ui/base/appearance';
import { Tag, ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { StatusCard } from '@/ui/boxes/cards';
import { TouchArea } from '@/ui/controls/TouchArea';
import { IconComponent } from '@/ui/icons/IconComponent';
import { trackMultipleEsimActivationCardVisited } from '../tracking';
import { WifiNotice } from './WifiNotice';

type MultipleEsimActivationCardProps = {
  subscriptionId: number;
  eSimInfo: EsimInfo[];
  pendingOrders: PendingEsimOrder[];
  /**
   * Gets the whole order that was pressed, since the route depends on its kind.
   */
  next: (eSimInfo: EsimInfo) => void;
  /**
   * Every tile carries a label, even that of a main SIM, because here the label is what tells the
   * orders apart.
   */
  getBadgeLabel: (simServiceType: string) => string;
};

export function MultipleEsimActivationCard(props: MultipleEsimActivationCardProps) {
  const { subscriptionId, eSimInfo, pendingOrders, next, getBadgeLabel } = props;
  const texts = useStrings().EsimActivationCard;
  // Reports once when the card appears and again for another subscription, but not when orders
  // come or go. React takes what the tracker returns for a cleanup, so it must return nothing or a
  // function.
  useEffect(trackMultipleEsimActivationCardVisited, [subscriptionId]);
  return (
    <StatusCard horizontalPadding={false}>
      <View style={styles.content}>
        <ThemeText variant="heading-m" accessibilityRole="header">
          {texts.activation}
        </ThemeText>
        {eSimInfo.map((order) => (
          <EsimActivationTile key={order.icc} label={getBadgeLabel(order.simServiceType)} onPress={() => next(order)} />
        ))}
        {pendingOrders.map(({ type }, index) => (
          <EsimPendingTile key={index} label={getBadgeLabel(type)} />
        ))}
        <WifiNotice>{texts.mustBeConnectedToWifi()}</WifiNotice>
      </View>
    </StatusCard>
  );
}

/**
 * Takes all the width that the icon leaves, so that long texts wrap instead of pushing the icon
 * out.
 */
const TileText = ({ children }: { children: ReactNode }) => <View style={styles.tileText}>{children}</View>;

/**
 * The whole tile is the button, not just its arrow.
 */
function EsimActivationTile({ label, onPress }: { label: string; onPress: () => void }) {
  const { readyForActivation } = useStrings().EsimActivationCard;
  const { divider } = useColors();
  return (
    <TouchArea
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.tile, { backgroundColor: divider }, pressed && styles.pressed]}
    >
      <TileText>
        <Tag type="primary" label={label} />
        <ThemeText variant="body-m-bold">{readyForActivation}</ThemeText>
      </TileText>
      <IconComponent type="UiArrowRight" size={24} />
    </TouchArea>
  );
}

/**
 * Has a border instead of a filled background and no press handler, which sets it apart from a
 * tile that is ready. It keeps no state, so the list can use the index as its key.
 */
function EsimPendingTile({ label }: { label: string }) {
  const texts = useStrings().EsimActivationCard;
  const { border } = useColors();
  return (
    <View style={[styles.tile, styles.pendingTile, { borderColor: border }]}>
      <TileText>
        <Tag type="inverted" label={label} />
        <ThemeText variant="body-m-bold">{texts.readySoonTitle}</ThemeText>
        <ThemeText>
          {texts.readySoonDescription} <ThemeText variant="body-m-bold">{texts.activateInSetTime}</ThemeText>
        </ThemeText>
      </TileText>
      <View style={styles.clock}>
        <IconComponent type="GeneralClock" size={24} />
      </View>
    </View>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { gap: md, padding: lg },
  tile: { flexDirection: 'row', alignItems: 'center', gap: md, padding: md, borderRadius: sm },
  pendingTile: { borderWidth: 1 },
  tileText: { flex: 1, gap: sm },
  pressed: { opacity: 0.7 },
  clock: { opacity: 0.45 },
});
