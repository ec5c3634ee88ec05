import { useState } from 'react';
import { View } from 'react-native';
import { TapNavigationButton, type TapNavigationButtonProps } from '../../../ui/navigationRow';
import { Tooltip } from '../../../ui/Tooltip';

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
