import { Text, type TextProps } from 'react-native';
import { emojiFont } from './emojiFont';

/** Nothing for an empty text, so that it takes no room either. */
export const EmojiView = ({ content, style, ...rest }: TextProps & { content?: string }) =>
  content ? (
    <Text {...rest} style={[emojiFont, style]}>
      {content}
    </Text>
  ) : null;
