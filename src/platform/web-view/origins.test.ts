/*
 * Tests which addresses may be shown or heard, with exact origins, wildcard patterns and inline
 * pages. The refused addresses resemble allowed ones, with the expected name at the wrong place.
 */
import { isAllowed } from './origins';

/**
 * The star belongs to the query and isn't a wildcard. The query must be cut off before the address
 * serves as a pattern, or even the first case would fail.
 */
const source = { uri: 'https://shop.example.com/start?next=*' };

it.each([
  ['https://shop.example.com/other#part', undefined, true],
  ['https://shop.example.com.evil.example', undefined, false],
  ['https://shop.example.com@evil.example', undefined, false],
  ['http://shop.example.com', undefined, false],
  ['https://pay.example.com/form', ['https://*.example.com'], true],
  ['https://evilexample.com', ['https://*.example.com'], false],
  ['https://evil.example/.example.com', ['https://*.example.com'], false],
  ['https://anywhere.example', ['https://*'], true],
  ['javascript:alert(1)', ['https://*'], false],
  ['null', ['https://*'], false],
])('judges %s by %j as %s', (address, allowedOrigins, expected) => {
  expect(isAllowed(address, { source, allowedOrigins })).toBe(expected);
});

it('keeps an inline page to itself', () => {
  const inline = { source: { html: '<p>Hello' } };
  expect(['about:blank', 'https://example.com'].map((address) => isAllowed(address, inline))).toEqual([
    true,
    false,
  ]);
});
