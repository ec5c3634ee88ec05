import { StyleSheet, View } from 'react-native';
import { Event } from '@/foundation/analytics';
import { useStrings } from '@/localization';
import { Body, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { finishedNavigation } from '../finishedNavigation';
import { useTrackOnboardingScreen } from '../tracking';

/** For a person whom the operator knows no subscription of. */
export function EmptySubsScreen({ onSomethingMissing }: { onSomethingMissing: () => void }) {
  const texts = useStrings().AppIntroWizard.screens.emptySubscriptions;
  useTrackOnboardingScreen(Event.WizardEmptySubsScreen, 'onWizardEmptySubsScreen');
  return (
    <View style={styles.page}>
      <Title style={styles.title}>{texts.title}</Title>
      <Body style={styles.text}>{texts.body}</Body>
      <Button type={ButtonType.Secondary} label={texts.goToApp} onPress={finishedNavigation} />
      <Button type={ButtonType.Outline} label={texts.confirmButton} onPress={onSomethingMissing} />
      <Button type={ButtonType.Outline} label={texts.underActivation} onPress={finishedNavigation} />
    </View>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: md, paddingVertical: lg },
  title: { fontWeight: FontWeight.Bold },
  text: { textAlign: 'center' },
});
