import { type RefObject, useEffect, useRef } from 'react';
import type { BottomSheetHandle } from '@/ui/sheet/BottomSheet';

export interface WayOut {
  /** Closes the sheet and goes back, but only once. With `slidesAway` false the sheet vanishes at once. */
  take: (slidesAway?: boolean) => Promise<void>;
  isTaken: () => boolean;
}

export function useWayOut(navigation: { goBack: () => unknown }, sheet: RefObject<BottomSheetHandle | null>): WayOut {
  const isTaken = useRef(false);
  useEffect(() => {
    isTaken.current = false;
    return () => {
      isTaken.current = true;
    };
  }, []);
  return {
    isTaken: () => isTaken.current,
    async take(slidesAway = true) {
      if (isTaken.current) return;
      isTaken.current = true;
      if (slidesAway) await sheet.current?.close();
      navigation.goBack();
    },
  };
}
