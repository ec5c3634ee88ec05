import { encodeQR } from 'qr';

/** Light modules that a reader needs around the code. */
const quietZone = 4;
const pixelsPerModule = 16;

function bytesOf(number: number): number[] {
  return [24, 16, 8, 0].map((shift) => (number >>> shift) & 255);
}

function crc32(bytes: readonly number[]): number {
  let crc = -1;
  for (const byte of bytes) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0);
  }
  return ~crc;
}

function adler32(bytes: readonly number[]): number {
  let [a, b] = [1, 0];
  for (const byte of bytes) {
    a = (a + byte) % 65_521;
    b = (b + a) % 65_521;
  }
  return b * 65_536 + a;
}

const largestBlock = 65_535;

/** Wraps the bytes in the zlib format, as PNG requires, without compressing them. */
function zlib(bytes: readonly number[]): number[] {
  const result = [0x78, 0x01];
  for (let start = 0; start < bytes.length; start += largestBlock) {
    const block = bytes.slice(start, start + largestBlock);
    const isLast = start + largestBlock >= bytes.length;
    const size = [block.length & 255, block.length >> 8];
    result.push(Number(isLast), ...size, ...size.map((byte) => byte ^ 255));
    for (const byte of block) result.push(byte);
  }
  result.push(...bytesOf(adler32(bytes)));
  return result;
}

function chunk(name: string, content: readonly number[]): number[] {
  const named = [...name].map((letter) => letter.charCodeAt(0)).concat(content);
  return [...bytesOf(content.length), ...named, ...bytesOf(crc32(named))];
}

/** A PNG picture, as base64, of the QR code that holds just this text. */
export function createQrCode(text: string): string {
  const modules = encodeQR(text, 'raw', { ecc: 'medium', border: quietZone });
  const side = modules.length * pixelsPerModule;
  // One bit a pixel, so that a module is two bytes wide; each line starts with its filter, which is none.
  const lines = modules.flatMap((row) => {
    const line = [0, ...row.flatMap((isDark) => (isDark ? [0, 0] : [255, 255]))];
    return Array.from({ length: pixelsPerModule }, () => line).flat();
  });
  const png = [
    ...[0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a],
    ...chunk('IHDR', [...bytesOf(side), ...bytesOf(side), 1, 0, 0, 0, 0]),
    ...chunk('IDAT', zlib(lines)),
    ...chunk('IEND', []),
  ];
  return btoa(png.map((byte) => String.fromCharCode(byte)).join(''));
}
