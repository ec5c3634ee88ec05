import { View } from 'react-native';
import { isDigits } from '@/foundation/formatting';
import { pickContact } from '@/platform/contactPicker';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ContactListButton } from '@/ui/forms/ContactListButton';
import { phoneEntry } from '@/ui/forms/entries';
import { SectionContent } from '@/ui/rows/sections';
import { PHONE_LENGTH, type PickedContact, selectContact } from '../giftChecks';
import { TextInputWithButton } from './TextInputWithButton';

type MsisdnSelectorProps = {
  title: string;
  subTitle?: string;
  placeholder: string;
  inputValue?: string;
  onChangeText: (text: string) => void;
  onInputConfirm: () => unknown;
  onFocus?: () => void;
  isInputLoading: boolean;
  buttonAccessibilityLabel: string;
  contactsString: string;
  isContactsLoading: boolean;
  onContactSelected: (contact: PickedContact) => unknown;
  testID?: string;
};

/** Asks for a phone number, typed or taken from the phone book. */
export function MsisdnSelector({
  title,
  subTitle,
  placeholder,
  inputValue = '',
  onChangeText,
  onInputConfirm,
  onFocus,
  isInputLoading,
  buttonAccessibilityLabel,
  contactsString,
  isContactsLoading,
  onContactSelected,
  testID,
}: MsisdnSelectorProps) {
  const chooseContact = async () => {
    const contact = await selectContact();
    if (contact) await onContactSelected(contact);
  };
  return (
    <SectionContent testID={testID} style={{ paddingVertical: lg }}>
      <Title style={{ marginBottom: subTitle ? sm : lg }}>{title}</Title>
      {subTitle ? (
        <Body dimmed style={{ marginBottom: lg }}>
          {subTitle}
        </Body>
      ) : null}
      <TextInputWithButton
        {...phoneEntry}
        label={placeholder}
        value={inputValue}
        onChangeText={onChangeText}
        onFocus={onFocus}
        isValid={isDigits(inputValue) && inputValue.length === PHONE_LENGTH}
        isLoading={isInputLoading}
        onPress={onInputConfirm}
        buttonAccessibilityLabel={buttonAccessibilityLabel}
      />
      {pickContact && (
        <View style={{ marginTop: xl }}>
          <ContactListButton buttonLabel={contactsString} loading={isContactsLoading} onSuccess={chooseContact} />
        </View>
      )}
    </SectionContent>
  );
}

const { sm, lg, xl } = paddingAndMargin;
