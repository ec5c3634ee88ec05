/*
 * Checks how emoji are divided into rows and which form a drag reaches, then operates the whole
 * picker with mocked callbacks. The picker shows its list only after layout events, which the test
 * has to send itself.
 */
import 'react-native-gesture-handler/jestSetup';

import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { localizedStrings } from '@/localization';
import { EmojiBottomSheetScreen, type EmojiSheetParams } from './EmojiBottomSheetScreen';
import { EmojiListItemType, getEmojisPerRow, getHighlightedForm, getListItems } from './emojiRows';

const { HEADER, CATEGORY_TITLE, EMOJI_ROW, FOOTER } = EmojiListItemType;
/**
 * Numbers as text are enough, since the layout only counts and slices the entries.
 */
const emojis = (count: number) => Array.from({ length: count }, (_, index) => String(index));

it.each([
  { count: 13, rows: [6, 6, 1] },
  { count: 12, rows: [6, 6] },
  { count: 0, rows: [] },
])('lays out $count emoji in rows of six', ({ count, rows }) => {
  expect(getEmojisPerRow(375, 38)).toBe(6);
  // The second argument replaces the built-in emoji, leaving a single category. With none in it,
  // only header and footer remain.
  const items = getListItems(6, { flags: emojis(count) });
  expect(items.map(({ type }) => type)).toEqual([
    HEADER,
    ...(count ? [CATEGORY_TITLE] : []),
    ...rows.map(() => EMOJI_ROW),
    FOOTER,
  ]);
  const emojiRows = items.filter((item) => item.type === EMOJI_ROW);
  expect(emojiRows.map((row) => row.emojis.length)).toEqual(rows);
  expect(emojiRows.map((row) => row.isLast)).toEqual(rows.map((_, index) => index === rows.length - 1));
});

// Each 30 points begun move one form, rounded up and kept within the strip. From cell 2, 31 points
// give 0 + 2 = 2; from cell 5, -31 give 5 - 1 = 4. Cell 3 is the first of the right half, so it
// starts at the last form.
it.each([
  { index: 0, drag: 0, forms: 6, form: 0 },
  { index: 0, drag: 1, forms: 6, form: 1 },
  { index: 2, drag: 31, forms: 6, form: 2 },
  { index: 2, drag: 400, forms: 6, form: 5 },
  { index: 2, drag: -50, forms: 6, form: 0 },
  { index: 3, drag: 0, forms: 6, form: 5 },
  { index: 5, drag: -31, forms: 6, form: 4 },
  { index: 5, drag: -400, forms: 6, form: 0 },
  { index: 5, drag: 0, forms: 3, form: 2 },
])('a drag of $drag points from cell $index reaches form $form of $forms', ({ index, drag, forms, form }) =>
  expect(getHighlightedForm(drag, forms, index, 6)).toBe(form),
);

describe('the picker', () => {
  const goBack = jest.fn();
  const onChangeEmoji = jest.fn();
  beforeEach(() => jest.clearAllMocks());
  // The insets are provided by hand because useSafeAreaInsets throws without a provider.
  const open = (params?: EmojiSheetParams) =>
    render(
      <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
        <EmojiBottomSheetScreen navigation={{ goBack }} route={{ params }} />
      </SafeAreaInsetsContext>,
    );

  it('reports one emoji, however often it is pressed, and leaves', () => {
    open({ subscriptionId: 7, onChangeEmoji });
    // Only host elements have a string as type; this leaves out components that merely pass
    // onLayout on.
    const probes = screen.root.findAll(
      ({ type, props }) => typeof type === 'string' && typeof props.onLayout === 'function',
    );
    // All probes get the same layout, and each reads the sizes it needs. Once all are known, the
    // list appears.
    for (const probe of probes) fireEvent(probe, 'layout', { nativeEvent: { layout: { width: 38, height: 44 } } });
    fireEvent.press(screen.getByText('😀'));
    // The mocked goBack leaves the sheet in place, so further presses still arrive and must be
    // ignored.
    fireEvent.press(screen.getByText('😃'));
    fireEvent.press(screen.getAllByText(localizedStrings.EmojiSheet.cancel)[0]!);
    expect(onChangeEmoji.mock.calls).toEqual([['😀', 7]]);
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  it('leaves at once when nobody waits for the emoji any more', () => {
    // Without params there is no function to call, so the effect closes the sheet without a press.
    open();
    expect(goBack).toHaveBeenCalledTimes(1);
  });
});
