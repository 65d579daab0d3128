import { spawn } from 'node:child_process';
import { runInThisContext } from 'node:vm';
import { requestJson } from '@/platform/services/http';

interface Message {
  to: string;
  code?: string;
}

const start = `
  const { startBackend } = await import('./backend/start.ts');
  console.log(JSON.stringify((await startBackend()).addresses));
  process.stdin.on('close', () => process.exit()).resume();
`;

/**
 * A copy of the chain's servers on free ports, in a process of its own: tests run among the globals of a phone,
 * where servers can't live. Their `fetch` works on phones only as well, so that they get Node's.
 */
export async function startMiniatureServers() {
  globalThis.fetch = runInThisContext('fetch');
  const servers = spawn(process.execPath, ['--no-warnings', '--input-type=module', '--eval', start], {
    // Its input closes when this process ends, however that happens, and the servers go with it.
    stdio: ['pipe', 'pipe', 'inherit'],
  });
  const [line] = await new Promise<Buffer[]>((resolve, reject) => {
    servers.stdout.once('data', (...output) => resolve(output));
    servers.once('exit', (code) => reject(new Error(`The servers ended with ${code}`)));
  });
  const addresses: Record<'main' | 'gateway' | 'content' | 'services', string> = JSON.parse(String(line));
  return {
    addresses,
    /** Asks something of the town, such as the next failure. */
    control: (verb: string, body: object) => requestJson(`${addresses.services}/control/${verb}`, { body }),
    readOutbox: () => requestJson<Message[]>(`${addresses.services}/outbox.json`),
    stop: () => servers.kill(),
  };
}
