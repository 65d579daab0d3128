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

const hits = (target: Target, server: ServerName, operation: string | undefined) =>
  (!target.server || target.server === server) && (!target.operation || target.operation === operation);

/** Failures and delays that tests and developers have asked for. */
export class Disturbances {
  #failures: Failure[] = [];
  #delays: Delay[] = [];

  failNext(failure: Failure): void {
    this.#failures.push({ ...failure });
  }

  /** Every such request waits this long from now on; 0 takes the delay back. */
  delay(delay: Delay): void {
    this.#delays = this.#delays.filter(
      (other) => other.server !== delay.server || other.operation !== delay.operation,
    );
    if (delay.ms > 0) this.#delays.push(delay);
  }

  /** Every request passes here: it waits as long as it was told to, and learns whether it must fail. */
  async meet(server: ServerName, operation: string | undefined): Promise<Failure | undefined> {
    const waits = this.#delays.filter((delay) => hits(delay, server, operation)).map(({ ms }) => ms);
    if (waits.length > 0) await new Promise((resolve) => setTimeout(resolve, Math.max(...waits)));
    const failure = this.#failures.find((candidate) => hits(candidate, server, operation));
    if (!failure) return undefined;
    failure.times = (failure.times ?? 1) - 1;
    if (failure.times <= 0) this.#failures = this.#failures.filter((other) => other !== failure);
    return failure;
  }

  reset(): void {
    this.#failures = [];
    this.#delays = [];
  }
}
