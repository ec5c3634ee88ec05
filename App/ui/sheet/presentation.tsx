import {
  createContext,
  type ReactNode,
  useContext,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { createQueue, type Queue } from './queue';

/**
 * Whether the screen around is a modal itself. Sheets are then drawn within it, and on an iPhone dialogs in a layer
 * above it.
 */
export const presentationContext = createContext({ isModal: false });
export const withinModal = { isModal: true };
export const usePresentationContext = () => useContext(presentationContext);

export type SheetLayerProps = { inline: boolean; onRequestClose?: () => unknown; children?: ReactNode };

const QueueContext = createContext<Queue | undefined>(undefined);

/** Stands once, above every screen. */
function Provider({ children }: { children?: ReactNode }) {
  const [queue] = useState(createQueue);
  return <QueueContext value={queue}>{children}</QueueContext>;
}

const subscribeToNothing = () => () => {};

/** A component's place in the queue, free again when it unmounts. Without a provider nobody comes first. */
function useQueue(isCovered: boolean) {
  const queue = useContext(QueueContext);
  const id = useId();
  const isFirst = useSyncExternalStore(queue?.subscribe ?? subscribeToNothing, () => queue?.first() === id);
  useLayoutEffect(() => {
    queue?.cover(id, isCovered);
    return () => queue?.cover(id, false);
  }, [queue, id, isCovered]);
  useLayoutEffect(() => () => queue?.leave(id), [queue, id]);
  return { isFirst, join: () => queue?.join(id), leave: () => queue?.leave(id) };
}

/** Whether any sheet is to be seen. */
function useIsInUse(): boolean {
  const queue = useContext(QueueContext);
  return useSyncExternalStore(queue?.subscribe ?? subscribeToNothing, () => queue?.first() !== undefined);
}

export const modalQueue = { Provider, useQueue, useIsInUse };
