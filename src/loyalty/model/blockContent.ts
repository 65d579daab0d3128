import { isRecord } from '@/core/utils/general';
import getByPath from '@/core/utils/getByPath';
import { type Block, type LocaleBlocks, toBlocks } from './blocks';
import type { LocaleImages } from './incentives';

type Values = Readonly<Record<string, string | number | null | undefined>>;

const PLACEHOLDER = /\{\{\s*([\w.-]+)\s*\}\}/g;

/** Editors name a variable as `{{key}}`. One that has no key among the values stays as it is. */
export const fillPlaceholders = (text: string, values: Values) =>
  text.replace(PLACEHOLDER, (placeholder, key: string) =>
    Object.hasOwn(values, key) ? String(values[key] ?? '') : placeholder,
  );

const fillBlocks = (blocks: readonly Block[], values: Values): Block[] =>
  blocks.map((block) =>
    block.children
      ? {
          ...block,
          children: block.children.map((span) =>
            span.text ? { ...span, text: fillPlaceholders(span.text, values) } : span,
          ),
        }
      : block,
  );

export const parseSanityBlock = (blocks: readonly Block[], key: string, value: string | number) =>
  fillBlocks(blocks, { [key]: value });

export const parseSanityBlockMultipleValues = (
  blocks: readonly Block[] | null | undefined,
  values: Values,
) => (blocks ? fillBlocks(blocks, values) : undefined);

/** At the path's end the blocks lie under a language's code, or under `localeRaw`. */
function fillAtPath(record: unknown, [field, ...rest]: string[], values: Values): unknown {
  if (!isRecord(record)) return record;
  if (field !== undefined) {
    return field in record ? { ...record, [field]: fillAtPath(record[field], rest, values) } : record;
  }
  return Object.fromEntries(
    Object.entries(record).map(([key, content]) => [
      key,
      Array.isArray(content) ? fillBlocks(content, values) : content,
    ]),
  );
}

interface DocumentToFill<Document> {
  doc: Document;
  /** A dot separates a field from its sub-field. */
  localeBlockKeys: readonly string[];
  variables: Values;
}

/** A copy of the document with the rich text under these paths filled. */
export const parseSanityObject = <Document>({ doc, localeBlockKeys, variables }: DocumentToFill<Document>) =>
  localeBlockKeys.reduce((filled, path) => fillAtPath(filled, path.split('.'), variables) as Document, doc);

export const getLocaleTextBlock = (record: object | null | undefined, field: string) =>
  toBlocks(getByPath(record, `${field}.localeRaw`));

/** How an offer is named in analytics and on a cart line. */
export const getFirstStringInLocaleBlockContent = (content: LocaleBlocks | undefined) =>
  toBlocks(content?.localeRaw)?.[0]?.children?.[0]?.text ?? '';

/** One line for each block. */
export const blockContentToPlainText = (content: unknown) =>
  (toBlocks(content) ?? [])
    .flatMap(({ children }) => (children ? [children.map(({ text = '' }) => text).join('')] : []))
    .join('\n');

/** One block for each description. */
export const createTextBlock = (
  spans: readonly { text: string; marks?: string[]; style?: string }[],
): Block[] =>
  spans.map(({ text, marks = [], style = 'normal' }, index) => ({
    _key: `block-${index}`,
    _type: 'block',
    style,
    markDefs: [],
    children: [{ _key: `span-${index}`, _type: 'span', text, marks }],
  }));

export const getAppImageFromSanityLocaleImages = (images: LocaleImages | undefined) =>
  images?.locale?.app ?? undefined;

export const getDescriptionFromSanityLocaleImages = (images: LocaleImages | undefined) =>
  images?.locale?.imageDescription ?? '';
