/*
 * Turns the results of the journeys into console output. Each finished test adds to the shared
 * tallies and prints its line at once, with details if it failed. The tables come at the end, when
 * the tallies are complete.
 */
import { dirname, relative } from 'node:path';
import type { Reporter, TestCase, TestError, TestResult } from '@playwright/test/reporter';

type Tally = Record<string, { journeys: number; failed: number }>;

/** A Playwright reporter that prints a line for each journey and totals at the end. */
export default class Figures implements Reporter {
  #tallies: Record<string, Tally> = { errand: {}, trait: {}, disturbance: {}, finding: {} };

  onError(error: TestError) {
    console.error(error.stack ?? error.message);
  }

  onTestEnd({ title }: TestCase, { status, duration, errors, annotations, attachments }: TestResult) {
    // Such a journey has no verdict and would distort the totals.
    if (status === 'skipped' || status === 'interrupted') return;
    const hasFailed = status !== 'passed';
    // Relies on titles that start with the errand and the seed, parted by a space: "reload 42"
    // gives "reload" and "42".
    const [errand, seed] = title.split(' ');
    for (const { type, description = '' } of [{ type: 'errand', description: errand }, ...annotations]) {
      // An annotation of a type without a tally is counted in an object that is then dropped.
      const tally = this.#tallies[type] ?? {};
      const { journeys = 0, failed = 0 } = tally[description] ?? {};
      // A journey counts once for each annotation, so the rows of a table can add up to more than
      // the journeys run.
      tally[description] = { journeys: journeys + 1, failed: failed + Number(hasFailed) };
    }

    const struck = annotations.filter(({ type }) => type === 'disturbance').map((one) => one.description);
    const seconds = Math.round(duration / 1000);
    console.log(`${hasFailed ? 'FAILED' : 'ok'} ${title} (${seconds} s) ${struck.join(', ')}`);
    if (!hasFailed) return;
    for (const { message = '' } of errors) console.log(message.slice(0, 700).replace(/^/gm, '    '));
    const screenshot = attachments.find(({ name }) => name === 'screen')?.path;
    if (screenshot) console.log(`    Screenshot and story: ${relative('', dirname(screenshot))}`);
    console.log(`    Again: npm run soak -- 1 ${seed}`);
  }

  onEnd() {
    for (const [name, tally] of Object.entries(this.#tallies)) {
      // Leaves out the heading and the table where nothing was counted.
      if (Object.keys(tally).length === 0) continue;
      console.log(`\nBy ${name}`);
      console.table(tally);
    }
  }
}
