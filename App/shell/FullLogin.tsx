import { useStrings } from '@/localization';
import { useIsFullLoginOffered } from '@/session/store/hooks';
import { Button, ButtonType } from '@/ui/controls/Button';

/** Leads on from what a one-time code may not see, where there is another login. */
export function FullLogin({ onPress }: { onPress: () => void }) {
  const { go_to_login } = useStrings().OTP;
  return useIsFullLoginOffered() && <Button type={ButtonType.Secondary} label={go_to_login} onPress={onPress} />;
}
