import { startBackend } from './start.ts';

const { addresses } = await startBackend({
  ports: { main: 3001, gateway: 3002, content: 3003, services: 3004 },
  announce: ({ kind, to, text }) => console.log(`${kind === 'email' ? 'E-mail' : 'Text'} to ${to}: ${text}`),
});
console.log(`The chain's servers are up. Outbox: ${addresses.services}/outbox`);
