// Bundles a benchmark for production, as the app is bundled, and runs it: `node tools/bench.ts tools/benchApi.ts`.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const [entry = ''] = process.argv.slice(2);
const root = join(import.meta.dirname, '..');
/**
 * Each run gets a new folder with a random ending, so two runs at the same time can't overwrite
 * each other's bundle.
 */
const folder = mkdtempSync(join(tmpdir(), 'bench-'));
const bundle = join(folder, 'bench.js');
const options = ['--platform', 'web', '--dev', 'false', '--entry-file', entry, '--bundle-output', bundle];
try {
  execFileSync(join(root, 'node_modules/.bin/expo'), ['export:embed', ...options], {
    cwd: root,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  // Runs in a process of its own. A failed exit code or more than 120 seconds throws here, and the
  // folder is still removed.
  execFileSync(process.execPath, [bundle], { stdio: 'inherit', timeout: 120_000 });
} finally {
  rmSync(folder, { recursive: true });
}
