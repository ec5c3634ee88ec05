import { useEffect } from 'react';
import { useStrings } from '../../../localization';
import { enhancedApi } from '../../../session/api/generated/user';
import { useAppDispatch } from '../../../session/store';
import type { ProfileScreenProps } from '../screens';
import { AccountPage } from './AccountPage';
import { OtacTargetUrl } from './signInAddress';

export function ManageTwoFactorLoginScreen({ navigation }: ProfileScreenProps<'ManageTwoFactorLoginScreen'>) {
  const { twoFactorAuthentication } = useStrings().Profile;
  const dispatch = useAppDispatch();
  // The page does not tell what was chosen; the profile shows what the server says of it.
  useEffect(
    () => () => {
      dispatch(enhancedApi.util.invalidateTags(['User']));
    },
    [dispatch],
  );
  return <AccountPage navigation={navigation} page={OtacTargetUrl.ManageTwoFactor} title={twoFactorAuthentication} />;
}
