import type { ComponentType } from 'react';
import { BoxesSection } from './boxes';
import { ButtonsSection } from './buttons';
import { CardsSection } from './cards';
import { IconsSection } from './icons';
import { LinksSection } from './links';
import { ProgressSection } from './progress';
import { ResultScreen } from './result';
import { ScaffoldScreen } from './scaffold';
import { TextsSection } from './texts';

/** What the gallery shows, one below the other. */
export const sections: Record<string, ComponentType> = {
  texts: TextsSection,
  buttons: ButtonsSection,
  links: LinksSection,
  icons: IconsSection,
  boxes: BoxesSection,
  cards: CardsSection,
  progress: ProgressSection,
};

/** Building blocks that need a window of their own. */
export const screens: Record<string, ComponentType> = {
  scaffold: ScaffoldScreen,
  result: ResultScreen,
};
