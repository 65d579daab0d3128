/*
 * Builds cart lines, as trees of `CartEntry`, from menu objects and what was chosen in them.
 * `createCartEntry` picks a builder by the object's type. Combo and slot builders call it again
 * for the items inside them, while an item builds its options and modifiers directly. Selections
 * are narrowed on the way down, from combo to slot to single choice, and prices come from
 * functions that the caller passes in. Each builder ends in `makeLine`, which fills in the fields
 * that it was not given.
 */
import { randomUUID } from 'expo-crypto';
import { CartEntryType } from '@/core/constants/ordering';
import { getFirstStringInLocaleBlockContent } from '@/loyalty/model/blockContent';
import { isLoyaltyOffer, type LegacyOffer } from '@/loyalty/model/incentives';
import {
  type Combo,
  type ComboSlot,
  type ComboSlotOption,
  getType,
  type Item,
  type ItemOption,
  type ItemOptionModifier,
  type MenuObject,
  MenuObjectTypes,
} from '@/menu/model/menuObject';
import { makeItemOptionModifier, reachesTheTill } from '@/menu/model/product/modifiers';
import { convertModActionsToSelections, getItemModifiers } from '@/menu/model/product/startingSelections';
import {
  type ComboSlotChoice,
  type ComboSlotSelections,
  getModifiersOfChoice,
  type ModifierSelection,
  type PickerSelections,
} from '@/menu/model/selections';
import type { CartEntry } from './cartEntry';

type PriceOfModifier = (itemOption: ItemOption, modifier: ItemOptionModifier) => number;

interface LineOptions {
  /** The id of the line that the new one replaces. */
  cartId?: string | null;
  /** The page that the line is built on. */
  pathname?: string;
}

interface ProductOptions extends LineOptions {
  /** Cents for all units together, without what is chosen in them. */
  price?: number;
  /**
   * Missing or 0 becomes 1.
   */
  quantity?: number;
  reorder?: boolean;
  /**
   * Used only if the product has no settings of its own.
   */
  menuObjectSettings?: CartEntry['menuObjectSettings'];
  pickerSelections?: PickerSelections;
  /** What the guest has chosen. If missing, the line gets the defaults that the till is told. */
  modifierSelections?: readonly ModifierSelection[];
  /**
   * Called once for an item, and the function it returns then prices each modifier in it. Without
   * it the modifiers cost 0.
   */
  curriedModifierPricingFunction?: (item: Item) => PriceOfModifier;
}

interface ComboOptions extends ProductOptions {
  comboSlotSelections?: ComboSlotSelections;
  /** The choices in one slot, if `item` is that slot. */
  selections?: readonly ComboSlotChoice[];
  /**
   * The result becomes the price of the chosen item's line; a result of 0 leaves that line without
   * a price.
   */
  pricePremiumComboSlot?: (comboSlot: ComboSlot, selectedOption: ComboSlotOption) => number;
}

export interface CartEntryInput extends ComboOptions {
  item: MenuObject | ComboSlot | ItemOption | ItemOptionModifier | LegacyOffer;
  /** Only needed if `item` is an item option or a modifier. */
  modifierPricingFunction?: (modifier: ItemOptionModifier) => number;
}

/**
 * `makeLine` has no default for `_id` and `type`, so each builder must give them.
 */
type LineFields = Pick<CartEntry, '_id' | 'type'> & Partial<CartEntry>;

/**
 * `fields` comes last so that it overrides the defaults, which means that a key set to undefined
 * would wipe out its default. An empty or missing `cartId` gets a new random id.
 */
const makeLine = ({ cartId, pathname }: LineOptions, fields: LineFields): CartEntry => ({
  cartId: cartId || randomUUID(),
  sanityId: '',
  name: '',
  url: pathname ?? '',
  quantity: 1,
  children: [],
  vendorConfigs: {},
  pickerSelections: {},
  ...fields,
});

const describe = ({ name, vendorConfigs }: Pick<ItemOptionModifier, 'name' | 'vendorConfigs'>) => ({
  name: name?.locale ?? '',
  vendorConfigs: vendorConfigs ?? {},
});

/**
 * Optional fields are spread in only when they hold something, so a price of 0 or NaN leaves no
 * `price` key on the line.
 */
function describeProduct(product: Item | Combo, options: ProductOptions) {
  const { price, reorder } = options;
  const menuObjectSettings = product.menuObjectSettings ?? options.menuObjectSettings;
  return {
    _id: product._id,
    ...describe(product),
    quantity: options.quantity || 1,
    pickerSelections: options.pickerSelections ?? {},
    ...(product.image && { image: product.image }),
    ...(menuObjectSettings && { menuObjectSettings }),
    ...(reorder && { reorder }),
    ...(price ? { price } : {}),
  };
}

type ModifierOptions = LineOptions & Pick<CartEntryInput, 'modifierPricingFunction'>;

/**
 * A quantity that is 0 or missing falls back to the multiplier, and to 1 if there is none. The
 * price is kept as the function returns it, and is not multiplied by the quantity here.
 */
const getCartEntryForItemOptionModifier = (modifier: ItemOptionModifier, options: ModifierOptions) =>
  makeLine(options, {
    _id: modifier._key,
    type: CartEntryType.itemOptionModifier,
    ...describe(modifier),
    price: options.modifierPricingFunction?.(modifier) ?? 0,
    quantity: modifier.quantity || (modifier.multiplier ?? 1),
  });

/** A modifier that comes straight from the content system has no multiplier yet. */
const completeModifier = (modifier: ItemOptionModifier): ItemOptionModifier =>
  modifier.multiplier ? modifier : { ...makeItemOptionModifier(modifier), quantity: modifier.quantity || 1 };

/**
 * Turns every modifier in `option.options` into a child, so callers pass an option that is already
 * cut down to the chosen ones. The children get only the price function: with the option's
 * `cartId` passed on, they would all share one id.
 */
const getCartEntryForItemOption = (option: ItemOption, options: ModifierOptions) =>
  makeLine(options, {
    _id: option._key,
    type: CartEntryType.itemOption,
    name: option.name?.locale ?? '',
    children: (option.options ?? []).map((modifier) =>
      getCartEntryForItemOptionModifier(completeModifier(modifier), {
        modifierPricingFunction: options.modifierPricingFunction,
      }),
    ),
  });

/** One item option for each key among the selections, holding only the chosen modifiers. */
export function composeItemOptionModifiers(selections: readonly ModifierSelection[]) {
  // A `Map` keeps its keys in the order of their first selection. Sugar and honey chosen under
  // `sweet` become one option with both modifiers; its other fields, such as `itemId`, are those
  // of the first selection.
  const options = new Map<string, Omit<ModifierSelection, 'modifier'> & { options: ItemOptionModifier[] }>();
  for (const { modifier, ...selection } of selections) {
    const option = options.get(selection._key) ?? { ...selection, options: [] };
    option.options.push(modifier);
    options.set(selection._key, option);
  }
  return [...options.values()];
}

/**
 * Some options must be sent to the till with their default modifier. It fills up what the guest's choices lack of the
 * minimum.
 */
function findMissingDefault(option: ItemOption, selections: readonly ModifierSelection[]): ItemOption[] {
  const defaultModifier = option.options?.find((modifier) => modifier.default);
  // Starts at the minimum and takes off each chosen quantity: a minimum of 3 with 1 chosen leaves
  // 2. An option without a minimum starts at 0, so nothing is ever added to it.
  const missing = selections
    .filter(({ _key }) => _key === option._key)
    .reduce((rest, { modifier }) => rest - modifier.quantity, option.minAmount ?? 0);
  if (!option.injectDefaultSelection || !defaultModifier || missing <= 0) return [];
  // A copy with the default modifier alone, since each modifier left in `options` would become a
  // line.
  return [{ ...option, options: [{ ...defaultModifier, quantity: missing }] }];
}

const getDefaultSelections = (item: Item) =>
  convertModActionsToSelections(getItemModifiers(item)).filter(reachesTheTill);

function getCartEntryForItem(item: Item, options: ProductOptions) {
  // The defaults apply only if the list is undefined. An empty list means that nothing was chosen,
  // and it stays empty.
  const { modifierSelections = getDefaultSelections(item) } = options;
  // The list may also hold selections for other items, so each item takes only its own.
  const selections = modifierSelections.filter(({ itemId }) => itemId === item._id);
  const priceOfModifier = options.curriedModifierPricingFunction?.(item);
  // A filled-up default is not merged with the choices: a minimum of 2 with one honey gives a
  // `sweet` with 1 honey, then a second `sweet` with 1 sugar.
  const chosenOptions = [
    ...composeItemOptionModifiers(selections),
    ...(item.options ?? []).flatMap((option) => findMissingDefault(option, selections)),
  ];
  return makeLine(options, {
    type: CartEntryType.item,
    ...describeProduct(item, options),
    ...(item.productHierarchy && { productHierarchy: item.productHierarchy }),
    children: chosenOptions.map((chosen) => {
      // Whether a level is free depends on its position among all modifiers of the option, so the price function gets
      // the whole option.
      const itemOption = item.options?.find(({ _key }) => _key === chosen._key) ?? chosen;
      // No `cartId` goes along, so the option lines get new ids even when the item's own line
      // keeps its id.
      return getCartEntryForItemOption(chosen, {
        modifierPricingFunction: (modifier) => priceOfModifier?.(itemOption, modifier) ?? 0,
      });
    }),
  });
}

/**
 * Each choice becomes an item line whose price is only the premium for choosing it in this slot.
 * An undefined `modifierSelections` is passed on as it is, so that the items get their defaults; a
 * list is cut down to the modifiers of that one choice.
 */
const getCartEntryForComboSlot = (slot: ComboSlot, options: ComboOptions) =>
  makeLine(options, {
    _id: slot._id,
    type: CartEntryType.comboSlot,
    ...describe(slot),
    ...(slot.uiPattern && { uiPattern: slot.uiPattern }),
    children: (options.selections ?? []).map((choice) =>
      createCartEntry({
        item: choice.option.option,
        quantity: choice.quantity,
        price: options.pricePremiumComboSlot?.(slot, choice.option),
        modifierSelections:
          options.modifierSelections && getModifiersOfChoice(choice, options.modifierSelections),
        curriedModifierPricingFunction: options.curriedModifierPricingFunction,
      }),
    ),
  });

function getCartEntryForCombo(combo: Combo, options: ComboOptions) {
  const { curriedModifierPricingFunction, pricePremiumComboSlot, modifierSelections } = options;
  // An empty `comboSlotId` counts as none, so `chosenIn()` gives the main item's modifiers and
  // `chosenIn('drinks')` those of that slot. Without a list the result stays undefined, and the
  // items use their defaults.
  const chosenIn = (slotId?: string) => ({
    modifierSelections: modifierSelections?.filter(
      ({ comboSlotId }) => (comboSlotId || undefined) === slotId,
    ),
    curriedModifierPricingFunction,
  });
  // Gets no price, because the combo's own line carries it.
  const mainItem = combo.mainItem ? [createCartEntry({ item: combo.mainItem, ...chosenIn() })] : [];
  // Slots follow the order of the selections object, and a slot without an entry there gets no
  // line. The combo's own version of a slot is preferred to the copy kept with the selections.
  const slots = Object.values(options.comboSlotSelections ?? {}).map(({ data, selections }) =>
    getCartEntryForComboSlot(combo.options?.find(({ _id }) => _id === data._id) ?? data, {
      selections,
      pricePremiumComboSlot,
      ...chosenIn(data._id),
    }),
  );
  return makeLine(options, {
    type: CartEntryType.combo,
    ...describeProduct(combo, options),
    children: [...mainItem, ...slots],
  });
}

/**
 * The offer's name is block content, so its first string serves as the line's name. A loyalty
 * offer gets empty `vendorConfigs`.
 */
const getCartEntryForOfferDiscount = (offer: LegacyOffer, options: LineOptions) =>
  makeLine(options, {
    _id: offer._id,
    type: CartEntryType.offerDiscount,
    name: getFirstStringInLocaleBlockContent(offer.name) ?? '',
    vendorConfigs: (!isLoyaltyOffer(offer) && offer.vendorConfigs) || {},
  });

/** Builds the line of a menu object with all that was chosen in it. Resolve a picker to its option first. */
export function createCartEntry({ item, ...options }: CartEntryInput): CartEntry {
  const kind = getType(item);
  // With untyped objects stopped here, the default case below sees only types that have no
  // builder, such as a picker.
  if (!kind) throw new Error('_type or type is missing on item');
  switch (kind) {
    case MenuObjectTypes.COMBO:
      return getCartEntryForCombo(item as Combo, options);
    case MenuObjectTypes.ITEM:
      return getCartEntryForItem(item as Item, options);
    case MenuObjectTypes.COMBO_SLOT:
      return getCartEntryForComboSlot(item as ComboSlot, options);
    // An option or a modifier built on its own uses the caller's `modifierPricingFunction`; an
    // item makes one from the curried function instead.
    case MenuObjectTypes.ITEM_OPTION:
      return getCartEntryForItemOption(item as ItemOption, options);
    case MenuObjectTypes.ITEM_OPTION_MODIFIER:
      return getCartEntryForItemOptionModifier(item as ItemOptionModifier, options);
    case 'offer':
    case 'systemwideOffer':
    case 'configOffer':
      return getCartEntryForOfferDiscount(item as LegacyOffer, options);
    default:
      throw new Error('somehow deriving a type from a non-defined type');
  }
}
