import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Linking } from 'react-native';
import { getMappedLanguage, LocalizeProvider, localizedStrings, translate } from '@/localization';
import { ActionButtonsSection } from '@/ui/boxes/ActionButtonsSection';
import { SanityComponentFactory } from './componentPage';
import type { PageComponent } from './documents';

const inEnglish = (children: ReactNode) => (
  <LocalizeProvider value={{ strings: localizedStrings, getLanguage: getMappedLanguage, translate }}>
    {children}
  </LocalizeProvider>
);

const text = { en: 'Text of {{name}}', no: 'Tekst' };
const block = { _type: 'block' as const, children: [{ _type: 'span' as const, text: text.en }] };

it.each<PageComponent>([
  { id: 'a', _type: 'wrappedCtaButton', component: { label: text } },
  { id: 'a', _type: 'wrappedBadge', component: { label: text } },
  { id: 'a', _type: 'disclaimerWithId', component: { title: text } },
  { id: 'a', _type: 'localeStringWithId', component: null },
  { id: 'b', _type: 'localeStringWithId', component: text },
  { id: 'a', _type: 'laterKind', component: text } as unknown as PageComponent,
])('draws nothing for %j', (component) => {
  render(inEnglish(<SanityComponentFactory id="a" components={[component]} />));
  expect(screen.toJSON()).toBeNull();
});

it('opens the address of a button only when it is harmless', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const urls = ['javascript:alert(1)', 'https://tavik.example/'];
  const components = urls.map(
    (en): PageComponent => ({ id: en, _type: 'wrappedCtaButton', component: { label: { en }, url: { en } } }),
  );
  render(inEnglish(urls.map((id) => <SanityComponentFactory key={id} id={id} components={components} />)));
  for (const name of urls) fireEvent.press(screen.getByRole('button', { name }));
  await waitFor(() => expect(open.mock.calls).toEqual([['https://tavik.example/']]));
});

it('gives a whole-screen message its heading and its text from a page', () => {
  const componentPage = {
    sanityId: 'page',
    components: [
      { id: 'heading', _type: 'localeStringWithId', component: { en: 'Heading' } },
      { id: 'body', _type: 'localeBlockContentWithId', component: { en: [block] } },
    ] satisfies PageComponent[],
  };
  const replacementMap = new Map([['name', 'Tavik']]);
  const page = { componentPage, replacementMap, heading: 'Own' };
  const { rerender } = render(inEnglish(<ActionButtonsSection {...page} headingId="heading" bodyId="body" />));
  expect(screen.getByRole('header', { name: 'Heading' })).toBeOnTheScreen();
  expect(screen.getByText('Text of Tavik')).toBeOnTheScreen();
  rerender(inEnglish(<ActionButtonsSection {...page} headingId="missing" />));
  expect(screen.queryByRole('header')).toBeNull();
});
