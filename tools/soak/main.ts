/** `npm run soak -- <count> [seed]`. Whatever follows goes to Playwright: `--workers 2`, `--grep reload`. */
import { spawnSync } from 'node:child_process';
import { randomInt } from 'node:crypto';
import { buildApp } from '../bench/builds.ts';

const given = process.argv.slice(2);
const firstOption = given.findIndex((word) => word.startsWith('-'));
/**
 * `splice` also takes the options out of `given`: `20 7 --workers 2` leaves just 20 and 7 to be
 * read as numbers.
 */
const options = firstOption < 0 ? [] : given.splice(firstOption);
const [count, seed = randomInt(1_000_000)] = given.map(Number);
// A missing count is undefined and a word becomes NaN; `isInteger` refuses both.
if (!(Number.isInteger(count) && count > 0 && Number.isSafeInteger(seed) && seed >= 0)) {
  console.error('Usage: npm run soak -- <count> [seed]');
  process.exit(2);
}

const { status } = spawnSync('playwright', ['test', '--config', import.meta.dirname, ...options], {
  stdio: 'inherit',
  env: {
    ...process.env,
    APP_BUILD: process.env.APP_BUILD ?? buildApp(),
    SOAK_COUNT: String(count),
    SOAK_SEED: String(seed),
  },
});
// The status is null when a signal ended the run, which still has to count as a failure.
process.exit(status ?? 1);
