/** Keeps the saved part of the state, and what else is the person's own. */
export { JsonStorage as StateStorage } from './localStorage';
