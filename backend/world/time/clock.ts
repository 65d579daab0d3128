import { DAY_MS } from './durations.ts';
import { toTownTime } from './townTime.ts';

const LONGEST_WAIT_MS = 60 * 60 * 1000;

interface Timer {
  due: number;
  action: () => void;
}

/** Real time plus an offset. Whatever happens later in the world waits on this clock, never on plain timers. */
export class WorldClock {
  #offset = 0;
  #timers: Timer[] = [];
  #alarm: NodeJS.Timeout | undefined;

  now = (): Date => new Date(Date.now() + this.#offset);

  /** Runs the action once the clock shows a time that much later; gives back a way to call it off. */
  after(ms: number, action: () => void): () => void {
    const timer = { due: this.now().getTime() + ms, action };
    this.#timers.push(timer);
    this.#runDue();
    return () => {
      this.#timers = this.#timers.filter((other) => other !== timer);
    };
  }

  /** Going forward, everything due in between happens now. Going back, what waits keeps its remaining time. */
  set(time: Date): void {
    const jump = time.getTime() - this.now().getTime();
    this.#offset += jump;
    if (jump < 0) for (const timer of this.#timers) timer.due += jump;
    this.#runDue();
  }

  advance = (ms: number): void => this.set(new Date(this.now().getTime() + ms));

  /** Makes it this hour of the present day in the town. */
  setHour(hour: number): void {
    const target = (hour * 60 * 60 * 1000) % DAY_MS;
    this.advance(target - toTownTime(this.now()).minutes * 60 * 1000);
  }

  /** Back to real time, with nothing waiting. */
  reset(): void {
    this.#offset = 0;
    this.#timers = [];
    clearTimeout(this.#alarm);
  }

  #runDue(): void {
    clearTimeout(this.#alarm);
    const next = this.#timers.toSorted((a, b) => a.due - b.due)[0];
    if (!next) return;
    const wait = next.due - this.now().getTime();
    if (wait > 0) {
      // The clock's timer must not keep the process alive.
      this.#alarm = setTimeout(() => this.#runDue(), Math.min(wait, LONGEST_WAIT_MS)).unref();
      return;
    }
    this.#timers = this.#timers.filter((timer) => timer !== next);
    next.action();
    this.#runDue();
  }
}
