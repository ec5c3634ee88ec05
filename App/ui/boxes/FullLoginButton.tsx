import type { StyleProp, ViewStyle } from 'react-native';
import { useStrings } from '@/localization';
import { initLogout } from '@/session/login/login';
import { useAppDispatch } from '@/session/store/store';
import { Button, ButtonType } from '../controls/Button';

type FullLoginButtonProps = { label?: string; style?: StyleProp<ViewStyle> };

/**
 * Logs out and leads to a full login, which may do more than a one-time code. Show it only where
 * `useIsFullLoginOffered` says so.
 */
export function FullLoginButton({ label, style }: FullLoginButtonProps) {
  const { go_to_login } = useStrings().OTP;
  const dispatch = useAppDispatch();
  return (
    <Button
      type={ButtonType.Secondary}
      label={label ?? go_to_login}
      onPress={() => dispatch(initLogout({ revokeTokens: true, triggerLogin: true }))}
      style={style}
    />
  );
}
