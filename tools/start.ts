/**
 * `npm start`: the chain's servers and the app's development server, which live and end together.
 * `npm start -- --phone` opens both to the network, for a phone, a simulator or an emulator.
 */
import { type ChildProcess, type StdioOptions, spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { createInterface } from 'node:readline';
import { APP_PORT, localPorts, requireFreePorts } from '../backend/ports.ts';

const APP = `http://localhost:${APP_PORT}`;
const OUTBOX = `http://localhost:${localPorts.services}/outbox`;

/** Lines of the development server that are left out. */
const CHATTER =
  /^\s*$|^(Starting|Networking has been|Skipping|Waiting on|Logs for your|React Compiler|Experimental|Using src\/app|Web Bundled|Web .*%)|^Web +INFO|TypeScript|(React Native|Apollo) DevTools|\[app: [\d.]+\]/;

const findNetworkHost = () =>
  process.env.PHONE_HOST ??
  Object.values(networkInterfaces())
    .flat()
    .find((card) => card?.family === 'IPv4' && !card.internal)?.address;

const isForPhone = process.argv.includes('--phone');
const networkHost = isForPhone ? findNetworkHost() : undefined;
if (isForPhone && !networkHost) {
  console.error('This machine is in no network. Join one, or name its address in PHONE_HOST.');
  process.exit(1);
}
const PHONE_APP = `exp://${networkHost}:${APP_PORT}`;

await requireFreePorts([...Object.values(localPorts), APP_PORT]);

const env = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  BROWSER: 'none',
  ...(networkHost && { REACT_NATIVE_PACKAGER_HOSTNAME: networkHost }),
};

const start = (stdio: StdioOptions, ...command: string[]) =>
  spawn(process.execPath, ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', ...command], { stdio, env });

function startServers(): ChildProcess {
  const forPhone = networkHost ? ['--host', networkHost, '--app', `${PHONE_APP}/--`] : [];
  return start(['ignore', 'inherit', 'inherit'], 'backend/main.ts', ...forPhone);
}

function startDevelopmentServer(): ChildProcess {
  const expo = ['node_modules/expo/bin/cli', 'start', '--port', `${APP_PORT}`];
  // Expo gets the terminal itself, for its QR code and its keyboard commands.
  if (isForPhone) return start('inherit', ...expo, '--go');
  const part = start(['ignore', 'pipe', 'pipe'], ...expo, '--web', '--localhost');
  for (const input of [part.stdout!, part.stderr!]) {
    createInterface({ input }).on('line', (line) => CHATTER.test(line) || console.log(line));
  }
  return part;
}

const parts: Record<string, ChildProcess> = {
  "The chain's servers": startServers(),
  "The app's development server": startDevelopmentServer(),
};

let isStopping = false;

function stop(code: number) {
  if (isStopping) return;
  isStopping = true;
  process.exitCode = code;
  for (const part of Object.values(parts)) part.kill();
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => stop(0));

// If npm is killed it sends no signal, so this process checks whether its parent has gone.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && stop(0), 1000).unref();

for (const [name, part] of Object.entries(parts)) {
  part.on('exit', (code) => {
    if (code !== 0 && !isStopping)
      console.error(`${name} stopped, so everything stops. Run "npm start" again.`);
    stop(code === 0 ? 0 : 1);
  });
}

async function read(address: string) {
  while (!isStopping) {
    const answer = await fetch(address).catch(() => undefined);
    const text = await answer?.text().catch(() => undefined);
    if (text !== undefined) return { text, isOk: answer?.ok };
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

/** The development server only builds the app on request, so this requests it. */
async function buildForBrowser() {
  console.log('Building the app. The first time, this takes a minute or so.');
  const script = (await read(APP))?.text.match(/<script src="([^"]+)"/)?.[1] ?? '';
  return (await read(APP + script.replaceAll('&amp;', '&')))?.isOk;
}

const [isBuilt] = await Promise.all([isForPhone ? read(`${APP}/status`) : buildForBrowser(), read(OUTBOX)]);
if (!isStopping) {
  console.log(`
${isBuilt ? 'The app is ready:  ' : 'Mend the above for '} ${isForPhone ? `${PHONE_APP} (in Expo Go)` : APP}
Sign in as:         robin@example.com (the code appears here)
Codes and messages: ${OUTBOX}
`);
}
