import { View } from 'react-native';
import { getFirstName } from '@/foundation/formatting';
import { logger } from '@/foundation/logger';
import { useNow } from '@/foundation/useNow';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { pickContact } from '@/platform/contactPicker';
import type { VoiceWhitelist } from '@/session/queries/generated/settings';
import { Body } from '@/ui/base/text';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { ContactListButton } from '@/ui/forms/ContactListButton';
import { DefaultInput } from '@/ui/forms/DefaultInput';
import { nationalNumber, phoneEntry } from '@/ui/forms/entries';
import { FormError } from '@/ui/forms/FormGroupInput';
import { type AllowedNumberFields, getNextMonthName, nicknameOf, validatePhoneNumber } from './allowedNumbers';

const phoneLength = 8;

type AllowedNumberInputProps = {
  phone: string;
  /** The number as it was saved last. */
  ownNumber?: string;
  voiceWhitelist: VoiceWhitelist;
  phoneError: string;
  setPhoneError: (error: string) => void;
  change: (changed: Partial<AllowedNumberFields>) => void;
};

/** The number, typed or taken from the phone book, while there are changes left this month. */
export function AllowedNumberInput({
  phone,
  ownNumber,
  voiceWhitelist,
  phoneError,
  setPhoneError,
  change,
}: AllowedNumberInputProps) {
  const texts = useStrings().ChangePhoneAllowed;
  const now = useNow();
  const { whitelist, remainingChangesAllowedCurrentMonth, totalNumberOfAllowedChangesPerMonth } = voiceWhitelist;
  const canChange = remainingChangesAllowedCurrentMonth > 0;
  const msisdns = (whitelist ?? []).map(({ msisdn }) => msisdn);
  const errorOf = (text: string) => validatePhoneNumber(text, ownNumber, msisdns, texts.phone);

  const type = (text: string) => {
    setPhoneError(text.length >= phoneLength ? errorOf(text) : '');
    change({ phone: text });
  };
  const getContactList = async () => {
    try {
      const contact = await pickContact?.();
      if (!contact) return;
      const numbers = contact.numbers.map((number) => nationalNumber(number));
      const picked = numbers.find((number) => !errorOf(number)) ?? numbers[0] ?? '';
      setPhoneError(errorOf(picked));
      const firstName = getFirstName(contact.name);
      change({ phone: picked, ...(firstName && { nickname: nicknameOf(firstName) }) });
    } catch (error) {
      logger.error(error);
      setPhoneError(texts.phone.contacts_error);
    }
  };

  return (
    <>
      <Body bold>{texts.section_phone_subtitle}</Body>
      <View>
        <DefaultInput
          {...phoneEntry}
          label={texts.label_phone}
          value={phone}
          onChangeText={type}
          onBlur={() => setPhoneError(errorOf(phone) || phoneError)}
          isInvalid={Boolean(phoneError)}
          editable={canChange}
          clearButtonMode="always"
          returnKeyType="done"
          testID="allowedPhoneNumber"
        />
        <FormError error={phoneError} />
      </View>
      {canChange ? (
        <>
          <Body dimmed>{texts.can_be_changed(remainingChangesAllowedCurrentMonth)}</Body>
          {pickContact && (
            <ContactListButton buttonLabel={texts.phone.choose_from_contact_list} onSuccess={getContactList} />
          )}
        </>
      ) : (
        <InfoBox
          varededuMood={VarededuMood.Nervous}
          text={texts.used_up_changes(getNextMonthName(now), totalNumberOfAllowedChangesPerMonth)}
        />
      )}
    </>
  );
}
