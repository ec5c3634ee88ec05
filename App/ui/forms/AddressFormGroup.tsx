import { useFormContext } from 'react-hook-form';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type StringTypes, useStrings } from '@/localization';
import { useFontScale } from '../base/text';
import { paddingAndMargin } from '../base/tokens';
import { FormError, FormField, FormGroupInput, useShownError } from './FormGroupInput';
import { inputStyles } from './inputStyles';

type AddressField = 'name' | 'streetAddress' | 'postCode' | 'city';

type AddressFormGroupProps = {
  editable?: boolean;
  initialValues?: { [Field in AddressField]?: string };
  strings?: StringTypes['FormInputs'];
  shouldShowCheckmarks?: boolean;
  showRecipientName?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A postal address, for forms that keep one under the field `address`. */
export function AddressFormGroup({
  editable = true,
  initialValues = {},
  strings,
  shouldShowCheckmarks = false,
  showRecipientName,
  style,
}: AddressFormGroupProps) {
  const ownStrings = useStrings().FormInputs;
  const labels = strings ?? ownStrings;
  const fontScale = useFontScale();
  const { control } = useFormContext<{ address: Record<AddressField, string> }>();
  const fieldOf = (field: AddressField) => ({ control, name: `address.${field}` }) as const;
  const postCodeError = useShownError(fieldOf('postCode'));
  const cityError = useShownError(fieldOf('city'));
  const common = (field: AddressField) => ({
    editable,
    ...fieldOf(field),
    defaultValue: initialValues[field],
    shouldShowCheckmark: shouldShowCheckmarks,
    autoCorrect: false,
  });

  return (
    <View style={style}>
      {showRecipientName ? (
        <FormField
          {...common('name')}
          testID="address.name"
          label={labels.recipientName.label}
          maxLength={50}
          autoCapitalize="words"
          autoComplete="name"
        />
      ) : null}
      <FormField
        {...common('streetAddress')}
        testID="address.streetAddress"
        label={labels.street_name.label}
        maxLength={50}
        autoCapitalize="sentences"
        autoComplete="street-address"
      />
      <View style={inputStyles.inputGroup}>
        <View style={{ flexDirection: 'row' }}>
          <FormGroupInput
            {...common('postCode')}
            label={labels.post_code.label}
            accessibilityLabel={labels.post_code.accessibilityLabel}
            maxLength={4}
            keyboardType="number-pad"
            autoComplete="postal-code"
            style={{ width: 100 * fontScale, marginRight: paddingAndMargin.lg }}
          />
          <FormGroupInput
            {...common('city')}
            testID="address.city"
            label={labels.city.label}
            maxLength={30}
            autoCapitalize="words"
            autoComplete="postal-address-locality"
            style={{ flex: 1 }}
          />
        </View>
        <FormError error={postCodeError ?? cityError} />
      </View>
    </View>
  );
}
