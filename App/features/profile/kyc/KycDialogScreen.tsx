import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { putKycOff } from '@/features/feed';
import { formatDate } from '@/foundation/dates';
import { formatAddress, formatPhoneNumber } from '@/foundation/formatting';
import { DateFormatType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { isTokenValid } from '@/session/login/bankId';
import { type Customer, enhancedApi } from '@/session/queries/generated/customer';
import { useAppDispatch, useAppSelector } from '@/session/store/store';
import { useColors } from '@/ui/base/appearance';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { useKeptRecord } from '@/ui/forms/useKeptRecord';
import { ListRow } from '@/ui/rows/ListRow';
import { SafeAreaTop } from '@/ui/screen/safeArea';
import { useBlockedBackKey } from '@/ui/sheet/useBlockedBackKey';
import { KycBottomSheet } from './KycBottomSheet';
import type { KycScreenProps } from './screens';
import { trackKycDismissed } from './tracking';

/** Asks the customer whether what the operator knows about them is right. */
export function KycDialogScreen({ navigation }: KycScreenProps<'KycDialogScreen'>) {
  const { background } = useColors();
  // A plain query would begin with the failure of an earlier reading, and the dialog would close on it.
  const [readCustomer, { data, isSuccess, isError }] = enhancedApi.endpoints.getCustomer.useLazyQuery();
  const customer = useKeptRecord(data);
  const isMissing = (isSuccess || isError) && !customer;
  useBlockedBackKey(useIsFocused());
  // Nor does a swipe from the edge close the flow that this dialog begins.
  useLayoutEffect(() => navigation.getParent()?.setOptions({ gestureEnabled: false }), [navigation]);
  useEffect(() => {
    readCustomer(undefined, true);
  }, []);
  useEffect(() => {
    if (isMissing) navigation.goBack();
  }, [isMissing]);

  return (
    <SafeAreaTop style={[styles.screen, { backgroundColor: background }]}>
      <Loader animating={!customer} />
      {customer && <Dialog customer={customer} navigation={navigation} />}
    </SafeAreaTop>
  );
}

type DialogProps = Pick<KycScreenProps<'KycDialogScreen'>, 'navigation'> & { customer: Customer };

function Dialog({ customer, navigation }: DialogProps) {
  const texts = useStrings().Kyc.dialog;
  const dispatch = useAppDispatch();
  const bankIdToken = useAppSelector((state) => state.bankIdToken);
  const [sheet, setSheet] = useState({ isOpen: false, isChange: false, openings: 0 });

  const goOn = (isChange: boolean) => {
    if (isChange) navigation.navigate('KycFormScreen', { customer });
    else navigation.navigate('KycResultScreen', { hasUpdated: false });
  };
  const choose = (isChange: boolean) => {
    if (isTokenValid(bankIdToken)) goOn(isChange);
    else setSheet({ isOpen: true, isChange, openings: sheet.openings + 1 });
  };
  const closeSheet = () => setSheet({ ...sheet, isOpen: false });
  const putOff = () => {
    dispatch(putKycOff());
    trackKycDismissed();
    navigation.goBack();
  };

  return (
    <View testID="KycDialog" style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Heading>{texts.title}</Heading>
        <Body>{texts.body}</Body>
        <CustomerData customer={customer} onChange={() => choose(true)} />
      </ScrollView>
      {!sheet.isOpen && (
        <View style={styles.buttons}>
          <Button type={ButtonType.Secondary} fullWidth label={texts.confirmButton} onPress={() => choose(false)} />
          <Button
            type={ButtonType.Transparent}
            fullWidth
            label={texts.dismissButton}
            onPress={putOff}
            testID="confirmLater"
          />
        </View>
      )}
      <KycBottomSheet
        key={sheet.openings}
        visible={sheet.isOpen}
        isChange={sheet.isChange}
        onClose={closeSheet}
        onGiveUp={navigation.goBack}
        onIdentified={() => {
          closeSheet();
          goOn(sheet.isChange);
        }}
      />
    </View>
  );
}

function CustomerData({ customer, onChange }: { customer: Customer; onChange: () => void }) {
  const texts = useStrings().Kyc.dialog;
  const { name, dateOfBirth, email, legalAddress, customerPhoneNumber } = customer;
  const rows = [
    [texts.name, name],
    [texts.birthdate, dateOfBirth && formatDate(dateOfBirth, DateFormatType.ShortDate)],
    [texts.email, email],
    [texts.address, legalAddress && formatAddress(legalAddress)],
    [texts.phone, formatPhoneNumber(customerPhoneNumber)],
  ] as const;
  return (
    <HighlightBox style={styles.data}>
      {rows.map(([label, value]) => (
        <ListRow key={label} label={label} value={value} showValueBelow />
      ))}
      <Button
        type={ButtonType.Outline}
        fullWidth
        label={texts.changeButton}
        onPress={onChange}
        style={{ marginTop: md }}
      />
    </HighlightBox>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: lg, gap: md },
  data: { paddingHorizontal: lg, paddingVertical: md },
  buttons: { paddingHorizontal: lg, paddingVertical: md, gap: sm },
});
