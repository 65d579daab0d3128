// Bundles the list of benchKitRows.tsx for production, as the app is bundled, and times it.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');
const folder = mkdtempSync(join(tmpdir(), 'bench-kit-'));
const bundle = join(folder, 'rows.js');
const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
/**
 * The entry file is relative to the root, which is why the command below runs there.
 */
const options = ['--platform', 'web', '--dev', 'false', '--entry-file', 'tools/benchKitRows.tsx'];
try {
  // Throws if bundling fails, which skips the timing. The bundler's own output is dropped, but its
  // errors still show.
  execFileSync(
    join(root, 'node_modules/.bin/expo'),
    ['export:embed', ...options, '--bundle-output', bundle],
    {
      cwd: root,
      env,
      stdio: ['ignore', 'ignore', 'inherit'],
    },
  );
  execFileSync(process.execPath, [bundle], { stdio: 'inherit', timeout: 120_000 });
} finally {
  // Runs after a failure or a timeout too, so no bundle stays behind.
  rmSync(folder, { recursive: true });
}
