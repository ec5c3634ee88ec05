import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Varededu } from '@/artwork/Varededu';
import { findLocaleStringComponent, SanityComponentFactory } from '@/cms/componentPage';
import type { ComponentPage } from '@/cms/documents';
import type { ReplacementMap } from '@/foundation/formatting';
import type { VarededuMood } from '@/foundation/vocabulary';
import { useTranslate } from '@/localization';
import { Body, Heading } from '../base/text';
import { paddingAndMargin } from '../base/tokens';
import { ButtonList, type ButtonListEntry } from '../controls/Button';
import { useSpoken } from '../controls/useSpoken';
import type { IconType } from '../icons/Icon';
import { Section, SectionContent } from '../rows/sections';
import { InfoBox } from './InfoBox';

export const varededuSize = 120;

type ActionButton = {
  text: string;
  onPress?: () => unknown;
  disabled?: boolean;
  loading?: boolean;
  rightIcon?: IconType;
};

type ActionButtonsSectionProps = {
  /** A page of the CMS; the ids below name its parts. */
  componentPage?: ComponentPage | null;
  replacementMap?: ReplacementMap;
  headingId?: string;
  graphicId?: string;
  bodyId?: string;
  /** Not shown when `headingId` is given. */
  heading?: string;
  /** A text, or content that is drawn as it is. */
  body?: ReactNode;
  graphic?: ReactNode;
  varededuMood?: VarededuMood;
  children?: ReactNode;
  /**
   * Set it when this tells what became of an order: screen readers on phones then say the heading as soon as it shows.
   */
  isOutcome?: boolean;
  errorMessage?: string;
  primaryButton?: ActionButton;
  secondaryButton?: ActionButton;
  outlineButton?: ActionButton;
  textAlign?: 'center' | 'left';
  transparent?: boolean;
};

const toEntry = (button: ActionButton | undefined): ButtonListEntry | undefined => {
  if (!button) return undefined;
  const { text, ...rest } = button;
  return { ...rest, label: text };
};

const { lg, xxl, xxxl } = paddingAndMargin;

/** Tells how something went or asks for a decision, on a whole screen: a picture, a text and up to three buttons. */
export function ActionButtonsSection({
  componentPage,
  replacementMap,
  headingId,
  graphicId,
  bodyId,
  heading: ownHeading,
  body,
  graphic,
  varededuMood,
  children,
  isOutcome,
  errorMessage,
  primaryButton,
  secondaryButton,
  outlineButton,
  textAlign = 'center',
  transparent = false,
}: ActionButtonsSectionProps) {
  const translate = useTranslate();
  const components = componentPage?.components;
  const heading = headingId ? translate(findLocaleStringComponent(components, headingId)) : ownHeading;
  const centered = textAlign === 'center';
  useSpoken(isOutcome && heading);
  return (
    <Section fullHeight transparent={transparent}>
      {graphic || varededuMood || graphicId ? (
        <View style={{ alignItems: 'center', paddingTop: xxl }}>
          {graphic}
          {varededuMood && <Varededu mood={varededuMood} size={varededuSize} />}
          {graphicId ? <SanityComponentFactory id={graphicId} components={components} /> : null}
        </View>
      ) : null}
      <SectionContent
        style={{
          paddingVertical: lg,
          paddingHorizontal: centered ? xxl : lg,
          alignItems: centered ? 'center' : 'flex-start',
        }}
      >
        {heading ? <Heading style={{ marginBottom: lg, textAlign }}>{heading}</Heading> : null}
        {bodyId ? (
          <SanityComponentFactory
            id={bodyId}
            components={components}
            replacementMap={replacementMap}
            textStyle={{ textAlign }}
          />
        ) : null}
        {typeof body === 'string' ? <Body style={{ textAlign }}>{body}</Body> : body}
        {errorMessage ? (
          <View style={{ width: '100%' }}>
            <InfoBox isOutcome centered text={errorMessage} style={{ marginTop: xxxl }} />
          </View>
        ) : null}
        {children}
        <ButtonList
          primaryButton={toEntry(primaryButton)}
          secondaryButton={toEntry(secondaryButton)}
          outlineButton={toEntry(outlineButton)}
          style={{ marginTop: xxxl }}
        />
      </SectionContent>
    </Section>
  );
}
