/**
 * Runs the checks side by side and ends with what failed. `npm test` runs them all, `npm test -- unit types` these, and
 * `npm test -- <file or folder>` the tests there, or those of a source file. One check alone prints as it runs.
 * `CHECK_CORES` limits the cores that they take.
 */
import { execFileSync, spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { relative } from 'node:path';
import { stripVTControlCharacters } from 'node:util';

interface Check {
  run: string;
  /** Paths that this check can run alone. They are appended to the command; without any, `all` is. */
  takes?: RegExp;
  all?: string;
  /** Checks that must have passed before this one can start. */
  after?: string[];
  /** Roughly how many cores it keeps busy. */
  cores: number;
}

const allCores = Number(process.env.CHECK_CORES) || Math.max(availableParallelism(), 4);
const upTo = (cores: number) => Math.min(cores, allCores);
const half = Math.ceil(allCores / 2);
const most = Math.ceil(allCores * 0.75);

const checks: Record<string, Check> = {
  web: {
    run: `REACT_WARNINGS=1 expo export -p web --output-dir build/web --max-workers ${upTo(3)}`,
    cores: 3,
  },
  unit: { run: `jest --maxWorkers=${half}`, takes: /^src\b|^tests\/.*\.test\./, cores: half },
  phone: {
    run: `jest --config tests/phone/jest.config.js --maxWorkers=${upTo(2)}`,
    takes: /^tests\/phone/,
    cores: 2,
  },
  servers: {
    run: 'node --disable-warning=MODULE_TYPELESS_PACKAGE_JSON --test --test-reporter=dot',
    takes: /^backend\/.*\.test\.ts$/,
    all: '"backend/**/*.test.ts"',
    cores: 2,
  },
  types: { run: 'tsc', cores: 1 },
  lint: { run: 'node tools/layers.ts --check && biome check --error-on-warnings .', cores: 1 },
  documents: {
    run: 'graphql-codegen --config codegen.ts --check || (echo "Are files stale? Run: npm run generate" && exit 1)',
    cores: 1,
  },
  messages: { run: 'node tools/checkMessages.ts', cores: 1 },
  levels: { run: 'node tools/levels/check.ts', cores: 1 },
  compiler: { run: 'node tools/checkCompiler.ts', cores: 1 },
  browser: {
    run: `playwright test --config tests/browser --workers ${most}`,
    takes: /^tests\/browser/,
    // A busy machine may need a second try; the summary names what needed one. Recording first tries would slow the run.
    all: '--retries 1 --trace on-first-retry --reporter dot',
    after: ['web'],
    cores: most,
  },
  native: { run: 'node tools/checkNative.ts', cores: 1 },
  android: {
    run: `expo export -p android --output-dir build/android --max-workers ${upTo(2)}`,
    after: ['web'],
    cores: 2,
  },
  ios: {
    run: `expo export -p ios --output-dir build/ios --max-workers ${upTo(2)}`,
    after: ['web'],
    cores: 2,
  },
};

interface Outcome {
  passed: boolean;
  output: string;
}

function run(command: string, isAlone: boolean): Promise<Outcome> {
  return new Promise((resolve) => {
    const target = isAlone ? 'inherit' : 'pipe';
    const child = spawn(command, {
      shell: true,
      stdio: ['ignore', target, target],
      env: {
        ...process.env,
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        FORCE_COLOR: '0',
        // Many tests at once make for a machine on which everything may take ten times as long.
        ...(!isOneTestFile && { BUSY_MACHINE: '1' }),
      },
    });
    let output = '';
    const keep = (text: Buffer) => {
      output += text;
    };
    child.stdout?.on('data', keep);
    child.stderr?.on('data', keep);
    child.on('error', (error) => resolve({ passed: false, output: String(error) }));
    child.on('close', (code) => resolve({ passed: code === 0, output }));
  });
}

const checkOf = (argument: string) =>
  argument in checks
    ? argument
    : Object.keys(checks).find((name) => existsSync(argument) && checks[name]?.takes?.test(argument));

const TEST_FILE = /\.(test|journey|phone)\.tsx?$/;

/** A source file stands for the test beside it, or else for all that use it. The servers' tests use all of theirs. */
function testsFor(path: string): string[] {
  const [, name, part] = /^((src|tests|backend)\/.*)\.tsx?$/.exec(path) ?? [];
  if (!name || TEST_FILE.test(path) || !existsSync(path)) return [path];
  const beside = [`${name}.test.ts`, `${name}.test.tsx`].filter((test) => existsSync(test));
  if (beside.length > 0) return beside;
  if (part === 'backend') return ['servers'];
  const related = execFileSync('jest', ['--listTests', '--findRelatedTests', path], { encoding: 'utf8' });
  const tests = related.split('\n').filter(Boolean);
  return tests.length > 0 ? tests.map((test) => relative('', test)) : [path];
}

const given = process.argv.slice(2).flatMap((argument) => testsFor(argument.replace(/^\.\//, '')));
const isOneTestFile = given.length === 1 && TEST_FILE.test(given[0]);
const asked = given.flatMap((argument) => checkOf(argument) ?? []);
const unknown = given.filter((argument) => !checkOf(argument));
if (unknown.length > 0) {
  console.error(
    `There is no check or test named ${unknown.join(', ')}. The checks: ${Object.keys(checks).join(', ')}.`,
  );
  process.exit(2);
}

// Checks that the requested ones depend on run too.
const wanted = new Set(
  asked.length > 0 ? asked.flatMap((name) => [...(checks[name]?.after ?? []), name]) : Object.keys(checks),
);
const waiting = Object.entries(checks).filter(([name]) => wanted.has(name));
const outcomes = new Map<string, boolean>();
const failures: string[] = [];
const alone = new Set(asked).size === 1 ? asked[0] : undefined;
let freeCores = allCores;

function commandOf(name: string, { run, all = '' }: Check) {
  const paths = given.includes(name) ? [] : given.filter((argument) => checkOf(argument) === name);
  return `${run} ${paths.length > 0 ? paths.map((path) => JSON.stringify(path)).join(' ') : all}`.trim();
}

await new Promise<void>((allDone) => {
  const startWhatFits = () => {
    if (outcomes.size === wanted.size) return allDone();
    for (const entry of [...waiting]) {
      const [name, check] = entry;
      const { after = [] } = check;
      const cores = upTo(check.cores);
      const command = commandOf(name, check);
      if (!after.every((earlier) => outcomes.has(earlier)) || cores > freeCores) continue;
      waiting.splice(waiting.indexOf(entry), 1);
      freeCores -= cores;
      const started = performance.now();
      const blocked = after.some((earlier) => !outcomes.get(earlier));
      const result = blocked
        ? { passed: false, output: `not run: ${after.join(', ')} failed` }
        : run(command, name === alone);
      Promise.resolve(result).then(({ passed, output }) => {
        const seconds = Math.round((performance.now() - started) / 1000);
        console.log(`${passed ? 'passed' : 'FAILED'}  ${name} (${seconds} s)`);
        if (!passed && output) failures.push(`\n$ ${command}\n${failuresIn(output)}`);
        if (passed && output && ['unit', 'phone', 'browser'].includes(name)) console.log(summaryOf(output));
        freeCores += cores;
        outcomes.set(name, passed);
        startWhatFits();
      });
    }
  };
  startWhatFits();
});

/** The closing lines of a test runner, with the journeys that needed their second try. */
function summaryOf(output: string) {
  const lines = output.trim().split('\n');
  return lines
    .filter((line) =>
      /^(Tests|Test Suites):|^\s*\d+ (passed|flaky|skipped)|^ {4}tests\/browser\/.* › /.test(line),
    )
    .map((line) => `        ${line.trim()}`)
    .join('\n');
}

/** Jest ends with a list of its failures, and the other runners print little else. */
function failuresIn(output: string) {
  const [failures = ''] = stripVTControlCharacters(output).split('Summary of all failing tests\n').slice(-1);
  return failures
    .split(/^(?=\S| +(?:●|\d+\)) )/m)
    .map(shorten)
    .join('')
    .trim();
}

/** A test that misses something prints the whole screen, so a long failure loses its middle. */
function shorten(failure: string) {
  const lines = failure.split('\n');
  if (lines.length > 60) lines.splice(30, lines.length - 60, '    …');
  return lines.join('\n');
}

const passed = [...outcomes.values()].filter(Boolean).length;
console.log([...failures, `\nchecks: ${passed} passed, ${outcomes.size - passed} failed`].join('\n'));
process.exit(passed === outcomes.size ? 0 : 1);
