import { lazy, Suspense } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import { logger } from '@/foundation/logger';
import { Body } from '../base/text';

export type MarkdownBodyProps = {
  children?: string;
  textColor?: string;
  style?: { paragraph?: TextStyle; list?: ViewStyle };
};

const PlainText = ({ children, textColor, style }: MarkdownBodyProps) => (
  <Body style={[style?.paragraph, { color: textColor }]}>{children}</Body>
);

/** The parser is heavy and few screens need it. A text that cannot be parsed is still there to read. */
const MarkdownText = lazy(() =>
  import('./MarkdownText').then(
    ({ MarkdownText }) => ({ default: MarkdownText }),
    (error) => {
      logger.warning(error);
      return { default: PlainText };
    },
  ),
);

/** Keeps the place of the text, so that what stands below doesn't move away from a finger. */
const Placeholder = ({ style, ...rest }: MarkdownBodyProps) => (
  <PlainText {...rest} style={{ paragraph: { ...style?.paragraph, opacity: 0 } }} />
);

/** A text written in markdown, drawn with the app's own texts, lists and links. */
export const MarkdownBody = (props: MarkdownBodyProps) => (
  <Suspense fallback={<Placeholder {...props} />}>
    <MarkdownText {...props} />
  </Suspense>
);
