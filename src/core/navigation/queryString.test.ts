/*
 * Pins how a query is read into a record and how a record is written after a path.
 */
import { appendObjectToQueryString, convertQueryStringToObject } from './queryString';

// `007`, `1.50` and the twenty-digit id stay text, since a number would be written back
// differently; `1.5` survives the round trip and becomes a number.
it.each([
  ['?a=1&a=2&a=3', { a: [1, 2, 3] }],
  ['ids[]=5&ids[]=6', { ids: [5, 6] }],
  ['a=0&a=1&b=&b=2', { a: [0, 1], b: ['', 2] }],
  ['id=12345678901234567890&short=007&price=1.5', { id: '12345678901234567890', short: '007', price: 1.5 }],
  ['token=5e231948&token=1.50', { token: ['5e231948', '1.50'] }],
  ['on=true&record=%7B%22x%22%3A1%7D&list=[1]&list=[2]', { on: true, record: { x: 1 }, list: [1, [2]] }],
  ['name=Zo%C3%A9+B&sum=1=1&empty=&broken=100%', { name: 'Zoé B', sum: '1=1', empty: '', broken: '100%' }],
  ['', {}],
])('reads the query %s', (query, record) => {
  expect(convertQueryStringToObject(query)).toEqual(record);
});

// A path that already has a `?` is continued with `&`.
it.each([
  ['/menu', undefined, '/menu'],
  ['/menu', {}, '/menu'],
  ['/menu', { q: 'a b', none: null, missing: undefined }, '/menu?q=a%20b&none=null'],
  ['/menu?x=1', { tab: { id: 2 } }, '/menu?x=1&tab=%7B%22id%22%3A2%7D'],
])('writes a query after %s', (path, record, written) => {
  expect(appendObjectToQueryString(path, record)).toBe(written);
});
