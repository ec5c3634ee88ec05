import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AccessibilityInfo, Linking, StyleSheet } from 'react-native';
import type { BlockContent, Span, TextBlock } from './documents';
import { BlockContentRenderer, SanityRenderProvider } from './editorialText';
import { NestedBlockContentRenderer } from './nestedRichText';
import { BlockContentRendererV2 } from './RichText';

const span = (text: string, ...marks: string[]): Span => ({ _type: 'span', text, marks });
const paragraph = (children: Span[], more?: Partial<TextBlock>): TextBlock => ({ _type: 'block', children, ...more });

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

async function show(content: ReactElement, { screenReader = false } = {}) {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(screenReader);
  render(content);
  await act(async () => {});
}

const looks = {
  'short texts': (blocks: BlockContent) => <BlockContentRendererV2 blocks={blocks} />,
  articles: (blocks: BlockContent) => (
    <SanityRenderProvider>
      <BlockContentRenderer value={blocks} />
    </SanityRenderProvider>
  ),
};

const markDefs = [{ _key: 'k', _type: 'link', href: 'https://tavik.example/' }];
const words = [span('Read '), span('our ', 'k'), span('terms', 'k', 'strong')];

describe.each(Object.entries(looks))('links in %s', (_name, draw) => {
  it('are the marked words alone', async () => {
    await show(draw([paragraph(words, { markDefs })]));
    fireEvent.press(screen.getByRole('link', { name: 'our terms' }));
    await waitFor(() => expect(open).toHaveBeenLastCalledWith('https://tavik.example/'));
  });

  it.each([{}, { listItem: 'bullet' }, { listItem: 'number' }])(
    'are the whole paragraph or list item for a screen reader (%j)',
    async (kind) => {
      await show(draw([paragraph(words, { markDefs, ...kind }), paragraph([span('No link')])]), { screenReader: true });
      expect(screen.getAllByRole('link')).toHaveLength(1);
      expect(screen.getByRole('link', { name: 'Read our terms' })).toBeOnTheScreen();
    },
  );

  it('can all be opened with a screen reader, each after the first by its own words', async () => {
    const both = [...markDefs, { _key: 'h', _type: 'link', href: 'https://tavik.example/help' }];
    const children = [...words, span(' or '), span('get ', 'h'), span('help', 'h', 'strong')];
    await show(draw([paragraph(children, { markDefs: both })]), { screenReader: true });
    for (const [name, path] of [
      ['Read our terms or get help', ''],
      ['get help', 'help'],
    ]) {
      fireEvent.press(screen.getByRole('link', { name }));
      await waitFor(() => expect(open).toHaveBeenLastCalledWith(`https://tavik.example/${path}`));
    }
  });

  it('stay links in headings for a screen reader, as large as the heading', async () => {
    await show(draw([paragraph(words, { markDefs, style: 'h2' })]), { screenReader: true });
    const link = screen.getByRole('link', { name: 'our terms' });
    expect(StyleSheet.flatten(link.props.style).fontSize).toBeUndefined();
  });
});

it('keeps the words of a mark that it does not know and leaves out unknown objects', async () => {
  const unknown = { _type: 'module.video', content: [paragraph([span('Video')])] } as unknown as TextBlock;
  const words = [span('Do '), span('not', 'underline'), span(' call')];
  const blocks = [paragraph(words, { style: null, listItem: null, markDefs: null }), unknown];
  for (const draw of Object.values(looks)) {
    await show(draw(blocks));
    expect(screen.getByText('Do not call')).toBeOnTheScreen();
    expect(screen.queryByText('Video')).toBeNull();
  }
});

it('draws the lists and link buttons among short texts where they are asked for', async () => {
  const blocks: BlockContent = [
    { _type: 'module.iconBulletList', items: [{ _key: 'a', content: [paragraph([span('Free roaming')])] }] },
    { _type: 'module.externalLinkButton', label: 'Order', url: 'https://tavik.example/order' },
  ];
  await show(<NestedBlockContentRenderer blocks={blocks} />);
  expect(screen.getByText('Free roaming')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('link', { name: 'Order' }));
  await waitFor(() => expect(open).toHaveBeenLastCalledWith('https://tavik.example/order'));
});

it('fills the first place of each variable, and draws one block like a list of one', async () => {
  const text = '{{name}}, {{name}}';
  await show(<BlockContentRendererV2 blocks={paragraph([span(text)])} replacementMap={new Map([['name', '$&']])} />);
  expect(screen.getByText('$&, {{name}}')).toBeOnTheScreen();
});
