import { type ComponentProps, useState } from 'react';
import { type AccessibilityActionEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { Event, eventTracker } from '@/foundation/analytics';
import { formatPhoneNumber } from '@/foundation/formatting';
import { logger } from '@/foundation/logger';
import type { SubscriptionListItem, SubscriptionUserSettings } from '@/foundation/records';
import { getSubscriptionDisplayName } from '@/foundation/subscriptions';
import { type LocalizedText, type StringTypes, useStrings, useTranslate } from '@/localization';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import { enhancedApi, usePostSettingsSubscriptionorderMutation } from '@/session/queries/generated/settings';
import { useColors, useIsScreenReaderEnabled } from '@/ui/base/appearance';
import { useScreenWidth } from '@/ui/base/screen';
import { Body, TextStyles, useFontScale } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { useChange } from '@/ui/changes/useChange';
import { adjustByKey } from '@/ui/controls/adjustByKey';
import { speak } from '@/ui/controls/useSpoken';
import { Icon } from '@/ui/icons/Icon';
import { RowLayout } from '@/ui/rows/RowLayout';
import { SectionBorder } from '@/ui/rows/sections';
import { SortableList } from './SortableList';
import { createOrderRecord, getSavedOrder, isOrderOf, moveEntry } from './subscriptionOrder';

type SubscriptionListProps = Omit<
  ComponentProps<typeof SortableList>,
  'order' | 'rowHeight' | 'isStatic' | 'renderRow' | 'onDrop'
> & {
  subscriptions: readonly SubscriptionListItem[];
  /** They hold the saved order. Nothing can be moved before they are loaded, as a new order would overwrite it. */
  settings: readonly SubscriptionUserSettings[] | undefined;
};

/** A page with the person's subscriptions in an order of their own. */
export function SubscriptionList({ subscriptions, settings, ...page }: SubscriptionListProps) {
  const { place_in_list } = useStrings().Profile;
  const { order, move } = useOrder(subscriptions, settings);
  const isScreenReaderOn = useIsScreenReaderEnabled();
  const canMove = settings !== undefined && subscriptions.length > 1;
  const byId = new Map(subscriptions.map((subscription) => [subscription.id, subscription]));
  return (
    <SortableList
      {...page}
      order={order}
      rowHeight={useRowHeight()}
      isStatic={!canMove || isScreenReaderOn}
      onDrop={move}
      renderRow={(id) => {
        const subscription = byId.get(id);
        return subscription ? (
          <SortableSubscriptionItem
            displayName={getSubscriptionDisplayName(settings, subscription)}
            subscription={subscription}
            canMove={canMove}
            onMove={(by) => {
              const from = order.indexOf(id);
              const to = order[from + by] === undefined ? from : from + by;
              if (to !== from) move(from, to);
              speak(place_in_list(to + 1, order.length));
            }}
          />
        ) : null;
      }}
    />
  );
}

/** The saved order until the user makes a new one. */
function useOrder(subscriptions: SubscriptionListProps['subscriptions'], settings: SubscriptionListProps['settings']) {
  const [saveOrder] = usePostSettingsSubscriptionorderMutation();
  const [chosen, setChosen] = useState<number[]>([]);
  const order = isOrderOf(chosen, subscriptions) ? chosen : getSavedOrder(subscriptions, settings);
  const { run } = useChange((newOrder: number[]) => saveOrder(createOrderRecord(newOrder)).unwrap(), {
    inTurn: true,
    tellsAll: true,
    onDone(_answer, newOrder) {
      acceptInQuery(enhancedApi.endpoints.getSettings, undefined, { subscriptions: createOrderRecord(newOrder) });
      eventTracker.track(Event.ChangeSubscriptionOrder);
    },
    onFailed: (error) => logger.warning(error, { message: 'The order of the subscriptions could not be saved' }),
  });
  const move = (from: number, to: number) => {
    const newOrder = moveEntry(order, from, to);
    setChosen(newOrder);
    run(newOrder);
  };
  return { order, move };
}

/** Two lines, and a third where large letters leave the number and the role no room beside each other. */
function useRowHeight() {
  const fontScale = useFontScale();
  const lines = useScreenWidth() / fontScale < 310 ? 3 : 2;
  return Math.ceil(lines * TextStyles.body2.lineHeight * fontScale) + 2 * md + 1;
}

function getRole({ isSubscriptionUser, isSubscriptionOwner }: SubscriptionListItem, texts: StringTypes['Profile']) {
  if (isSubscriptionUser) return isSubscriptionOwner ? texts.user_and_owner : texts.user;
  return isSubscriptionOwner ? texts.owner : '';
}

type SortableSubscriptionItemProps = {
  displayName: string;
  subscription: SubscriptionListItem;
  canMove: boolean;
  onMove: (by: 1 | -1) => void;
};

function SortableSubscriptionItem({ displayName, subscription, canMove, onMove }: SortableSubscriptionItemProps) {
  const texts = useStrings().Profile;
  const { surface } = useColors();
  const hasHandle = !useIsScreenReaderEnabled() && canMove;
  const actions = canMove && {
    accessible: true,
    accessibilityActions: [
      { name: 'up', label: texts.move_up },
      { name: 'down', label: texts.move_down },
    ],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      onMove(nativeEvent.actionName === 'up' ? -1 : 1),
  };
  return (
    <View {...actions} style={[styles.item, { backgroundColor: surface }]}>
      <SectionBorder />
      <RowLayout style={styles.row} trailing={hasHandle && <DragHandle name={displayName} onMove={onMove} />}>
        <Body bold numberOfLines={1}>
          {displayName}
        </Body>
        <View style={styles.details}>
          <Body>{formatPhoneNumber(subscription.msisdn)}</Body>
          <Body dimmed>{getRole(subscription, texts)}</Body>
        </View>
      </RowLayout>
    </View>
  );
}

const moveLabel: LocalizedText = {
  en: 'Move up or down with the arrow keys',
  no: 'Flytt opp eller ned med piltastene',
};

/** In browsers the arrow keys move the row, too. */
function DragHandle({ name, onMove }: { name: string; onMove: (by: 1 | -1) => void }) {
  const keys = adjustByKey(
    () => onMove(-1),
    () => onMove(1),
  );
  return (
    <View role="button" aria-label={`${name}. ${useTranslate()(moveLabel)}`} {...keys} style={styles.handle}>
      <Icon type="Arrange" />
    </View>
  );
}

const { sm, md, lg } = paddingAndMargin;

/** Keeps browsers from scrolling the page when a finger moves the row by its handle. */
const touchAction = { touchAction: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  item: { flex: 1 },
  row: { flex: 1, paddingHorizontal: lg },
  handle: { ...touchAction, padding: sm, margin: -sm },
  details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: sm },
});
