/**
 * Runs the checks side by side and prints what failed. `npm test` runs them all, `npm test -- unit types` these, and
 * `npm test -- <file or folder>` the tests there. `CHECK_CORES` limits the cores that they take.
 */
import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { availableParallelism } from 'node:os';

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
  lint: { run: 'node tools/layers.ts --check && biome ci --error-on-warnings .', cores: 1 },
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
    all: '--retries 1 --trace on-first-retry',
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

function run(command: string): Promise<Outcome> {
  return new Promise((resolve) => {
    const child = spawn(command, {
      shell: true,
      stdio: ['ignore', 'pipe', 'pipe'],
      env: {
        ...process.env,
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        FORCE_COLOR: '0',
        // All at once, the checks make for a machine on which everything may take ten times as long.
        ...(given.length === 0 && { BUSY_MACHINE: '1' }),
      },
    });
    let output = '';
    const keep = (text: Buffer) => {
      output += text;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('error', (error) => resolve({ passed: false, output: String(error) }));
    child.on('close', (code) => resolve({ passed: code === 0, output }));
  });
}

const checkOf = (argument: string) =>
  argument in checks
    ? argument
    : Object.keys(checks).find((name) => existsSync(argument) && checks[name]?.takes?.test(argument));

/** A source file stands for the test beside it. */
function testFor(path: string) {
  const [, name] = /^((?:src|backend)\/.*)\.tsx?$/.exec(path) ?? [];
  if (!name || name.endsWith('.test')) return path;
  return [`${name}.test.ts`, `${name}.test.tsx`].find((test) => existsSync(test)) ?? `${name}.test.ts`;
}

const given = process.argv.slice(2).map((argument) => testFor(argument.replace(/^\.\//, '')));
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
let freeCores = allCores;

function commandOf(name: string, { run, all = '' }: Check) {
  const paths = given.filter((argument) => argument !== name && checkOf(argument) === name);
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
        : run(command);
      Promise.resolve(result).then(({ passed, output }) => {
        const seconds = Math.round((performance.now() - started) / 1000);
        console.log(`${passed ? 'passed' : 'FAILED'}  ${name} (${seconds} s)`);
        if (!passed) console.log(`\n$ ${command}\n${output.trim()}\n`);
        else if (['unit', 'phone', 'browser'].includes(name)) console.log(summaryOf(output));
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

const passed = [...outcomes.values()].filter(Boolean).length;
console.log(`\nchecks: ${passed} passed, ${outcomes.size - passed} failed`);
process.exit(passed === outcomes.size ? 0 : 1);
