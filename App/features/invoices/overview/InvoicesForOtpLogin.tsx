import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { useIsB2B, useIsFullLoginOffered } from '@/session/store/hooks';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardFooter, CardHeader } from '@/ui/boxes/cards';
import { FullLoginButton } from '@/ui/boxes/FullLoginButton';
import { InfoBox } from '@/ui/boxes/InfoBox';

/** A one-time code opens no invoices; the owner is shown the way to a full login. */
export function InvoicesForOtpLogin() {
  const { Invoices, OTP } = useStrings();
  const isB2B = useIsB2B();
  const isFullLoginOffered = useIsFullLoginOffered();
  return (
    <Card>
      <CardHeader title={Invoices.title} />
      <CardFooter>
        {isB2B ? (
          <Body>{Invoices.no_invoices_owner}</Body>
        ) : (
          <View style={styles.block}>
            <Body>{Invoices.see_invoices_for_otp}</Body>
            {isFullLoginOffered && (
              <InfoBox
                testID="fullLoginOtpInfoBox"
                title={OTP.invoice_restriction_title}
                text={OTP.invoice_restriction_description}
              >
                <FullLoginButton style={{ marginTop: paddingAndMargin.md }} />
              </InfoBox>
            )}
          </View>
        )}
      </CardFooter>
    </Card>
  );
}

const styles = StyleSheet.create({ block: { gap: paddingAndMargin.md } });
