/** Distances and lengths in points, by step. From 4.5 on, a step adds eight points; the last bears its length. */
export const spacing = {
  0: 0,
  '0.5': 2,
  1: 4,
  2: 8,
  '2.5': 10,
  3: 12,
  4: 16,
  '4.5': 24,
  5: 32,
  '5.5': 40,
  6: 48,
  7: 56,
  8: 64,
  20: 20,
} as const;

export const cornerRadii = { none: 0, xs: 6, s: 12, md: 16, full: 9999 } as const;
