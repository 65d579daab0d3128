import { type CellPosition, cellKey, cellsOf, type GridInput, getAvailableWordsToCellMap } from './grid';

/** The words that still hide something, the one that hides most first. */
const openWords = (input: GridInput) =>
  [...getAvailableWordsToCellMap(input).availableWordsToCellMap]
    .filter(([, hidden]) => hidden.length > 0)
    .sort(([, first], [, second]) => second.length - first.length);

/**
 * Each hint reveals the first hidden letter of the word with the most hidden letters. A fully revealed word counts as
 * found.
 */
export function getLetterHints({
  numberOfLetterHints,
  ...input
}: GridInput & { numberOfLetterHints: number }) {
  const cells = input.levelConfig.wordPlacements.flatMap(cellsOf);
  const selectedLetterHints: CellPosition[] = [...(input.selectedLetterHints ?? [])];
  const wasOpen = openWords(input).map(([word]) => word);
  for (let given = 0; given < numberOfLetterHints; given++) {
    const key = openWords({ ...input, selectedLetterHints })[0]?.[1][0];
    const cell = cells.find((candidate) => cellKey(candidate) === key);
    if (cell) selectedLetterHints.push({ row: cell.row, col: cell.col });
  }
  const stillOpen = openWords({ ...input, selectedLetterHints }).map(([word]) => word);
  return {
    selectedLetterHints,
    selectedWords: [...input.selectedWords, ...wasOpen.filter((word) => !stillOpen.includes(word))],
  };
}

export const getWordHint = (input: GridInput) =>
  openWords(input)
    .slice(0, 1)
    .map(([word]) => word);
