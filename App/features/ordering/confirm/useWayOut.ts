import { type RefObject, useEffect, useRef } from 'react';
import type { BottomSheetHandle } from '@/ui/sheet/BottomSheet';

export interface WayOut {
  /** Goes back once, however often it is asked to; a sheet that is not to slide away goes at once. */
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
