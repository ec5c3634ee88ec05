import MarkdownIt, { type Token } from 'markdown-it';

export type MarkdownNode = {
  /** "paragraph", "bullet_list", "h1", "text" and so on. */
  kind: string;
  text: string;
  children: MarkdownNode[];
  /** The address of a link or an image. */
  url?: string;
  /** What follows the numbers of a numbered list. */
  delimiter: string;
};

const parser = new MarkdownIt();

/** "**bold **" is meant to be bold, but the parser would show its asterisks. */
const boldWithBlank = /\*\*([^*\s][^*\n]*?)( *)\*\*/g;

/** The text as a tree; the parser itself gives a flat list of openings and closings. */
export function parseMarkdown(text: string): MarkdownNode[] {
  return toTree(parser.parse(text.replace(boldWithBlank, '**$1**$2'), {}));
}

function toTree(tokens: readonly Token[]): MarkdownNode[] {
  const root: MarkdownNode[] = [];
  const open = [root];
  for (const token of tokens) {
    const siblings = open.at(-1) ?? root;
    if (token.nesting < 0) {
      open.pop();
    } else if (token.type === 'inline') {
      siblings.push(...toTree(token.children ?? []));
    } else {
      const node = toNode(token);
      siblings.push(node);
      if (token.nesting > 0) open.push(node.children);
    }
  }
  return root;
}

function toNode(token: Token): MarkdownNode {
  const url = token.attrGet('href') ?? token.attrGet('src');
  return {
    kind: token.type === 'heading_open' ? token.tag : token.type.replace('_open', ''),
    text: token.content,
    children: [],
    url: url === null ? undefined : String(url),
    delimiter: token.markup,
  };
}
