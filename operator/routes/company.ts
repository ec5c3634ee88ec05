/*
 * Lists the companies under the agreement in the path, provided that one of the customer's own
 * roles carries its number; an agreement without companies gives an empty list.
 */
import { found, type Route } from '../call';

/** The companies under each agreement, by its number. */
const companies: Record<string, { id: number; displayName: string }[]> = {
  60100: [
    { id: 60101, displayName: 'Fjeld Transport AS' },
    { id: 60102, displayName: 'Fjeld Eiendom AS' },
    { id: 60103, displayName: 'Fjeld Verksted AS' },
  ],
};

export const companyRoutes: Record<string, Route> = {
  'GET vessa/customers/{company}/customers': ({ customer, values }) => {
    // The path holds text and kestaId is a number, so they are compared as text.
    const role = found(customer.userRoles.find(({ kestaId }) => String(kestaId) === values.company));
    return companies[role.kestaId] ?? [];
  },
};
