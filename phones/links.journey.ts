import { journey, logIn } from './journey';

const linkTo = (path: string, subscriptionId: number) =>
  `tavik://app.tavik.example/${path}?subscriptionId=${subscriptionId}`;

journey(
  'opens the link that started it once somebody has logged in, and then those for other subscriptions',
  async (phone) => {
    phone.start(linkTo('usage/widget/subscription', 1001));
    await phone.press(['Gå til innlogging', 'Go to login']);
    await phone.see(/^You have 45 %|^Du har 45 %/);
    await phone.see('400 01 001');

    phone.openLink(linkTo('products/topups', 1001));
    await phone.press(['Velg', 'Select'], 'button');
    await phone.see(['Bekreft', 'Confirm'], 'button');
    phone.openLink(linkTo('products/topups', 1004));
    await phone.see('400 01 004');
    // Nothing may be ordered any more for the subscription before.
    await phone.seeGone(['Bekreft', 'Confirm'], 'button');
    await phone.press(['Tilbake', 'Back'], 'button');
    await phone.see('400 01 001');
  },
);

journey(
  'lets a link wait for what the customer has to answer',
  async (phone) => {
    await phone.press(['Gå til innlogging', 'Go to login']);
    await phone.see(['En familie av numre', 'A family of numbers']);
    phone.openLink('tavik://app.tavik.example/settings/consents');
    await phone.press(['Hopp over', 'Skip'], 'button');
    await phone.see(['Mine samtykker', 'My consents']);
  },
  { customer: 'family' },
);

journey('asks before a link leads away from what is not saved', async (phone) => {
  await logIn(phone);
  phone.openLink('tavik://app.tavik.example/settings/consents');
  await phone.press(['Nei, jeg samtykker ikke', "No, I don't consent"]);
  phone.openLink('tavik://app.tavik.example/settings');
  await phone.press(['Avbryt', 'Cancel'], 'button');
  await phone.see(['Mine samtykker', 'My consents']);
  phone.openLink('tavik://app.tavik.example/settings');
  await phone.press(['Forkast endringer', 'Discard changes'], 'button');
  await phone.see(['Endre e-post', 'Change email'], 'button');
});
