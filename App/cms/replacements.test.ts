/*
 * Pins down how variables are filled into a document and what a replacement entry shows when its
 * value is missing.
 */
import { createReplacementMapVariable, replaceSanityContent } from './replacements';

it('fills a whole document and keeps its structure, whatever a value holds', () => {
  const page = {
    id: 'a',
    none: null,
    parts: ['{{name}} and {{name}}', { '{{name}}': '{{price}}, {{other}}' }],
    size: 2,
  };
  // A `$&` would be expanded by a plain string replace, and quotes or backslashes would break
  // filling in serialized text. The `{{price}}` inside is filled too, because `name` is applied
  // before `price`.
  const name = 'A "quoted" \\ $& {{price}}';
  const filled = 'A "quoted" \\ $& 0';
  expect(replaceSanityContent(page, { name, price: 0 })).toEqual({
    id: 'a',
    none: null,
    parts: [`${filled} and ${filled}`, { [filled]: '0, {{other}}' }],
    size: 2,
  });
  // The input must stay untouched, since filling returns a copy.
  expect(page.parts[0]).toBe('{{name}} and {{name}}');
  expect(replaceSanityContent(null, { name })).toBeNull();
});

// Falsy values give way to the fallback, so the number 0 is replaced while the text "0" stays. If
// both are falsy, the name is shown.
it.each([
  { value: 'a', fallback: 'b', expected: 'a' },
  { value: '0', fallback: undefined, expected: '0' },
  { value: '', fallback: 'b', expected: 'b' },
  { value: 0, fallback: 'b', expected: 'b' },
  { value: undefined, fallback: '', expected: 'MissingValue[msisdn]' },
])('shows $expected for the value $value with the fallback $fallback', ({ value, fallback, expected }) => {
  expect(createReplacementMapVariable('msisdn', value, fallback)).toEqual(['msisdn', expected]);
});
