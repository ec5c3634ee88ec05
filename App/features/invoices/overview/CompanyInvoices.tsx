import { LinksCard } from '@/features/company';
import { Event } from '@/foundation/analytics';
import { useStrings } from '@/localization';
import type { UserRole } from '@/session/queries/generated/vessa';

/** Leads to the invoices of the one company that the user manages. */
export function CompanyInvoices({ roles }: { roles: readonly UserRole[] }) {
  const texts = useStrings().Invoices;
  const [role, ...others] = roles;
  if (!role || others.length) return null;
  const link = { button: role.displayName, pageId: 'faktura', trackingEvent: Event.VessaInvoicesLinkOpened };
  return (
    <LinksCard
      customerId={role.kestaId}
      title={texts.see_invoices_for_company}
      description={texts.see_invoices_for_company_descr}
      links={[link]}
    />
  );
}
