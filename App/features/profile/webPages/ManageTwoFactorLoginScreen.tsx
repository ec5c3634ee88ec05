import { useEffect } from 'react';
import { useStrings } from '@/localization';
import { noteChange } from '@/session/requests/changes';
import type { ProfileScreenProps } from '../screens';
import { AccountPage } from './AccountPage';
import { OtacTargetUrl } from './signInAddress';

export function ManageTwoFactorLoginScreen({ navigation }: ProfileScreenProps<'ManageTwoFactorLoginScreen'>) {
  const { twoFactorAuthentication } = useStrings().Profile;
  // The page doesn't tell the app what was chosen. So the user's record is loaded anew for the profile.
  useEffect(() => () => noteChange('user'), []);
  return <AccountPage navigation={navigation} page={OtacTargetUrl.ManageTwoFactor} title={twoFactorAuthentication} />;
}
