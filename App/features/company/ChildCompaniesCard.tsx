import { openRoute } from '../../foundation/navigation';
import { useStrings } from '../../localization';
import type { ChildCustomer } from '../../session/api/generated/vessa';
import { apiUrls } from '../../session/apiUrls';
import { useGetRequest } from '../../session/requestHooks';
import { Button, ButtonType } from '../../ui/Button';
import { Body } from '../../ui/base/text';
import { paddingAndMargin } from '../../ui/base/tokens';
import { Card, CardHeader, LoaderView } from '../../ui/cards';
import { TapNavigationButton } from '../../ui/navigationRow';

/** The companies under one agreement, each with its own page of links. */
export function ChildCompaniesCard({ customerId }: { customerId: number }) {
  const { CompanyAdmin, Commons } = useStrings();
  const [{ data, isLoading, isSuccess }, load] = useGetRequest<ChildCustomer[]>(apiUrls.childCustomers(customerId), {
    isList: true,
  });
  if (isLoading) return <LoaderView />;
  return (
    <Card testID="childCompanies">
      <CardHeader title={CompanyAdmin.companies.title} />
      {!isSuccess && (
        <Button
          type={ButtonType.Secondary}
          label={Commons.try_again}
          onPress={() => load()}
          style={{ marginHorizontal: paddingAndMargin.lg, marginBottom: paddingAndMargin.md }}
        />
      )}
      {data?.map(({ id, displayName }) => (
        <TapNavigationButton
          key={id}
          accessibilityLabel={displayName}
          onPress={() => openRoute('CompanyLinksScreen', { customerId: id, customerName: displayName })}
        >
          <Body>{displayName}</Body>
        </TapNavigationButton>
      ))}
    </Card>
  );
}
