import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { formatPhoneNumber } from '@/foundation/formatting';
import type { SubscriptionListItem } from '@/foundation/records';
import { isMbbSubscription } from '@/foundation/subscriptions';
import { InfoBoxType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useIsToggleOn } from '@/session/configuration/toggles';
import { useIsOtpLogin } from '@/session/store/hooks';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { ListRow } from '@/ui/rows/ListRow';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { RowLayout } from '@/ui/rows/RowLayout';
import { ServiceStatusIndicator } from '@/ui/rows/ServiceStatusIndicator';
import { Section, SectionContent } from '@/ui/rows/sections';
import type { SimScreens } from '../screens';
import { useReplacements } from '../simOrders';
import { PinCodeDetails } from './PinCodeDetails';
import { isMainSim, isSecondarySim, type SimCardCodes, type SimCardInfo } from './simCard';
import { useSimNickname } from './useSimNickname';
import { useSimStatus } from './useSimStatus';
import { useSmsForwarding } from './useSmsForwarding';

type SimCardDetailsProps = {
  simCard: SimCardInfo;
  codes?: SimCardCodes;
  typeName: string;
  nickname?: string;
  selectedSubscription: SubscriptionListItem;
};

export function SimCardDetails({ simCard: shown, ...props }: SimCardDetailsProps) {
  const { typeName, selectedSubscription } = props;
  const { value: nickname } = useSimNickname(shown.msisdn, props.nickname);
  const { value: status } = useSimStatus(shown.icc, shown.status);
  const simCard = { ...shown, status };
  const isOtpLogin = useIsOtpLogin();
  const replacements = useReplacements(selectedSubscription.id, shown);
  return (
    <Section>
      <SectionContent style={styles.content}>
        <Heading style={styles.title}>{nickname || typeName}</Heading>
        {replacements.map((text) => (
          <InfoBox key={text} centered type={InfoBoxType.Grey} text={text} style={styles.order} />
        ))}
        <Facts {...props} simCard={simCard} />
      </SectionContent>
      {!isOtpLogin && !isChanging(simCard) && <Actions {...props} simCard={simCard} nickname={nickname} />}
    </Section>
  );
}

const isChanging = ({ status }: SimCardInfo) => status === 'assigning' || status === 'terminating';

function Facts({ simCard, codes, typeName, selectedSubscription }: SimCardDetailsProps) {
  const texts = useStrings().SubscriptionSimCard;
  if (isChanging(simCard)) {
    const text = simCard.status === 'assigning' ? texts.isAssigning(typeName) : texts.isTerminating(typeName);
    return <InfoBox centered type={InfoBoxType.Grey} text={text} />;
  }
  const { msisdn, isEsim, esimStatus, deviceName, icc } = simCard;
  return (
    <>
      {isMainSim(simCard) && <ListRow label={texts.msisdn} value={formatPhoneNumber(msisdn)} />}
      <ListRow label={texts.simType} value={isEsim ? texts.eSim : texts.pSim} />
      {isEsim && !!esimStatus && <ListRow label={texts.eSimStatusLabel} value={texts.eSimStatus(esimStatus)} />}
      {deviceName ? <ListRow label={texts.deviceName} value={deviceName} /> : null}
      <ListRow label={texts.icc} value={icc} />
      <PinCodeDetails simCard={simCard} codes={codes} selectedSubscription={selectedSubscription} />
    </>
  );
}

function Actions({ simCard, typeName, nickname, selectedSubscription: subscription }: SimCardDetailsProps) {
  const texts = useStrings().SubscriptionSimCard;
  const navigation = useNavigation<NavigationProp<SimScreens>>();
  const canOrderForMbb = useIsToggleOn('enableReplacementSimOrderForMbb');
  const { msisdn, icc, serviceId, showReplaceEsimWarning, isReceiverOfSmsForwardedFromMainSim } = simCard;
  const { value: forwardsSms } = useSmsForwarding(subscription.id, serviceId, isReceiverOfSmsForwardedFromMainSim);

  const warn = (type: 'order' | 'activate') =>
    navigation.navigate('RecentlyActivatedEsimWarningScreen', { type, simCard, nickname, subscription });
  const orderReplacement = () => {
    if (showReplaceEsimWarning) warn('order');
    else if (isMainSim(simCard)) navigation.navigate('ReplacementSimScreen', { simCard, subscription });
    else navigation.navigate('OrderNewSimChooseTypeScreen', { location: 'otherPhone', simCard, subscription });
  };
  const activate = () => {
    if (showReplaceEsimWarning) warn('activate');
    else navigation.navigate('ActivateNewSimChooseTypeScreen', { simCard, simNickname: nickname, subscription });
  };
  return (
    <>
      {(canOrderForMbb || !isMbbSubscription(subscription)) && (
        <TapNavigationButton label={texts.orderReplacement} leftIcon="SimCard" onPress={orderReplacement} />
      )}
      <TapNavigationButton label={`${texts.activate} ${typeName}`} leftIcon="Gear" onPress={activate} />
      {isSecondarySim(simCard) && (
        <TapNavigationButton
          onPress={() => navigation.navigate('ChangeSimNicknameScreen', { msisdn, typeName, nickname })}
        >
          <Body highlight>{texts.changeNickname}</Body>
          <Body dimmed>{nickname || texts.noNickNameGiven}</Body>
        </TapNavigationButton>
      )}
      {isSecondarySim(simCard) && !!serviceId && (
        <TapNavigationButton
          label={texts.cancelSecondarySim(typeName)}
          onPress={() => navigation.navigate('CancelSecondarySimScreen', { typeName, subscription, serviceId, icc })}
        />
      )}
      {simCard.simServiceType === 'sorbel' && !!serviceId && (
        <TapNavigationButton
          onPress={() => navigation.navigate('ChangeSmsForwardingScreen', { subscription, serviceId })}
        >
          <RowLayout trailing={<ServiceStatusIndicator isOn={forwardsSms} />}>
            <Body highlight>{texts.forwardSms}</Body>
          </RowLayout>
          <Body dimmed>{texts.smsForwardingDescription}</Body>
        </TapNavigationButton>
      )}
    </>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg },
  title: { marginBottom: md },
  order: { marginBottom: md },
});
