// Writes the emoji that the picker offers, from the data.json of an installed emojibase-data:
// node scripts/emoji.mjs FOLDER/node_modules/emojibase-data/en/data.json
import fs from 'node:fs';

/** Older phones draw an empty box for what is newer. */
const newestVersion = 14;
const categories = {
  0: 'smileysAndEmotion',
  1: 'peopleAndBody',
  3: 'animalsAndNature',
  4: 'foodAndDrink',
  5: 'travelAndPlaces',
  6: 'activities',
  7: 'objects',
  8: 'symbols',
  9: 'flags',
};

const all = JSON.parse(fs.readFileSync(process.argv[2], 'utf8'))
  .filter(({ group, version }) => group in categories && version <= newestVersion)
  .sort((a, b) => a.order - b.order);

const entryOf = ({ emoji, skins = [] }) => {
  const tones = skins
    .filter(({ tone, version }) => typeof tone === 'number' && version <= newestVersion)
    .sort((a, b) => a.tone - b.tone);
  return tones.length === 5 ? [emoji, ...tones.map((skin) => skin.emoji)] : emoji;
};

const entries = Object.entries(categories).map(([group, category]) => [
  category,
  all.filter((emoji) => emoji.group === Number(group)).map(entryOf),
]);
fs.writeFileSync('App/ui/emoji/emoji.json', `${JSON.stringify(Object.fromEntries(entries))}\n`);
