import { render, screen } from '@testing-library/react-native';
import { VarededuMood } from '@/foundation/vocabulary';
import { Varededu, type VarededuProps } from './Varededu';

function drawn(props: VarededuProps) {
  render(<Varededu {...props} />);
  return JSON.stringify(screen.toJSON());
}

it.each([
  { mood: undefined, face: VarededuMood.Smiling },
  { mood: '', face: VarededuMood.Blink },
  { mood: 'Smiling', face: VarededuMood.Blink },
  { mood: 'constructor', face: VarededuMood.Blink },
])('shows $face for the mood $mood', ({ mood, face }) =>
  expect(drawn({ mood: mood as VarededuMood })).toBe(drawn({ mood: face })),
);

it('has a face of its own for every mood, and none for no mood', () => {
  const { None, ...moods } = VarededuMood;
  expect(new Set(Object.values(moods).map((mood) => drawn({ mood }))).size).toBe(11);
  expect(drawn({ mood: None })).toBe('null');
});
