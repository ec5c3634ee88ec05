import type { NavigationState, PartialState } from '@react-navigation/native';
import { countStepsBack } from './backHistory.web';

type State = PartialState<NavigationState>;

const stack = (...routes: { name: string; state?: State }[]): State => ({
  routes: routes.map((route, index) => ({ key: `${route.name}${index}`, ...route })),
});
const screens = (count: number) => stack(...Array.from({ length: count }, () => ({ name: 'Screen' })));
const tabs = (seen: string[], open: Record<string, State>): State => ({
  routes: ['Feed', 'Shop'].map((name) => ({ key: name, name, state: open[name] })),
  index: 1,
  history: seen.map((key) => ({ type: 'route', key })),
});

it.each([
  ['the first screen', screens(1), 0],
  ['screens on each other', screens(3), 2],
  ['screens beneath a modal', stack({ name: 'Tabs', state: screens(3) }, { name: 'Modal' }), 3],
  ['a tab seen after another', tabs(['Feed', 'Shop'], { Feed: screens(2), Shop: screens(1) }), 2],
  ['a tab seen twice', tabs(['Shop', 'Feed', 'Shop'], { Feed: screens(1), Shop: screens(3) }), 4],
  ['a tab that was never seen', tabs(['Shop'], { Feed: screens(4), Shop: screens(1) }), 0],
])('counts the steps back from %s', (_what, state, steps) => {
  expect(countStepsBack(state)).toBe(steps);
});
