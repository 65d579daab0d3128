const KEPT_AT_MOST = 1000;

export const COLLECTORS = [
  'analytics',
  'mobileAnalytics',
  'marketing',
  'logs',
  'traces',
  'tracking',
] as const;
export type CollectorName = (typeof COLLECTORS)[number];

/** What the app has reported to the outside services, oldest first; only the newest records stay. */
export class Collected {
  #records = new Map<CollectorName, unknown[]>();

  add(name: CollectorName, records: unknown[]): void {
    this.#records.set(name, [...this.from(name), ...records].slice(-KEPT_AT_MOST));
  }

  from = (name: CollectorName): unknown[] => this.#records.get(name) ?? [];

  reset(): void {
    this.#records.clear();
  }
}
