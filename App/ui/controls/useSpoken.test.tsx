/*
 * Renders message boxes, a tooltip and error texts, and compares what they hand to the mocked
 * screen reader call with the exact list of words expected. An empty list therefore means silence,
 * and a repeated announcement fails as surely as a missing one.
 */
import { NavigationContext } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo } from 'react-native';
import { InfoBoxType } from '@/foundation/vocabulary';
import { ErrorText } from '../boxes/ErrorText';
import { InfoBox } from '../boxes/InfoBox';
import { Tooltip } from '../boxes/Tooltip';
import { FormError } from '../forms/FormGroupInput';

const speak = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
const spoken = () => speak.mock.calls.map(([text]) => text);
beforeEach(() => void speak.mockClear());

it.each([
  ['a red box', <InfoBox key="1" type={InfoBoxType.Red} title="Sorry" text="No" />, ['Sorry. No']],
  ['a yellow box', <InfoBox key="2" text="By the way" />, []],
  ['what became of a press', <InfoBox key="6" isOutcome text="Sent" />, ['Sent']],
  ['why a row is greyed', <Tooltip key="3" text="Too young" position={{}} />, ['Too young']],
  ['what a field lacks', <FormError key="4" error="No e-mail" />, ['No e-mail']],
  ['a failure', <ErrorText key="5" title="Sorry" text="No answer" />, ['Sorry. No answer']],
])('says %s once or never, with no live region to say it again', (_what, element, words) => {
  // There is no NavigationContext here, and useSpoken takes a missing one as a focused screen. The
  // second render leaves the text unchanged, so it must add no announcement.
  render(element);
  screen.rerender(element);
  expect(spoken()).toEqual(words);
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/LiveRegion|aria-live/);
});

it('says nothing on a screen that the user has left', () => {
  // Only an isFocused that returns false silences useSpoken; the rest of the navigation object
  // isn't needed, hence the cast.
  const navigation = { isFocused: () => false } as ComponentProps<typeof NavigationContext>['value'];
  render(
    <NavigationContext value={navigation}>
      <ErrorText text="No answer" />
    </NavigationContext>,
  );
  expect(spoken()).toEqual([]);
});
