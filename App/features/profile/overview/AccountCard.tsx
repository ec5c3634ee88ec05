import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import type { LoginUser } from '@/session/queries/generated/user';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card } from '@/ui/boxes/cards';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { ServiceStatusIndicator } from '@/ui/rows/ServiceStatusIndicator';
import { LinkRow } from './LinkRow';
import { PersonHeader } from './PersonHeader';

type AccountCardProps = { user: LoginUser | null | undefined; isCustomer: boolean };

/** Who is logged in, and what they can change about it. */
export function AccountCard({ user, isCustomer }: AccountCardProps) {
  const texts = useStrings().Profile;
  return (
    <Card testID="profileSettingsCard">
      <PersonHeader name={user?.fullName} title={user?.fullName} text={user?.email} />
      <LinkRow label={texts.change_email} route="ChangeEmail" testID="navigateToChangeEmail" />
      {isCustomer && (
        <LinkRow
          label={texts.change_contact_number}
          route="ChangeContactNumber"
          testID="navigateToChangeContactNumber"
        />
      )}
      <LinkRow label={texts.change_password} route="ChangePassword" testID="navigateToChangePassword" />
      {isCustomer && (
        <LinkRow
          label={texts.change_customer_address}
          route="ChangeCustomerAddress"
          testID="navigateToChangeCustomerAddress"
        />
      )}
      <TwoFactorRow isOn={user ? Boolean(user.twoFactorAuthenticationEnabled) : undefined} />
      <LinkRow label={texts.deleteUserAccount} route="DeleteUserProfileScreen" testID="navigateToUserProfileDeletion" />
    </Card>
  );
}

function TwoFactorRow({ isOn }: { isOn?: boolean }) {
  const { Profile, ServiceCategory } = useStrings();
  const { twoFactorAuthentication } = Profile;
  return (
    <TapNavigationButton
      accessibilityLabel={twoFactorAuthentication}
      accessibilityValue={
        isOn === undefined
          ? undefined
          : { text: isOn ? ServiceCategory.labelIndicatorOn : ServiceCategory.labelIndicatorOff }
      }
      testID="navigateToChangeTwoFactorSettings"
      onPress={() => openRoute('ManageTwoFactorLoginScreen')}
    >
      <View style={styles.withPill}>
        <Body highlight style={styles.shrinking}>
          {twoFactorAuthentication}
        </Body>
        {isOn !== undefined && <ServiceStatusIndicator isOn={isOn} />}
      </View>
    </TapNavigationButton>
  );
}

const { sm } = paddingAndMargin;

const styles = StyleSheet.create({
  withPill: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: sm, marginRight: sm },
  shrinking: { flexShrink: 1, minWidth: 0 },
});
