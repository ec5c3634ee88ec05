/*
 * Turns content from the CMS into what the plain box can draw, and builds the ready-made notices
 * on top of that. `InfoBox` translates the title, wraps rich text in a drawing function and makes
 * a picture of a themed image, then hands everything to `PlainInfoBox`. The other components add a
 * retry button, a section around the box, or both. Those for failed loads share one nervous box,
 * which also deals with a retry that fails.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { type BlockContent, isOfType, type Localized, type ThemedImage } from '@/cms/documents';
import { ThemedSanityImage } from '@/cms/images';
import { LocalizedRichText } from '@/cms/RichText';
import { failureOf } from '@/foundation/failureOf';
import type { ReplacementMap } from '@/foundation/formatting';
import { InfoBoxType, VarededuMood } from '@/foundation/vocabulary';
import { type LocalizedText, useStrings, useTranslate } from '@/localization';
import { paddingAndMargin } from '../base/tokens';
import { Button, ButtonType } from '../controls/Button';
import { Section, SectionContent } from '../rows/sections';
import { PlainInfoBox, type PlainInfoBoxProps } from './PlainInfoBox';

/**
 * The three props are omitted before they are declared again, since an intersection with the old
 * types would narrow them instead of widening them.
 */
type InfoBoxProps = Omit<PlainInfoBoxProps, 'title' | 'text' | 'icon'> & {
  title?: string | LocalizedText;
  /** A text, or rich text in both languages. */
  text?: string | Localized<BlockContent>;
  /** By name, the texts that replace "{{name}}" in rich text. */
  replacementMap?: ReplacementMap;
  icon?: string | ThemedImage;
};

/** The notice of the app: a coloured box with an icon or the mascot, a title, a text and perhaps a button. */
export function InfoBox({ title, text, icon, replacementMap, ...rest }: InfoBoxProps) {
  const translate = useTranslate();
  // `PlainInfoBox` calls this with the look a plain text would have. The cast holds because the
  // function is handed over only when `text` is an object. The style context falls back to yellow,
  // the same default that the plain box uses for its ground.
  const drawRichText = (style: StyleProp<TextStyle>) => (
    <LocalizedRichText
      endsTight
      content={text as Localized<BlockContent>}
      textStyle={style}
      styleContext={rest.type ?? InfoBoxType.Yellow}
      replacementMap={replacementMap}
    />
  );
  // Plain strings pass through unchanged. A missing icon stays undefined, so the plain box falls
  // back to its own default, while an empty string still leaves the icon out.
  return (
    <PlainInfoBox
      {...rest}
      title={typeof title === 'object' ? translate(title) : title}
      text={text && typeof text === 'object' ? drawRichText : text}
      icon={isOfType(icon, 'lightMode') ? <ThemedSanityImage image={icon} width={24} height={24} /> : icon}
    />
  );
}

type InfoBoxWithRetryButtonProps = Pick<InfoBoxProps, 'isOutcome' | 'varededuMood' | 'style'> & {
  strings: { title?: string; text?: string; retryButton?: string };
  onRetry: () => unknown;
};

/**
 * The worried mascot also centres the box. The arrow around `onRetry` keeps the press event from
 * reaching it as an argument.
 */
export const InfoBoxWithRetryButton = ({
  strings,
  onRetry,
  varededuMood = VarededuMood.Worried,
  ...box
}: InfoBoxWithRetryButtonProps) => (
  <InfoBox {...box} title={strings.title} text={strings.text} varededuMood={varededuMood}>
    <Button
      type={ButtonType.Secondary}
      label={strings.retryButton}
      onPress={() => onRetry()}
      style={{ marginTop: paddingAndMargin.md }}
    />
  </InfoBox>
);

type SectionInfoBoxProps = Pick<
  InfoBoxProps,
  'varededuSize' | 'varededuMood' | 'type' | 'isOutcome' | 'title' | 'text' | 'centered' | 'testID' | 'children'
> & { separator?: boolean; fullHeight?: boolean; style?: StyleProp<ViewStyle> };

/**
 * The size takes effect only when a mood is given, since without one no mascot is drawn.
 */
export const SectionInfoBox = ({
  varededuSize = 48,
  separator = false,
  fullHeight,
  style,
  ...box
}: SectionInfoBoxProps) => (
  <Section style={style} seperator={separator} fullHeight={fullHeight}>
    <SectionContent style={{ paddingVertical: paddingAndMargin.md }}>
      <InfoBox {...box} varededuSize={varededuSize} />
    </SectionContent>
  </Section>
);

interface LoadFailure {
  /** Loads again. It may reject: the next box then tells the new failure. */
  onRetry?: () => unknown;
}

function SectionNervousBox({ onRetry, ...box }: Pick<InfoBoxProps, 'title' | 'text' | 'isOutcome'> & LoadFailure) {
  const { try_again } = useStrings().Commons;
  // Being async, this turns an error thrown at once into a rejection too, so the single catch on
  // the button covers both kinds of failure.
  const retry = async () => onRetry?.();
  return (
    <Section>
      <SectionContent style={{ marginVertical: paddingAndMargin.lg }}>
        <InfoBox {...box} varededuMood={VarededuMood.Nervous}>
          {onRetry && <Button type={ButtonType.Secondary} label={try_again} onPress={() => retry().catch(() => {})} />}
        </InfoBox>
      </SectionContent>
    </Section>
  );
}

type SectionErrorProps = Pick<InfoBoxProps, 'isOutcome'> & LoadFailure & { error?: string };

/**
 * Without an error text the box still shows the mascot, and the button if there is a retry.
 */
export const SectionErrorWithInfoBox = ({ error, ...rest }: SectionErrorProps) => (
  <SectionNervousBox {...rest} text={error} />
);

/** Tells in the server's words why a query failed, or in ours when the server gave none. */
export const SectionEndpointErrorWithInfoBox = ({ error, onRetry }: { error: unknown } & LoadFailure) => (
  <SectionNervousBox {...failureOf(error)} onRetry={onRetry} />
);
