import type { ReactNode } from 'react';
import { type Components, findLocaleStringComponent } from '@/cms/componentPage';
import type { useFetchComponentPage } from '@/cms/fetchHooks';
import { useStrings, useTranslate } from '@/localization';
import { SectionErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';

type PageOfTextsProps = Pick<ReturnType<typeof useFetchComponentPage>, 'page' | 'isLoading' | 'refetch'> & {
  /** Given the page's components, and its texts by id. */
  children: (components: Components, text: (id: string) => string) => ReactNode;
};

/** Draws a page of the CMS once it has come. */
export function PageOfTexts({ page, isLoading, refetch, children }: PageOfTextsProps) {
  const translate = useTranslate();
  const { general_error } = useStrings().Errors;
  if (isLoading) return <Loader size="large" />;
  if (!page) return <SectionErrorWithInfoBox error={general_error} onRetry={refetch} />;
  const { components } = page;
  return children(components, (id) => translate(findLocaleStringComponent(components, id)));
}
