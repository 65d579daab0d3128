import { type Combo, type Item, isCombo, isItem, type MenuObject } from '@/menu/model/menuObject';
import { makeItemOptionModifier } from '@/menu/model/product/modifiers';
import type { DescribedLine } from './describeEntry';

/** What a line or a part of it is called on the menu. */
interface Wording {
  id: string;
  name?: string | null;
  parts?: Wording[];
}

const wordItem = ({ _id, name, options }: Item): Wording => ({
  id: _id,
  name: name?.locale,
  parts: options?.map((option) => ({
    id: option._key,
    parts: option.options?.map((modifier) => ({
      id: modifier._key,
      name: (modifier.multiplier ? modifier : makeItemOptionModifier(modifier)).name?.locale,
    })),
  })),
});

const wordCombo = ({ _id, name, mainItem, options }: Combo): Wording => ({
  id: _id,
  name: name?.locale,
  parts: [
    ...(mainItem ? [wordItem(mainItem)] : []),
    ...(options ?? []).map((slot) => ({
      id: slot._id,
      parts: slot.options?.map(({ option }) => wordItem(option)),
    })),
  ],
});

function rename<Line extends DescribedLine>(line: Line, wordings: readonly Wording[] = []): Line {
  const wording = wordings.find(({ id }) => id === line.sanityId);
  if (!wording) return line;
  return {
    ...line,
    name: wording.name || line.name,
    children: line.children?.map((child) => rename(child, wording.parts)),
  };
}

/**
 * Renames the line of a past order, which was stored in the language of that time. Products that the menu no longer
 * has keep the old name.
 */
export function inMenuWords<Line extends DescribedLine>(line: Line, product: MenuObject | null): Line {
  if (isCombo(product)) return rename(line, [wordCombo(product)]);
  return isItem(product) ? rename(line, [wordItem(product)]) : line;
}
