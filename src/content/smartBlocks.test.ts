/*
 * Sends a short text with one placeholder through the whole process, from the formatters to the
 * composed blocks, and compares the words that come out.
 */
import { createIntl } from 'react-intl';
import { buildFormattersMap, composeBlockContents, interpolatePlaceholders } from './smartBlocks';

/**
 * No placeholder here is an amount of money, so `String` will do as the currency format.
 */
const formattersMap = buildFormattersMap(createIntl({ locale: 'en-CA' }), String);
const blocks = [
  {
    _type: 'block',
    children: [
      { _type: 'span', text: 'Win ' },
      { _type: 'reference', _key: 'p', _ref: 'prize' },
    ],
  },
];
/**
 * The two spans take the placeholder's place and the image adds nothing, so `Win `, `a ` and `car`
 * join to `Win a car`.
 */
const localeRaw = [
  {
    _type: 'block',
    children: [
      { _type: 'span', text: 'a ' },
      { _type: 'span', text: 'car' },
    ],
  },
  { _type: 'image' },
];

it.each([
  ['rich text', { __typename: 'LocaleBlockContent', localeRaw }, 'Win a car'],
  ['rich text that nobody has written', { __typename: 'LocaleBlockContent', localeRaw: null }, 'Win '],
  ['a record of another kind', { __typename: 'LocaleString', localeRaw }, 'Win '],
])('fills a placeholder for rich text with %s', (_, name, text) => {
  const interpolationsMap = interpolatePlaceholders({
    blocks,
    interpolationSourceObject: { prize: { name } },
    placeholderFieldsMap: { prize: { _id: 'prize', path: 'prize.name', formatter: 'sanityBlockContent' } },
    formattersMap,
  });
  const [block] = composeBlockContents({ blocks, interpolationsMap });

  expect(block?.children?.map((span) => span.text).join('')).toBe(text);
});
