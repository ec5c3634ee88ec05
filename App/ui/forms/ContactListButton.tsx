import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getPermissionsTypes, type PermissionStatuses, usePermissions } from '@/foundation/permissions';
import { useStrings } from '@/localization';
import { Body } from '../base/text';
import { isIos, paddingAndMargin } from '../base/tokens';
import { Button, ButtonType } from '../controls/Button';
import { Loader } from '../controls/Loader';

const permissionsTypes = getPermissionsTypes('contactsOnlyRead');

/** Somebody who shares only some contacts with the app can still pick one. */
const mayPick = (statuses: PermissionStatuses | undefined): boolean =>
  permissionsTypes.every((permission) => ['granted', 'limited'].includes(statuses?.[permission] ?? ''));

type ContactListButtonProps = {
  /** The screen's own step, such as opening the contact picker; runs only once reading contacts is allowed. */
  onSuccess: () => Promise<unknown>;
  loading?: boolean;
  buttonLabel: string;
  style?: StyleProp<ViewStyle>;
};

export function ContactListButton({ onSuccess, loading = false, buttonLabel, style }: ContactListButtonProps) {
  const { contacts } = useStrings().Permissions;
  const [{ requestPermissions, getPermissionsStatuses }, { permissions }] = usePermissions({
    autoCheck: true,
    permissionsTypes,
  });
  const { isDenied, isBlocked } = getPermissionsStatuses();

  const pickContact = async () => {
    if (isBlocked) return;
    if (mayPick(permissions) || (isDenied && mayPick(await requestPermissions()))) await onSuccess();
  };

  return (
    <View style={style}>
      <View style={styles.row}>
        <Button type={ButtonType.Secondary} label={buttonLabel} disabled={isBlocked} onPress={pickContact} />
        <Loader animating={loading} />
      </View>
      {/* A browser has no permission to give, and so no setting to point to. */}
      {isBlocked && permissionsTypes.length > 0 && (
        <Body emphasize style={styles.hint}>
          {isIos ? contacts.ios : contacts.android}
        </Body>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  hint: { marginTop: paddingAndMargin.sm },
});
