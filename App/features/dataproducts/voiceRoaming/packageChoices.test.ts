import type { VoiceRoamingPackage } from '@/session/queries/generated/subscriptions';
import { canChoose, getOperation } from './packageChoices';

const packagesWith = (...statuses: VoiceRoamingPackage['status'][]) =>
  statuses.map((status) => ({ status, canOrderOrCancel: 'allowed' }) as VoiceRoamingPackage);

it.each<[string, VoiceRoamingPackage[], string[]]>([
  ['orders one while none is on', packagesWith('inactive', 'terminated'), ['order', 'order']],
  [
    'switches away from the one that is on',
    packagesWith('active', 'inactive', 'terminated'),
    ['cancel', 'switch', 'switch'],
  ],
  ['waits for a package that is on its way', packagesWith('active', 'assigning'), []],
  ['waits for a package to end', packagesWith('inactive', 'terminating'), []],
  ['leaves a state alone that it does not know', packagesWith('paused' as 'active', 'inactive'), ['order']],
  ['needs the permission', [{ ...packagesWith('inactive')[0]!, canOrderOrCancel: 'missingRole' }], []],
])('%s', (_, packages, expected) => {
  const open = packages.filter((one) => canChoose(one, packages));
  expect(open.map((one) => getOperation(one, packages))).toEqual(expected);
});
