import { localPorts, requireFreePorts } from './ports.ts';
import { startBackend } from './start.ts';

await requireFreePorts(Object.values(localPorts));
await startBackend({
  ports: localPorts,
  announce: ({ kind, to, text }) => console.log(`${kind === 'email' ? 'E-mail' : 'Text'} to ${to}: ${text}`),
});
