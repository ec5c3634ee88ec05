import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/artwork/Drawing';
import { wavingHand } from '@/artwork/greetings';
import { findLocaleStringComponent, SanityComponentFactory } from '@/cms/componentPage';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { EsimPendingCard } from '@/features/sim';
import { formatDate, getDateInNorway } from '@/foundation/dates';
import { failureText } from '@/foundation/failureText';
import type { ReplacementMap } from '@/foundation/formatting';
import { DateFormatType } from '@/foundation/vocabulary';
import { useStrings, useTranslate } from '@/localization';
import { useIsFullLoginOffered, useIsOtpLogin } from '@/session/store/hooks';
import { Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { ErrorCard, LoaderView, StatusCard } from '@/ui/boxes/cards';
import { FullLoginButton } from '@/ui/boxes/FullLoginButton';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';

type SubscriptionReceiptCardProps = {
  subscriptionName: string;
  /** Nothing while it isn't known: nobody is to wait for the post who has ordered an eSIM. */
  hasEsim: boolean | undefined;
  /** The number that moves here from another operator, and when. */
  portingMsisdn: string | null;
  portingTimeUtc: string | null;
  navigateToPorting?: () => unknown;
};

/** The receipt for a subscription that is on its way. */
export const SubscriptionReceiptCard = (props: SubscriptionReceiptCardProps) =>
  props.hasEsim && !props.portingTimeUtc ? <EsimPendingCard /> : <ReceiptCardContent {...props} />;

/** The id of the list that tells what happens next, on the editors' page. */
export function getBulletListId(hasEsim: boolean, portingTimeUtc: string | null): string {
  if (hasEsim) return 'portingEsimBullets';
  return portingTimeUtc ? 'portingBullets' : 'newNumberBullets';
}

/** Numbers move by the clocks in Norway, wherever the phone is. */
export const buildReplacementMap = (
  subscriptionName: string,
  portingTimeUtc: string | null,
  phoneNumber: string | null,
): ReplacementMap =>
  new Map([
    ['subscriptionName', subscriptionName],
    ['portingDate', portingTimeUtc ? formatDate(getDateInNorway(portingTimeUtc), DateFormatType.DayWithTime) : ''],
    ['phoneNumber', phoneNumber ?? ''],
  ]);

function ReceiptCardContent({
  subscriptionName,
  hasEsim,
  portingMsisdn,
  portingTimeUtc,
  navigateToPorting,
}: SubscriptionReceiptCardProps) {
  const translate = useTranslate();
  const { page, error, isLoading, refetch } = useFetchComponentPage('subscriptionReceiptCard');
  const replacementMap = buildReplacementMap(subscriptionName, portingTimeUtc, portingMsisdn);

  if (isLoading) return <LoaderView />;
  if (!page) return <ErrorCard title="Status" message={failureText(error)} refetch={refetch} />;
  const { components } = page;
  return (
    <StatusCard>
      <View style={styles.head}>
        <Drawing of={wavingHand} scale={0.75} />
        <Title style={styles.title}>{translate(findLocaleStringComponent(components, 'title'))}</Title>
        {portingTimeUtc && (
          <SanityComponentFactory
            id="portingSubtitle"
            components={components}
            replacementMap={replacementMap}
            textStyle={styles.subtitle}
          />
        )}
      </View>
      {hasEsim !== undefined && (
        <View style={styles.next}>
          <SanityComponentFactory
            id={getBulletListId(hasEsim, portingTimeUtc)}
            components={components}
            replacementMap={replacementMap}
          />
        </View>
      )}
      {portingTimeUtc && <ChangePortingTime onPress={navigateToPorting} />}
    </StatusCard>
  );
}

/** A login with a one-time code is not enough to change the time. */
function ChangePortingTime({ onPress }: { onPress?: () => unknown }) {
  const { SubscriptionDetails, OTP } = useStrings();
  const isFullLoginOffered = useIsFullLoginOffered();
  if (useIsOtpLogin()) {
    return (
      isFullLoginOffered && (
        <InfoBox title={OTP.change_transfer_time_title} text={OTP.change_transfer_time_message} style={styles.way}>
          <FullLoginButton label={OTP.continue} style={{ marginTop: sm }} />
        </InfoBox>
      )
    );
  }
  return (
    onPress && (
      <Button
        type={ButtonType.Tertiary}
        fullWidth
        label={SubscriptionDetails.porting.change_porting_time}
        onPress={onPress}
        style={styles.way}
      />
    )
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  head: { alignItems: 'center', marginTop: lg, marginBottom: md },
  title: { fontWeight: FontWeight.Bold, textAlign: 'center', marginVertical: sm },
  subtitle: { textAlign: 'center' },
  next: { marginBottom: lg },
  way: { marginBottom: lg },
});
