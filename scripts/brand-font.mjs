// Makes the brand family from Nunito, its free stand-in: the same outlines under the brand's names, because iOS
// finds a font by the names inside its file. Run it again after an update of @expo-google-fonts/nunito.
import fs from 'node:fs';

const source = 'node_modules/@expo-google-fonts/nunito';
const target = 'App/assets/fonts';
const faces = { Regular: '400Regular', Bold: '700Bold', ExtraBold: '800ExtraBold' };
const familyNames = new Set([1, 3, 4, 6, 16]);

const utf16 = (text) => Buffer.from(text, 'utf16le').swap16();

/** The sum of the big-endian 32-bit words, as the format asks for. */
function checksum(font, start, length) {
  let sum = 0;
  for (let at = start; at < start + length; at += 4) {
    sum =
      (sum + Buffer.concat([font.subarray(at, Math.min(at + 4, font.length)), Buffer.alloc(4)]).readUInt32BE(0)) >>> 0;
  }
  return sum;
}

function rename(font) {
  const tables = {};
  for (let at = 12; at < 12 + font.readUInt16BE(4) * 16; at += 16) {
    tables[font.toString('latin1', at, at + 4)] = {
      at,
      start: font.readUInt32BE(at + 8),
      length: font.readUInt32BE(at + 12),
    };
  }
  const { name, head } = tables;
  const strings = name.start + font.readUInt16BE(name.start + 4);
  for (let at = name.start + 6; at < name.start + 6 + font.readUInt16BE(name.start + 2) * 12; at += 12) {
    if (!familyNames.has(font.readUInt16BE(at + 6))) continue;
    const start = strings + font.readUInt16BE(at + 10);
    const text = font.subarray(start, start + font.readUInt16BE(at + 8));
    // Both names have six letters, so the text is replaced where it stands.
    const found = text.indexOf(utf16('Nunito'));
    if (found >= 0) utf16('Morvel').copy(text, found);
  }
  font.writeUInt32BE(checksum(font, name.start, name.length), name.at + 4);
  font.writeUInt32BE(0, head.start + 8);
  font.writeUInt32BE((0xb1b0afba - checksum(font, 0, font.length)) >>> 0, head.start + 8);
  return font;
}

fs.mkdirSync(target, { recursive: true });
for (const [face, folder] of Object.entries(faces)) {
  fs.writeFileSync(`${target}/Morvel-${face}.ttf`, rename(fs.readFileSync(`${source}/${folder}/Nunito_${folder}.ttf`)));
}
fs.copyFileSync(`${source}/LICENSE_FONT`, `${target}/LICENSE`);
