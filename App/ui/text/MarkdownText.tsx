import { type ComponentType, Fragment, type ReactNode, useEffect, useState } from 'react';
import { Image, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { openUrl } from '@/foundation/openUrl';
import { useColors, useIsScreenReaderEnabled } from '../base/appearance';
import { Body, type BodyProps, Heading, LargeTitle, SubHeading, Title } from '../base/text';
import { isIos, paddingAndMargin } from '../base/tokens';
import { InlineLink, LinkedText } from '../controls/links';
import { Dot } from '../rows/Dot';
import { SectionBorder } from '../rows/sections';
import type { MarkdownBodyProps } from './MarkdownBody';
import { type MarkdownNode, parseMarkdown } from './markdownTree';

export function MarkdownText({ children, textColor, style }: MarkdownBodyProps) {
  const screenReader = useIsScreenReaderEnabled();
  const paragraph = { textAlign: 'left', marginBottom: lg, ...style?.paragraph } as const;
  const list = { marginBottom: md, ...style?.list };
  return <View>{draw(parseMarkdown(children ?? ''), { color: textColor, paragraph, list, screenReader })}</View>;
}

/** What a node needs to know of the text around it. */
type Surroundings = {
  color?: string;
  paragraph: TextStyle;
  list: ViewStyle;
  screenReader: boolean;
  /** Set inside a numbered list. */
  delimiter?: string;
  /** The paragraph around is a link as a whole. */
  isLink?: boolean;
};
type Rule = (node: MarkdownNode, around: Surroundings, index: number) => ReactNode;

const draw = (nodes: MarkdownNode[], around: Surroundings): ReactNode =>
  nodes.map((node, index) => (
    <Fragment key={index}>{(rules[node.kind] ?? drawChildren)(node, around, index)}</Fragment>
  ));

const drawChildren: Rule = ({ children }, around) => draw(children, around);

const heading =
  (Text: ComponentType<BodyProps>): Rule =>
  ({ children }, around) => <Text style={{ color: around.color, marginBottom: sm }}>{draw(children, around)}</Text>;

/** A piece of a text takes its size from the text around it; colours are not handed down and have to be given. */
const inline = ({ color }: Surroundings): TextStyle => ({ color, fontSize: undefined, lineHeight: undefined });

const inlineText =
  (look: BodyProps): Rule =>
  ({ children, text }, around) => (
    <Body {...look} style={[inline(around), look.style]}>
      {text || draw(children, around)}
    </Body>
  );

const openLink = (url?: string) => () => openUrl(url, { counted: false });

const link: Rule = ({ children, url }, around) =>
  around.isLink ? (
    <Body style={inline(around)}>{draw(children, around)}</Body>
  ) : (
    <InlineLink textStyle={inline(around)} onPress={openLink(url)}>
      {draw(children, around)}
    </InlineLink>
  );

const linksIn = (nodes: MarkdownNode[]): MarkdownNode[] =>
  nodes.flatMap((node) => (node.kind === 'link' && node.url ? node : linksIn(node.children)));

const paragraph: Rule = ({ children }, around) => {
  const { textAlign, marginBottom } = around.paragraph;
  if (children.every(({ kind }) => kind === 'image')) {
    return children.map(({ url, text }, index) => <Picture key={index} url={url} label={text} gap={marginBottom} />);
  }
  const links = around.screenReader ? linksIn(children) : [];
  if (links.length) {
    return (
      <LinkedText
        textStyle={{ color: around.color }}
        links={links.map((node) => ({ onPress: openLink(node.url), children: draw(node.children, around) }))}
      >
        {draw(children, { ...around, isLink: true })}
      </LinkedText>
    );
  }
  return <Body style={{ color: around.color, textAlign, paddingBottom: marginBottom }}>{draw(children, around)}</Body>;
};

/** Inside a list item or a quote, the distances are those of the item or the quote. */
const nested = (around: Surroundings): Surroundings => ({
  ...around,
  paragraph: { textAlign: 'left', marginBottom: 0 },
  list: { ...around.list, marginBottom: 0 },
});

/** Numbers win: a plain list within a numbered one is numbered too. */
const listItem: Rule = ({ children }, around, index) => (
  <View style={styles.item}>
    {around.delimiter ? (
      <Body style={[styles.marker, { color: around.color }]}>{`${index + 1}${around.delimiter}`}</Body>
    ) : (
      <Dot color={around.color} style={[styles.marker, styles.dot]} />
    )}
    <View style={styles.itemText}>{draw(children, nested(around))}</View>
  </View>
);

/** iPhones have no font by the general name. */
const codeFont = { fontFamily: isIos ? 'Menlo' : 'monospace' };

const codeBlock: Rule = ({ text }, { color }) => <Body style={[codeFont, styles.block, { color }]}>{text}</Body>;
const cell: Rule = ({ children, kind }, around) => (
  <Body bold={kind === 'th'} style={[styles.cell, { color: around.color }]}>
    {draw(children, around)}
  </Body>
);

const rules: Record<string, Rule> = {
  text: ({ text }) => text,
  image: ({ text }) => text,
  // Texts are written for narrow columns: a new line in them is meant.
  softbreak: () => '\n',
  hardbreak: () => '\n',
  strong: inlineText({ bold: true }),
  em: inlineText({ style: { fontStyle: 'italic' } }),
  s: inlineText({ style: { textDecorationLine: 'line-through' } }),
  code_inline: inlineText({ style: codeFont }),
  link,
  h1: heading(LargeTitle),
  h2: heading(Heading),
  h3: heading(Title),
  h4: heading(SubHeading),
  h5: heading(SubHeading),
  h6: heading(SubHeading),
  paragraph,
  bullet_list: ({ children }, around) => <View style={around.list}>{draw(children, around)}</View>,
  ordered_list: ({ children, delimiter }, around) => (
    <View style={around.list}>{draw(children, { ...around, delimiter })}</View>
  ),
  list_item: listItem,
  blockquote: ({ children }, around) => <Quote>{draw(children, nested(around))}</Quote>,
  code_block: codeBlock,
  fence: codeBlock,
  hr: () => <SectionBorder style={styles.block} />,
  table: ({ children }, around) => <View style={styles.block}>{draw(children, around)}</View>,
  tr: ({ children }, around) => <View style={styles.tableRow}>{draw(children, around)}</View>,
  th: cell,
  td: cell,
};

/** As wide as the text, as high as its own shape asks for. */
function Picture({ url, label, gap }: { url?: string; label: string; gap: TextStyle['marginBottom'] }) {
  const [aspectRatio, setAspectRatio] = useState<number>();
  useEffect(() => {
    if (url) Image.getSize(url, (width, height) => setAspectRatio(width / height), noPicture);
  }, [url]);
  if (!aspectRatio) return <Body>{label}</Body>;
  return (
    <Image source={{ uri: url }} accessibilityLabel={label} style={{ width: '100%', aspectRatio, marginBottom: gap }} />
  );
}
/** The picture's description is shown instead. */
const noPicture = () => {};

const Quote = ({ children }: { children: ReactNode }) => (
  <View style={[styles.quote, { borderLeftColor: useColors().border }]}>{children}</View>
);

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  item: { flexDirection: 'row', marginBottom: sm },
  itemText: { flex: 1, gap: sm },
  marker: { marginRight: md },
  dot: { marginTop: 9 },
  block: { marginBottom: lg },
  quote: { borderLeftWidth: 2, paddingLeft: md, marginBottom: lg, gap: sm },
  tableRow: { flexDirection: 'row', gap: sm },
  cell: { flex: 1 },
});
