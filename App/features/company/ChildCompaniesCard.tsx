/*
 * Loads the companies under a customer and lists them as rows that lead to their links. The card
 * passes through three states: a loader while the request runs, a retry button if it left no data,
 * and otherwise the rows.
 */
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardHeader, LoaderView } from '@/ui/boxes/cards';
import { Button, ButtonType } from '@/ui/controls/Button';
import { TapNavigationButton } from '@/ui/rows/navigationRow';

/** The companies under one agreement, each with its own page of links. */
export function ChildCompaniesCard({ customerId }: { customerId: number }) {
  const { CompanyAdmin, Commons } = useStrings();
  // A missing list and an empty one differ: undefined brings up the retry button, while an empty
  // array leaves just the header.
  const { state: companies, busy, refresh } = api.childCustomers(customerId).useGet();
  // Checked before the data, so the loader takes the place of the whole card, and the retry button
  // isn't offered while a request is busy.
  if (busy) return <LoaderView />;
  return (
    <Card testID="childCompanies">
      <CardHeader title={CompanyAdmin.companies.title} />
      {!companies && (
        <Button
          type={ButtonType.Secondary}
          label={Commons.try_again}
          onPress={refresh}
          style={{ marginHorizontal: paddingAndMargin.lg, marginBottom: paddingAndMargin.md }}
        />
      )}
      {companies?.map(({ id, displayName }) => (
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
