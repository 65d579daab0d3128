/** The content system's rich text is a list of blocks, each a list of spans. */
interface Span {
  _key?: string;
  _type?: string;
  text?: string;
  marks?: string[];
}

export interface Block {
  _key?: string;
  _type?: string;
  style?: string;
  children?: Span[];
  markDefs?: unknown[];
}

/** A text in the guest's language. */
export type LocaleText = { locale?: string | null } | null;

/** Rich text in the guest's language. The schemas give it no type of its own: read it with `toBlocks`. */
export type LocaleBlocks = { localeRaw?: unknown } | null;

export const toBlocks = (content: unknown): Block[] | undefined =>
  Array.isArray(content) ? content : undefined;
