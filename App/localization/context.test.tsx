import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { type ILocalizedProps, LocalizeProvider, withLocalized } from './context';
import { tables } from './tables';

const Title = withLocalized(({ strings, translate }: ILocalizedProps) => (
  <Text>
    {strings.Tabs.home}, {translate({ en: 'new', no: 'ny' })}
  </Text>
));
const norwegian: ILocalizedProps = {
  strings: tables.nb,
  getLanguage: () => 'nb-NO',
  translate: (text) => text?.no ?? '',
};

test('a wrapped component reads the provided language, unless its caller gives another table', () => {
  const { getByText, rerender } = render(<Title />, {
    wrapper: ({ children }) => <LocalizeProvider value={norwegian}>{children}</LocalizeProvider>,
  });
  getByText(`${tables.nb.Tabs.home}, ny`);
  rerender(<Title strings={tables.en} />);
  getByText(`${tables.en.Tabs.home}, ny`);
});
