const MOST_IN_ROW = 5;

interface Grid {
  count: number;
  itemsPerRow?: number;
  /** Unknown until the grid has been laid out: its tiles then have no width yet. */
  gridWidth?: number;
  gap: number;
}

export function layOutTiles({ count, itemsPerRow = MOST_IN_ROW, gridWidth, gap }: Grid) {
  const inRow = Math.min(itemsPerRow, MOST_IN_ROW);
  const rows = Math.ceil(count / inRow);
  return {
    tileWidth: gridWidth === undefined ? 0 : gridWidth / inRow - gap,
    isInLastRow: (index: number) => Math.floor(index / inRow) + 1 >= rows,
  };
}
