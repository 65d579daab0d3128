/**
 * Turns lightly marked text into blocks of Portable Text. Each line that isn't blank becomes one
 * block: its opening mark sets the style or list, and the rest is split into spans. A link's
 * address goes into the block's markDefs, and its span refers to it by key, while strong text
 * carries the mark's name itself.
 */
interface Span {
  _type: 'span';
  _key: string;
  text: string;
  marks: string[];
}

interface LinkMark {
  _type: 'link';
  _key: string;
  href: string;
}

export interface Block {
  _type: 'block';
  _key: string;
  style: 'normal' | 'h2' | 'h3';
  listItem?: 'bullet' | 'number';
  level?: number;
  markDefs: LinkMark[];
  children: Span[];
}

const LINE = /^(?<mark>## |### |- |\d+\. )?(?<rest>.*)$/;
/**
 * The outer group makes split keep the marked pieces: "See **all** now" gives "See ", "**all**"
 * and " now".
 */
const STRONG_OR_LINK = /(\*\*[^*]+\*\*|\[[^\]]+\]\([^)]+\))/;

function toBlock(line: string, key: string): Block {
  const { mark = '', rest = '' } = LINE.exec(line)?.groups ?? {};
  const markDefs: LinkMark[] = [];
  const children = rest
    .split(STRONG_OR_LINK)
    .filter(Boolean)
    .map((piece, index): Span => {
      const span = { _type: 'span' as const, _key: `${key}-${index}` };
      if (piece.startsWith('**')) return { ...span, text: piece.slice(2, -2), marks: ['strong'] };
      const link = /^\[(.+)\]\((.+)\)$/.exec(piece);
      if (!link) return { ...span, text: piece, marks: [] };
      const linkKey = `${key}-link-${index}`;
      // Filled while the spans are mapped, so the block below must be put together afterwards.
      markDefs.push({ _type: 'link', _key: linkKey, href: link[2] ?? '' });
      return { ...span, text: link[1] ?? '', marks: [linkKey] };
    });
  const block: Block = { _type: 'block', _key: key, style: 'normal', markDefs, children };
  if (mark === '## ') return { ...block, style: 'h2' };
  if (mark === '### ') return { ...block, style: 'h3' };
  if (mark) return { ...block, listItem: mark === '- ' ? 'bullet' : 'number', level: 1 };
  return block;
}

/**
 * The content system's blocks from plain text, one a line: "## " and "### " head a part, "- " and "1. " begin a
 * list entry, **strong** and [a link](/path) mark words.
 */
export const toBlocks = (text: string): Block[] =>
  text
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .map((line, index) => toBlock(line, `b${index}`));
