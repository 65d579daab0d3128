/*
 * Starts the backend for local use: it makes sure that the ports are free, starts the servers on
 * them and prints each message they send to the console.
 */
import { parseArgs } from 'node:util';
import { localPorts, requireFreePorts } from './ports.ts';
import { startBackend } from './start.ts';
import type { SentMessage } from './world/outbox.ts';

const { values } = parseArgs({ options: { host: { type: 'string' }, app: { type: 'string' } } });

const announce = ({ kind, to, text, link = '' }: SentMessage) =>
  console.log(`${kind === 'email' ? 'E-mail' : 'Text'} to ${to}: ${text} ${link}`);

// Comes first, so that a taken port ends the process before any server is up.
await requireFreePorts(Object.values(localPorts));
await startBackend({ ports: localPorts, announce, networkHost: values.host, appAddress: values.app });
console.log(`The chain's servers answer on ports ${Object.values(localPorts).join(', ')}.`);
