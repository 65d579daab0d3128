import { setTimeout as sleep } from 'node:timers/promises';

/** The servers that can be told to fail or to be slow. */
export const SERVERS = [
  'main',
  'gateway',
  'content',
  'userPool',
  'flags',
  'places',
  'collectors',
  'cardVault',
  'pageEncryption',
  'worldPay',
  'wordGame',
  'weather',
  'financial',
] as const;
export type ServerName = (typeof SERVERS)[number];

interface Target {
  /** All servers when left out. */
  server?: ServerName;
  /** All operations when left out. */
  operation?: string;
  /** A text that the GraphQL request's variables hold, such as a store's number. */
  about?: string;
}

export interface Failure extends Target {
  /** The error's code. Without one the whole request fails with the status. */
  code?: string;
  status?: number;
  message?: string;
  /** How many requests fail; one when left out. */
  times?: number;
}

export interface Delay extends Target {
  ms: number;
}

const hits = (target: Target, server: ServerName, operation: string | undefined, variables: string) =>
  (!target.server || target.server === server) &&
  (!target.operation || target.operation === operation) &&
  (!target.about || variables.includes(target.about));

/** Failures and delays that tests and developers have asked for. */
export class Disturbances {
  #failures: Failure[] = [];
  #delays: (Delay & { end: AbortController })[] = [];

  failNext(failure: Failure): void {
    this.#failures.push({ ...failure });
  }

  /** Every such request waits this long from now on; 0 takes the delay back, and lets go those that wait. */
  delay(delay: Delay): void {
    const isSame = ({ server, operation, about }: Delay) =>
      server === delay.server && operation === delay.operation && about === delay.about;
    for (const earlier of this.#delays.filter(isSame)) earlier.end.abort();
    this.#delays = this.#delays.filter((other) => !isSame(other));
    if (delay.ms > 0) this.#delays.push({ ...delay, end: new AbortController() });
  }

  /** Every request passes here: it waits as long as it was told to, and learns whether it must fail. */
  async meet(server: ServerName, operation?: string, variables = ''): Promise<Failure | undefined> {
    const delays = this.#delays.filter((delay) => hits(delay, server, operation, variables));
    // An early end rejects the wait.
    await Promise.allSettled(delays.map(({ ms, end }) => sleep(ms, undefined, { signal: end.signal })));
    const failure = this.#failures.find((candidate) => hits(candidate, server, operation, variables));
    if (!failure) return undefined;
    failure.times = (failure.times ?? 1) - 1;
    if (failure.times <= 0) this.#failures = this.#failures.filter((other) => other !== failure);
    return failure;
  }

  reset(): void {
    this.#failures = [];
    for (const { end } of this.#delays) end.abort();
    this.#delays = [];
  }
}
