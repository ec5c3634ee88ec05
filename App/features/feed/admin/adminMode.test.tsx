import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { UserRole } from '@/session/queries/generated/vessa';
import { useAdminMode } from './adminMode';
import { INDEX_LEFT, INDEX_NOT_SELECTED, INDEX_RIGHT, Switch } from './Switch';

const role = (displayName: string, kestaId = 1) => ({ displayName, roleType: 'customerAdmin', kestaId });

it('shows companies only while there is a way back', async () => {
  const onLeave = jest.fn();
  const { result, rerender } = renderHook(({ roles }: { roles: UserRole[] }) => useAdminMode(roles, onLeave), {
    initialProps: { roles: [role('Bakken Bygg AS')] },
  });
  await waitFor(() => expect(result.current.isOffered).toBe(true));
  expect(result.current).toMatchObject({ isAdminMode: false, companyName: undefined });

  act(() => result.current.choose(true));
  expect(result.current).toMatchObject({ isAdminMode: true, companyName: 'Bakken Bygg AS' });
  rerender({ roles: [role('Bakken Bygg AS'), role('Bakken Eiendom AS', 2)] });
  expect(result.current).toMatchObject({ isAdminMode: true, companyName: undefined });
  rerender({ roles: [] });
  expect(result.current).toMatchObject({ isOffered: false, isAdminMode: false });

  expect(onLeave).not.toHaveBeenCalled();
  act(() => result.current.choose(false));
  expect(onLeave).toHaveBeenCalledTimes(1);
});

it('goes back to the own plans when an order has ended, and shows companies again after that', async () => {
  const roles = [role('Bakken Bygg AS')];
  const { result, rerender } = renderHook(
    ({ params }: { params?: { scrollToTop: boolean } }) => useAdminMode(roles, () => {}, params),
    { initialProps: {} },
  );
  await waitFor(() => expect(result.current.isOffered).toBe(true));
  const params = { scrollToTop: true };
  act(() => result.current.choose(true));
  rerender({ params });
  expect(result.current.isAdminMode).toBe(false);
  act(() => result.current.choose(true));
  rerender({ params });
  expect(result.current.isAdminMode).toBe(true);
});

it.each([
  { selectedIndex: INDEX_LEFT, selected: ['Left'], answers: [INDEX_RIGHT] },
  { selectedIndex: INDEX_RIGHT, selected: ['Right'], answers: [INDEX_LEFT] },
  { selectedIndex: INDEX_NOT_SELECTED, selected: [], answers: [INDEX_LEFT, INDEX_RIGHT] },
])('a switch at $selectedIndex has $selected selected and answers $answers', ({ selectedIndex, selected, answers }) => {
  const onChange = jest.fn();
  render(
    <Switch
      leftButtonText="Left"
      rightButtonText="Right"
      selectedIndex={selectedIndex}
      onSelectedIndexChanged={onChange}
    />,
  );
  const halves = screen.getAllByRole('button');
  expect(screen.queryAllByRole('button', { selected: true })).toEqual(
    halves.filter(({ props }) => selected.includes(props.accessibilityLabel)),
  );
  for (const half of halves) fireEvent.press(half);
  expect(onChange.mock.calls).toEqual(answers.map((index) => [index]));
});
