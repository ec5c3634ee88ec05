/** Where the saved part of the store and other personal data are kept. */
export { JsonStorage as StateStorage } from './localStorage';
