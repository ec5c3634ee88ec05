export {
  type ILocalizedProps,
  LocalizeProvider,
  localizedContext,
  StringConsumer,
  useLocalized,
  useStrings,
  useTranslate,
  withLocalized,
} from './context';
export { getMappedLanguage, isLanguageOutdated, localizedStrings, translate } from './localizedStrings';
export { type LocalizedText, productNames } from './productNames';
export type { StringTypes } from './tables';
