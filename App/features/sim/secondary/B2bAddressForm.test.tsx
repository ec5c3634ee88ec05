import '@/session/testServer';
import { act, screen } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';
import { renewTags } from '@/session/requests/changes';
import { persistor } from '@/session/store/store';
import { answerWith, requests, signIn, until } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { B2bAddressForm } from './B2bAddressForm';
import { emptyForm, type SecondarySimForm } from './order';

const Form = () => (
  <FormProvider {...useForm<SecondarySimForm>({ defaultValues: emptyForm })}>
    <B2bAddressForm customerNumber="7" />
  </FormProvider>
);

it('leaves the addresses to choose from when a later answer has none', async () => {
  await persistor.restored;
  await signIn();
  const address = { streetAddress: 'Storgata 12', postCode: '0184', city: 'Oslo' };
  const known = ['Kontoret', 'Lageret'].map((customerName) => ({ customerName, address }));
  let body: unknown = known;
  answerWith(() => ({ body }));
  renderInNavigator(<Form />);
  await screen.findByText(/^Lageret/);
  body = null;
  await act(async () => {
    renewTags(['BusinessCustomer']);
    await until(() => requests.length === 2);
    await new Promise((resolve) => setTimeout(resolve, 50));
  });
  expect(screen.getByText(/^Lageret/)).toBeOnTheScreen();
});
