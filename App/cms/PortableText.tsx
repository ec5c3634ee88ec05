import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { paddingAndMargin } from '@/ui/base/tokens';
import type { Annotation, BlockContent, ContentObject, Span, TextBlock } from './documents';

/** Where an element stands among its siblings. */
export type Place = { index: number; isLast: boolean };

/** How one look draws each kind of element. */
export type Drawers = {
  block(block: TextBlock, place: Place, children: ReactNode): ReactNode;
  /** `mark` names a decorator; a mark with more to it, such as a link, comes with its annotation. */
  mark(mark: string, annotation: Annotation | undefined, block: TextBlock, children: ReactNode): ReactNode;
  list(kind: string, place: Place, children: ReactNode): ReactNode;
  listItem(item: TextBlock, index: number, children: ReactNode): ReactNode;
  object(object: ContentObject, index: number): ReactNode;
};

export type ListGroup = { kind: string; level: number; items: (TextBlock | ListGroup)[] };

/** Gathers list items, which stand one by one between the paragraphs, into lists and lists within them. */
export function groupLists(blocks: BlockContent): (BlockContent[number] | ListGroup)[] {
  const groups: (BlockContent[number] | ListGroup)[] = [];
  let open: ListGroup[] = [];
  for (const block of blocks) {
    if (block._type !== 'block' || !block.listItem) {
      open = [];
      groups.push(block);
      continue;
    }
    const { listItem: kind } = block;
    const level = block.level ?? 1;
    open = open.filter((list) => list.level < level || (list.level === level && list.kind === kind));
    let list = open.at(-1);
    if (list?.level !== level) {
      const inner: ListGroup = { kind, level, items: [] };
      (list?.items ?? groups).push(inner);
      open.push(inner);
      list = inner;
    }
    list.items.push(block);
  }
  return groups;
}

type MarkedText = string | { mark: string; parts: MarkedText[] };

/** Turns the marks of each span into nested ones, so that a link with a bold word in it stays one link. */
export function nestMarks(spans: Span[]): MarkedText[] {
  const [first, ...others] = spans;
  if (!first) return [];
  const runOf = (mark: string) => {
    const end = spans.findIndex(({ marks }) => !marks?.includes(mark));
    return end < 0 ? spans.length : end;
  };
  const [mark] = [...(first.marks ?? [])].sort((one, other) => runOf(other) - runOf(one));
  if (mark === undefined) return [first.text, ...nestMarks(others)];
  const run = spans.slice(0, runOf(mark)).map((span) => ({ ...span, marks: span.marks?.filter((m) => m !== mark) }));
  return [{ mark, parts: nestMarks(run) }, ...nestMarks(spans.slice(run.length))];
}

/** Draws rich text with the given look. */
export function PortableText({ blocks, drawers }: { blocks: BlockContent; drawers: Drawers }): ReactNode {
  const drawParts = (parts: MarkedText[], block: TextBlock): ReactNode =>
    parts.map((part, index) => {
      if (typeof part === 'string') return part;
      const annotation = block.markDefs?.find(({ _key }) => _key === part.mark);
      const children = drawParts(part.parts, block);
      return (
        <Fragment key={index}>{drawers.mark(annotation?._type ?? part.mark, annotation, block, children)}</Fragment>
      );
    });

  const drawText = (block: TextBlock) =>
    drawParts(nestMarks((block.children ?? []).filter(({ text }) => typeof text === 'string')), block);

  const drawList = ({ kind, items }: ListGroup, place: Place): ReactNode => {
    const numbers = new Map(items.filter((item) => '_type' in item).map((item, index) => [item, index]));
    const rows = items.map((item, row) =>
      '_type' in item ? (
        <Fragment key={row}>{drawers.listItem(item, numbers.get(item) ?? 0, drawText(item))}</Fragment>
      ) : (
        <View key={row} style={{ marginLeft: paddingAndMargin.lg, marginTop: paddingAndMargin.sm }}>
          {drawList(item, { index: 0, isLast: true })}
        </View>
      ),
    );
    return drawers.list(kind, place, rows);
  };

  const groups = groupLists(blocks);
  return groups.map((group, index) => {
    const place = { index, isLast: index === groups.length - 1 };
    const draw = () => {
      if (!('_type' in group)) return drawList(group, place);
      return group._type === 'block' ? drawers.block(group, place, drawText(group)) : drawers.object(group, index);
    };
    return <Fragment key={index}>{draw()}</Fragment>;
  });
}
