/*
 * Frames a text with a wifi icon on a beige background.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlwaysLightMode } from '@/ui/base/appearance';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { IconComponent } from '@/ui/icons/IconComponent';

/**
 * The background is one fixed colour from the palette, so the content keeps its light look in dark
 * mode too; otherwise light text could land on beige.
 */
export const WifiNotice = ({ children }: { children: ReactNode }) => (
  <AlwaysLightMode>
    <View style={styles.notice}>
      <IconComponent type="GeneralWifi" size={25} />
      <View style={styles.text}>{children}</View>
    </View>
  </AlwaysLightMode>
);

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sm,
    padding: md,
    borderRadius: sm,
    backgroundColor: palette.beige80,
  },
  text: { flex: 1 },
});
