import type { Town } from './townPlan';

/** A street across the whole town, so many metres from its centre. */
export interface GridLine {
  at: number;
  name?: string;
  isMain: boolean;
}

const MAIN_STREET_EVERY = 1100;
const BLOCK = { wide: 190, deep: 135 };

/** A random number between 0 and 1 that is always the same for the same seeds, so that the town never changes. */
export function chance(...seeds: number[]) {
  let state = 2166136261;
  for (const seed of seeds) {
    state = Math.imul(state ^ Math.round(seed), 2654435761);
    state ^= state >>> 15;
  }
  return (Math.imul(state, 2246822519) >>> 0) / 2 ** 32;
}

/** Fills the gaps between lines evenly. */
const subdivide = (lines: GridLine[], spacing: number, isMain: boolean) =>
  lines.flatMap((line, index) => {
    const gap = (lines[index + 1]?.at ?? line.at) - line.at;
    const parts = Math.max(Math.round(gap / spacing), 1);
    const between = Array.from({ length: parts - 1 }, (_, part) => line.at + (gap * (part + 1)) / parts);
    return [line, ...between.map((at) => ({ at, isMain }))];
  });

function layOut(named: Record<string, number>, radius: number, block: number): GridLine[] {
  const lines = [
    ...Object.entries(named).map(([name, at]) => ({ name, at, isMain: true })),
    ...[-1.2, 1.2].map((edge) => ({ at: edge * radius, isMain: true })),
  ].sort((a, b) => a.at - b.at);
  return subdivide(subdivide(lines, MAIN_STREET_EVERY, true), block, false);
}

const grids = new Map<Town, Record<'streets' | 'avenues', GridLine[]>>();

export function getStreetGrid(town: Town) {
  const grid = grids.get(town) ?? {
    streets: layOut(town.streets, town.radius, BLOCK.deep),
    avenues: layOut(town.avenues, town.radius, BLOCK.wide),
  };
  grids.set(town, grid);
  return grid;
}
