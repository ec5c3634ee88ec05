import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { closeIfShown } from '@/foundation/navigation';
import { useNow } from '@/foundation/useNow';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { CardInfo } from '@/ui/boxes/cards';
import { ErrorText } from '@/ui/boxes/ErrorText';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { StyledPicker } from '@/ui/controls/StyledPicker';
import { useSpoken } from '@/ui/controls/useSpoken';
import { ScrollViewWithInsets } from '@/ui/screen/ScrollViewWithInsets';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { useLeaveSheet } from '@/ui/sheet/useLeaveSheet';
import type { SettingsScreenProps, SettingsScreens } from '../screens';
import { getFirstChoice, getLimitChoices, LimitType, monthNameOf } from './limits';
import { useLimit } from './useKnownLimits';

type Params = SettingsScreens['SubscriptionSettings.BillShock.Detail'];

/** The sheet in which a new limit is picked. */
export function BillShockSettingsDetailScreen({
  navigation,
  route: { params },
}: SettingsScreenProps<'SubscriptionSettings.BillShock.Detail'>) {
  const { waitText } = useStrings().BillShockDetailsScreen;
  const [limit, setLimit] = useState(() => getFirstChoice(params.billshock, params.limitType));
  const { accept } = useLimit(params.subscriptionId, params.limitType, params.billshock);
  const { step, isSending, error, run } = useChange(
    () => api.billshockLimit(params.subscriptionId, params.limitType, limit).PUT(),
    { onDone: () => accept(limit) },
  );
  const { sheet, leave } = useLeaveSheet();

  const close = () => leave(() => closeIfShown(navigation));

  const drawStep = () => {
    if (isSending) return <Body style={styles.centered}>{waitText}</Body>;
    if (step === 'done') return <LimitSent onClose={close} />;
    return (
      <>
        <ErrorText text={error} />
        <LimitForm {...params} limit={limit} setLimit={setLimit} changeLimit={run} />
      </>
    );
  };
  return (
    <BottomSheet ref={sheet} showCloseButton disableClose={isSending} onRequestClose={close}>
      <ScrollViewWithInsets bottomInsets>
        <View style={styles.content}>{drawStep()}</View>
      </ScrollViewWithInsets>
    </BottomSheet>
  );
}

function LimitSent({ onClose }: { onClose: () => unknown }) {
  const { title, message, confirmButtonText } = useStrings().BillShockDetailsScreen.success;
  useSpoken(title);
  return (
    <>
      <CardInfo title={title} message={message} />
      <View style={styles.button}>
        <Button type={ButtonType.Outline} label={confirmButtonText} onPress={onClose} />
      </View>
    </>
  );
}

type LimitFormProps = Params & { limit: number; setLimit: (limit: number) => void; changeLimit: () => unknown };

function LimitForm({ billshock, limitType, limit, setLimit, changeLimit }: LimitFormProps) {
  const texts = useStrings().BillShockDetailsScreen;
  const now = useNow();
  const { permanentLimit, temporaryLimit } = billshock;
  const isPermanent = limitType === LimitType.Permanent;
  const title = isPermanent ? texts.title.permanent : texts.title.temporary;
  const subTitle = isPermanent
    ? texts.subTitle.permanent(permanentLimit)
    : texts.subTitle.temporary(temporaryLimit || permanentLimit, monthNameOf(now), permanentLimit);
  return (
    <>
      <Title>{title}</Title>
      <Body>{subTitle}</Body>
      <StyledPicker
        accessibilityLabel={title}
        items={getLimitChoices(billshock, limitType).map((value) => ({ label: `${value} kr`, value }))}
        selectedValue={limit}
        onValueChange={setLimit}
      />
      <View style={styles.button}>
        <Button
          type={ButtonType.Secondary}
          label={texts.confirmButtonText}
          disabled={limit === billshock[limitType]}
          onPress={changeLimit}
        />
      </View>
    </>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { padding: lg, gap: md },
  centered: { textAlign: 'center' },
  button: { flexDirection: 'row', justifyContent: 'center' },
});
