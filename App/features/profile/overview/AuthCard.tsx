import { StyleSheet, View } from 'react-native';
import { useStrings } from '../../../localization';
import { useGetSubscriptionsBySubscriptionIdUserBelowAge16Query } from '../../../session/api/generated/subscriptions';
import { useIsB2B, useIsOtpLogin } from '../../../session/hooks';
import { initLogout } from '../../../session/login';
import { useAppDispatch, useAppSelector } from '../../../session/store';
import { Body } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { Card } from '../../../ui/cards';
import { Loader } from '../../../ui/Loader';
import { TapNavigationButton } from '../../../ui/navigationRow';

/** The way out, and for those who came with a one-time code the way to a full login. */
export function AuthCard({ firstSubscriptionId }: { firstSubscriptionId?: number }) {
  const texts = useStrings().Profile;
  const dispatch = useAppDispatch();
  const isLoggingOut = useAppSelector(({ login }) => login.isLoggingOut);
  const canLogIn = useCanLogIn(firstSubscriptionId);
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

/** Children have no login of their own, and companies log in elsewhere. */
function useCanLogIn(firstSubscriptionId: number | undefined): boolean {
  const isOtpLogin = useIsOtpLogin();
  const isB2B = useIsB2B();
  const { data: isBelow16 } = useGetSubscriptionsBySubscriptionIdUserBelowAge16Query(firstSubscriptionId ?? 0, {
    skip: !isOtpLogin || firstSubscriptionId === undefined,
  });
  return isOtpLogin && !isB2B && isBelow16 === false;
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  footer: { paddingLeft: lg, paddingBottom: md },
  loader: { paddingVertical: md },
});
