import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Event, eventTracker } from '../../../foundation/analytics';
import { formatPhoneNumber } from '../../../foundation/formatting';
import { logger } from '../../../foundation/logger';
import type { SubscriptionListItem, SubscriptionUserSettings } from '../../../foundation/records';
import { getSubscriptionDisplayName } from '../../../foundation/subscriptions';
import { type LocalizedText, type StringTypes, useStrings, useTranslate } from '../../../localization';
import { usePostSettingsSubscriptionorderMutation } from '../../../session/api/generated/settings';
import { adjustByKey } from '../../../ui/adjustByKey';
import { useColors, useIsScreenReaderEnabled } from '../../../ui/base/appearance';
import { Body } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { Icon } from '../../../ui/icons/Icon';
import { RowLayout } from '../../../ui/rowLayout';
import { SectionBorder } from '../../../ui/sections';
import { SortableRows } from './SortableRows';
import { createOrderRecord, getSavedOrder, isOrderOf, moveEntry } from './subscriptionOrder';

type SubscriptionListProps = {
  subscriptions: readonly SubscriptionListItem[];
  settings: readonly SubscriptionUserSettings[] | undefined;
};

/** The person's subscriptions in an order of their own. */
export function SubscriptionList({ subscriptions, settings }: SubscriptionListProps) {
  const [saveOrder] = usePostSettingsSubscriptionorderMutation();
  const [order, setOrder] = useState(() => getSavedOrder(subscriptions, settings));
  if (!isOrderOf(order, subscriptions)) setOrder(getSavedOrder(subscriptions, settings));
  const screenReader = useIsScreenReaderEnabled();
  const isStatic = subscriptions.length === 1 || screenReader;

  const drop = async (from: number, to: number) => {
    const newOrder = moveEntry(order, from, to);
    setOrder(newOrder);
    const { error } = await saveOrder(createOrderRecord(newOrder));
    if (error) logger.warning(error, { message: 'The order of the subscriptions could not be saved' });
    else eventTracker.track(Event.ChangeSubscriptionOrder);
  };
  return (
    <SortableRows
      order={order}
      isStatic={isStatic}
      onDrop={drop}
      renderRow={(id) => {
        const subscription = subscriptions.find((one) => one.id === id);
        return (
          subscription && (
            <SortableSubscriptionItem
              displayName={getSubscriptionDisplayName(settings, subscription)}
              subscription={subscription}
              isStatic={isStatic}
              onMove={(by) => {
                const from = order.indexOf(id);
                if (order[from + by] !== undefined) drop(from, from + by);
              }}
            />
          )
        );
      }}
    />
  );
}

function getRole({ isSubscriptionUser, isSubscriptionOwner }: SubscriptionListItem, texts: StringTypes['Profile']) {
  if (isSubscriptionUser) return isSubscriptionOwner ? texts.user_and_owner : texts.user;
  return isSubscriptionOwner ? texts.owner : '';
}

type SortableSubscriptionItemProps = {
  displayName: string;
  subscription: SubscriptionListItem;
  isStatic: boolean;
  onMove: (by: 1 | -1) => void;
};

function SortableSubscriptionItem({ displayName, subscription, isStatic, onMove }: SortableSubscriptionItemProps) {
  const texts = useStrings().Profile;
  const { surface } = useColors();
  return (
    <View style={{ backgroundColor: surface }}>
      <SectionBorder />
      <RowLayout style={styles.row} trailing={isStatic ? null : <DragHandle name={displayName} onMove={onMove} />}>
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

/** In browsers a finger scrolls the page from anywhere but here. */
const touchAction = { touchAction: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  row: { paddingVertical: md, paddingHorizontal: lg },
  handle: { ...touchAction, padding: sm, margin: -sm },
  details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: sm },
});
