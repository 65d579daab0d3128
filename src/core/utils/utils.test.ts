import { decodeBase64String, encodeBase64String, parseStringifiedJSON } from './encoding';
import { catchPromise, compose, minLengthWithDefaultValue } from './functional';
import { debounce, isValidPosition } from './general';
import getByPath from './getByPath';

it('follows paths to a value or the default', () => {
  const record = { options: [{ price: 0 }], none: null };
  expect(getByPath(record, 'options.0.price', 5)).toBe(0);
  expect(getByPath({ options: [] }, 'options.0', 'default')).toBe('default');
  expect(getByPath(record, 'none.deeper', null)).toBeNull();
});

it('reads texts from outside with tolerance', () => {
  const onError = jest.fn();
  expect(parseStringifiedJSON({ value: '[1]' })).toEqual([1]);
  expect(parseStringifiedJSON<number[]>({ value: 'no', defaultValue: [], onError })).toEqual([]);
  expect(parseStringifiedJSON({ value: undefined })).toBeUndefined();
  expect(onError).toHaveBeenCalledTimes(1);
  const address = 'zoé+menu@example.com';
  expect(decodeBase64String({ value: encodeBase64String({ value: address }) })).toBe(address);
  expect(decodeBase64String({ value: '%%%' })).toBeUndefined();
});

it('combines functions', async () => {
  expect(
    compose(
      (n: number) => `${n}`,
      (n: number) => n + 1,
      (text: string) => text.length,
    )('abc'),
  ).toBe('4');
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
