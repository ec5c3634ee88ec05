// Draws the pictures that phones and browsers show for the app itself, from the mascot's own drawing:
// node --import tsx scripts/icons.mjs
import fs from 'node:fs';
import { chromium } from 'playwright-core';
import { faces } from '../App/artwork/faces.ts';
import { findBrowser } from './browser.mjs';

const brandYellow = '#FFCD00';
const folder = 'App/assets/icons';

/** `share` is how much of the height the mascot takes. Android cuts the rim off what lies in the foreground. */
const pictures = {
  icon: { size: 1024, share: 0.8, ground: brandYellow },
  foreground: { size: 1024, share: 0.58 },
  mascot: { size: 640, share: 1 },
};

const paint = (tone) => (tone === 'accent' ? brandYellow : (tone ?? 'none'));

function drawShape({ d, circle, fill, stroke, width, cap = 'butt', join = 'miter' }) {
  const look = `fill="${paint(fill)}" stroke="${paint(stroke)}" stroke-width="${width}" stroke-linecap="${cap}" stroke-linejoin="${join}"`;
  if (d) return `<path d="${d}" ${look}/>`;
  const [x, y, radius] = circle;
  return `<circle cx="${x}" cy="${y}" r="${radius}" ${look}/>`;
}

const drawing = faces.blink.shapes.map(drawShape).join('');
const drawMascot = (box) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}"><title>Tavik</title>${drawing}</svg>`;
fs.writeFileSync('public/mascot.svg', drawMascot('12 12 132 132'));

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
fs.mkdirSync(folder, { recursive: true });
for (const [name, { size, share, ground = 'none' }] of Object.entries(pictures)) {
  // The head fills the middle 130 of the drawing's 156 units.
  const side = 132 / share;
  const box = [78 - side / 2, 78 - side / 2, side, side].join(' ');
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(`<body style="margin:0;background:${ground}">${drawMascot(box)}`);
  await page.screenshot({ path: `${folder}/${name}.png`, omitBackground: true });
}
await browser.close();
