import { type ComponentType, createContext, useContext } from 'react';
import { Languages } from '@/foundation/vocabulary';
import { localizedStrings } from './localizedStrings';
import type { LocalizedText } from './productNames';
import type { StringTypes } from './tables';

export interface ILocalizedProps {
  strings: StringTypes;
  getLanguage: () => Languages;
  translate: (text: LocalizedText | null | undefined) => string;
}

export const localizedContext = createContext<ILocalizedProps>({
  strings: localizedStrings,
  getLanguage: () => Languages.en,
  translate: () => '',
});

export const LocalizeProvider = localizedContext.Provider;

export const useLocalized = () => useContext(localizedContext);
export const useStrings = () => useLocalized().strings;
export const useTranslate = () => useLocalized().translate;

// No screen uses the ones below.

export const StringConsumer = localizedContext.Consumer;

/** Hands the localization to a component as props; a prop of the caller's own wins. */
export function withLocalized<Props extends Partial<ILocalizedProps>>(Component: ComponentType<Props>) {
  return function WithLocalized(props: Omit<Props, keyof ILocalizedProps> & Partial<ILocalizedProps>) {
    const merged = { ...useLocalized(), ...props };
    return <Component {...(merged as unknown as Props)} />;
  };
}
