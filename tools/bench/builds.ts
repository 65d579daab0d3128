import { execFileSync } from 'node:child_process';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(import.meta.dirname, '../..');

const expo = (...options: string[]) =>
  execFileSync(join(root, 'node_modules/.bin/expo'), options, {
    cwd: root,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });

function emptyFolder(name: string) {
  const folder = join(root, 'build/bench', name);
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  return folder;
}

/** Exports the app for production, and gives its folder. */
export function buildApp() {
  const folder = emptyFolder('app');
  expo('export', '-p', 'web', '--output-dir', folder);
  return folder;
}

/** Bundles a file of this folder as the app is bundled, and gives a folder with its `bundle.js` and a page for it. */
export function buildPage(file: string) {
  const folder = emptyFolder(file);
  const paths = ['--entry-file', `tools/bench/${file}`, '--bundle-output', join(folder, 'bundle.js')];
  expo('export:embed', '--platform', 'web', '--dev', 'false', ...paths);
  writeFileSync(
    join(folder, 'index.html'),
    `<!doctype html><head></head><body style="margin:0"><div id="root" style="display:flex;height:100vh"></div>
<script src="/bundle.js" defer></script></body>`,
  );
  return folder;
}
