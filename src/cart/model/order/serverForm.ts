/*
 * Converts cart lines to the form the servers take and back again, walking down through the
 * children in both directions. On the way out prices become whole numbers, and the image and
 * picker selections become JSON text, which the way back parses again. The way back gives each
 * line a new cartId, so a lineId from the server can't be used to find the line in the cart.
 */
import { randomUUID } from 'expo-crypto';
import { CartEntryType } from '@/core/constants/ordering';
import { parseStringifiedJSON } from '@/core/utils/encoding';
import type { CartEntry } from '../cartEntry';
import type { ServerCartEntry } from './serverOrder';

/** Lists every field, because the servers refuse unknown ones. */
export const frontendToBackendCartEntryMap = (entry: CartEntry): ServerCartEntry => ({
  lineId: entry.cartId,
  sanityId: entry.sanityId || entry._id,
  children: remappedCartForBackEnd(entry.children),
  image: entry.image ? JSON.stringify(entry.image) : undefined,
  type: entry.type,
  name: entry.name,
  quantity: entry.quantity,
  price: entry.price === undefined ? undefined : Math.round(entry.price),
  url: entry.url,
  vendorConfigs: entry.vendorConfigs,
  offerVendorConfigs: entry.offerVendorConfigs,
  isDonation: entry.isDonation,
  isExtra: entry.isExtra,
  productHierarchy: entry.productHierarchy,
  pickerSelections: entry.pickerSelections && JSON.stringify(entry.pickerSelections),
});

/**
 * Calls the mapper above, which calls this for the children, so the recursion ends at a line whose
 * children are empty.
 */
export const remappedCartForBackEnd = (entries: readonly CartEntry[]) =>
  entries.map(frontendToBackendCartEntryMap);

/**
 * Falls back to an empty object, so a line without an image gets {} and not undefined.
 */
const parseRecord = <T extends object>(value?: string | null) =>
  parseStringifiedJSON<T>({ value }) ?? ({} as T);

/** The line's prices are not usable: reprice it before it goes into the cart. */
export function mapBackendToFrontend(line: ServerCartEntry, isInCombo = false): CartEntry {
  // Describes this line but is handed to its children. In a combo with a slot that holds an item,
  // the combo gets price 0 while the slot and the item get no price key; a child of that item gets
  // price 0 again.
  const holdsItems = line.type === CartEntryType.combo || line.type === CartEntryType.comboSlot;
  const id = line.sanityId ?? '';
  return {
    _id: id,
    sanityId: id,
    cartId: randomUUID(),
    children: (line.children ?? []).map((child) => mapBackendToFrontend(child, holdsItems)),
    image: parseRecord<NonNullable<CartEntry['image']>>(line.image),
    pickerSelections: parseRecord(line.pickerSelections),
    name: line.name ?? '',
    quantity: line.quantity,
    type: line.type,
    url: line.url ?? '',
    vendorConfigs: (line.vendorConfigs ?? {}) as CartEntry['vendorConfigs'],
    offerVendorConfigs: (line.offerVendorConfigs ?? undefined) as CartEntry['offerVendorConfigs'],
    isDonation: line.isDonation ?? false,
    isExtra: line.isExtra ?? false,
    reorder: true,
    ...(!isInCombo && { price: 0 }),
  };
}

/** Whether the line of a past order is a product of the menu, as offers and extras are not. */
export const isCartEntryInMenu = ({ type, isExtra }: Pick<ServerCartEntry, 'type' | 'isExtra'>) =>
  (type === CartEntryType.item || type === CartEntryType.combo) && !isExtra;
