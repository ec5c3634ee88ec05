import { StyleSheet, View } from 'react-native';
import type { WizardStep } from '@/cms/documents';
import { useScreenSize } from '../base/screen';
import { BottomSheet } from '../sheet/BottomSheet';
import { WizardCarousel } from './WizardCarousel';
import { ImagePosition } from './WizardStepView';

type EsimWizardProps = { visible: boolean; steps?: WizardStep[] | null; closeBottomSheet: () => void };

/** A guide from the CMS, to leaf through in a sheet. */
export function EsimWizard({ visible, steps, closeBottomSheet }: EsimWizardProps) {
  const { width, height } = useScreenSize();
  if (!visible || !steps?.length) return null;
  const items = steps.map(({ title, content, image }) => ({
    title,
    text: content,
    image,
    imagePosition: ImagePosition.Left,
  }));
  return (
    <BottomSheet showCloseButton onRequestClose={(sheet) => sheet.close().then(closeBottomSheet)}>
      <View style={[styles.guide, { width, height: 0.7 * height }]}>
        <WizardCarousel items={items} itemWidth={width} fullScreen={false} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ guide: { flexShrink: 1, marginBottom: 80 } });
