/**
 * Runs the checks side by side and prints what failed. `npm test` runs them all, `npm test -- unit types` these.
 */
import { spawn } from 'node:child_process';
import { availableParallelism } from 'node:os';

interface Check {
  run: string;
  /** Checks that must have passed before this one can start. */
  after?: string[];
  /** Roughly how many cores it keeps busy. */
  cores: number;
}

const checks: Record<string, Check> = {
  web: { run: 'expo export -p web --output-dir build/web', cores: 3 },
  unit: { run: 'jest --maxWorkers=50%', cores: 4 },
  servers: {
    run: 'node --disable-warning=MODULE_TYPELESS_PACKAGE_JSON --test --test-reporter=dot "backend/**/*.test.ts"',
    cores: 2,
  },
  types: { run: 'tsc', cores: 1 },
  lint: { run: 'biome ci --error-on-warnings .', cores: 1 },
  documents: { run: 'graphql-codegen --config codegen.ts --check', cores: 1 },
  messages: { run: 'node tools/checkMessages.ts', cores: 1 },
  compiler: { run: 'node tools/checkCompiler.ts', cores: 1 },
  browser: { run: 'playwright test --config tests/browser', after: ['web'], cores: 3 },
  android: { run: 'expo export -p android --output-dir build/android', after: ['web'], cores: 3 },
  ios: { run: 'expo export -p ios --output-dir build/ios', after: ['web'], cores: 3 },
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
      env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', FORCE_COLOR: '0' },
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

const asked = process.argv.slice(2);
const unknown = asked.filter((name) => !(name in checks));
if (unknown.length > 0) {
  console.error(
    `There is no check named ${unknown.join(', ')}. The checks: ${Object.keys(checks).join(', ')}.`,
  );
  process.exit(2);
}

// What an asked check stands on runs with it.
const wanted = new Set(
  asked.length > 0 ? asked.flatMap((name) => [...(checks[name]?.after ?? []), name]) : Object.keys(checks),
);
const waiting = Object.entries(checks).filter(([name]) => wanted.has(name));
const outcomes = new Map<string, boolean>();
let freeCores = Math.max(availableParallelism(), 4);

await new Promise<void>((allDone) => {
  const startWhatFits = () => {
    if (outcomes.size === wanted.size) return allDone();
    for (const entry of [...waiting]) {
      const [name, { run: command, after = [], cores }] = entry;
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
        else if (name === 'unit' || name === 'browser') console.log(summaryOf(output));
        freeCores += cores;
        outcomes.set(name, passed);
        startWhatFits();
      });
    }
  };
  startWhatFits();
});

/** The closing lines of a test runner, without its list of files. */
function summaryOf(output: string) {
  const lines = output.trim().split('\n');
  return lines
    .filter((line) => /^(Tests|Test Suites):|^\s*\d+ (passed|flaky|skipped)/.test(line))
    .map((line) => `        ${line.trim()}`)
    .join('\n');
}

const passed = [...outcomes.values()].filter(Boolean).length;
console.log(`\nchecks: ${passed} passed, ${outcomes.size - passed} failed`);
process.exit(passed === outcomes.size ? 0 : 1);
