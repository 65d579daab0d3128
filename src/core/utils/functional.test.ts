/*
 * Checks the function helpers by using them as callers do: composed, passed to `filter` and `map`,
 * or wrapped round a loader that fails.
 */
import {
  and,
  appendFieldsFromObject,
  catchPromise,
  compose,
  every,
  get,
  maxLengthWithDefaultValue,
  minLengthWithDefaultValue,
  not,
  or,
  some,
} from './functional';
import { updateObject } from './general';

it('combines functions', async () => {
  // Runs from the last to the first: "abc" has length 3, plus 1 is 4, and that becomes the text
  // "4".
  expect(
    compose(
      (n: number) => `${n}`,
      (n: number) => n + 1,
      (text: string) => text.length,
    )('abc'),
  ).toBe('4');
  // The missing list is replaced by the empty default, whose length 0 is below 1.
  expect(minLengthWithDefaultValue(1, [])(undefined)).toBe(false);
  const load = catchPromise(() => 'fallback')(() => Promise.reject(new Error('offline')));
  await expect(load()).resolves.toBe('fallback');
});

test('predicates combine, over values and over lists', () => {
  const isEven = (number: number) => number % 2 === 0;
  const isBig = (number: number) => number > 2;
  const numbers = [1, 2, 3, 4];
  expect([and(isEven, isBig), or(isEven, isBig), not(isEven)].map((test) => numbers.filter(test))).toEqual([
    [4],
    [2, 3, 4],
    [1, 3],
  ]);
  expect([every(isEven)(numbers), some(isEven)(numbers)]).toEqual([false, true]);
  // The null entry is measured as the default list, whose 4 items exceed the limit of 2.
  expect([[1, 2], [1, 2, 3], null].map(maxLengthWithDefaultValue(2, numbers))).toEqual([true, false, false]);
});

test('members are read, joined without the empty ones, and replaced in a copy', () => {
  const address = { street: 'King', unit: '', city: 'Toronto' };
  expect(get('city')(updateObject(address, { city: 'Laval' }))).toBe('Laval');
  expect(appendFieldsFromObject(['street', 'unit', 'city'], address, ', ')).toBe('King, Toronto');
});
