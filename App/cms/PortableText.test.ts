import type { Span, TextBlock } from './documents';
import { groupLists, type ListGroup, nestMarks } from './PortableText';

const block = (text: string, listItem?: string, level?: number): TextBlock => ({
  _type: 'block',
  children: [{ _type: 'span', text }],
  listItem,
  level,
});

type Outline = string | { [kind: string]: Outline[] };
const outline = (groups: (object | ListGroup)[]): Outline[] =>
  groups.map((group) =>
    'items' in group
      ? { [(group as ListGroup).kind]: outline((group as ListGroup).items) }
      : ((group as TextBlock).children?.[0]?.text ?? ''),
  );

it.each<[string, TextBlock[], Outline[]]>([
  [
    'paragraphs end a list',
    [block('a', 'bullet'), block('b'), block('c', 'bullet')],
    [{ bullet: ['a'] }, 'b', { bullet: ['c'] }],
  ],
  [
    'an inner list leads back to the outer one',
    [block('a', 'bullet', 1), block('b', 'number', 2), block('c', 'bullet', 3), block('d', 'bullet', 1)],
    [{ bullet: ['a', { number: ['b', { bullet: ['c'] }] }, 'd'] }],
  ],
  [
    'another kind starts another list',
    [block('a', 'bullet'), block('b', 'number'), block('c', 'bullet')],
    [{ bullet: ['a'] }, { number: ['b'] }, { bullet: ['c'] }],
  ],
  [
    'a text may begin with an inner level',
    [block('a', 'bullet', 2), block('b', 'bullet', 1)],
    [{ bullet: ['a'] }, { bullet: ['b'] }],
  ],
])('groups lists: %s', (_name, blocks, expected) => {
  expect(outline(groupLists(blocks))).toEqual(expected);
});

const span = (text: string, ...marks: string[]): Span => ({ _type: 'span', text, marks });

it.each([
  [
    [span('a'), span('b', 'strong')],
    ['a', { mark: 'strong', parts: ['b'] }],
  ],
  [
    [span('see ', 'link'), span('our', 'strong', 'link'), span(' page', 'link')],
    [{ mark: 'link', parts: ['see ', { mark: 'strong', parts: ['our'] }, ' page'] }],
  ],
  [
    [span('a', 'em'), span('b', 'em', 'strong'), span('c', 'strong')],
    [
      { mark: 'em', parts: ['a', { mark: 'strong', parts: ['b'] }] },
      { mark: 'strong', parts: ['c'] },
    ],
  ],
])('nests the marks of %j', (spans, expected) => {
  expect(nestMarks(spans)).toEqual(expected);
});
