interface Row {
  transactionId: string;
}

export interface Pages<Item extends Row> {
  rows: Item[];
  hasNext: boolean;
  /** The next page begins after this row. */
  lastProcessedKey?: string;
}

export const noPages: Pages<never> = { rows: [], hasNext: false };

/** Paging ends when the key doesn't move. */
const withKey = <Item extends Row>(before: Pages<Item>, rows: Item[], key?: Row): Pages<Item> => ({
  rows,
  hasNext: key?.transactionId !== before.lastProcessedKey,
  lastProcessedKey: key?.transactionId,
});

export function addRequestPage<Item extends Row>(before: Pages<Item>, page: Item[]): Pages<Item> {
  if (page.length === 0) return { ...before, hasNext: false };
  return withKey(before, [...before.rows, ...page], page.at(-1));
}

/**
 * Pages of activity overlap by one row, so that their running balances chain: the key is the second-to-last row,
 * and the next page begins with the last one again.
 */
export function addActivityPage<Item extends Row>(before: Pages<Item>, page: Item[]): Pages<Item> {
  if (page.length === 0) return { ...before, hasNext: false };
  const repeatsLastRow = page[0].transactionId === before.rows.at(-1)?.transactionId;
  const rows = [...before.rows, ...page.slice(repeatsLastRow ? 1 : 0)];
  return withKey(before, rows, rows.at(-2) ?? rows[0]);
}
