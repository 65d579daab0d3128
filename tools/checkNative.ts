/** Generates the Android and the iOS project in a scratch folder, and reads what they would ask of a guest. */
import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { cpSync, globSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');
const scratch = mkdtempSync(join(tmpdir(), 'kelm-native-'));
const read = (pattern: string) => readFileSync(globSync(join(scratch, pattern))[0] ?? pattern, 'utf8');

const UNUSED_ON_ANDROID =
  /SYSTEM_ALERT_WINDOW|EXTERNAL_STORAGE|ACTIVITY_RECOGNITION|BACKGROUND_LOCATION|AD_ID|WRITE_SETTINGS/;

try {
  // Copied, since generating writes to them.
  for (const name of ['package.json', 'app.config.ts']) cpSync(join(root, name), join(scratch, name));
  for (const name of ['node_modules', 'src', 'tools']) symlinkSync(join(root, name), join(scratch, name));
  execFileSync('expo', ['prebuild', '--no-install'], {
    cwd: scratch,
    stdio: 'inherit',
    env: { ...process.env, CI: '1' },
  });

  const manifest = read('android/app/src/main/AndroidManifest.xml');
  assert.match(manifest, /supportsRtl="false"/, 'Some phones would mirror the app');
  assert.match(manifest, /notifications\.default_notification_icon/, 'Notices would have a blank shape');
  const permissions = manifest.match(/<uses-permission [^>]+>/g) ?? [];
  const asked = permissions.filter((line) => !line.includes('tools:node="remove"'));
  assert.deepEqual(
    asked.filter((line) => UNUSED_ON_ANDROID.test(line)),
    [],
  );
  assert.doesNotMatch(
    read('ios/*/Info.plist'),
    /PRODUCT_NAME\) to |Allow this app to |NSMotionUsageDescription/,
    'A permission without a text of ours',
  );
  const french = read('ios/*/Supporting/fr.lproj/InfoPlist.strings');
  for (const name of read('ios/*/Info.plist').match(/NS\w+UsageDescription/g) ?? []) {
    assert.ok(french.includes(name), `${name} has no French text`);
  }
} finally {
  rmSync(scratch, { recursive: true, force: true });
}
