import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { normalizePhoneNumber } from '@/foundation/formatting';
import { getPrice } from '@/foundation/prices';
import { useStrings } from '@/localization';
import { Body, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { DefaultInput, type DefaultInputProps } from '@/ui/forms/DefaultInput';
import { emailEntry, phoneEntry } from '@/ui/forms/entries';
import { FormError } from '@/ui/forms/FormGroupInput';
import { findFailures } from '@/ui/forms/rules';
import type { ServiceViewModel } from '../services/serviceCategories';
import { filterCopyNumber, getAuthorizations, getTargetRules, type TargetKey, type Targets } from './smsCopy';
import type { SmsCopyChange } from './useSmsCopyChange';

type SmsCopyFormProps = {
  service: ServiceViewModel;
  /** Nobody else chooses where the copies go. */
  isSubscriptionUser: boolean;
  change: SmsCopyChange;
  onGoBack: () => void;
};

export function SmsCopyForm({ service, isSubscriptionUser, change, onGoBack }: SmsCopyFormProps) {
  const { form, errors } = useStrings().SmsCopy;
  const { canOrder, canUpdate, canCancel } = getAuthorizations(service);
  const [edited, setEdited] = useState<Partial<Targets>>({});
  const targets: Targets = { ...change.saved, ...edited };
  const [showsFailure, setShowsFailure] = useState(true);
  const [failure] = findFailures(getTargetRules(errors, change.saved), targets);
  const monthlyFee = getPrice(service.monthlyFee, true);
  const { running, isLocked, orderService, updateService, cancelService } = change;

  const field = (key: TargetKey): TargetFieldProps => ({
    value: targets[key],
    error: canUpdate && showsFailure && failure?.path === key ? failure.message : undefined,
    editable: canUpdate,
    onChangeText(text) {
      setEdited((before) => ({ ...before, [key]: text }));
      setShowsFailure(false);
    },
    onBlur: () => setShowsFailure(true),
    testID: key,
  });
  const update = () => {
    if (failure) return setShowsFailure(true);
    const forwardIncomingSmsToMsisdn = normalizePhoneNumber(targets.forwardIncomingSmsToMsisdn);
    updateService({ ...targets, forwardIncomingSmsToMsisdn });
  };
  const button = (action: typeof running, label: string, onPress: () => unknown) => (
    <Button
      type={ButtonType.Secondary}
      label={running === action ? form.submitting : label}
      loading={running === action}
      disabled={isLocked || Boolean(running)}
      onPress={onPress}
      testID={action}
    />
  );

  return (
    <>
      {isSubscriptionUser ? (
        <>
          <TargetField
            {...field('forwardOutgoingSmsToEmail')}
            {...emailEntry}
            heading={form.outgoingEmail}
            label={form.outgoingEmailPlaceholder}
          />
          <TargetField
            {...field('forwardIncomingSmsToEmail')}
            {...emailEntry}
            heading={form.incomingEmail}
            label={form.incomingEmailPlaceholder}
          />
          <TargetField
            {...phoneEntry}
            {...field('forwardIncomingSmsToMsisdn')}
            filterText={filterCopyNumber}
            heading={form.phoneNumber}
            label={form.phoneNumberPlaceholder}
          />
        </>
      ) : (
        <Body>{form.notSubscriptionUser}</Body>
      )}
      {monthlyFee > 0 && <Body>{form.price(monthlyFee)}</Body>}
      <View style={styles.buttons}>
        {canOrder && button('ordering', form.order, orderService)}
        {canUpdate && isSubscriptionUser && button('updating', form.update, update)}
        {canCancel && button('cancelling', form.cancel, cancelService)}
        <Button type={ButtonType.Outline} label={form.goBack} onPress={onGoBack} />
      </View>
    </>
  );
}

type TargetFieldProps = DefaultInputProps & { heading?: string; error?: string };

const TargetField = ({ heading, error, ...input }: TargetFieldProps) => (
  <View style={styles.field}>
    <Label>{heading}</Label>
    <DefaultInput {...input} accessibilityLabel={heading} isInvalid={Boolean(error)} />
    <FormError error={error} />
  </View>
);

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  field: { gap: sm },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: md },
});
