import fs from 'node:fs';
import path from 'node:path';

/** The browser that CHROMIUM names, or the first one on PATH. */
export function findBrowser() {
  const { CHROMIUM } = process.env;
  if (CHROMIUM) return fs.existsSync(CHROMIUM) ? CHROMIUM : undefined;
  for (const name of ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']) {
    for (const folder of (process.env.PATH ?? '').split(path.delimiter)) {
      const file = path.join(folder, name);
      if (fs.existsSync(file)) return file;
    }
  }
  return undefined;
}
