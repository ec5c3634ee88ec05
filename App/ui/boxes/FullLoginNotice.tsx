import { useTrackOTPUserShownFullLoginPrompt } from '@/foundation/loginTracking';
import { useStrings } from '@/localization';
import { FullLoginButton } from './FullLoginButton';
import { SectionInfoBox } from './InfoBox';

type FullLoginNoticeProps = {
  /** What a one-time code may not change. */
  about: 'top_ups' | 'voice_packages' | 'subscription_settings' | 'cost_control';
  title?: string;
};

/** Tells a customer with a one-time code that this takes a full login, and leads there. */
export function FullLoginNotice({ about, title }: FullLoginNoticeProps) {
  const texts = useStrings().OTP;
  useTrackOTPUserShownFullLoginPrompt(true);
  return (
    <SectionInfoBox
      title={title ?? texts[`${about}_restriction_title`]}
      text={texts[`${about}_restriction_description`]}
    >
      <FullLoginButton />
    </SectionInfoBox>
  );
}
