import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { initLogout } from '@/session/login/login';
import { useIsB2B, useIsFullLoginOffered } from '@/session/store/hooks';
import { useAppDispatch, useAppSelector } from '@/session/store/store';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card } from '@/ui/boxes/cards';
import { Loader } from '@/ui/controls/Loader';
import { TapNavigationButton } from '@/ui/rows/navigationRow';

/** The logout, and a full login for customers who came with a one-time code. */
export function AuthCard() {
  const texts = useStrings().Profile;
  const dispatch = useAppDispatch();
  const isLoggingOut = useAppSelector(({ login }) => login.isLoggingOut);
  const isFullLoginOffered = useIsFullLoginOffered();
  // Companies log in elsewhere.
  const canLogIn = !useIsB2B() && isFullLoginOffered;
  const leave = (triggerLogin: boolean) => () => dispatch(initLogout({ revokeTokens: true, triggerLogin }));
  return (
    <Card>
      {canLogIn && (
        <TapNavigationButton
          hideBorder
          label={texts.log_in}
          footerComponent={
            <Body dimmed style={styles.footer}>
              {texts.access_to_all_features}
            </Body>
          }
          testID="profileLogin"
          onPress={leave(true)}
        />
      )}
      {isLoggingOut ? (
        <View style={styles.loader}>
          <Loader />
        </View>
      ) : (
        <TapNavigationButton
          hideBorder={!canLogIn}
          label={texts.log_out}
          rightIcon="Logout"
          testID="logOut"
          onPress={leave(false)}
        />
      )}
    </Card>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  footer: { paddingLeft: lg, paddingBottom: md },
  loader: { paddingVertical: md },
});
