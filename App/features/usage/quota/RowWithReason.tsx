import { useState } from 'react';
import { View } from 'react-native';
import { Tooltip } from '@/ui/boxes/Tooltip';
import { TapNavigationButton, type TapNavigationButtonProps } from '@/ui/rows/navigationRow';

type RowWithReasonProps = Omit<TapNavigationButtonProps, 'onDisabledPress' | 'children'> & { reason: string };

/** A row that answers a press with the reason while it is disabled. */
export function RowWithReason({ reason, ...row }: RowWithReasonProps) {
  const [isReasonShown, setIsReasonShown] = useState(false);
  return (
    <View>
      <TapNavigationButton {...row} onDisabledPress={() => setIsReasonShown(true)} />
      {isReasonShown && (
        <Tooltip
          text={reason}
          position={{ bottom: '85%', right: 10 }}
          pointerMarginOffsetRight={16}
          onHide={() => setIsReasonShown(false)}
        />
      )}
    </View>
  );
}
