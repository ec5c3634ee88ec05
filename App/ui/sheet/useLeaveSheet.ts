import { useRef } from 'react';
import { useBottomSheetRef } from './BottomSheet';

/** Lets a sheet slide away before the next step. Whatever is tapped meanwhile, only the first way out counts. */
export function useLeaveSheet() {
  const sheet = useBottomSheetRef();
  const isLeaving = useRef(false);
  const leave = async (then: () => void) => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    await sheet.current?.close();
    then();
  };
  return { sheet, leave };
}
