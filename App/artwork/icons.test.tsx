/*
 * Checks the icon registry against a table written by hand. The table is unfolded into one test
 * case per icon, which renders that icon five times through `drawn`: plain, with a doubled scale,
 * with a large size, with a colour and in dark mode. The plain rendering is the yardstick for the
 * other four. A last test compares the names in both directions, so a new icon needs a row here
 * too.
 */
import { render, screen } from '@testing-library/react-native';
import { DarkModeContext } from '@/ui/base/appearance';
import { Icon, type SvgIconProps } from '@/ui/icons/Icon';
import { icons } from './icons';

/** Names also come from content, so each is spelled out here with the size that screens count on. */
const names = {
  scale: {
    '12 × 12': 'Exit',
    '17 × 24': 'Lock',
    '19 × 20': 'ClockPast',
    '20 × 16': 'DoneSlim',
    '20 × 20': 'Arrow ArrowUp ArrowDown LongArrow',
    '22 × 22': 'FamilyIndicator',
    '24 × 24':
      'ArrowSwitch BankCard BankId Clock Copy Document DocumentCheck Gear Gift Piggybank SimCard SimCardEsim Tag TavikCrystal User Wifi',
    '28 × 41': 'AskHand',
    '32 × 32': 'Chat Done Drevo Info InfoWithoutStroke Megaphone Phone SmartPhone Warning',
    '34 × 32': 'Download',
    '40 × 40': 'Account Minus Plus Rodekors',
    '48 × 48': 'Coverage DataRoamingPackage ExternalLink Heart Ovrin Rollover VoiceRoamingPackage Warning2',
    '49 × 49': 'TavikTrygg',
    '88 × 88': 'Lusko',
  },
  size: {
    '24 × 24':
      'CheckboxChecked CheckboxDisabled CheckboxDisabledChecked CheckboxUnChecked RadioChecked RadioDisabled RadioDisabledChecked RadioUnchecked',
    '32 × 32':
      'ArrowBottomLeft ArrowTopRight TabHome TabHomeActive TabInvoice TabInvoiceActive TabProfile TabProfileActive TabSupport TabSupportActive',
    '40 × 32': 'TabShop TabShopActive',
  },
  fixed: {
    '18 × 14': 'Tick',
    '19 × 23': 'UnansweredPhone',
    '20 × 20': 'ArrowBack Logout Reload SmallPlus',
    '24 × 24': 'Arrange PhoneLog Running Share Speedometer',
    '24 × 26': 'Bell',
    '32 × 30': 'GrowthChart',
    '32 × 32': 'Letter Notepad',
  },
};

function drawn(type: string, props?: SvgIconProps, useDarkMode = false) {
  const { unmount } = render(
    <DarkModeContext value={{ useDarkMode }}>
      <Icon type={type} {...props} />
    </DarkModeContext>,
  );
  const picture = screen.toJSON();
  // The tree is read before this, because an unmounted tree has no JSON left.
  unmount();
  if (!picture || Array.isArray(picture)) throw new Error(`${type} draws no single picture`);
  const { bbWidth, bbHeight } = picture.props;
  return { size: `${bbWidth} × ${bbHeight}`, width: Number(bbWidth), text: JSON.stringify(picture) };
}

/**
 * 'Exit' under `scale` and '12 × 12' becomes { name: 'Exit', by: 'scale', size: '12 × 12' }. Names
 * are parted by single spaces; a double one would yield an empty name.
 */
const rows = Object.entries(names).flatMap(([by, sizes]) =>
  Object.entries(sizes).flatMap(([size, list]) => list.split(' ').map((name) => ({ name, by, size }))),
);

/**
 * Matches beginnings, so `Plus` is covered but `SmallPlus` is not and must follow the colour.
 */
const ownColors = /^(Arrange|Checkbox|Lusko|Minus|Plus|Radio|Rodekors|Tab[A-Z])/;
const sameInDarkMode = /^(Account|Heart|Rodekors)$/;

it.each(rows)('$name is $size, changes with its $by alone and keeps to its colours', ({ name, by, size }) => {
  const usual = drawn(name);
  expect(usual.size).toBe(size);
  expect(drawn(name, { scale: 2 }).width).toBe(usual.width * (by === 'scale' ? 2 : 1));
  // 128 exceeds the widest listed icon, 88, so growth proves that `size` was heeded.
  expect(drawn(name, { size: 128 }).width > usual.width).toBe(by === 'size');
  expect(drawn(name, { color: '#123456' }).text === usual.text).toBe(ownColors.test(name));
  expect(drawn(name, {}, true).text === usual.text).toBe(sameInDarkMode.test(name));
});

it('has no further icons', () => expect(Object.keys(icons).sort()).toEqual(rows.map(({ name }) => name).sort()));
