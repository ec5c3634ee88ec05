import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { logger } from '@/foundation/logger';
import { openUrl } from '@/foundation/openUrl';
import { type StringTypes, useStrings } from '@/localization';
import { getEsimSetupLink } from '@/platform/esim';
import { forgetSharedImage, shareImage } from '@/platform/shareImage';
import { renewTags } from '@/session/requests/changes';
import { useColors } from '@/ui/base/appearance';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ErrorText } from '@/ui/boxes/ErrorText';
import { Button, ButtonType } from '@/ui/controls/Button';
import { BulletList, BulletStyle } from '@/ui/rows/BulletList';
import { ExpandableTextRow } from '@/ui/rows/expandable';
import { SimScreen } from '../SimScreen';
import { trackEsimQrCodeShared } from '../tracking';
import { SubscriptionBadge } from '../UserBadge';
import { createQrCode } from './qrCode';
import type { ActivationScreenProps, ActivationScreens } from './screens';

type Texts = StringTypes['ActivateEsimQrCodeScreen'];
type Location = ActivationScreens['ActivateEsimQrCodeScreen']['location'];

function getQrCodeTitle(simServiceType: string, location: Location, texts: Texts): string | undefined {
  if (location === 'thisPhone') return texts.titleThisPhone;
  if (simServiceType === 'mainSim') return texts.titleMainSim;
  if (simServiceType === 'sorbel') return location === 'otherPhone' ? texts.titleMainSim : texts.titleSorbelSim;
  if (simServiceType === 'extraDataSim') return texts.titleDataSim;
}

/** The phone, watch or the like that the eSIM goes to scans the code. The phone that shows it takes a link instead. */
export function ActivateEsimQrCodeScreen({ navigation, route }: ActivationScreenProps<'ActivateEsimQrCodeScreen'>) {
  const { subscriptionId, subscriptionUsername, msisdn, eSimInfo, location } = route.params;
  const { activationCode, simServiceType } = eSimInfo;
  const texts = useStrings().ActivateEsimQrCodeScreen;
  const isForPhone = simServiceType === 'mainSim' || location !== 'otherDevice';
  const isElsewhere = isForPhone && location !== 'thisPhone';
  const setupLink = location === 'thisPhone' ? getEsimSetupLink(activationCode) : undefined;
  const qrCode = createQrCode(activationCode);
  const title = getQrCodeTitle(simServiceType, location, texts);
  // When the customer leaves the screen, the eSIM may be on a phone. It is asked for again, so that no screen goes on
  // offering it.
  useEffect(() => () => renewTags(['Sim']), []);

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
      {setupLink ? (
        <InstallHere link={setupLink} />
      ) : (
        <Instructions steps={isForPhone ? texts.bulletList : undefined} />
      )}
      <Image
        source={{ uri: `data:image/png;base64,${qrCode}` }}
        accessible
        accessibilityLabel={texts.useQrCodeToActivateTitle}
        style={styles.qrCode}
      />
      {isElsewhere && <PhoneElsewhere qrCode={qrCode} />}
      {(setupLink || !isForPhone) && <ShareButton qrCode={qrCode} />}
    </SimScreen>
  );
}

function InstallHere({ link }: { link: string }) {
  const { ActivateEsimQrCodeScreen: texts, Errors } = useStrings();
  const [hasFailed, setHasFailed] = useState(false);
  const install = async () => setHasFailed(!(await openUrl(link, { counted: false })));
  return (
    <>
      <Instructions steps={texts.installList} />
      <Button type={ButtonType.Secondary} fullWidth label={texts.installButton} onPress={install} />
      <ErrorText text={hasFailed ? Errors.unknown_error : undefined} />
      <ThemeText variant="paragraph-m">{texts.scanInstead}</ThemeText>
    </>
  );
}

/** Steps for a phone; any other device has its own. */
function Instructions({ steps }: { steps?: string[] }) {
  const texts = useStrings().ActivateEsimQrCodeScreen;
  const { fill } = useColors();
  return (
    <View style={[styles.box, { backgroundColor: fill }]}>
      <ThemeText variant="heading-xs">{steps ? texts.bulletListTitle : texts.useQrCodeToActivateTitle}</ThemeText>
      {steps ? (
        <BulletList items={steps} bulletStyle={BulletStyle.Number} />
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
