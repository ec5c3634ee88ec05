import { failureOf, type OwnWords } from './failureOf';

/** Of a failure the text alone. */
export const failureText = (error: unknown, words?: OwnWords): string => failureOf(error, words).text;
