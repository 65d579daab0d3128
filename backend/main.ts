import { localPorts, requireFreePorts } from './ports.ts';
import { startBackend } from './start.ts';
import type { SentMessage } from './world/outbox.ts';

const announce = ({ kind, to, text, link = '' }: SentMessage) =>
  console.log(`${kind === 'email' ? 'E-mail' : 'Text'} to ${to}: ${text} ${link}`);

await requireFreePorts(Object.values(localPorts));
await startBackend({ ports: localPorts, announce });
console.log(`The chain's servers answer on ports ${Object.values(localPorts).join(', ')}.`);
