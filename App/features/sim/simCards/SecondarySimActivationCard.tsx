import type { NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { SubscriptionListItem } from '@/foundation/records';
import { useStrings } from '@/localization';
import { useIsOtpLogin } from '@/session/store/hooks';
import { useColors } from '@/ui/base/appearance';
import { Tag, ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import type { SimScreens } from '../screens';
import type { SimCardInfo } from './simCard';

type SecondarySimActivationCardProps = {
  name: string;
  simCard: SimCardInfo;
  subscription: SubscriptionListItem;
  navigation: NavigationProp<SimScreens>;
};

/** For a secondary eSIM that has been ordered and not put on a device yet. */
export function SecondarySimActivationCard(props: SecondarySimActivationCardProps) {
  const { name, simCard, subscription, navigation } = props;
  const texts = useStrings().SubscriptionSimCard;
  const { border, surface } = useColors();
  const isWaiting = simCard.status === 'assigning';
  const isOtpLogin = useIsOtpLogin();
  const { serviceId, icc } = simCard;

  const activate = () => {
    const { esimInfo, msisdn, simServiceType } = simCard;
    if (!esimInfo) return;
    const { id: subscriptionId, username: subscriptionUsername = '' } = subscription;
    const order = { subscriptionId, subscriptionUsername, msisdn, eSimInfo: esimInfo };
    if (simServiceType === 'sorbel') navigation.navigate('EsimUsageLocationScreen', order);
    if (simServiceType === 'extraDataSim') {
      navigation.navigate('ActivateEsimQrCodeScreen', { ...order, location: 'otherDevice' });
    }
  };
  return (
    <View style={[styles.card, { borderColor: border, backgroundColor: surface }]}>
      <Tag type={isWaiting ? 'inverted' : 'yellow'} label={isWaiting ? texts.waiting : texts.readyForActivation} />
      <ThemeText variant="body-m-bold">{name}</ThemeText>
      <ThemeText>{isWaiting ? texts.waitingDescription : texts.readyForActivationDescription}</ThemeText>
      <Button
        type={ButtonType.Secondary}
        fullWidth
        label={texts.activateEsim}
        disabled={isWaiting}
        onPress={activate}
      />
      {/* The SIM costs money already. Its own page, which offers this, too, opens only once it is on a device. */}
      {!isWaiting && !isOtpLogin && !!serviceId && (
        <Button
          type={ButtonType.Outline}
          fullWidth
          label={texts.cancelSecondarySim(name)}
          onPress={() =>
            navigation.navigate('CancelSecondarySimScreen', { typeName: name, subscription, serviceId, icc })
          }
        />
      )}
    </View>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({ card: { gap: md, padding: md, borderWidth: 1, borderRadius: sm } });
