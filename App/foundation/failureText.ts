import { failureOf, type OwnWords } from './failureOf';

export const failureText = (error: unknown, words?: OwnWords): string => failureOf(error, words).text;
