import { type Call, found, own } from '../call';
import { both } from '../language';
import { image } from './base';
import { paragraph, streaming } from './offerings';

/** A service that the subscription comes with, by the id in the path. */
export const findTieredService = (call: Call) =>
  found(own(call).record.services?.find(({ id }) => id === call.values.service));

export function findTiers(call: Call) {
  const { id, name, tier } = findTieredService(call);
  const { subscriptionServiceOfferings = [] } = found(id === 'netflix' ? streaming : null);
  return {
    id,
    name,
    type: 'tiered',
    subscriptionServiceOfferings: subscriptionServiceOfferings.map((one) => ({
      ...one,
      isAssigned: one.name === tier,
    })),
  };
}

export const viewOf = (call: Call) => ({
  title: both(`Your ${findTieredService(call).name}`, `Din ${findTieredService(call).name}`),
  content: [
    paragraph(both('Change as often as you like.', 'Bytt så ofte du vil.')),
    paragraph(
      both('The new price counts from the day of the change.', 'Den nye prisen gjelder fra dagen du bytter på.'),
    ),
  ],
});

export function activationViewOf(call: Call) {
  const { id, name } = findTieredService(call);
  return id === 'netflix'
    ? {
        type: 'result',
        title: both('Look in your messages', 'Se i meldingene dine'),
        content: [
          paragraph(both(`We have sent you a link to activate ${name}.`, `Vi har sendt deg en lenke til ${name}.`)),
        ],
        icon: image('streaming_service'),
      }
    : {
        type: 'fullscreen',
        title: both(`How to activate ${name}`, `Slik aktiverer du ${name}`),
        content: [
          paragraph(
            both('Log in at the publisher with your phone number.', 'Logg inn hos utgiveren med telefonnummeret ditt.'),
          ),
        ],
      };
}
