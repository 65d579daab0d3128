/** Grows one crossword around an anchor word that runs across from the origin. */
import { boundsOf, cellsOf, keyOf, lettersByCell, type Placed } from './grid.ts';
import type { Random } from './random.ts';
import { leastOf, mostOf, type Range } from './target.ts';

export interface Plan {
  anchor: string;
  /** In the order in which they are tried. */
  candidates: readonly string[];
  count: number;
  /** The grid's extent along the anchor, and over it. */
  along: Range;
  over: Range;
  /** The lengths that the other words must have. */
  lengths?: readonly number[];
}

type Letters = Map<number, string>;

/** It meets other words only where it crosses them. */
function fits(placed: Placed, letters: Letters) {
  const [dx, dy] = placed.across ? [1, 0] : [0, 1];
  const has = (x: number, y: number) => letters.has(keyOf(x, y));
  const { length } = placed.word;
  if (has(placed.x - dx, placed.y - dy) || has(placed.x + dx * length, placed.y + dy * length)) return false;
  return cellsOf(placed).every(({ x, y, letter }) =>
    has(x, y)
      ? letters.get(keyOf(x, y)) === letter && !has(x + dx, y + dy)
      : !has(x + dy, y + dx) && !has(x - dy, y - dx),
  );
}

function placesFor(word: string, hosts: readonly Placed[], letters: Letters): Placed[] {
  const places: Placed[] = [];
  for (const host of hosts) {
    for (const { x, y, letter } of cellsOf(host)) {
      for (let index = word.indexOf(letter); index >= 0; index = word.indexOf(letter, index + 1)) {
        places.push(
          host.across ? { x, y: y - index, across: false, word } : { x: x - index, y, across: true, word },
        );
      }
    }
  }
  return places.filter((place) => fits(place, letters));
}

/** How far the grid is from its least size; nothing when it is too large, or the anchor too far from the top left. */
function shortfall(words: readonly Placed[], { anchor, along, over }: Plan) {
  const { left, top, right, bottom } = boundsOf(words);
  const [columns, rows] = [right - left + 1, bottom - top + 1];
  if (left < -3 || top < -3 || right > anchor.length + 1 || bottom > 7) return undefined;
  if (columns > mostOf(along) || rows > mostOf(over)) return undefined;
  return Math.max(leastOf(along) - columns, 0) + Math.max(leastOf(over) - rows, 0);
}

/** The words, each crossing one before it; nothing when they don't come together. */
export function layOut(plan: Plan, random: Random): Placed[] | undefined {
  const words: Placed[] = [{ x: 0, y: 0, across: true, word: plan.anchor }];
  const lengths = plan.lengths && [...plan.lengths];

  function addWord(hosts: readonly Placed[]) {
    const letters = lettersByCell(words);
    for (const word of plan.candidates) {
      if (words.some((placed) => placed.word === word) || lengths?.includes(word.length) === false) continue;
      const places = placesFor(word, hosts, letters).flatMap((place) => {
        const missing = shortfall([...words, place], plan);
        return missing === undefined ? [] : [{ place, missing }];
      });
      const [best] = random.shuffle(places, ({ missing }) => 4 ** -missing);
      if (!best) continue;
      lengths?.splice(lengths.indexOf(word.length), 1);
      return words.push(best.place);
    }
  }

  // The first words hang on the anchor.
  const onAnchor = random.pick([2, 3, 3]);
  while (words.length < plan.count) {
    if (!addWord(words.length <= onAnchor ? words.slice(0, 1) : words)) return undefined;
  }
  return shortfall(words, plan) === 0 ? words : undefined;
}
