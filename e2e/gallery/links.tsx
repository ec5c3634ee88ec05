/*
 * Shows links as buttons and inside running text, then highlight boxes and bullet lists. Short and
 * long labels stand side by side to show how each control wraps. One set of bullet texts is
 * repeated under six bullet styles, so the lists can be compared line by line.
 */
import { View } from 'react-native';
import { InfoBoxType } from '../../App/foundation/vocabulary';
import { Body, Label } from '../../App/ui/base/text';
import { HighlightBox } from '../../App/ui/boxes/HighlightBox';
import { ButtonType } from '../../App/ui/controls/Button';
import { ExternalLinkButton, InlineLink, LinkButton } from '../../App/ui/controls/links';
import { BulletItem, BulletList, BulletStyle } from '../../App/ui/rows/BulletList';

/**
 * A list takes plain strings as well as objects, and an object can put bold text before the rest;
 * "Fet " carries its own trailing space. A third item with a link is added where the lists are
 * drawn.
 */
const items = [
  'En kort linje',
  { boldText: 'Fet ', text: 'og vanlig tekst som går over mer enn én linje på en telefon' },
];

export function LinksSection() {
  // With flex-start the children take the width of their content instead of stretching across the
  // column, so a button shows its natural size. The explicit space before the inline link is
  // needed because JSX drops whitespace at a line break.
  return (
    <View style={{ gap: 12, alignItems: 'flex-start' }}>
      <LinkButton label="Link button" withIcon />
      <LinkButton label="A link button with a text that is too long for one line" withIcon />
      <ExternalLinkButton type={ButtonType.Tertiary} label="External link" />
      <Body>
        Running text with an{' '}
        <InlineLink label="inline link that breaks across lines" url="https://example.com" withIcon /> in the middle of
        it.
      </Body>
      <HighlightBox important>
        <Body>
          Important, with <InlineLink label="a link" url="https://example.com" styleContext={InfoBoxType.Yellow} />
        </Body>
      </HighlightBox>
      <HighlightBox>
        <Body>Not so important</Body>
      </HighlightBox>
      {[
        BulletStyle.Dot,
        BulletStyle.FilledDot,
        BulletStyle.Tick,
        BulletStyle.Lock,
        BulletStyle.Number,
        BulletStyle.Point,
      ].map((style) => (
        <BulletList
          key={style}
          bulletStyle={style}
          items={[...items, { text: 'En lenke som også går over mer enn én linje', link: 'https://example.com' }]}
        />
      ))}
      <BulletItem isFirst item={<Label>A ready-made element</Label>} />
    </View>
  );
}
