import { failureOf, type OwnWords } from './failureOf';

/** As `failureOf`, but without the title. */
export const failureText = (error: unknown, words?: OwnWords): string => failureOf(error, words).text;
