import { spawn } from 'node:child_process';
import type { Socket } from 'node:net';
import { runInThisContext } from 'node:vm';
import { requestJson } from '@/platform/services/http';

interface Message {
  to: string;
  code?: string;
}

type Addresses = Record<'main' | 'gateway' | 'content' | 'services', string>;

/** From `environment.js`: the preset's own `fetch` reaches nothing. */
declare const fetchOverNetwork: typeof fetch;

/** The worker's own globals, which outlive its test files. */
const worker: { miniatureServers?: Promise<Addresses> } = runInThisContext('globalThis');

const start = `
  const { startBackend } = await import('./backend/start.ts');
  console.log(JSON.stringify((await startBackend()).addresses));
  process.stdin.on('close', () => process.exit()).resume();
`;

/** In a process of their own, since servers can't live among a phone's globals. */
async function launch(): Promise<Addresses> {
  const servers = spawn(process.execPath, ['--no-warnings', '--input-type=module', '--eval', start], {
    // Its input closes when the worker ends, however that happens, and the servers go with it.
    stdio: ['pipe', 'pipe', 'inherit'],
  });
  const [line] = await new Promise<Buffer[]>((resolve, reject) => {
    servers.stdout.once('data', (...output) => resolve(output));
    servers.once('exit', (code) => reject(new Error(`The servers ended with ${code}`)));
  });
  // The worker needn't wait for them.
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
