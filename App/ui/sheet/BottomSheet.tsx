import { useIsFocused } from '@react-navigation/native';
import {
  Component,
  createRef,
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type OnHeld, useHeldScreen } from '../changes/useHeldScreen';
import { runAfterAnimation } from './animation';
import { SheetState } from './geometry';
import { modalQueue, usePresentationContext } from './presentation';
import { SheetLayer } from './SheetLayer';
import { SheetPanel, type SheetPanelProps } from './SheetPanel';

/** Both settle when the animation has ended. After `close` the next sheet may show. */
export type BottomSheetHandle = { open: () => Promise<void>; close: () => Promise<void> };

export type BottomSheetProps = SheetPanelProps & {
  ref?: Ref<BottomSheetHandle>;
  visible?: boolean;
  /** The sheet never closes itself: it asks its owner, who closes it with the handle or with `visible`. */
  onRequestClose?: (sheet: BottomSheetHandle) => unknown;
  /** Keeps the customer in the sheet and on the screen below it, against every way back. */
  disableClose?: boolean;
  /** Called instead when the customer tries to leave while `disableClose` is set. */
  onHeld?: OnHeld;
};

/**
 * A panel that slides up over the screen. All sheets of the app wait in one queue: the first one whose screen has the
 * focus is shown.
 */
export function BottomSheet({
  ref,
  visible = true,
  onRequestClose,
  disableClose = false,
  onHeld,
  ...panel
}: BottomSheetProps) {
  const isFocused = useIsFocused();
  const { pose, isFirst, handle } = useSheetPlace(visible, isFocused);
  const { isModal } = usePresentationContext();
  const shown = isFirst && isFocused;
  useImperativeHandle(ref, () => handle);
  // Not while it slides away: its owner may navigate then.
  useHeldScreen(shown && disableClose && pose === SheetState.visible, onHeld);
  if (!shown) return null;

  const canClose = onRequestClose && !disableClose && pose === SheetState.visible;
  const requestClose = () => {
    if (canClose) onRequestClose(handle);
  };
  return (
    <SheetLayer inline={isModal} onRequestClose={canClose ? requestClose : undefined}>
      <SheetPanel {...panel} pose={pose} inline={isModal} disableClose={disableClose} requestClose={requestClose} />
    </SheetLayer>
  );
}

/** A sheet keeps its place in the queue until it has slid away. */
function useSheetPlace(visible: boolean, isFocused: boolean) {
  const { isFirst, join, leave } = modalQueue.useQueue(!isFocused);
  const [pose, setPose] = useState(SheetState.hidden);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  const stay = () => {
    clearTimeout(leaving.current);
    leaving.current = undefined;
  };
  const show = () => {
    stay();
    join();
    setPose(SheetState.visible);
  };
  const hide = () => {
    setPose(SheetState.hidden);
    leaving.current ??= runAfterAnimation(() => {
      leaving.current = undefined;
      leave();
    });
  };

  useLayoutEffect(() => {
    if (visible) show();
    else hide();
  }, [visible]);
  useEffect(() => stay, []);

  const afterAnimation = () => new Promise<void>((resolve) => runAfterAnimation(resolve));
  const handle: BottomSheetHandle = {
    open() {
      show();
      return afterAnimation();
    },
    close() {
      hide();
      return afterAnimation();
    },
  };
  return { pose, isFirst, handle };
}

export const createBottomSheetRef = () => createRef<BottomSheetHandle>();
export const useBottomSheetRef = () => useRef<BottomSheetHandle>(null);

const isHandle = (value: unknown): value is BottomSheetHandle =>
  typeof value === 'object' && value !== null && 'close' in value && typeof value.close === 'function';

/** For sheets written as classes: draw a `BottomSheet` with `bottomSheetRef`, and `close` as its `onRequestClose`. */
export abstract class BottomSheetComponent<P = object, S = object> extends Component<P, S> {
  readonly bottomSheetRef = createBottomSheetRef();
  /** Runs once the sheet has slid away, usually to go back. */
  onCloseCompleted?: () => unknown;
  private closing?: Promise<void>;

  /** Also serves as a button's press handler. Pressed again while the sheet slides away, it changes nothing. */
  readonly close = (sheet?: unknown): Promise<void> => {
    this.closing ??= this.closeSheet(isHandle(sheet) ? sheet : this.bottomSheetRef.current).finally(() => {
      this.closing = undefined;
    });
    return this.closing;
  };

  private async closeSheet(sheet: BottomSheetHandle | null) {
    await sheet?.close();
    await this.onCloseCompleted?.();
  }
}
