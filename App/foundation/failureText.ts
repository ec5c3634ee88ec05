import { failureOf } from './failureOf';

/** Of a failure the text alone; an order already under way may have one of its own. */
export const failureText = (error: unknown, conflict?: string): string => failureOf(error, { conflict }).text;
