/** `npm start`: the chain's servers and the app's development server, which live and end together. */
import { type ChildProcess, spawn } from 'node:child_process';
import { localPorts, requireFreePorts } from '../backend/ports.ts';

const APP_PORT = 8081;
const APP = `http://localhost:${APP_PORT}`;
const OUTBOX = `http://localhost:${localPorts.services}/outbox`;

await requireFreePorts([...Object.values(localPorts), APP_PORT]);

const environment = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  BROWSER: 'none',
};

/** Without a terminal of its own the development server leaves out its menu and QR code. */
function start(...command: string[]): ChildProcess {
  const part = spawn(process.execPath, command, { stdio: ['ignore', 'pipe', 'inherit'], env: environment });
  part.stdout.pipe(process.stdout);
  return part;
}

const parts: Record<string, ChildProcess> = {
  "The chain's servers": start('--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', 'backend/main.ts'),
  "The app's development server": start(
    'node_modules/expo/bin/cli',
    'start',
    '--web',
    '--port',
    `${APP_PORT}`,
  ),
};

let isStopping = false;

function stop(code: number) {
  if (isStopping) return;
  isStopping = true;
  process.exitCode = code;
  for (const part of Object.values(parts)) part.kill();
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => stop(0));

// npm dies without telling us when it is killed rather than interrupted.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && stop(0), 1000).unref();

for (const [name, part] of Object.entries(parts)) {
  part.on('exit', () => {
    if (!isStopping) console.error(`${name} stopped, so everything stops. Run "npm start" again.`);
    stop(1);
  });
}

async function answers(address: string) {
  while (!isStopping) {
    if (await fetch(address).catch(() => undefined)) return;
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

await Promise.all([answers(APP), answers(OUTBOX)]);
if (!isStopping) console.log(`\nThe app:            ${APP}\nCodes and messages: ${OUTBOX}\n`);
