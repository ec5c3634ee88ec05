import { StyleSheet, View } from 'react-native';
import { getInitialsFromName } from '@/foundation/formatting';
import { AlwaysLightMode, useDarkMode } from '../base/appearance';
import { Body } from '../base/text';
import { palette } from '../base/tokens';
import { Icon, type IconType } from '../icons/Icon';

export type ProfilePictureProps = {
  /** Stands in for the initials. */
  iconType?: IconType;
  name?: string | null;
  size?: number;
  fontSize?: number;
  borderWidth?: number;
  error?: boolean;
};

/** The initials of a person in a circle. Screen readers have the name beside it. */
export function ProfilePicture({ iconType, name, size = 64, fontSize = 20, borderWidth, error }: ProfilePictureProps) {
  const isDark = useDarkMode();
  const look = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: error ? palette.red50 : isDark ? palette.yellow50 : palette.yellow40,
    borderWidth,
    borderColor: isDark ? palette.grey20 : palette.grey100,
  };
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={[styles.circle, look]}>
      <AlwaysLightMode>
        {iconType ? (
          <Icon type={iconType} />
        ) : (
          <Body bold style={{ fontSize, lineHeight: fontSize * 1.4 }}>
            {getInitialsFromName(name)}
          </Body>
        )}
      </AlwaysLightMode>
    </View>
  );
}

const styles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
