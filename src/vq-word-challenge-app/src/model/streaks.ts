export type Streak = number | null | undefined;

const FIRE_TIERS = [60, 50, 40, 30, 20, 10, 3] as const;

export function getFireBadge(streak: Streak) {
  const tier = FIRE_TIERS.find((least) => (streak ?? 0) >= least);
  return tier && (`LobbyFireIcon${tier}` as const);
}

/** Percent of the ring at rest: three days fill it. */
export const getFill = (streak: Streak) => Math.min(((streak ?? 0) * 100) / 3, 100);

/** Percent of the ring while the count stands at `value`. */
export function getCountingFill(value: number, current: Streak, previous: Streak) {
  if (typeof current !== 'number' || typeof previous !== 'number') return 0;
  if ([current, previous].some((streak) => streak === 1 || streak === 2)) return Math.min(33 * value, 100);
  const larger = Math.max(current, previous);
  return larger >= 3 ? Math.min((100 * value) / larger, 100) : 0;
}

export const isLost = (current: Streak, previous: Streak) =>
  typeof current === 'number' && typeof previous === 'number' && current < previous;
