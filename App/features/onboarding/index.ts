export { BankID } from './bankId/BankID';
export type { BankIDResult } from './bankId/message';
