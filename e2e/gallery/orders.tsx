/*
 * Shows the order confirmation with different products, outcomes and options. Each order screen
 * replaces the HTTP client's adapter before it first renders, so an order placed there is answered
 * locally, and the order's url picks the answer. Two components supply the content, a plain one
 * and one with prices and terms, and a factory wraps either of them in the store and the sheets.
 * The last screen, for a user who may not order, needs none of this.
 */
import { type ComponentType, useState } from 'react';
import { Provider } from 'react-redux';
import { createListItem } from '../../App/cms/InfoList';
import {
  ChangeOrderProhibited,
  OrderConfirm,
  OrderConfirmContent,
  OrderConfirmProductContent,
  type OrderConfirmProps,
  OrderSuccessTitleAndDescription,
  useOrderConfirmTerms,
  useTermsCheck,
} from '../../App/features/ordering';
import { VarededuMood } from '../../App/foundation/vocabulary';
import { apiClient } from '../../App/session/http/http';
import { setBankIdToken } from '../../App/session/login/bankId';
import { ApiTokens } from '../../App/session/login/tokens';
import { store } from '../../App/session/store/store';
import { withSheets } from './sheets';

/**
 * Comes back as the body of the refused order. Texts are given in both languages, and the
 * description is a list of blocks with spans rather than a plain string.
 */
const extendedDetails = {
  title: { en: 'We need to check this first', no: 'Dette må vi sjekke først' },
  description: {
    en: [{ _type: 'block', children: [{ _type: 'span', text: 'Talk to us, and we will help you further.' }] }],
    no: [{ _type: 'block', children: [{ _type: 'span', text: 'Snakk med oss, så hjelper vi deg videre.' }] }],
  },
  buttonLabel: { en: 'Get help', no: 'Få hjelp' },
  navigationOption: 'toSupportScreen',
  varededuMood: VarededuMood.Pensive,
};

/** What becomes of an order, by its address. */
const outcomes: Record<string, { status: number; data: object }> = {
  accepted: { status: 200, data: {} },
  failed: { status: 409, data: { detail: 'Du har allerede en endring på gang.' } },
  refused: { status: 400, data: { extendedDetails } },
};

/** Answers in the place of the operator. An order to an address without an outcome is never answered. */
function prepare() {
  // The adapter is the part of axios that carries out a request, so replacing it keeps every call
  // through this client in the page. It is set on the shared client and stays after the screen is
  // gone.
  apiClient.defaults.adapter = async (config) => {
    // The right side is evaluated only when the url has no outcome. It waits on a promise that
    // does not settle, so the order stays in its loading state, as with "unanswered".
    const outcome = outcomes[config.url ?? ''] ?? (await new Promise<never>(() => {}));
    const response = { ...outcome, statusText: '', headers: {}, config };
    // Axios leaves it to the adapter to reject on a bad status, so this has to throw. The response
    // is attached to the error so that the body can be read: 409 and 400 end here, while 200 is
    // returned.
    if (outcome.status >= 400) throw Object.assign(new Error('Refused'), { config, response });
    return response;
  };
  // The expiry is set one hour ahead, 3,600,000 milliseconds from now, so the tokens count as
  // current while the screen is in use.
  ApiTokens.set({ accessToken: 'token', refreshToken: 'token', expiresAt: Date.now() + 3_600_000 });
  store.dispatch(setBankIdToken({ bankIDAccessToken: '', expiresIn: null }));
}

const success = () => (
  <OrderSuccessTitleAndDescription
    title="Bestillingen er mottatt"
    description="Vi sender deg en SMS når alt er klart."
    infoMessage="Endringen trer i kraft i løpet av få minutter."
    varededuMood={VarededuMood.Blink}
  />
);

/**
 * All props are optional, as a screen passes only what sets it apart; the components below fill in
 * the content and navigation.
 */
type Order = Partial<OrderConfirmProps<object>>;

/**
 * Takes a component and the props that make up one case. The result is a component without props,
 * which is what orderScreens holds.
 */
const orderScreen = (Confirm: ComponentType<Order>, order: Order) =>
  withSheets(() => {
    // Runs once, before Confirm is rendered, so the adapter and tokens are in place by the time
    // the user can place an order.
    useState(prepare);
    return (
      <Provider store={store}>
        <Confirm {...order} />
      </Provider>
    );
  });

const navigation = { goBack() {} };

/**
 * The order is spread last, so a case can replace any of the props set here, including the
 * content.
 */
const PlainOrder = (order: Order) => (
  <OrderConfirm
    navigation={navigation}
    confirmContent={() => (
      <OrderConfirmContent
        iconType="SimCard"
        title="Bestill nytt SIM-kort"
        description="Kortet sendes til Storgata 1, 0155 Oslo."
      />
    )}
    successContent={success}
    {...order}
  />
);

/**
 * The terms hook is split over two places: its box part goes to the checkbox in the content, its
 * button part to the confirmation around it. Both must come from the same call, or ticking the box
 * would not reach the button.
 */
function ProductOrder(order: Order) {
  const termsCheck = useTermsCheck();
  const terms = useOrderConfirmTerms({ offeringType: 'unlimitedBundle' });
  // The confirmation passes its loading state to the content function, which hands it on to the
  // product view. The costs include a fee with a decimal, 99.5, marked as paid once.
  return (
    <OrderConfirm
      navigation={navigation}
      confirmContent={(isLoading) => (
        <OrderConfirmProductContent
          title="Din bestilling"
          offeringCost={{ name: 'Tavik Ubegrenset', price: 449 }}
          additionalCosts={[
            { name: 'Strømmetjeneste, standard', price: 129 },
            { name: 'Etablering', price: 99.5, isOneTimeFee: true },
          ]}
          disclaimers={[
            createListItem('Du beholder nummeret ditt.', 'Tick'),
            createListItem('Ubrukt data fra det gamle abonnementet blir ikke med over til det nye.', 'Info'),
          ]}
          terms={terms}
          isLoading={isLoading}
          {...termsCheck.box}
        />
      )}
      successContent={success}
      {...termsCheck.button}
      {...order}
    />
  );
}

/**
 * The url selects the outcome, so it has to be a key of outcomes, except for orderWaiting, which
 * relies on having none. orderWithTerms and orderTall hold the same order and differ only in
 * alwaysFullscreen. The prohibited screen skips the factory, so it gets no Provider and sets no
 * adapter.
 */
export const orderScreens: Record<string, ComponentType> = {
  order: orderScreen(PlainOrder, { url: 'accepted', withConfetti: true }),
  orderWaiting: orderScreen(PlainOrder, { url: 'unanswered' }),
  orderFailing: orderScreen(PlainOrder, { url: 'failed' }),
  orderRefused: orderScreen(PlainOrder, { url: 'refused' }),
  orderWithBankId: orderScreen(PlainOrder, { url: 'accepted', withBankId: true }),
  orderByCompany: orderScreen(PlainOrder, { url: 'accepted', shouldShowUpfrontPaymentForB2B: true }),
  orderWithTerms: orderScreen(ProductOrder, { url: 'accepted', alwaysFullscreen: true }),
  orderTall: orderScreen(ProductOrder, { url: 'accepted' }),
  orderProhibited: withSheets(() => (
    <ChangeOrderProhibited
      message="Bestilling av SIM-kort må gjøres av en administrator i bedriften din."
      administrators={[{ name: 'Kari Nordmann' }, { name: 'Ola Nordmann' }]}
      showContactCustomerService
      withBackButton
    />
  )),
};
