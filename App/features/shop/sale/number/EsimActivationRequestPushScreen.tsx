import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/artwork/Drawing';
import { pushNotice } from '@/artwork/pushNotice';
import { logger } from '@/foundation/logger';
import { useStrings } from '@/localization';
import { push } from '@/platform/push';
import { requestPushPermission } from '@/shell/push';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { SaleStep } from '../SaleStep';
import type { SaleScreenProps } from '../screens';

/** Whatever comes of it, the order goes on. */
async function allowPush(): Promise<void> {
  try {
    if (await requestPushPermission()) await push().getToken();
  } catch (error) {
    logger.warning(error, { message: 'Could not turn on push notices' });
  }
}

/** Offers to tell the user when the eSIM is ready. */
export function EsimActivationRequestPushScreen({
  navigation,
  route,
}: SaleScreenProps<'EsimActivationRequestPushScreen'>) {
  const { OrderSubscription, Commons } = useStrings();
  const texts = OrderSubscription.registerForm.requestPushStep;
  const [isAsking, setIsAsking] = useState(false);

  const goOn = () => navigation.navigate('New.Subscription.Sale.OwnerInformationScreen', route.params);
  const accept = async () => {
    setIsAsking(true);
    await allowPush();
    setIsAsking(false);
    // The user may have skipped this meanwhile.
    if (navigation.isFocused()) goOn();
  };
  return (
    <SaleStep navigation={navigation} testID="requestPushScrollView" heading={texts.heading}>
      {texts.subHeading()}
      <View style={styles.picture}>
        <Drawing of={pushNotice} size={180} />
      </View>
      <Button
        type={ButtonType.Secondary}
        fullWidth
        testID="nextButton"
        label={Commons.next}
        loading={isAsking}
        onPress={accept}
      />
      <Button type={ButtonType.Outline} fullWidth testID="skipButton" label={Commons.skip} onPress={goOn} />
    </SaleStep>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center', marginVertical: paddingAndMargin.lg } });
