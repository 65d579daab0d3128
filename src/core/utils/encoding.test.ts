/*
 * Checks that unreadable JSON and base-64 give a default or undefined instead of throwing.
 */
import { decodeBase64String, encodeBase64String, parseStringifiedJSON } from './encoding';

it('reads texts from outside with tolerance', () => {
  const onError = jest.fn();
  expect(parseStringifiedJSON({ value: '[1]' })).toEqual([1]);
  expect(parseStringifiedJSON<number[]>({ value: 'no', defaultValue: [], onError })).toEqual([]);
  expect(parseStringifiedJSON({ value: undefined })).toBeUndefined();
  // Two of the parses fail, but only one was given the callback.
  expect(onError).toHaveBeenCalledTimes(1);
  // The "é" takes two bytes in UTF-8, so this also covers text beyond ASCII.
  const address = 'zoé+menu@example.com';
  expect(decodeBase64String({ value: encodeBase64String({ value: address }) })).toBe(address);
  expect(decodeBase64String({ value: '%%%' })).toBeUndefined();
});
