import { randomUUID } from 'expo-crypto';
import { findMember } from '@/api/enums/enumTable';
import { OfferType } from '@/api/main/enums';
import type { AppliedOffer } from '@/loyalty/model/appliedIncentives';
import { optionToUrl } from '@/menu/model/identifiers';
import { type Item, isItem, type MenuObject } from '@/menu/model/menuObject';
import { reachesTheTill } from '@/menu/model/product/modifiers';
import { convertModActionsToSelections, getItemModifiers } from '@/menu/model/product/startingSelections';
import type { CartEntry } from '../cartEntry';
import { findEntriesByCmsId, replaceEntry } from '../cartLines';
import { createCartEntry } from '../createCartEntry';
import { getIndividualItemPrice } from '../pricing/totals';

export interface SwapRequest {
  /** The content system's id of the item to take out. */
  from: string;
  /** That item, if the menu has it. It tells what the guest has emptied from what only the new item offers. */
  fromItem?: MenuObject | null;
  /** The kind of swap, as the offer names it. */
  type?: string | null;
  offerId: string;
  offerType?: string | null;
  cmsId?: string;
}

const withNewIds = (line: CartEntry): CartEntry => ({
  ...line,
  cartId: randomUUID(),
  children: line.children.map(withNewIds),
});

/** Keeps the guest's choices, such as a kind of milk, if the new item offers them too. All else has its default. */
function buildSwappedLine(item: Item, takenOut: CartEntry, price: number, fromItem: SwapRequest['fromItem']) {
  const before = new Set([
    ...takenOut.children.map(({ _id }) => _id),
    ...((isItem(fromItem) && fromItem.options) || []).map(({ _key }) => _key),
  ]);
  const chosen = (item.options ?? []).flatMap((option) =>
    convertModActionsToSelections(
      getItemModifiers({ ...item, options: [option] }, before.has(option._key) ? takenOut.children : null),
    ),
  );
  const line = createCartEntry({
    item,
    price,
    quantity: 1,
    pathname: optionToUrl(item),
    modifierSelections: chosen.filter(reachesTheTill),
    curriedModifierPricingFunction: () => (_option, modifier) =>
      findEntriesByCmsId(takenOut.children, modifier._key).childEntry?.price ?? 0,
  });
  return { ...line, sanityId: item._id };
}

/** The swapped-in line after the guest has edited it: it still costs less than the menu says. */
export function keepSaving(line: CartEntry, previous: CartEntry): CartEntry {
  const saving = getIndividualItemPrice({ cartEntry: line }) * previous.quantity - (previous.price ?? 0);
  return { ...line, price: (line.price ?? 0) - saving };
}

/**
 * Puts the item in the place of one unit of another, at no charge; the other units stay as they were. Nothing when
 * the cart doesn't hold that item.
 */
export function swapItemInLines(entries: readonly CartEntry[], item: Item, request: SwapRequest) {
  const { rootEntry: line, childEntry: found } = findEntriesByCmsId(entries, request.from);
  if (!line) return undefined;
  const isInCombo = found !== line;
  const unitPrice = getIndividualItemPrice({ cartEntry: line });
  const newLine = buildSwappedLine(item, found, isInCombo ? 0 : unitPrice, request.fromItem);
  const rest = { ...line, quantity: line.quantity - 1, price: unitPrice * (line.quantity - 1) };

  // The line keeps its place; a second one goes to the end of the cart.
  let changed: CartEntry[] = rest.quantity > 0 ? [rest, newLine] : [newLine];
  if (isInCombo) {
    const combo = { ...line, children: replaceEntry(line.children, request.from, newLine) };
    changed = rest.quantity > 0 ? [{ ...combo, quantity: 1, price: unitPrice }, withNewIds(rest)] : [combo];
  }
  const [inPlace, ...appended] = changed;

  const appliedOffer: AppliedOffer = {
    id: request.offerId,
    cartId: isInCombo ? line.cartId : newLine.cartId,
    type: findMember(OfferType, request.offerType),
    swap: { cartId: newLine.cartId, from: request.from, to: item._id, swapType: request.type },
    cmsId: request.cmsId,
  };
  const cartEntries = [...entries.map((entry) => (entry === line ? inPlace : entry)), ...appended];
  return { cartEntries, appliedOffer, takenOut: found };
}
