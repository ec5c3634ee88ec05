import assert from 'node:assert/strict';
import { journey, logIn } from './journey';

const phoneInHand = ['På mobilen du holder i hånden', 'On the phone in your hand'] as const;
const eSim = ['eSIM (innebygd SIM-kort)', 'eSIM (embedded SIM card)'] as const;
const vouch = ['Jeg bekrefter at mobilen støtter eSIM.', 'I confirm that the device supports eSIM.'] as const;

let opened = '';
const links = {
  addListener() {},
  removeListeners() {},
  getInitialURL: async () => null,
  async openURL(address: string) {
    opened = address;
  },
};

journey(
  'leaves it to the phone to install an eSIM, and orders another in its place',
  async (phone) => {
    await phone.press(['Gå til innlogging', 'Go to login']);
    await phone.press(['Aktiver eSIM', 'Activate eSIM'], 'button');
    await phone.press(phoneInHand);
    await phone.press(['Installer på denne mobilen', 'Install on this phone'], 'button');

    phone.openLink('tavik://app.tavik.example/settings/sim?subscriptionId=1301');
    await phone.press(['Bestill erstatnings-SIM', 'Order replacement SIM']);
    await phone.press(phoneInHand);
    await phone.press(eSim);
    await phone.press(['Fortsett', 'Continue'], 'button');
    await phone.press(vouch);
    await phone.press(['Gå videre', 'Continue'], 'button');
    await phone.press(['Neste', 'Next'], 'button');
    await phone.press(['Bekreft med BankID', 'Confirm with BankID'], 'button');
    await phone.endBankId();
    await phone.see(['eSIM-et ditt er på vei', 'Your eSIM is on its way']);
    const host = phone.isIos ? 'esimsetup.apple.com' : 'esimsetup.android.com';
    const code = 'LPA%3A1%24esim.tavik.example%24130101';
    assert.equal(opened, `https://${host}/esim_qrcode_provisioning?carddata=${code}`);
  },
  { customer: 'esim', modules: { LinkingManager: links, IntentAndroid: links } },
);

journey('lets a customer vouch for the phone that a new eSIM is for', async (phone) => {
  await logIn(phone);
  phone.openLink('tavik://app.tavik.example/products/offerings');
  await phone.press(['Kjøp til meg selv', 'Buy for myself']);
  await phone.press(/^Nesto/);
  await phone.press(['Bestill abonnement', 'Order subscription'], 'button');
  await phone.press(eSim);
  await phone.press(vouch);
  await phone.press(['Neste', 'Next'], 'button');
  await phone.see(['Velg mobilnummer', 'Select phone number']);
});
