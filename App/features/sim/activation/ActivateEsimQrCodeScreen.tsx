import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { logger } from '../../../foundation/logger';
import { type StringTypes, useStrings } from '../../../localization';
import { forgetSharedImage, shareImage } from '../../../platform/shareImage';
import { BulletList, BulletStyle } from '../../../ui/BulletList';
import { Button, ButtonType } from '../../../ui/Button';
import { useColors } from '../../../ui/base/appearance';
import { ThemeText } from '../../../ui/base/themeText';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { ExpandableTextRow } from '../../../ui/expandable';
import { SimScreen } from '../SimScreen';
import { trackEsimQrCodeShared } from '../tracking';
import { SubscriptionBadge } from '../UserBadge';
import { createQrCode } from './qrCode';
import type { ActivationScreenProps, ActivationScreens } from './screens';

type Texts = StringTypes['ActivateEsimQrCodeScreen'];
type Location = ActivationScreens['ActivateEsimQrCodeScreen']['location'];

function getQrCodeTitle(simServiceType: string, location: Location, texts: Texts): string | undefined {
  if (simServiceType === 'mainSim') return texts.titleMainSim;
  if (simServiceType === 'sorbel') return location === 'otherPhone' ? texts.titleMainSim : texts.titleSorbelSim;
  if (simServiceType === 'extraDataSim') return texts.titleDataSim;
}

/** For an eSIM that goes to another phone, a watch or the like: that one scans the code. */
export function ActivateEsimQrCodeScreen({ navigation, route }: ActivationScreenProps<'ActivateEsimQrCodeScreen'>) {
  const { subscriptionId, subscriptionUsername, msisdn, eSimInfo, location } = route.params;
  const { activationCode, simServiceType } = eSimInfo;
  const texts = useStrings().ActivateEsimQrCodeScreen;
  const isForPhone = simServiceType === 'mainSim' || location === 'otherPhone';
  const qrCode = createQrCode(activationCode);
  const title = getQrCodeTitle(simServiceType, location, texts);

  return (
    <SimScreen navigation={navigation}>
      {title && (
        <ThemeText variant="heading-l" accessibilityRole="header">
          {title}
        </ThemeText>
      )}
      {simServiceType === 'extraDataSim' && (
        <>
          <SubscriptionBadge subscriptionId={subscriptionId} username={subscriptionUsername} msisdn={msisdn} />
          <ThemeText variant="paragraph-m">{texts.dataSimInfo}</ThemeText>
        </>
      )}
      <Instructions isForPhone={isForPhone} />
      <Image
        source={{ uri: `data:image/png;base64,${qrCode}` }}
        accessible
        accessibilityLabel={texts.useQrCodeToActivateTitle}
        style={styles.qrCode}
      />
      {isForPhone ? <PhoneElsewhere qrCode={qrCode} /> : <ShareButton qrCode={qrCode} />}
    </SimScreen>
  );
}

function Instructions({ isForPhone }: { isForPhone: boolean }) {
  const texts = useStrings().ActivateEsimQrCodeScreen;
  const { fill } = useColors();
  return (
    <View style={[styles.box, { backgroundColor: fill }]}>
      <ThemeText variant="heading-xs">{isForPhone ? texts.bulletListTitle : texts.useQrCodeToActivateTitle}</ThemeText>
      {isForPhone ? (
        <BulletList items={texts.bulletList} bulletStyle={BulletStyle.Number} />
      ) : (
        <ThemeText variant="paragraph-m">{texts.useQrCodeToActivateDescription}</ThemeText>
      )}
    </View>
  );
}

function PhoneElsewhere({ qrCode }: { qrCode: string }) {
  const texts = useStrings().ActivateEsimQrCodeScreen;
  const { border } = useColors();
  return (
    <View style={[styles.box, styles.bordered, { borderColor: border }]}>
      <ExpandableTextRow
        rowContentAccessibilityLabel={texts.phoneNotAvailable}
        rowContent={() => <ThemeText variant="body-m-bold">{texts.phoneNotAvailable}</ThemeText>}
        expandableContent={() => (
          <View style={styles.answer}>
            <ThemeText variant="paragraph-m">{texts.shareQrCode}</ThemeText>
            <ShareButton qrCode={qrCode} />
            <ThemeText variant="paragraph-m">{texts.openQrCodeOnOtherDevice}</ThemeText>
            <ThemeText variant="paragraph-m">{texts.remindOfWifiConnection}</ThemeText>
          </View>
        )}
      />
    </View>
  );
}

function ShareButton({ qrCode }: { qrCode: string }) {
  const { shareQrCodeButton } = useStrings().ActivateEsimQrCodeScreen;
  useEffect(() => forgetSharedImage, []);
  const share = () =>
    shareImage(qrCode).then(trackEsimQrCodeShared, () =>
      // The failure itself may name the picture, which is as good as the activation code.
      logger.error(new Error('The QR code of an eSIM could not be shared')),
    );
  return (
    <View style={styles.shareButton}>
      <Button type={ButtonType.Outline} label={shareQrCodeButton} rightIcon="Share" onPress={share} />
    </View>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  box: { gap: md, padding: md, borderRadius: sm },
  bordered: { borderWidth: 1 },
  answer: { gap: md, paddingTop: md },
  qrCode: { alignSelf: 'center', width: 203, height: 203 },
  shareButton: { alignItems: 'center' },
});
