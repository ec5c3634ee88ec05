/*
 * Turns the concern that the password change holds into a red warning, or into nothing when there
 * is none. A breached password gets a link to the details and a checkbox whose value goes straight
 * back into the change, where it decides whether the next submit skips the check. A guessable
 * password gets the warning alone, since submitting a second time is enough to insist on it.
 */
import { openRoute } from '@/foundation/navigation';
import { InfoBoxType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { LinkButton } from '@/ui/controls/links';
import { Checkbox } from '@/ui/forms/Checkbox';
import type { PasswordChange } from './usePasswordChange';

/** Why the new password had better be another one. The user may still insist on it. */
export function PasswordAdvice({ change }: { change: PasswordChange }) {
  const texts = useStrings().ChangePassword;
  const { concern, setUsesBreached } = change;
  if (!concern) return null;
  if (concern.kind === 'breached') {
    const { occurrences } = concern;
    const explain = () => {
      // With a count of 0 nothing opens: the screen's first paragraph is built around the number.
      if (occurrences) openRoute('UnsafePasswordInfo', { numberOfOccurrencesInBreaches: occurrences });
    };
    return (
      <>
        <InfoBox
          type={InfoBoxType.Red}
          centered
          text={texts.warning_breached_password.message}
          testID="breachedPasswordWarning"
        >
          <LinkButton
            accessibilityRole="button"
            label={texts.warning_breached_password.button_read_more}
            onPress={explain}
          />
        </InfoBox>
        <Checkbox
          label={texts.confirm_breached_password_use}
          accessibilityLabel={texts.confirm_breached_password_use}
          onPress={setUsesBreached}
          testID="useBreachedPassword"
        />
      </>
    );
  }
  return (
    <InfoBox
      type={InfoBoxType.Red}
      centered
      text={texts.warning_blacklisted_password}
      testID="blacklistedPasswordWarning"
    />
  );
}
