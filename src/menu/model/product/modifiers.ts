/*
 * Holds the rules by which an item's options and modifiers are read: what is default, what the
 * till is told, what is selected and what is displayed. Several of them depend on list order:
 * modifiers before the default count as less than it, and the second of two is a switch's on
 * position. Selections are matched by key, and a match can be narrowed to an item or an option
 * where keys repeat. The functions keep no state and build new objects instead of changing the
 * menu's.
 */
import {
  getType,
  type Item,
  type ItemOption,
  type ItemOptionModifier,
  isCombo,
  isItem,
  type LocaleText,
  type MenuObject,
  MenuObjectTypes,
  ModifierComponentStyle,
  type ModifierMultiplier,
} from '../menuObject';
import { PosVendors, type VendorConfig, type VendorConfigs } from '../pricing/vendorConfig';
import type { ChosenModifier, ModifierSelection } from '../selections';

/**
 * An option without a component style counts as a selector.
 */
export const isSelector = ({ componentStyle }: Pick<ItemOption, 'componentStyle'>) =>
  !componentStyle || componentStyle === ModifierComponentStyle.Selector;

export const findDefaultModifier = (itemOption: Pick<ItemOption, 'options'>) =>
  itemOption.options?.find((modifier) => modifier.default);

/** True for the default modifier and all those before it in the list. False if the option has no default. */
export function isDefaultOrLess(itemOption: Pick<ItemOption, 'options'>, modifier: ItemOptionModifier) {
  const modifiers = itemOption.options ?? [];
  const index = modifiers.findIndex(({ _key }) => _key === modifier._key);
  // In a list of none, one and two with one as default, none is at 0, below 1, and passes, while
  // two is at 2 and doesn't. Without a default the second search gives -1, which no valid index is
  // below. A modifier that isn't in the list also has -1 and is stopped by the first check, unless
  // it is marked as default itself.
  return Boolean(modifier.default) || (index >= 0 && index < modifiers.findIndex((each) => each.default));
}

/** Default modifiers aren't sent to the till, unless the option asks for it. */
export const reachesTheTill = (selection: ModifierSelection) =>
  Boolean(selection.injectDefaultSelection) || !selection.modifier.default;

/**
 * Whether a line without this option means that the guest wants none of it. Of other options a line leaves out the
 * default.
 */
export const isNoneIfLeftOut = (option: ItemOption) =>
  Boolean(option.allowMultipleSelections && !option.minAmount) &&
  (Boolean(option.injectDefaultSelection) || !findDefaultModifier(option));

/**
 * Missing parts are dropped before joining, so a name without a prefix gets no leading space. If
 * both are missing, the text is empty.
 */
export const composeName = (multiplier: ModifierMultiplier | null | undefined): LocaleText => ({
  locale: [multiplier?.prefix?.locale, multiplier?.modifier?.name?.locale].filter(Boolean).join(' '),
});

/** The first configuration that has a type. Pass the most specific one first. */
export const configForModifier = (...candidates: (VendorConfig | null | undefined)[]) =>
  candidates.find((config) => config?.pluType) ?? undefined;

/**
 * Flattens a menu record, its multiplier and the modifier beneath into one object. Image and
 * description come only from the modifier beneath and are null without one. The quantity starts at
 * 1.
 */
export function makeItemOptionModifier(record: ItemOptionModifier): ChosenModifier {
  const { modifierMultiplier } = record;
  const underlying = modifierMultiplier?.modifier;
  // Each vendor is resolved by itself, so one vendor's configuration may come from the record and
  // another's from the modifier beneath. A configuration without a pluType is passed over even if
  // it holds a code, and a vendor with none at all gets undefined.
  const vendorConfigs: VendorConfigs = Object.fromEntries(
    Object.values(PosVendors).map((vendor) => [
      vendor,
      configForModifier(
        record.vendorConfigs?.[vendor],
        modifierMultiplier?.vendorConfigs?.[vendor],
        underlying?.vendorConfigs?.[vendor],
      ),
    ]),
  );
  return {
    _key: record._key,
    _type: getType(record) as ItemOptionModifier['_type'],
    image: underlying?.image ?? null,
    imageDescription: underlying?.imageDescription ?? null,
    default: record.default,
    name: record.name?.locale ? record.name : composeName(modifierMultiplier),
    nutrition: record.nutrition ?? {},
    multiplier: modifierMultiplier?.multiplier ?? null,
    quantity: 1,
    modifierMultiplier,
    vendorConfigs,
  };
}

export function modifiersForItem(item: Item): Item {
  // Removes options with a repeated key: the last one wins but stands where the first one was. An
  // item without options ends up with an empty list.
  const byKey = new Map(item.options?.map((option) => [option._key, option]));
  const options = [...byKey.values()].map((option) => ({
    ...option,
    options: (option.options ?? []).map(makeItemOptionModifier),
  }));
  return { ...item, options };
}

const getDefaultModifiersForItem = (item: Item): ModifierSelection[] =>
  (item.options ?? []).flatMap((option) => {
    // An option without a default adds no selection. If several modifiers are marked, the first
    // one counts.
    const modifier = findDefaultModifier(option);
    if (!modifier) return [];
    return {
      _key: option._key,
      _type: option._type,
      componentStyle: option.componentStyle,
      itemId: item._id,
      fifoPositions: [],
      name: modifier.name,
      modifier: { ...modifier, quantity: 1 },
      upsellModifier: option.upsellModifier,
    };
  });

export function getDefaultModifiersForMenuItem(
  menuObject: MenuObject | null | undefined,
): ModifierSelection[] {
  if (isItem(menuObject)) return getDefaultModifiersForItem(menuObject);
  if (!isCombo(menuObject)) return [];
  const inSlots = (menuObject.options ?? []).flatMap((slot) => {
    // The usual item is that of the first option with a default amount other than 0, or else of
    // the first option. For amounts of 0, 2 and 1 it is the second. A slot without options adds
    // nothing.
    const usual = (slot.options?.find((option) => option.defaultAmount) ?? slot.options?.[0])?.option;
    if (!isItem(usual)) return [];
    // The slot id keeps the defaults of the same item apart when it is the usual one in two slots.
    return getDefaultModifiersForItem(usual).map((selection) => ({ ...selection, comboSlotId: slot._id }));
  });
  // The main item goes through this same function, and a combo without one simply adds nothing for
  // it.
  return [...getDefaultModifiersForMenuItem(menuObject.mainItem), ...inSlots];
}

/**
 * An empty list counts too, because every() is true when there is nothing to check.
 */
export function onlyDefaultModifierIsAvailable(modifiers: readonly ItemOptionModifier[] | null | undefined) {
  const list = modifiers ?? [];
  return list.length <= 1 && list.every((modifier) => modifier.default);
}

export const shouldDisplayItemOption = (itemOption: ItemOption) =>
  !onlyDefaultModifierIsAvailable(itemOption.options);

export const shouldDisplayItemOptionGroup = (itemOptions: readonly ItemOption[] | null | undefined) =>
  (itemOptions ?? []).some(shouldDisplayItemOption);

export interface ItemOptionGroup {
  title: string;
  options: ItemOption[];
}

export function groupItemOptionsUsingDisplayGroups(
  itemOptions: readonly ItemOption[] | null | undefined,
): ItemOptionGroup[] {
  // A Map returns its groups in the order in which their first options appeared, so a later option
  // joins an earlier group without moving it.
  const groups = new Map<string, ItemOption[]>();
  for (const option of itemOptions ?? []) {
    // An option without a group stands under its own name, and joins a group that has the same
    // title. An empty text is passed over like a missing one.
    const title = option.displayGroup?.name?.locale || option.name?.locale || '';
    groups.set(title, [...(groups.get(title) ?? []), option]);
  }
  return [...groups].map(([title, options]) => ({ title, options }));
}

type Target = ItemOption | ItemOptionModifier;
type Owner = Pick<Item, '_id'> | null | undefined;

/**
 * Decides which key is compared: a modifier is matched by the key of the selected modifier, an
 * option by the key of the selection itself.
 */
const isModifier = (target: Target): target is ItemOptionModifier =>
  getType(target) === MenuObjectTypes.ITEM_OPTION_MODIFIER;

/** The selection of a modifier, or the first one in an item option. */
export const findModifierSelectionInSelections = (
  target: Target,
  selections: readonly ModifierSelection[],
  item?: Owner,
  itemOption?: Pick<ItemOption, '_key'> | null,
) =>
  selections.find(
    (selection) =>
      (isModifier(target) ? selection.modifier._key : selection._key) === target._key &&
      (!item || selection.itemId === item._id) &&
      (!itemOption || selection._key === itemOption._key),
  );

/** For an item option as target: whether its switch is on. */
export function isModifierSelected(
  target: Target,
  selections: readonly ModifierSelection[],
  item?: Owner,
  itemOption?: Pick<ItemOption, '_key'> | null,
): boolean {
  const selection = findModifierSelectionInSelections(target, selections, item, itemOption);
  if (!selection) return false;
  if (isModifier(target)) return true;
  // Only an option with exactly two modifiers can be on, and only by its second. With three the
  // answer is false, whatever is selected.
  return target.options?.length === 2 && selection.modifier._key === target.options[1]?._key;
}

/**
 * Considers only the item's first option. The result is -1 if there is none, if it isn't a
 * selector, or if nothing in it is selected, so callers can't tell these cases apart.
 */
export function getSelectorSelectionIndex(
  item: Pick<Item, 'options'>,
  selections: readonly ModifierSelection[],
  context?: Owner,
): number {
  const option = item.options?.[0];
  if (!option || !isSelector(option)) return -1;
  // The option is passed along so that a selection with the same modifier key in another option
  // doesn't match.
  return (option.options ?? []).findIndex((each) => isModifierSelected(each, selections, context, option));
}

/** Names a stepper's position. */
export const curriedModifierMultiplierNameFromIndex = (itemOption: ItemOption) => (position: number) => {
  const modifier = itemOption.options?.[position];
  const name = itemOption.displayModifierMultiplierName
    ? modifier?.modifierMultiplier?.prefix
    : modifier?.name;
  // An empty name falls through to the multiplier, first the modifier's own and then that of its
  // modifierMultiplier. A multiplier of 0 is kept and shows as '0', and a position outside the
  // list gives an empty text.
  return name?.locale || String(modifier?.multiplier ?? modifier?.modifierMultiplier?.multiplier ?? '');
};
