import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ContactSupportCard } from '../contact/ContactSupportCard';

export function GiveFeedbackCard() {
  const { title, subtitle, buttonLabel, accessibilityHint } = useStrings().GiveFeedbackCard;
  return (
    <ContactSupportCard title={title} subtitle={subtitle}>
      <Button
        type={ButtonType.Tertiary}
        fullWidth
        leftIcon="Notepad"
        label={buttonLabel}
        accessibilityHint={accessibilityHint}
        onPress={() => openRoute('GiveFeedbackScreen')}
        testID="GiveFeedbackButton"
      />
    </ContactSupportCard>
  );
}
