import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { setDateLocale } from '@/foundation/dateLocale';
import { Languages } from '@/foundation/vocabulary';
import { type StringTypes, tables } from './tables';

type Rendered = ReturnType<ReturnType<typeof render>['toJSON']> | string;

export function textOf(element: ReactElement): string {
  const join = (node: Rendered): string => {
    if (typeof node === 'string') return node;
    return [node].flat().reduce((text, part) => text + (part?.children ?? []).map(join).join(''), '');
  };
  return join(render(element).toJSON());
}

type Case = [name: string, read: (strings: StringTypes) => unknown, english: unknown, norwegian: unknown];

/** One test a case: what both tables give for the same values. */
export function expectTexts(cases: Case[]) {
  it.each(cases)('%s', (_, read, english, norwegian) => {
    setDateLocale(Languages.en);
    expect(read(tables.en)).toEqual(english);
    setDateLocale(Languages.nb);
    expect(read(tables.nb)).toEqual(norwegian);
  });
}
