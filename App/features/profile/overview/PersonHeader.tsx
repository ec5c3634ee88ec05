import { StyleSheet, View } from 'react-native';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ProfilePicture, type ProfilePictureProps } from '@/ui/rows/ProfilePicture';

type PersonHeaderProps = Pick<ProfilePictureProps, 'name' | 'iconType'> & { title?: string; text?: string };

export const PersonHeader = ({ name, iconType, title, text }: PersonHeaderProps) => (
  <View style={styles.header}>
    <ProfilePicture name={name} iconType={iconType} size={103} fontSize={32} />
    {title ? <Heading style={styles.centered}>{title}</Heading> : null}
    {text ? (
      <Body dimmed style={styles.centered}>
        {text}
      </Body>
    ) : null}
  </View>
);

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: sm, padding: lg },
  centered: { maxWidth: '100%', textAlign: 'center' },
});
