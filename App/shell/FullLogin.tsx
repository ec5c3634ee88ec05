import { useStrings } from '@/localization';
import { useIsFullLoginOffered } from '@/session/store/hooks';
import { Button, ButtonType } from '@/ui/controls/Button';

/** Offers a full login to a customer whose one-time code doesn't open this, if she can have one. */
export function FullLogin({ onPress }: { onPress: () => void }) {
  const { go_to_login } = useStrings().OTP;
  return useIsFullLoginOffered() && <Button type={ButtonType.Secondary} label={go_to_login} onPress={onPress} />;
}
