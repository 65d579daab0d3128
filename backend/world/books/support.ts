export const supportBook = () => ({
  /** Times of the latest support cases, by their text. */
  cases: new Map<string, number>(),
});
