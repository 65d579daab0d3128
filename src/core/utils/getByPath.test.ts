/*
 * Checks that a found 0 is kept, while a missing or null step gives the default.
 */
import getByPath from './getByPath';

it('follows paths to a value or the default', () => {
  const record = { options: [{ price: 0 }], none: null };
  expect(getByPath(record, 'options.0.price', 5)).toBe(0);
  expect(getByPath({ options: [] }, 'options.0', 'default')).toBe('default');
  expect(getByPath(record, 'none.deeper', null)).toBeNull();
});
