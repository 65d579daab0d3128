import { parse, print, stripIgnoredCharacters } from 'graphql';
import { removeClientDirectives } from './directives';

const compact = (text: string) => stripIgnoredCharacters(text);

it("takes the client's own directives out of a plain request", () => {
  const document = parse('query A @authRequired @gateway(flag: "f") @useCache { a @include(if: true) }');
  expect(compact(print(removeClientDirectives(document)))).toBe('query A{a@include(if:true)}');
});
