import './android.fixture';

import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { Text } from 'react-native';
import { localizedStrings } from '@/localization';
import { AddressFormGroup } from './AddressFormGroup';
import { Checkbox } from './Checkbox';
import { DefaultInput, type DefaultInputProps } from './DefaultInput';
import { codeEntry, emailEntry, nationalNumber, phoneEntry } from './entries';
import { FormGroupError, FormGroupInput } from './FormGroupInput';
import { canSubmit, FormSubmitButton } from './FormSubmitButton';
import { formResolver } from './formResolver';
import { getAddressWithoutNameValidationRules, getEmailValidationRule } from './rules';

const texts = localizedStrings.FormInputs;
const digitsOnly = (text: string) => text.replace('+47', '').replace(/\D/g, '');

function HeldField(props: DefaultInputProps) {
  const [value, setValue] = useState('');
  return <DefaultInput {...props} value={value} onChangeText={setValue} />;
}

function Form({ onSubmit = () => {} }) {
  const form = useForm({
    defaultValues: { email: '', address: { streetAddress: 'Storgata 1', postCode: '0155', city: 'Oslo' } },
    resolver: formResolver({
      email: getEmailValidationRule(texts),
      address: getAddressWithoutNameValidationRules(texts),
    }),
  });
  const { handleSubmit, formState } = form;
  return (
    <FormProvider {...form}>
      <FormGroupInput control={form.control} name="email" label="E-mail" testID="email" />
      <FormGroupError control={form.control} name="email" />
      <AddressFormGroup />
      {formState.isValid && <Text>Ready</Text>}
      <FormSubmitButton submitButton={{ label: 'Send', testId: 'send', onPress: handleSubmit(onSubmit) }} />
    </FormProvider>
  );
}

describe('a text field', () => {
  it('keeps the digits of a pasted number, whether the screen holds the text or the field does', () => {
    const onChangeText = jest.fn();
    render(
      <>
        <HeldField label="Held" filterText={digitsOnly} maxLength={8} />
        <DefaultInput label="Own" onChangeText={onChangeText} filterText={digitsOnly} maxLength={8} />
      </>,
    );
    const [held, own] = screen.getAllByDisplayValue('');
    for (const field of [held, own]) {
      expect(field?.props.maxLength).toBeUndefined();
      fireEvent.changeText(field!, '+47 412 34 5678');
    }
    expect(screen.getAllByDisplayValue('41234567')).toHaveLength(2);
    expect(onChangeText).toHaveBeenLastCalledWith('41234567');
  });

  it.each([
    ['+47 912 34 567', '91234567'],
    ['0047 912 34 567', '91234567'],
    ['47 912 34 567', '91234567'],
    ['47 91 23 45', '47912345'],
    ['912 34 567 8', '91234567'],
    ['+48 512 345 678', '+48512345678'],
    ['0048 512 345 678', '0048512345678'],
    ['+47<6 70 123 45 67', '+46701234567'],
    ['+46<7 912 34 567', '91234567'],
  ])('makes of %s, typed key by key with "<" for the backspace key: %s', (typed, kept) => {
    render(<HeldField {...phoneEntry} testID="phone" />);
    const phone = () => screen.getByTestId('phone');
    for (const key of typed) {
      const { value } = phone().props;
      fireEvent.changeText(phone(), key === '<' ? value.slice(0, -1) : value + key);
    }
    expect(phone().props.value).toBe(kept);
  });

  it('lets no digit typed before or into a full number push out its last one', () => {
    render(<HeldField {...phoneEntry} testID="phone" />);
    const phone = screen.getByTestId('phone');
    for (const text of ['91234567', '491234567', '915234567']) fireEvent.changeText(phone, text);
    expect(phone.props.value).toBe('91234567');
  });

  it.each([
    ['\u202A+47 912 34 567\u202C', '91234567'],
    ['+46 8 123 45', '+46812345'],
    ['512 345 678', '512345678'],
  ])('makes of the pasted or picked number %j: %s', (number, kept) => expect(nationalNumber(number)).toBe(kept));

  it.each([
    ['an e-mail address', emailEntry, ' \u200Bkari@exam\u00ADple.no\uFEFF ', 'kari@example.no'],
    ['a code', { ...codeEntry, maxLength: 6 }, '\u200E123\u00A0456', '123456'],
  ])('drops from %s what nobody would see', (_what, entry, pasted, kept) => {
    render(<HeldField {...entry} testID="field" />);
    fireEvent.changeText(screen.getByTestId('field'), pasted);
    expect(screen.getByDisplayValue(kept)).toBeOnTheScreen();
  });

  it('takes a backspace in a text above its limit, but nothing more', () => {
    const filterText = (text: string) => text;
    render(
      <>
        <DefaultInput label="Plain" defaultValue="Kristine" maxLength={4} />
        <DefaultInput label="Filtered" defaultValue="Kristine" maxLength={4} filterText={filterText} />
      </>,
    );
    const [plain, filtered] = screen.getAllByDisplayValue('Kristine');
    expect(plain?.props.maxLength).toBe('Kristine'.length);
    fireEvent.changeText(filtered!, 'Kristina a');
    expect(filtered).toHaveDisplayValue('Kristina');
    fireEvent.changeText(filtered!, 'Kristin');
    expect(filtered).toHaveDisplayValue('Kristin');
  });

  it('offers to clear a text that can be changed', () => {
    const onChangeText = jest.fn();
    const clear = () => screen.queryByRole('button', { name: localizedStrings.Commons.clearButtonAccessibilityLabel });
    const field = { label: 'Name', defaultValue: 'Kari', clearButtonMode: 'always', onChangeText } as const;
    render(<DefaultInput {...field} editable={false} />);
    expect(clear()).toBeNull();

    screen.rerender(<DefaultInput {...field} filterText={(text) => text} />);
    fireEvent.press(clear()!);
    expect(screen.getByDisplayValue('')).toBeOnTheScreen();
    expect(onChangeText).toHaveBeenCalledWith('');
    expect(clear()).toBeNull();
  });

  it('shows its placeholder only while the label is out of the way', () => {
    render(<DefaultInput label="Name" placeholder="Kari Nordmann" testID="field" />);
    const field = screen.getByTestId('field');
    expect(field.props.placeholder).toBeUndefined();
    fireEvent(field, 'focus');
    expect(field.props.placeholder).toBe('Kari Nordmann');
    fireEvent(field, 'blur');
    expect(field.props.placeholder).toBeUndefined();
  });
});

describe('a form', () => {
  const type = async (id: string, text: string) => act(async () => fireEvent.changeText(screen.getByTestId(id), text));
  const leave = async (id: string) => act(async () => fireEvent(screen.getByTestId(id), 'blur'));
  const send = async () => act(async () => fireEvent.press(screen.getByTestId('send')));
  const emailError = () => screen.queryByText(texts.email.errors.invalid);

  it('tells of a wrong field once it was changed and left, and takes it back as soon as it is right', async () => {
    render(<Form />);
    await leave('email');
    expect(emailError()).toBeNull();
    await act(async () => fireEvent(screen.getByTestId('email'), 'focus'));
    await type('email', 'kari');
    expect(emailError()).toBeNull();
    await leave('email');
    expect(emailError()).toBeOnTheScreen();
    await type('email', 'kari@example.no');
    expect(emailError()).toBeNull();
  });

  it('is ready as soon as the last field is right, not only once it is left', async () => {
    render(<Form />);
    await type('email', 'kari');
    expect(screen.queryByText('Ready')).toBeNull();
    await type('email', 'kari@example.no');
    expect(screen.getByText('Ready')).toBeOnTheScreen();
    expect(emailError()).toBeNull();
  });

  it('tells of every wrong field after an attempt to submit, and then waits until all is right', async () => {
    const onSubmit = jest.fn();
    render(<Form onSubmit={onSubmit} />);
    await type('address.streetAddress', '');
    await type('address.city', '');
    await send();
    expect(emailError()).toBeOnTheScreen();
    expect(screen.getByText(texts.street_name.error)).toBeOnTheScreen();
    expect(screen.getAllByText(texts.city.error)).toHaveLength(1);
    expect(screen.getByTestId('send')).toBeDisabled();

    await type('email', 'kari@example.no');
    await type('address.streetAddress', 'Storgata 2');
    await type('address.city', 'Oslo');
    await waitFor(() => expect(screen.getByTestId('send')).toBeEnabled());
    await send();
    expect(onSubmit.mock.calls[0]?.[0]).toEqual({
      email: 'kari@example.no',
      address: { streetAddress: 'Storgata 2', postCode: '0155', city: 'Oslo' },
    });
  });

  it.each([
    { isSubmitted: false, isValid: true, isDirty: false, open: false },
    { isSubmitted: false, isValid: true, isDirty: true, open: true },
    { isSubmitted: false, isValid: false, isDirty: false, open: true },
    { isSubmitted: true, isValid: false, isDirty: true, open: false },
    { isSubmitted: true, isValid: true, isDirty: false, open: true },
  ])('can be submitted: $open (submitted $isSubmitted, valid $isValid, changed $isDirty)', ({ open, ...state }) =>
    expect(canSubmit(state)).toBe(open),
  );
});

it('ignores presses on a tick box while its tick moves', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(<Checkbox label="Yes" onPress={onPress} />);
  const press = () => fireEvent.press(screen.getByRole('checkbox'));
  press();
  expect(onPress).not.toHaveBeenCalled();
  press();
  act(() => jest.advanceTimersByTime(1000));
  press();
  act(() => jest.advanceTimersByTime(1000));
  expect(onPress.mock.calls).toEqual([[true], [false]]);
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

it('shows a tick box as its value turns, also when a press has turned it before', () => {
  const box = (isOn: boolean) => <Checkbox label="Yes" defaultValue={isOn} />;
  render(box(false));
  fireEvent.press(screen.getByRole('checkbox'));
  screen.rerender(box(true));
  expect(screen.getByRole('checkbox')).toBeChecked();
  screen.rerender(box(false));
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});
