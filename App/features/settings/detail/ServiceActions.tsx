import { StyleSheet, View } from 'react-native';
import { ServiceStatus } from '@/foundation/vocabulary';
import { type StringTypes, useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { FormError } from '@/ui/forms/FormGroupInput';
import type { ServiceViewModel } from '../services/serviceCategories';
import { type Attributes, attributesHaveChanged, isInvalidAttribute } from './attributes';
import type { ServiceChange } from './useServiceChange';

type ServiceActionsProps = {
  service: ServiceViewModel;
  /** As edited on the screen. */
  attributes: Attributes;
  disabled: boolean;
  /** Another service of the group is on. */
  hasActive: boolean;
  change: ServiceChange;
};

type Texts = StringTypes['SettingsDetail'];

export function toggleLabel(status: ServiceStatus, isRunning: boolean, hasActive: boolean, texts: Texts): string {
  if (status === ServiceStatus.active) return isRunning ? texts.button_waiting : texts.button_turn_off;
  const isOff = status === ServiceStatus.inactive || status === ServiceStatus.terminated;
  if (!isOff) return texts.button_waiting;
  return hasActive ? texts.button_change_to : texts.button_turn_on;
}

/** Which buttons can be pressed, given that nothing else is running. */
export function getOpenActions({ service, attributes, disabled }: Omit<ServiceActionsProps, 'change' | 'hasActive'>) {
  const { status } = service;
  const isActive = status === ServiceStatus.active;
  const isOff = status === ServiceStatus.inactive || status === ServiceStatus.terminated;
  const isValid = !isInvalidAttribute(attributes);
  return {
    showsUpdate: isActive && Object.keys(service.attributes ?? {}).length > 0,
    canUpdate: !disabled && isValid && attributesHaveChanged(attributes, service),
    canToggle: !disabled && (isActive || (isOff && isValid)),
  };
}

/** Turns a service on or off, or sends its new values. */
export function ServiceActions({ change, hasActive, ...props }: ServiceActionsProps) {
  const texts = useStrings().SettingsDetail;
  const { service, attributes } = props;
  const { status } = service;
  const { running, done, errorOf, toggleService, updateService } = change;
  if (done) return <Body emphasize>{texts.after_change}</Body>;

  const { showsUpdate, canUpdate, canToggle } = getOpenActions(props);
  return (
    <View style={styles.actions}>
      {status === ServiceStatus.assigning && <Body emphasize>{texts.activating}</Body>}
      {status === ServiceStatus.terminating && <Body emphasize>{texts.terminating}</Body>}
      <FormError error={errorOf(service)} />
      <View style={styles.buttons}>
        {showsUpdate && (
          <Button
            type={ButtonType.Secondary}
            label={running === 'update' ? texts.button_waiting : texts.button_update}
            loading={running === 'update'}
            disabled={!canUpdate || running === 'toggle'}
            onPress={() => updateService(service, attributes)}
            testID="updateServiceButton"
          />
        )}
        <Button
          type={ButtonType.Secondary}
          label={toggleLabel(status, running === 'toggle', hasActive, texts)}
          loading={running === 'toggle'}
          disabled={!canToggle || running === 'update'}
          onPress={() => toggleService(service, attributes)}
          testID="toggleServiceButton"
        />
      </View>
    </View>
  );
}

const { md } = paddingAndMargin;

const styles = StyleSheet.create({
  actions: { gap: md },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: md },
});
