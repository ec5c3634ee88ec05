import { PendingLogisticOrderStatus } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { LogisticsOrder, LogisticsOrderItem } from '@/session/queries/generated/logistics';
import { type PaletteColor, palette } from '@/ui/base/tokens';

const { Processing, Sent, Complete, Cancelled } = PendingLogisticOrderStatus;

type Look = {
  text: keyof StringTypes['PendingLogisticOrders']['orderStatus'];
  dot: readonly [PaletteColor, PaletteColor];
};

/** The dot's colour in light and in dark mode. */
const looks: Record<string, Look> = {
  [Processing]: { text: 'processing', dot: ['grey0', 'grey70'] },
  [Sent]: { text: 'sent', dot: ['yellow40', 'yellow50'] },
  [Complete]: { text: 'complete', dot: ['grey50', 'grey50'] },
  [Cancelled]: { text: 'cancelled', dot: ['yellow40', 'yellow50'] },
};
const unknownLook: Look = { text: 'unknown', dot: ['red50', 'red50'] };

export function lookOfStatus(status: string, isDark: boolean) {
  const { text, dot } = looks[status] ?? unknownLook;
  return { text, color: palette[dot[isDark ? 1 : 0]] };
}

export const portInsOf = ({ orderItems }: LogisticsOrder): LogisticsOrderItem[] =>
  orderItems?.filter(({ isPortIn }) => isPortIn === true) ?? [];
export const othersOf = ({ orderItems }: LogisticsOrder): LogisticsOrderItem[] =>
  orderItems?.filter(({ isPortIn }) => isPortIn === false) ?? [];

const isFinished = ({ status }: LogisticsOrder) => status === Complete || status === Cancelled;

/** Each list in the order of the reply. */
export function sortOrders(orders: readonly LogisticsOrder[]) {
  const active = orders.filter((order) => !isFinished(order));
  return {
    finished: orders.filter(isFinished),
    activePortIns: active.filter((order) => portInsOf(order).length > 0),
    otherActive: active.filter((order) => portInsOf(order).length === 0),
  };
}
