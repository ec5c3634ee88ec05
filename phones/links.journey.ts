import { journey } from './journey';

const usageOf = (subscriptionId: number) =>
  `tavik://app.tavik.example/usage/widget/subscription?subscriptionId=${subscriptionId}`;

journey(
  'opens the link that started it once somebody has logged in, and then those for other subscriptions',
  async (phone) => {
    phone.start(usageOf(1001));
    await phone.press(['Gå til innlogging', 'Go to login']);
    await phone.see(/^You have 45 %|^Du har 45 %/);
    await phone.see('400 01 001');

    phone.openLink(usageOf(1004));
    await phone.see('400 01 004');
    await phone.see([/82 GB gjenstår av 100 GB/, /82 GB remaining of 100 GB/]);
    await phone.press(['Tilbake', 'Back'], 'button');
    await phone.see(['Abonnement', 'Subscription'], 'header');
  },
);
