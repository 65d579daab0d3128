/*
 * Checks the two copy tables and the functions that read them. The language is module state that
 * outlives a test, so the tests that switch to French end in English again.
 */
import { formatAmount } from '../format/cents';
import { translateDescription } from '../format/counterpart';
import { getCopy, initializeCopy, interpolate } from './copy';

/**
 * Turns nested copy into pairs of path and text, such as `.Global.Button.Yes` and `Oui`. A null or
 * missing value gives no pairs.
 */
const flatten = (value: unknown, path = ''): [string, string][] =>
  typeof value === 'string'
    ? [[path, value]]
    : Object.entries(value ?? {}).flatMap(([name, inner]) => flatten(inner, `${path}.${name}`));

/**
 * As sets, the placeholders may differ in order and number between the languages, but not in name.
 */
const placeholdersOf = (language: 'en' | 'fr') =>
  Object.fromEntries(
    flatten(getCopy(language)).map(([path, text]) => [path, new Set(text.match(/\$\{[^}]+\}/g))]),
  );

it('asks for the same values in French as in English', () => {
  expect(placeholdersOf('fr')).toEqual(placeholdersOf('en'));
});

it('follows the host’s language, and reads English where it has no other', () => {
  initializeCopy('fr');
  expect([getCopy().Global.Button.Yes, getCopy('en').Global.Button.Yes]).toEqual(['Oui', 'Yes']);
  initializeCopy('de');
  expect(getCopy().Global.Button.Yes).toBe('Yes');
});

// The `${b}` that was filled in isn't replaced again, `$&` stays literal because the replacer is a
// function, and the unclosed `${c` is no placeholder.
it('fills placeholders in one pass', () => {
  expect(interpolate('${a} to ${b}, ${c', { a: '${b}', b: '$&', c: 1 })).toBe('${b} to $&, ${c');
});

it('writes amounts and the bank’s own descriptions in French for a French guest', () => {
  initializeCopy('fr');
  const texts = [formatAmount(123_450), ...['Debit card 4242', 'Corner Books'].map(translateDescription)];
  initializeCopy('en');
  expect(texts).toEqual(['+1\u00a0234,50\u00a0$', 'Carte de débit 4242', 'Corner Books']);
});
