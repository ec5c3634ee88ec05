import type { Calendar } from '../dates';
import { both } from '../language';
import { customerRecord, dataLeft, demoCustomer, GB, person, price, subscription } from './base';

const firstNames = ['Anders', 'Berit', 'Camilla', 'David', 'Eva', 'Fredrik', 'Guro', 'Henrik', 'Inger', 'Jan', 'Kine'];
const lastNames = [
  'Aas',
  'Bakke',
  'Dahl',
  'Eide',
  'Foss',
  'Haug',
  'Lie',
  'Moen',
  'Ness',
  'Ruud',
  'Strøm',
  'Tangen',
  'Vik',
];
const nameOf = (index: number) => `${firstNames[index % firstNames.length]} ${lastNames[index % lastNames.length]}`;

/** The usual usage and a thousand calls at half a krone. */
const busyMonth = { domesticUsageCostSum: price(512.5), internationalUsageCostSum: price(0) };

/** As many subscriptions as a large company has, and as many charges as a busy number has. */
export function largeCompanyCustomer(calendar: Calendar) {
  const marit = person('Marit', 'Sund', { birthDate: '1980-02-14' });
  const company = 'Sund Logistikk AS';
  const activeFrom = calendar.at(-400);
  const subscriptions = Array.from({ length: 1000 }, (_, index) =>
    subscription(
      calendar,
      marit,
      {
        id: 10_001 + index,
        activeFrom,
        name: 'Tavik Bedrift 20 GB',
        isBusinessSubscription: true,
        ownername: company,
        username: index ? nameOf(index) : marit.fullName,
        isSubscriptionUser: index === 0,
        ...dataLeft(20 * GB, 100 - (index % 100)),
        ...(index === 0 && { usageCostSumsForCurrentMonth: busyMonth }),
      },
      { order: index, callsByMonth: index ? undefined : [1000, 5000] },
    ),
  );
  return demoCustomer(calendar, marit, {
    key: 'thousand',
    shows: both(
      'A thousand subscriptions of a company; the first has 1,000 calls this month, 5,000 last month',
      'Tusen abonnement i en bedrift; det første har 1000 samtaler denne måneden, 5000 forrige måned',
    ),
    customer: customerRecord(marit, { name: company, isBusinessCustomer: true }),
    subscriptions,
    userRoles: [{ displayName: company, roleType: 'customerAdmin', kestaId: 60_200 }],
  });
}
