import { doubleTapMs } from './useChange';

let now = 0;
jest.spyOn(performance, 'now').mockImplementation(() => now);

/** Until this is called, all presses follow each other at once, however slow the machine is. */
export function letDoubleTapPass(): void {
  now += doubleTapMs;
}
