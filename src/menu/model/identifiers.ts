import { CartEntryType } from '@/core/constants/ordering';
import { routes } from '@/core/navigation/routes';
import { MenuObjectTypes } from './menuObject';

interface Identified {
  _type: string;
  _id: string;
}

/** The id under which an object is looked up and routed to: "item-42". */
export const toMenuObjectId = ({ _type, _id }: Identified) => `${_type}-${_id}`;

/** Splits at the first hyphen only, because the id may contain others. */
export function parseMenuObjectId(menuObjectId: string) {
  const [type = '', ...rest] = menuObjectId.split('-');
  return { type, id: rest.join('-') };
}

export const optionToUrl = (option: Identified, browse = false) =>
  `${browse ? routes.browseMenu : routes.menu}/${toMenuObjectId(option)}` as const;

export const isBrowseMenuPath = (path?: string | null) => `/${path?.split('/')[1]}` === routes.browseMenu;

const KIND_OF_LINE: Partial<Record<string, MenuObjectTypes>> = {
  [CartEntryType.combo]: MenuObjectTypes.COMBO,
  [CartEntryType.comboSlot]: MenuObjectTypes.COMBO_SLOT,
  [CartEntryType.item]: MenuObjectTypes.ITEM,
  [CartEntryType.itemOption]: MenuObjectTypes.ITEM_OPTION,
  [CartEntryType.itemOptionModifier]: MenuObjectTypes.ITEM_OPTION_MODIFIER,
};

/** A cart line, in the app's form or the servers'. */
interface Line {
  type?: string | null;
  _id?: string | null;
  sanityId?: string | null;
  quantity?: number | null;
  children?: readonly Line[] | null;
}

export function maybeMapCartEntryToMenuObjectIdentifier(cartEntry: Line): string | null {
  const _type = KIND_OF_LINE[cartEntry.type ?? ''];
  const _id = cartEntry.sanityId || cartEntry._id;
  return _type && _id ? toMenuObjectId({ _type, _id }) : null;
}

/** A text that is equal for lines with equal content, whatever the order of their children. */
export function getCartEntryRef(line: Line): string {
  const children = (line.children ?? []).map(getCartEntryRef).sort();
  return `${line.sanityId || line._id}(${line.quantity})[${children.join(',')}]`;
}

export const maybeGetPickerIdFromCartEntry = ({ url }: { url?: string | null }): string | null =>
  url?.split('/picker-')[1]?.split('?')[0] ?? null;
