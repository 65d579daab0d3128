/*
 * Checks the small helpers for paths, outside texts, function combination, debouncing, map
 * positions, predicates and records, with related helpers grouped in one test. The helpers are
 * called directly on literal values, and the tests share no data. The debounce test replaces the
 * timers and has to restore them at its end, so that later tests run on real time.
 */
import { decodeBase64String, encodeBase64String, parseStringifiedJSON } from './encoding';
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
import { debounce, isValidPosition, updateObject } from './general';
import getByPath from './getByPath';

it('follows paths to a value or the default', () => {
  const record = { options: [{ price: 0 }], none: null };
  // The 0 has to survive: a check for truthiness in the helper would return the default 5.
  expect(getByPath(record, 'options.0.price', 5)).toBe(0);
  expect(getByPath({ options: [] }, 'options.0', 'default')).toBe('default');
  // A path that runs through null ends in the default instead of throwing.
  expect(getByPath(record, 'none.deeper', null)).toBeNull();
});

it('reads texts from outside with tolerance', () => {
  const onError = jest.fn();
  expect(parseStringifiedJSON({ value: '[1]' })).toEqual([1]);
  expect(parseStringifiedJSON<number[]>({ value: 'no', defaultValue: [], onError })).toEqual([]);
  expect(parseStringifiedJSON({ value: undefined })).toBeUndefined();
  // Only the second call was given onError, so a count of one means its failed parse was reported
  // once.
  expect(onError).toHaveBeenCalledTimes(1);
  const address = 'zoé+menu@example.com';
  expect(decodeBase64String({ value: encodeBase64String({ value: address }) })).toBe(address);
  expect(decodeBase64String({ value: '%%%' })).toBeUndefined();
});

it('combines functions', async () => {
  // The functions run from last to first: 'abc' gives 3, then 4, then '4'.
  expect(
    compose(
      (n: number) => `${n}`,
      (n: number) => n + 1,
      (text: string) => text.length,
    )('abc'),
  ).toBe('4');
  // undefined is replaced by the default [], whose length 0 is below 1.
  expect(minLengthWithDefaultValue(1, [])(undefined)).toBe(false);
  const load = catchPromise(() => 'fallback')(() => Promise.reject(new Error('offline')));
  await expect(load()).resolves.toBe('fallback');
});

it('waits until calls have stopped and takes the last one', () => {
  jest.useFakeTimers();
  const run = jest.fn();
  const debounced = debounce(run, 200);
  debounced('a');
  jest.advanceTimersByTime(150);
  debounced('b');
  // The call at 150 ms restarted the wait, so at 349 ms nothing has run yet, and one more
  // millisecond completes the 200.
  jest.advanceTimersByTime(199);
  expect(run).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(run.mock.calls).toEqual([['b']]);
  jest.useRealTimers();
});

it.each([
  [{ lat: 43.6, lng: -79.4 }, true],
  [{ lat: 0, lng: 0 }, true],
  [{ lat: Number.NaN, lng: 1 }, false],
  [{ lat: 91, lng: 1 }, false],
  [{ lat: 1 }, false],
  [undefined, false],
])('tells whether %j is on the map', (position, valid) => {
  expect(isValidPosition(position)).toBe(valid);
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
  // null takes the default list of four, which is over the limit of 2.
  expect([[1, 2], [1, 2, 3], null].map(maxLengthWithDefaultValue(2, numbers))).toEqual([true, false, false]);
});

test('members are read, joined without the empty ones, and replaced in a copy', () => {
  const address = { street: 'King', unit: '', city: 'Toronto' };
  expect(get('city')(updateObject(address, { city: 'Laval' }))).toBe('Laval');
  // The city is still Toronto here, so updateObject must have left its argument unchanged.
  expect(appendFieldsFromObject(['street', 'unit', 'city'], address, ', ')).toBe('King, Toronto');
});
