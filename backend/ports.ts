import { createServer } from 'node:net';

export interface Ports {
  main: number;
  gateway: number;
  content: number;
  /** User pools, flags, collectors, outbox and the control of the world. */
  services: number;
}

/** Where the app looks for the servers unless its settings say otherwise. */
export const localPorts: Ports = { main: 3001, gateway: 3002, content: 3003, services: 3004 };

/** Of the app's development server. */
export const APP_PORT = 8081;

const isTaken = (port: number) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(true));
    probe.listen(port, () => probe.close(() => resolve(false)));
  });

/** Ends this process with a plain sentence when another program holds one of the ports. */
export async function requireFreePorts(ports: number[]): Promise<void> {
  for (const port of ports) {
    if (!(await isTaken(port))) continue;
    console.error(
      `Port ${port} is taken: stop the program that uses it (perhaps another "npm start"), then try again.`,
    );
    process.exit(1);
  }
}
