/*
 * Fills the placeholders in rich text with values from a record. `buildFormattersMap` makes a
 * writer for each format, `interpolatePlaceholders` finds the values and turns them into spans,
 * and `composeBlockContents` puts those spans where the placeholders stood. The last two steps are
 * tied together by the placeholder's `_ref`, the key of the map that passes between them. The
 * blocks that come in are copied where they change, not altered.
 */
import type { IntlShape } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import getByPath from '@/core/utils/getByPath';

// A smart block contains placeholders. Each names a path into a record, where its value is found, and a format for
// it.

export const PlaceholderFormatter = {
  CURRENCY: 'currency',
  DATE: 'date',
  TO_STRING: 'toString',
  LOCALIZED: 'localized',
  TIME: 'time',
  SANITY_BLOCK_CONTENT: 'sanityBlockContent',
} as const;

export interface PlaceholderField {
  _id: string;
  formatter?: string | null;
  path?: string | null;
  /** Where the path leads to a list of keys and values, the key to take. */
  fieldId?: string | null;
}

export interface ContentItem {
  _type?: string;
  _key?: string;
  _ref?: string;
  text?: string;
  marks?: string[];
  children?: ContentItem[];
}

/** Gives the spans that take a placeholder's place. */
type FormattersMap = Map<string, (value: unknown) => ContentItem[]>;

/**
 * Rich text that nobody has written has null for `localeRaw` and fails this check, so its
 * formatter returns no spans.
 */
export const isSanityLocaleBlockContent = (value: unknown) =>
  getByPath(value, '__typename') === 'LocaleBlockContent' && Array.isArray(getByPath(value, 'localeRaw'));
export const isBlockContentReference = ({ _type }: ContentItem) => _type === 'reference';
export const isBlockContentText = ({ _type }: ContentItem) => _type === 'block';

/**
 * Joins the children of all text blocks into one list. Other blocks drop out, and so do the breaks
 * between paragraphs.
 */
const spansOf = (blocks: readonly ContentItem[]) =>
  blocks.filter(isBlockContentText).flatMap(({ children = [] }) => children);

export function buildFormattersMap(
  intl: Pick<IntlShape, 'formatDate' | 'formatTime' | 'formatMessage' | 'messages'>,
  formatCurrencyForLocale: (cents: number) => string,
): FormattersMap {
  // Each value becomes a string first, so the number 500 reaches the currency writer as "500" and
  // is turned back by `Number`.
  const asSpan = (write: (text: string) => string) => (value: unknown) => [
    { _type: 'span', marks: [], text: write(String(value)) },
  ];
  // An id without a message is shown as it stands. `hasOwn` keeps inherited names such as
  // `toString` from passing for message ids.
  const hasText = (id: string): id is MessageId => Object.hasOwn(intl.messages, id);
  return new Map<string, (value: unknown) => ContentItem[]>([
    [PlaceholderFormatter.CURRENCY, asSpan((text) => formatCurrencyForLocale(Number(text)))],
    [PlaceholderFormatter.DATE, asSpan((text) => intl.formatDate(text))],
    [PlaceholderFormatter.TIME, asSpan((text) => intl.formatTime(text))],
    [PlaceholderFormatter.TO_STRING, asSpan((text) => text)],
    [PlaceholderFormatter.LOCALIZED, asSpan((id) => (hasText(id) ? intl.formatMessage({ id }) : id))],
    [
      PlaceholderFormatter.SANITY_BLOCK_CONTENT,
      (value) => (isSanityLocaleBlockContent(value) ? spansOf(getByPath(value, 'localeRaw')) : []),
    ],
  ]);
}

interface Placeholders {
  blocks: readonly ContentItem[];
  interpolationSourceObject: object;
  placeholderFieldsMap: Partial<Record<string, PlaceholderField>>;
  formattersMap: FormattersMap;
}

/** Returns the values by the ids of the placeholders. Placeholders without a value are left out. */
export function interpolatePlaceholders({
  blocks,
  interpolationSourceObject,
  placeholderFieldsMap,
  formattersMap,
}: Placeholders) {
  const interpolations = new Map<string, ContentItem[]>();
  for (const { _ref = '' } of spansOf(blocks).filter(isBlockContentReference)) {
    // A reference that has no entry in the map gets no path, hence no value, and is skipped below.
    const { path, fieldId, formatter } = placeholderFieldsMap[_ref] ?? {};
    const found = path ? getByPath(interpolationSourceObject, path) : undefined;
    // In a list, the entry whose `key` equals `fieldId` counts. With `[{ key: 'a', value: 1 }, {
    // key: 'b', value: 2 }]` and `b` the value is 2; without a match it is undefined.
    const value = Array.isArray(found) ? found.find(({ key }) => key === fieldId)?.value : found;
    // A missing format means plain text. A format that the map doesn't know gives no writer, and
    // the placeholder is left out.
    const write = formattersMap.get(formatter ?? PlaceholderFormatter.TO_STRING);
    // Zero, false and an empty string are values too and get written.
    if (write && value !== undefined && value !== null) interpolations.set(_ref, write(value));
  }
  return interpolations;
}

/** A placeholder without a value disappears. */
export function composeBlockContents(input: {
  blocks: readonly ContentItem[];
  interpolationsMap: Map<string, ContentItem[]>;
}) {
  // One placeholder can become several spans, so each gets its own key: `p` with two spans gives
  // `p-0` and `p-1`. An empty list removes the placeholder.
  const fill = (child: ContentItem) =>
    isBlockContentReference(child)
      ? (input.interpolationsMap.get(child._ref ?? '') ?? []).map((span, index) => ({
          ...span,
          _key: `${child._key}-${index}`,
        }))
      : [child];
  return input.blocks.map((block) =>
    isBlockContentText(block) ? { ...block, children: block.children?.flatMap(fill) } : block,
  );
}
