import { VarededuMood } from '@/foundation/vocabulary';
import { useHeldScreen } from '@/ui/changes/useHeldScreen';
import { InfoModal } from '@/ui/sheet/InfoModal';

type LastDialogProps = { title: string; message: string; buttonTitle: string; onDismiss: () => void };

/** Tells that all went well. Whichever way it is left, Back included, `onDismiss` runs. */
export function LastDialog(props: LastDialogProps) {
  useHeldScreen(true, props.onDismiss);
  return (
    <InfoModal
      {...props}
      isVisible
      varededuMood={VarededuMood.Blink}
      renderButton
      onButtonTap={props.onDismiss}
      renderCloseButton={false}
    />
  );
}
