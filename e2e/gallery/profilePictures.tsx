import { View } from 'react-native';
import { ProfilePicture } from '../../App/ui/rows/ProfilePicture';

export const ProfilePicturesSection = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16, padding: 16 }}>
    <ProfilePicture name="Ingrid Solberg" size={103} fontSize={32} />
    <ProfilePicture name="Ola" borderWidth={4} />
    <ProfilePicture iconType="Account" />
    <ProfilePicture error />
  </View>
);
