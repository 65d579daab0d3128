/*
 * Holds the two hand-written document helpers to the library's own results, on one document
 * crowded with syntax and two real menus. Both sides go through the library's `print`, so
 * differences in spacing don't count.
 */
import { addTypenameToDocument } from '@apollo/client/utilities';
import { parse, print } from 'graphql';
import { FeatureMenuDocument } from '../content/generated/menuFeatures';
import { StoreMenuDocument } from '../gateway/generated/storeMenu';
import { addTypenames } from './addTypenames';
import { printDocument } from './printDocument';

const everyForm = parse(`
  mutation Order($id: ID!, $tags: [[String!]]! = [["a", "b"]], $rush: Boolean = false @old) @gateway(flag: "x") {
    place(input: { id: $id, note: "say \\"é\\"\\n", sizes: [1, -2.5, LARGE, null], by: { app: true } }, n: 1) {
      number: id @include(if: $rush)
      ...Lines @skip(if: $rush)
      ... on Order { __typename total }
      ... @include(if: $rush) { eta }
      store @export(as: "store") { id }
    }
  }
  fragment Lines on Order { lines { name } }
`);

describe.each([
  ['every form', everyForm],
  ['the feature menu', FeatureMenuDocument],
  ['the store’s menu', StoreMenuDocument],
])('a document with %s', (_, document) => {
  test('is printed with all that the library prints', () => {
    expect(print(parse(printDocument(document)))).toBe(print(document));
  });

  test('gets its type names where the library puts them, once', () => {
    const typed = addTypenames(document);
    expect(print(typed)).toBe(print(addTypenameToDocument(document)));
    // The same object must come back, not just an equal one.
    expect(addTypenames(typed)).toBe(typed);
  });
});
