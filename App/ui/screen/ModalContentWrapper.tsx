/*
 * Fills a full-screen modal with one scroll view between the top and bottom safe areas. The ground
 * colour is set on the outer view, whose padding makes room for the status bar, so the colour
 * reaches behind it too. The escape gesture of a screen reader calls `onBack`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDarkMode } from '../base/appearance';
import { palette } from '../base/tokens';
import { keyScroll } from './keyScroll';
import { SafeAreaBottom, SafeAreaTop } from './safeArea';

type ModalContentWrapperProps = { onBack: () => void; children?: ReactNode };

/** The body of a modal that covers the whole screen. */
export function ModalContentWrapper({ onBack, children }: ModalContentWrapperProps) {
  const backgroundColor = useDarkMode() ? palette.mainDarkBackground : palette.grey100;
  return (
    <SafeAreaTop style={{ backgroundColor }}>
      <SafeAreaBottom style={styles.fill}>
        <ScrollView
          {...keyScroll}
          showsVerticalScrollIndicator={false}
          onAccessibilityEscape={onBack}
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
      </SafeAreaBottom>
    </SafeAreaTop>
  );
}

/**
 * `flexGrow` lets short content fill the whole height, while longer content still scrolls.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } });
