export interface Point {
  x: number;
  y: number;
}

/** The letters' middles in a square box, clockwise from the top. */
export function calculatePositions(count: number, boxSize: number): Point[] {
  const radius = boxSize * 0.335;
  return Array.from({ length: count }, (_, index) => {
    const angle = (2 * Math.PI * index) / count;
    return { x: boxSize / 2 + radius * Math.sin(angle), y: boxSize / 2 - radius * Math.cos(angle) };
  });
}

/**
 * The index of the letter under the finger, or -1. The first letter is easier to hit. For the others the finger must
 * come closer, so that it can pass between them.
 */
export function letterAt(finger: Point, positions: readonly Point[], boxSize: number, isFirst: boolean) {
  const reach = boxSize * (isFirst ? 0.14 : 0.105);
  return positions.findIndex(({ x, y }) => Math.hypot(finger.x - x, finger.y - y) <= reach);
}

/** The letters between two reported positions. A fast finger can pass several. */
export function lettersOnWay(
  from: Point,
  to: Point,
  positions: readonly Point[],
  boxSize: number,
  isFirst: boolean,
) {
  const [x, y] = [to.x - from.x, to.y - from.y];
  const steps = Math.max(Math.ceil(Math.hypot(x, y) / (boxSize * 0.05)), 1);
  return Array.from({ length: steps }, (_, step) => {
    const way = (step + 1) / steps;
    return letterAt({ x: from.x + x * way, y: from.y + y * way }, positions, boxSize, isFirst);
  });
}

/** The path once the finger has reached a letter. Going back to the one before lets go of the last. */
export function extendPath(path: readonly number[], index: number): readonly number[] {
  if (index === path.at(-2)) return path.slice(0, -1);
  return index < 0 || path.includes(index) ? path : [...path, index];
}

export const spell = (letters: string, path: readonly number[]) =>
  path.map((index) => letters[index]).join('');

/** The same letters in another order, which also keeps a new wheel from spelling its longest word. */
export function shuffleLetters({ wordSoupLetters }: { wordSoupLetters: string }, random = Math.random) {
  const shuffled = [...wordSoupLetters]
    .map((letter) => ({ letter, place: random() }))
    .sort((first, second) => first.place - second.place)
    .map(({ letter }) => letter)
    .join('');
  return shuffled === wordSoupLetters ? shuffled.slice(1) + shuffled.slice(0, 1) : shuffled;
}
