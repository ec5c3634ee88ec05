import { paddingAndMargin } from '@/ui/base/tokens';
import { DefaultInput, type DefaultInputProps } from '@/ui/forms/DefaultInput';

type ServiceAttributeInputProps = Pick<
  DefaultInputProps,
  'label' | 'value' | 'filterText' | 'keyboardType' | 'autoComplete' | 'maxLength' | 'editable'
> & { onChange: (text: string) => void };

/** The text field for a value of a service. */
export const ServiceAttributeInput = ({ onChange, maxLength = 999, ...rest }: ServiceAttributeInputProps) => (
  <DefaultInput
    {...rest}
    maxLength={maxLength}
    onChangeText={onChange}
    clearButtonMode="always"
    autoCorrect={false}
    autoCapitalize="none"
    returnKeyType="done"
    style={{ marginBottom: paddingAndMargin.md }}
  />
);
