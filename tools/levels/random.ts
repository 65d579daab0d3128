/** Chance that comes out the same for the same seed. */
export function createRandom(seed: string) {
  let state = [...seed].reduce((hash, letter) => Math.imul(hash, 31) + letter.charCodeAt(0), 7) >>> 0;
  const next = () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
  /** In random order, the heavier ones more likely in front. */
  const shuffle = <Item>(items: readonly Item[], weight: (item: Item) => number = () => 1) =>
    items
      .map((item) => ({ item, place: -Math.log(1 - next()) / weight(item) }))
      .sort((first, second) => first.place - second.place)
      .map(({ item }) => item);
  return { next, shuffle, pick: <Item>(items: readonly Item[]) => items[Math.floor(next() * items.length)] };
}

export type Random = ReturnType<typeof createRandom>;
