import { useTrackOTPUserShownFullLoginPrompt } from '../../foundation/loginTracking';
import { useStrings } from '../../localization';
import { initLogout } from '../../session/login';
import { useAppDispatch } from '../../session/store';
import { Button, ButtonType } from '../../ui/Button';
import { SectionInfoBox } from '../../ui/InfoBox';

type FullLoginNoticeProps = { title?: string; text?: string };

/** Sends those who came with a one-time code to a full login, which may buy what the code may not. */
export function FullLoginNotice({ title, text }: FullLoginNoticeProps) {
  const { go_to_login, top_ups_restriction_title, top_ups_restriction_description } = useStrings().OTP;
  const dispatch = useAppDispatch();
  useTrackOTPUserShownFullLoginPrompt(true);
  const loginToOwnerAccount = () => dispatch(initLogout({ revokeTokens: true, triggerLogin: true }));
  return (
    <SectionInfoBox title={title ?? top_ups_restriction_title} text={text ?? top_ups_restriction_description}>
      <Button type={ButtonType.Secondary} label={go_to_login} onPress={loginToOwnerAccount} />
    </SectionInfoBox>
  );
}
