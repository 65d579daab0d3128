const channels = (color: string) =>
  [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));

/** The opaque colour that `color` gives when `share` of it (0 to 1) is mixed into `ground`. Both are "#RRGGBB". */
export function mixColors(color: string, ground: string, share: number) {
  const under = channels(ground);
  const mixed = channels(color).map((value, i) => Math.round(value * share + under[i] * (1 - share)));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}
