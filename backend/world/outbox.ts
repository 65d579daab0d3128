import type { WorldClock } from './time/clock.ts';

const KEPT_AT_MOST = 200;

export interface Message {
  kind: 'email' | 'text';
  to: string;
  subject?: string;
  text: string;
  /** The one-time code in it, so that a test need not search the text. */
  code?: string;
  /** An address to open from it. */
  link?: string;
}

export interface SentMessage extends Message {
  id: number;
  sentAt: string;
}

/** Every e-mail and text message that the chain has sent, newest first. */
export class Outbox {
  messages: SentMessage[] = [];
  #clock: WorldClock;
  #announce: (message: SentMessage) => void;
  #lastId = 0;

  constructor(clock: WorldClock, announce: (message: SentMessage) => void = () => {}) {
    this.#clock = clock;
    this.#announce = announce;
  }

  send(message: Message): void {
    this.#lastId += 1;
    const sent = { ...message, id: this.#lastId, sentAt: this.#clock.now().toISOString() };
    this.messages = [sent, ...this.messages].slice(0, KEPT_AT_MOST);
    this.#announce(sent);
  }

  reset(): void {
    this.messages = [];
  }
}
