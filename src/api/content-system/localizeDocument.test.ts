/*
 * Compares rewritten documents with the expected text, ignoring white space, and checks that an
 * unchanged document keeps its identity.
 */
import { parse, print, stripIgnoredCharacters } from 'graphql';
import { localizeDocument } from './localizeDocument';

const compact = (text: string) => stripIgnoredCharacters(text);

// The last case guards both limits: `en` without an alias stays, and so does `end`, which merely
// starts with `en`.
it.each([
  ['{ a { locale: en } }', '{ a { locale: fr } }'],
  ['{ a { localeRaw: enRaw } }', '{ a { localeRaw: frRaw } }'],
  ['{ a { locale: enRaw } }', '{ a { locale: frRaw } }'],
  ['{ a { locale: _LANG_ localeRaw: _LANG_Raw } }', '{ a { locale: fr localeRaw: frRaw } }'],
  ['{ a { locale: en { url } } }', '{ a { locale: fr { url } } }'],
  ['{ a { en locale: end } }', '{ a { en locale: end } }'],
])('localises %s', (written, sent) => {
  expect(compact(print(localizeDocument(parse(written), 'fr')))).toBe(compact(sent));
});

it('leaves an English document as it is', () => {
  const document = parse('{ a { locale: en } }');
  // `toBe` checks for the same object, which an equal copy would fail.
  expect(localizeDocument(document, 'en')).toBe(document);
});
