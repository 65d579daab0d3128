import { randomUUID } from 'node:crypto';
import { randomDigits } from '../numbers.ts';
import type { Outbox } from '../outbox.ts';
import type { WorldClock } from '../time/clock.ts';

const VALID_MS = 10 * 60 * 1000;
const ATTEMPTS = 5;

/** One of the two is given: the code goes there. */
export interface Recipient {
  email?: string;
  phoneNumber?: string;
}

interface IssuedCode {
  code: string;
  recipient: Recipient;
  expires: number;
  attemptsLeft: number;
}

export type CodeCheck = 'right' | 'wrong' | 'expired' | 'tooManyAttempts' | 'unknownSession';

const readsAs = (recipient: Recipient) => recipient.email ?? recipient.phoneNumber ?? '';

/** Six-digit codes by session. A new code for a session replaces the old one; a right one can be used once. */
export class OneTimeCodes {
  #clock: WorldClock;
  #outbox: Outbox;
  #codes = new Map<string, IssuedCode>();

  constructor(clock: WorldClock, outbox: Outbox) {
    this.#clock = clock;
    this.#outbox = outbox;
  }

  /** Sends a fresh code and gives back its session. Asking again with that session is a resend. */
  issue(recipient: Recipient, sessionId: string = randomUUID()): string {
    const code = randomDigits(6);
    this.#codes.set(sessionId, {
      code,
      recipient,
      expires: this.#clock.now().getTime() + VALID_MS,
      attemptsLeft: ATTEMPTS,
    });
    this.#outbox.send({
      kind: recipient.email ? 'email' : 'text',
      to: readsAs(recipient),
      subject: recipient.email ? 'Your sign-in code' : undefined,
      text: `${code} is your Kelm Dallowby code. It is valid for 10 minutes.`,
      code,
    });
    return sessionId;
  }

  check(sessionId: string, code: string): CodeCheck {
    const issued = this.#codes.get(sessionId);
    if (!issued) return 'unknownSession';
    if (this.#clock.now().getTime() >= issued.expires) return 'expired';
    if (issued.attemptsLeft <= 0) return 'tooManyAttempts';
    issued.attemptsLeft -= 1;
    if (issued.code !== code) return 'wrong';
    this.#codes.delete(sessionId);
    return 'right';
  }

  /** To whom the session's code went. */
  recipientOf = (sessionId: string): Recipient | undefined => this.#codes.get(sessionId)?.recipient;

  reset(): void {
    this.#codes.clear();
  }
}
