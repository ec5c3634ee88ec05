import { StyleSheet, View } from 'react-native';
import { useStrings } from '../../../localization';
import { useIsB2B } from '../../../session/hooks';
import { initLogout } from '../../../session/login';
import { useAppDispatch } from '../../../session/store';
import { Button, ButtonType } from '../../../ui/Button';
import { Body } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { Card, CardFooter, CardHeader } from '../../../ui/cards';
import { InfoBox } from '../../../ui/InfoBox';

/** A one-time code opens no invoices; the owner is shown the way to a full login. */
export function InvoicesForOtpLogin() {
  const { Invoices, OTP } = useStrings();
  const isB2B = useIsB2B();
  const dispatch = useAppDispatch();
  return (
    <Card>
      <CardHeader title={Invoices.title} />
      <CardFooter>
        {isB2B ? (
          <Body>{Invoices.no_invoices_owner}</Body>
        ) : (
          <View style={styles.block}>
            <Body>{Invoices.see_invoices_for_otp}</Body>
            <InfoBox
              testID="fullLoginOtpInfoBox"
              title={OTP.invoice_restriction_title}
              text={OTP.invoice_restriction_description}
            >
              <Button
                type={ButtonType.Secondary}
                label={OTP.go_to_login}
                onPress={() => dispatch(initLogout({ revokeTokens: true, triggerLogin: true }))}
                style={{ marginTop: paddingAndMargin.md }}
              />
            </InfoBox>
          </View>
        )}
      </CardFooter>
    </Card>
  );
}

const styles = StyleSheet.create({ block: { gap: paddingAndMargin.md } });
