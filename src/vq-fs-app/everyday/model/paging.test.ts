/*
 * Checks how pages are joined, with a letter for a row and a string for a page.
 */
import { addActivityPage, addRequestPage, noPages, type Pages } from './paging';

const read = (add: typeof addActivityPage, pages: string[]) => {
  const { rows, hasNext, lastProcessedKey } = pages
    .map((page) => [...page].map((transactionId) => ({ transactionId })))
    .reduce<Pages<{ transactionId: string }>>(add, noPages);
  return [rows.map(({ transactionId }) => transactionId).join(''), lastProcessedKey, hasNext];
};

// In the third case "b" is the key after "abc". The next page repeats "c", which is dropped, and
// the key moves on to "d". A page of only "c" leaves the key at "b", which ends the paging.
it.each([
  [[''], '', undefined, false],
  [['abc'], 'abc', 'b', true],
  [['abc', 'cde'], 'abcde', 'd', true],
  [['abc', 'c'], 'abc', 'b', false],
  [['abc', ''], 'abc', 'b', false],
  [['a'], 'a', 'a', true],
  [['a', 'bc'], 'abc', 'b', true],
])('joins the activity pages %j to "%s"', (pages, ...expected) => {
  expect(read(addActivityPage, pages)).toEqual(expected);
});

it.each([
  [['ab', 'cd'], 'abcd', 'd', true],
  [['ab', ''], 'ab', 'b', false],
])('joins the request pages %j to "%s"', (pages, ...expected) => {
  expect(read(addRequestPage, pages)).toEqual(expected);
});
