import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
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

/** Puts all of a page's code into its `bundle.js`, as in the phones' builds. */
const bundle = (entry: string, folder: string) =>
  expo(
    ...['export:embed', '--platform', 'web', '--dev', 'false'],
    ...['--entry-file', entry, '--bundle-output', join(folder, 'bundle.js')],
  );

/** Like `buildApp`, but in one script. A browser's app comes in hundreds, which it loads when it needs them. */
export function buildAppAsOneScript() {
  const folder = buildApp();
  bundle('src/index.ts', folder);
  const page = join(folder, 'index.html');
  const html = readFileSync(page, 'utf8').replace(
    /<script src.*<\/script>/s,
    '<script src="/bundle.js" defer></script>',
  );
  writeFileSync(page, html);
  return folder;
}

/** Bundles a file of this folder as the app is bundled, and gives a folder with its `bundle.js` and a page for it. */
export function buildPage(file: string) {
  const folder = emptyFolder(file);
  bundle(`tools/bench/${file}`, folder);
  writeFileSync(
    join(folder, 'index.html'),
    `<!doctype html><head></head><body style="margin:0"><div id="root" style="display:flex;height:100vh"></div>
<script src="/bundle.js" defer></script></body>`,
  );
  return folder;
}

/**
 * Has the browser compile a page's whole `bundle.js` when it loads it, and cache that. Otherwise it would compile each
 * function when a tap first calls it. Phones get their code compiled.
 */
export function compileAhead(folder: string) {
  const file = join(folder, 'bundle.js');
  writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, 'utf8')}`);
  return folder;
}
