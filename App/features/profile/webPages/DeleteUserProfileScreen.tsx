import { useStrings } from '@/localization';
import type { ProfileScreenProps } from '../screens';
import { AccountPage } from './AccountPage';
import { OtacTargetUrl } from './signInAddress';

export function DeleteUserProfileScreen({ navigation }: ProfileScreenProps<'DeleteUserProfileScreen'>) {
  const { deleteUserAccount } = useStrings().Profile;
  return <AccountPage navigation={navigation} page={OtacTargetUrl.DeleteProfile} title={deleteUserAccount} />;
}
