import { spawn } from 'node:child_process';
import type { Socket } from 'node:net';
import { runInThisContext } from 'node:vm';
import { requestJson } from '@/platform/services/http';

interface Message {
  to: string;
  code?: string;
}

type Addresses = Record<'main' | 'gateway' | 'content' | 'services', string>;

/** Set by `environment.js`. The `fetch` of React Native's preset can't reach a network. */
declare const fetchOverNetwork: typeof fetch;

/** Jest gives each test file new globals. These are the worker's own, which stay. */
const worker: { miniatureServers?: Promise<Addresses> } = runInThisContext('globalThis');

const start = `
  const { startBackend } = await import('./backend/start.ts');
  console.log(JSON.stringify((await startBackend()).addresses));
  process.stdin.on('close', () => process.exit()).resume();
`;

/** Starts the servers in a process of their own, because a test's globals are those of a phone. */
async function launch(): Promise<Addresses> {
  const servers = spawn(process.execPath, ['--no-warnings', '--input-type=module', '--eval', start], {
    // The servers end when this pipe closes, which happens however the worker ends.
    stdio: ['pipe', 'pipe', 'inherit'],
  });
  const [line] = await new Promise<Buffer[]>((resolve, reject) => {
    servers.stdout.once('data', (...output) => resolve(output));
    servers.once('exit', (code) => reject(new Error(`The servers ended with ${code}`)));
  });
  // Lets the worker exit while the servers are still running.
  servers.unref();
  (servers.stdin as Socket).unref();
  servers.stdout.destroy();
  return JSON.parse(String(line));
}

/** The chain's servers on free ports, started once a worker: its test files use them one after the other. */
export async function startMiniatureServers() {
  globalThis.fetch = fetchOverNetwork;
  worker.miniatureServers ??= launch();
  const addresses = await worker.miniatureServers;
  /** Asks something of the town, such as the next failure. */
  const control = (verb: string, body: object) =>
    requestJson(`${addresses.services}/control/${verb}`, { body });
  return {
    addresses,
    control,
    /** Such requests get no answer until the returned function is called. */
    async hold(target: { server?: string; operation?: string }) {
      await control('delay', { ...target, ms: 600_000 });
      return () => control('delay', { ...target, ms: 0 });
    },
    readOutbox: () => requestJson<Message[]>(`${addresses.services}/outbox.json`),
    /** Leaves a fresh town to the next test file. */
    stop: () => control('reset', {}),
  };
}

export type Servers = Awaited<ReturnType<typeof startMiniatureServers>>;

/** The servers for the calling test file. Their members are there from its first hook on. */
export function setUpServers() {
  const servers = {} as Servers;
  beforeAll(async () => {
    Object.assign(servers, await startMiniatureServers());
  });
  afterAll(() => servers.stop());
  return servers;
}
