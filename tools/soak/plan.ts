import { createHash } from 'node:crypto';
import { createRandom, type Random } from '../levels/random.ts';
import type { Language } from './words.ts';

/** What can happen to a request. */
const MISHAPS = [
  'lostAnswer',
  'noAnswer',
  'slowAnswer',
  'slowRequest',
  'lateArrival',
  'failedRefresh',
  'serverFailure',
  'offlineBefore',
  'offlineAfter',
  'expiredToken',
  'restartOnTheWay',
  'restartUnanswered',
  'background',
  'backButton',
] as const;
export type Mishap = (typeof MISHAPS)[number];

export interface Trap {
  mishap: Mishap;
  /** The requests that it waits for; any, when left out. */
  request?: string;
  /** How many of those pass first. */
  after: number;
  /** How long it lasts, where it does. */
  ms: number;
}

export interface Plan {
  language: Language;
  traps: Trap[];
  /** Milliseconds between the two halves of every press. */
  doublePress?: number;
  /** Restarts the app `ms` milliseconds after the guest's move number `move`. */
  restart?: { move: number; ms: number };
  /** How long all tokens last. */
  shortTokens?: number;
  /** A patient guest waits until a disturbance is over. Others go on trying. */
  isPatient: boolean;
  isHarder: boolean;
}

/** The seed is hashed, because similar seeds would give similar numbers at first. */
export const randomOf = (seed: number) => createRandom(createHash('sha256').update(`${seed}`).digest('hex'));

/**
 * Plans one to three disturbances. The first one always hits one of the errand's key requests, the others do so half
 * the time.
 */
export function drawPlan(random: Random, keyRequests: readonly string[], moves: number): Plan {
  const upTo = (most: number) => Math.floor(random.next() * (most + 1));
  const sometimes = <Value>(value: Value) => (random.next() < 0.3 ? value : undefined);
  const traps = Array.from({ length: 1 + upTo(2) }, (_, index): Trap => {
    const isAimed = index === 0 || random.next() < 0.5;
    return {
      mishap: random.pick(MISHAPS),
      ...(isAimed ? { request: random.pick(keyRequests), after: 0 } : { after: upTo(25) }),
      ms: 1000 + upTo(11_000),
    };
  });
  return {
    language: random.pick(['en', 'fr']),
    traps,
    doublePress: sometimes(upTo(250)),
    restart: sometimes({ move: 1 + upTo(moves - 1), ms: upTo(1500) }),
    shortTokens: sometimes(8 + upTo(30)),
    isPatient: random.next() < 0.4,
    isHarder: random.next() < 0.3,
  };
}
