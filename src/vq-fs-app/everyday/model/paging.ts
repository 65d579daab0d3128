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

/** If the key hasn't changed, this was the last page. */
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
 * Pages overlap by one row, because the running balance continues from there. So the key is the second-to-last row,
 * and the next page starts with the last one again.
 */
export function addActivityPage<Item extends Row>(before: Pages<Item>, page: Item[]): Pages<Item> {
  if (page.length === 0) return { ...before, hasNext: false };
  const repeatsLastRow = page[0].transactionId === before.rows.at(-1)?.transactionId;
  const rows = [...before.rows, ...page.slice(repeatsLastRow ? 1 : 0)];
  return withKey(before, rows, rows.at(-2) ?? rows[0]);
}
