import { View } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import type { UserRole } from '@/session/queries/generated/vessa';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardHeader } from '@/ui/boxes/cards';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { Place } from '../places';
import { hasChildCompanies } from './adminMode';

type RolesProps = { roles?: readonly UserRole[] };

/** The feed of somebody who manages companies. */
export const AdminFeedContent = ({ roles = [] }: RolesProps) => (
  <View style={{ paddingHorizontal: paddingAndMargin.md }}>
    {roles.length === 1 && roles[0] ? <Company role={roles[0]} /> : <CompaniesCard roles={roles} />}
  </View>
);

const Company = ({ role }: { role: UserRole }) =>
  hasChildCompanies(role) ? (
    <Place name="ChildCompaniesCard" customerId={role.kestaId} />
  ) : (
    <Place name="CompanyLinksCards" customerId={role.kestaId} customerName={role.displayName} />
  );

function openCompany(role: UserRole): void {
  const { kestaId: customerId, displayName: customerName } = role;
  if (hasChildCompanies(role)) openRoute('ChildCompaniesScreen', { customerId });
  else openRoute('CompanyLinksScreen', { customerId, customerName });
}

export function CompaniesCard({ roles = [] }: RolesProps) {
  const { title } = useStrings().CompanyAdmin.companies;
  return (
    <Card>
      <CardHeader title={title} />
      {roles.map((role) => (
        <TapNavigationButton key={role.kestaId} accessibilityLabel={role.displayName} onPress={() => openCompany(role)}>
          <Body>{role.displayName}</Body>
        </TapNavigationButton>
      ))}
    </Card>
  );
}
