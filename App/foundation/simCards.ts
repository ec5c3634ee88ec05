/** The detail code with which the server refuses to activate a replacement SIM. */
export const ActivateReplacementSimResponse = {
  InvalidIcc: 'invalidIcc',
  NotAvailable: 'notAvailable',
  SimCardTypeIsUnknown: 'simCardTypeIsUnknown',
  SimCardIsNotForMBB: 'simCardIsNotForMBB',
  SimCardIsNotForVoice: 'simCardIsNotForVoice',
  SimCardIsNotForM2M: 'simCardIsNotForM2M',
  Failure: 'failure',
  Ok: 'ok',
} as const;
export type ActivateReplacementSimResponse =
  (typeof ActivateReplacementSimResponse)[keyof typeof ActivateReplacementSimResponse];

type SimCardToName = {
  type: string;
  isB2b?: boolean;
  /** The card's place among the subscription's extra cards, from 1. */
  secondarySimNumber?: number;
  strings: { mainSim: string; sibling: string; simCard: string };
};

/** Business subscriptions may hold several extra cards, so theirs are numbered from the second on. */
export function translateSimCardTypeToLabel({ type, isB2b, secondarySimNumber = 0, strings }: SimCardToName): string {
  const number = isB2b && secondarySimNumber > 1 ? ` #${secondarySimNumber}` : '';
  if (type === 'mainSim') return strings.mainSim;
  if (type === 'extraDataSim') return `Data-SIM${number}`;
  if (type === 'sorbel') return strings.sibling + number;
  return strings.simCard;
}
