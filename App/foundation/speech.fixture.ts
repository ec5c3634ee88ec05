import type { SpeechStrings } from './formatting';

export const englishSpeech: SpeechStrings = {
  literalNumbers: {
    one: 'one',
    two: 'two',
    three: 'three',
    four: 'four',
    five: 'five',
    six: 'six',
    seven: 'seven',
    eight: 'eight',
    nine: 'nine',
    ten: 'ten',
    eleven: 'eleven',
    twelve: 'twelve',
  },
};

export const norwegianSpeech: SpeechStrings = {
  literalNumbers: {
    one: 'en',
    oneVariant1No: 'ett',
    two: 'to',
    three: 'tre',
    four: 'fire',
    five: 'fem',
    six: 'seks',
    seven: 'sju',
    eight: 'åtte',
    nine: 'ni',
    ten: 'ti',
    eleven: 'elleve',
    twelve: 'tolv',
  },
};
