import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import type { ClbsInfo } from '@/session/queries/generated/subscriptions';
import { Body } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { Tooltip } from '@/ui/boxes/Tooltip';
import type { Change } from '@/ui/changes/useChange';
import { ToggleSwitch } from '@/ui/controls/ToggleSwitch';
import { Section, SectionContent } from '@/ui/rows/sections';
import { DialogIcon } from '@/ui/sheet/ActionDialog';
import { ConfirmDialog } from './ConfirmDialog';

type ToggleAllSwitchProps = Pick<ClbsInfo, 'title' | 'isActive'> & {
  change: Change<[isOn: boolean], unknown>;
};

/**
 * Turns all barrings on or off, after a question. Once that is ordered, the switch is locked until the page is opened
 * again.
 */
export function ToggleAllSwitch({ title, isActive, change }: ToggleAllSwitchProps) {
  const { Clbs: texts, OrderConfirm } = useStrings();
  const ordered = change.step === 'done' ? change.args?.[0] : undefined;
  const [question, setQuestion] = useState({ isVisible: false, turnsOn: !isActive });
  const [hasTooltip, setHasTooltip] = useState(false);
  const isOn = ordered ?? isActive;
  const label = `${title} ${texts.activeState(isOn)}`;
  const { turnsOn } = question;

  const press = () => {
    if (ordered === undefined) setQuestion({ isVisible: true, turnsOn: !isActive });
    else setHasTooltip(true);
  };
  const close = () => setQuestion({ isVisible: false, turnsOn });
  const accept = async () => {
    await change.run(turnsOn);
    close();
  };

  return (
    <Section seperator={false} style={styles.aboveTheRest}>
      <SectionContent>
        <View style={styles.row}>
          <Body highlight onPress={press} style={styles.label}>
            {label}
          </Body>
          <ToggleSwitch
            accessibilityLabel={label}
            value={isOn}
            onValueChange={press}
            style={ordered !== undefined && styles.greyed}
            testID="costControlSwitch"
          />
        </View>
        {hasTooltip && <Tooltip text={texts.tooltip} position={styles.tooltip} onHide={() => setHasTooltip(false)} />}
      </SectionContent>
      <ConfirmDialog
        isVisible={question.isVisible}
        title={title}
        renderHeader={() => (
          <DialogIcon type="GrowthChart" color={palette.grey0} ground={turnsOn ? palette.yellow40 : palette.grey60} />
        )}
        message={turnsOn ? texts.activateMessage : texts.deactivateMessage}
        declineText={turnsOn ? texts.cancelButton : OrderConfirm.goBackButton}
        confirmText={texts.confirmButton(!turnsOn)}
        onDeclineTap={close}
        onConfirmTap={accept}
        disabled={change.isSending}
        loading={change.isSending}
      />
    </Section>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  aboveTheRest: { zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: md, paddingVertical: md },
  label: { flex: 1 },
  greyed: { opacity: 0.5 },
  tooltip: { bottom: 50, left: lg, right: 40 },
});
