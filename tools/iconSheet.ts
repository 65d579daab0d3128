// Draws every icon and logo on one page, and takes its picture: `npm run icons -- [folder]`.
import { execFileSync } from 'node:child_process';
import { mkdir, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { chromium } from '@playwright/test';
import { findChromium } from './chromium.ts';

const root = join(import.meta.dirname, '..');

const folder = resolve(process.argv[2] ?? join(root, 'build/icon-sheet'));
const page = join(folder, 'index.html');
const picture = join(folder, 'icons.png');
await mkdir(folder, { recursive: true });
await writeFile(
  page,
  '<!doctype html><meta charset="utf-8"><body style="margin:0"><script src="icons.js"></script>',
);

const bundle = ['--entry-file', 'tools/iconSheetPage.tsx', '--bundle-output', join(folder, 'icons.js')];
execFileSync('expo', ['export:embed', '--platform', 'web', '--dev', 'false', ...bundle], {
  cwd: root,
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  stdio: ['ignore', 'ignore', 'inherit'],
});

const browser = await chromium.launch({ executablePath: await findChromium() });
try {
  const tab = await browser.newPage({ viewport: { width: 1320, height: 900 } });
  tab.on('pageerror', (error) => console.error(error));
  await tab.goto(pathToFileURL(page).href);
  await tab.screenshot({ path: picture, fullPage: true });
} finally {
  await browser.close();
}
console.log(`${page}\n${picture}`);
