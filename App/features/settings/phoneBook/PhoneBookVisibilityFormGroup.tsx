import { useState } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { PhoneBookVisibility } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { FormCheckbox } from '@/ui/forms/Checkbox';
import { FormRadio } from '@/ui/forms/FormRadio';
import { PhoneBookInfoBottomSheet } from './PhoneBookInfoBottomSheet';

/** The fields that a form needs for this choice. `phoneBookVisibility` is what counts, the other is the checkbox. */
export type PhoneBookFields = { phoneBookVisibility: PhoneBookVisibility; hideFromPhoneBook: boolean };

export const phoneBookFieldsOf = (phoneBookVisibility: PhoneBookVisibility): PhoneBookFields => ({
  phoneBookVisibility,
  hideFromPhoneBook: phoneBookVisibility !== PhoneBookVisibility.Visible,
});

/** Lets the user hide from directory services, altogether or the address alone. */
export function PhoneBookVisibilityFormGroup({ disabled = false }: { disabled?: boolean }) {
  const { PhoneBookScreen } = useStrings();
  const { checkboxHide, radioHideCompletely, radioHideAddress } = PhoneBookScreen.phoneBookVisibility;
  const { control } = useFormContext<PhoneBookFields>();
  const { field: visibility } = useController({ control, name: 'phoneBookVisibility' });
  const { field: isHidden } = useController({ control, name: 'hideFromPhoneBook' });
  const [isInfoOpen, setIsInfoOpen] = useState(false);

  return (
    <View style={styles.group}>
      <FormCheckbox
        control={control}
        name="hideFromPhoneBook"
        label={checkboxHide}
        accessibilityLabel={checkboxHide}
        editable={!disabled}
        icon="Info"
        iconAccessibilityLabel={PhoneBookScreen.title}
        onIconPress={() => setIsInfoOpen(true)}
        onPress={(hides) => visibility.onChange(hides ? PhoneBookVisibility.Hidden : PhoneBookVisibility.Visible)}
        testID="checkboxExcludeFromPhoneBook"
      />
      {isHidden.value && (
        <View role="radiogroup" accessibilityLabel={checkboxHide} style={styles.radios}>
          <FormRadio
            control={control}
            name="phoneBookVisibility"
            isOnValue={PhoneBookVisibility.Hidden}
            label={radioHideCompletely}
            disabled={disabled}
            testID="radioHideCompletely"
          />
          <FormRadio
            control={control}
            name="phoneBookVisibility"
            isOnValue={PhoneBookVisibility.AddressHidden}
            label={radioHideAddress}
            disabled={disabled}
            testID="radioHideAddress"
          />
        </View>
      )}
      {isInfoOpen && <PhoneBookInfoBottomSheet closeBottomSheet={() => setIsInfoOpen(false)} />}
    </View>
  );
}

const { md, xl } = paddingAndMargin;

const styles = StyleSheet.create({ group: { gap: md }, radios: { gap: md, paddingLeft: xl } });
