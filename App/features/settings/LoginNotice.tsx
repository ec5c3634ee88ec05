import { useTrackOTPUserShownFullLoginPrompt } from '../../foundation/loginTracking';
import { useStrings } from '../../localization';
import { initLogout } from '../../session/login';
import { useAppDispatch } from '../../session/store';
import { Button, ButtonType } from '../../ui/Button';
import { SectionInfoBox } from '../../ui/InfoBox';

type LoginNoticeProps = {
  /** What can't be changed here; settings in general, if not given. */
  title?: string;
  text?: string;
};

/** Sends those who came with a one-time code to a full login, which may change what the code may not. */
export function LoginNotice({ title, text }: LoginNoticeProps) {
  const texts = useStrings().OTP;
  const dispatch = useAppDispatch();
  useTrackOTPUserShownFullLoginPrompt(true);
  const loginToOwnerAccount = () => dispatch(initLogout({ revokeTokens: true, triggerLogin: true }));
  return (
    <SectionInfoBox
      title={title ?? texts.subscription_settings_restriction_title}
      text={text ?? texts.subscription_settings_restriction_description}
    >
      <Button type={ButtonType.Secondary} label={texts.go_to_login} onPress={loginToOwnerAccount} />
    </SectionInfoBox>
  );
}
