/*
 * Defines the shapes of the menu's documents and the guards that tell them apart by `_type`.
 * Sections list products and further sections; pickers lead to items or combos; combos hold slots
 * of items; items hold options with modifiers. Most fields may be null or missing, because content
 * can be incomplete. Documents are meant to pass through `toMenuObject` first, which corrects
 * nested `_type`s and drops choices whose item is null, something the types here don't show.
 */
import type { ComboSlotUiPattern } from '@/core/constants/ordering';
import { propIs } from '@/core/utils/functional';
import type { Maybe, ValueOf } from '@/core/utils/types';
import type { ContentImage } from '@/ui/picture/imageAsset';
import type { Allergens, Nutrition } from './nutrition/nutritionRecords';
import type { VendorConfigs } from './pricing/vendorConfig';

/**
 * The values are also the first part of ids such as "item-42", which are split at the first
 * hyphen, so a value must not contain a hyphen. Changing one changes the ids and routes built from
 * it.
 */
export const MenuObjectTypes = {
  COMBO: 'combo',
  COMBO_SLOT: 'comboSlot',
  ITEM: 'item',
  ITEM_OPTION: 'itemOption',
  ITEM_OPTION_MODIFIER: 'itemOptionModifier',
  PICKER: 'picker',
  PICKER_ASPECT: 'pickerAspect',
  PICKER_OPTION: 'pickerOption',
  SECTION: 'section',
  OFFER_ACTIVATION: 'offerActivation',
  OFFER_DISCOUNT: 'offerDiscount',
} as const;
/**
 * Shares its name with the constant: as a type it is the union of the values, 'combo' |
 * 'comboSlot' and so on.
 */
export type MenuObjectTypes = ValueOf<typeof MenuObjectTypes>;

export const ComboUIPattern = { series: 'series', parallel: 'parallel' } as const;
export type ComboUIPattern = ValueOf<typeof ComboUIPattern>;

export const SectionUiPattern = { STANDARD: 'standard', INLINE_TILE: 'inlineTile' } as const;

export const PickerAspectUiPattern = { SELECTOR: 'selector', RADIO: 'radio' } as const;

export const ModifierComponentStyle = {
  Boolean: 'boolean',
  Stepper: 'stepper',
  Selector: 'selector',
} as const;
export type ModifierComponentStyle = ValueOf<typeof ModifierComponentStyle>;

export const DiscountTypes = {
  ALL_DISCOUNTS: 'ALL_DISCOUNTS',
  REWARDS_DISCOUNTS: 'REWARDS_DISCOUNTS',
  COMBO_AND_OFFER_DISCOUNTS: 'COMBO_AND_OFFER_DISCOUNTS',
} as const;
export type DiscountTypes = ValueOf<typeof DiscountTypes>;

export const OfferDiscountTypes = { AMOUNT: 'amount', PERCENTAGE: 'percentage' } as const;
export type OfferDiscountTypes = ValueOf<typeof OfferDiscountTypes>;

export const ItemAvailabilityStatus = {
  AVAILABLE: 'AVAILABLE',
  LIMITED_TIME_OFFER: 'LIMITED_TIME_OFFER',
  CART_EXTRA: 'CART_EXTRA',
  OUT_OF_DAYPART: 'OUT_OF_DAYPART',
  OUT_OF_MENU: 'OUT_OF_MENU',
  UNAVAILABLE: 'UNAVAILABLE',
  STORE_NOT_SELECTED: 'STORE_NOT_SELECTED',
  MAX_CART_QUANTITY_MET: 'MAX_CART_QUANTITY_MET',
} as const;
export type ItemAvailabilityStatus = ValueOf<typeof ItemAvailabilityStatus>;

/** A text in the guest's language. */
export interface LocaleText {
  locale?: Maybe<string>;
}

export interface MenuPromotion {
  loyaltyEngineId?: Maybe<string>;
  bonusPoints?: Maybe<number>;
}

interface MenuObjectSettings {
  limitPerOrder?: Maybe<number>;
}

export interface ChannelExclusions {
  kiosk?: Maybe<boolean>;
  pickup?: Maybe<boolean>;
  delivery?: Maybe<boolean>;
}

/** A button that sets modifiers in several item options at once. */
export interface QuickConfig {
  name?: Maybe<LocaleText>;
  rules?: Maybe<QuickConfigRule[]>;
}

/**
 * Names the item options and the modifier by a text in `value` instead of holding the records
 * themselves.
 */
export interface QuickConfigRule {
  itemOptions?: Maybe<{ value?: Maybe<string> }[]>;
  modifier?: Maybe<{ value?: Maybe<string> }>;
}

/** What a menu or a section can list. */
interface MenuEntry {
  /**
   * The guards below go by `_type`, which each kind declares for itself, and not by this field.
   */
  __typename?: string;
  _id: string;
  name?: Maybe<LocaleText>;
  image?: Maybe<ContentImage>;
  imageDescription?: Maybe<LocaleText>;
  /** Block text. */
  description?: Maybe<{ localeRaw?: unknown }>;
  showInStaticMenu?: Maybe<boolean>;
  hiddenFromMainMenu?: Maybe<boolean>;
  channelExclusions?: Maybe<ChannelExclusions>;
  uiPattern?: Maybe<string>;
  promotion?: Maybe<MenuPromotion>;
  hideCalories?: Maybe<boolean>;
}

/**
 * What items, combos and pickers share. `vendorConfigs` isn't among it, because a picker has no
 * code of its own: the item or combo it leads to is what gets rung up.
 */
interface Orderable extends MenuEntry {
  hideNutritionLegalDisclaimer?: Maybe<boolean>;
  quickConfigs?: Maybe<QuickConfig[]>;
  menuObjectSettings?: Maybe<MenuObjectSettings>;
  isOfferBenefit?: Maybe<boolean>;
}

/**
 * Sells a modifier in a multiple. With the prefix "Extra", a multiplier of 2 and an underlying
 * modifier "ice", the guest sees "Extra ice"; if neither the outer modifier nor the multiplier has
 * `vendorConfigs`, those of the underlying one are used.
 */
export interface ModifierMultiplier {
  multiplier?: Maybe<number>;
  prefix?: Maybe<LocaleText>;
  vendorConfigs?: Maybe<VendorConfigs>;
  modifier?: Maybe<{
    name?: Maybe<LocaleText>;
    image?: Maybe<ContentImage>;
    imageDescription?: Maybe<LocaleText>;
    vendorConfigs?: Maybe<VendorConfigs>;
  }>;
}

export interface ItemOptionModifier {
  /**
   * Modifiers have no `_id`; a store's menu lists them under this key.
   */
  _key: string;
  _type: 'itemOptionModifier';
  name?: Maybe<LocaleText>;
  /** Chosen when the guest changes nothing. */
  default?: Maybe<boolean>;
  nutrition?: Maybe<Nutrition>;
  vendorConfigs?: Maybe<VendorConfigs>;
  modifierMultiplier?: Maybe<ModifierMultiplier>;
  // The next four are added by `makeItemOptionModifier`.
  image?: Maybe<ContentImage>;
  imageDescription?: Maybe<LocaleText>;
  multiplier?: Maybe<number>;
  /**
   * Absent from the raw document, hence optional; 1 for the modifier in the tests.
   */
  quantity?: number;
}

export interface ItemOption {
  _key: string;
  _type: 'itemOption';
  name?: Maybe<LocaleText>;
  displayGroup?: Maybe<{ name?: Maybe<LocaleText> }>;
  /**
   * An option with no modifiers counts as unavailable.
   */
  options?: Maybe<ItemOptionModifier[]>;
  minAmount?: Maybe<number>;
  maxAmount?: Maybe<number>;
  /** If missing, the option is a selector. */
  componentStyle?: Maybe<ModifierComponentStyle>;
  /** True if even the default modifiers cost extra. */
  upsellModifier?: Maybe<boolean>;
  allowMultipleSelections?: Maybe<boolean>;
  /** True if the default modifier must be sent to the till too. */
  injectDefaultSelection?: Maybe<boolean>;
  displayModifierMultiplierName?: Maybe<boolean>;
}

export interface Item extends Orderable {
  _type: 'item';
  vendorConfigs?: Maybe<VendorConfigs>;
  options?: Maybe<ItemOption[]>;
  /** Without day parts the item is sold all day. */
  operationalItem?: Maybe<{ daypart?: Maybe<string[]> }>;
  nutrition?: Maybe<Nutrition>;
  nutritionWithModifiers?: Maybe<Nutrition>;
  allergens?: Maybe<Allergens>;
  additionalItemInformation?: Maybe<
    Partial<Record<'ingredients' | 'additives' | 'producerDetails', Maybe<LocaleText>>>
  >;
  productHierarchy?: Maybe<Partial<Record<'L1' | 'L2' | 'L3' | 'L4' | 'L5', string | null>>>;
  rewardEligible?: Maybe<boolean>;
  /** True for a main item that only fills a required field of its combo. It isn't shown. */
  isDummyItem?: Maybe<boolean>;
  labelAsPerPerson?: Maybe<boolean>;
}

export interface ComboSlotOption {
  _key: string;
  /**
   * Null in the raw document if the item isn't published, despite the type. `toMenuObject` drops
   * such choices, so code that runs after it can read the item directly.
   */
  option: Item;
  minAmount?: Maybe<number>;
  /**
   * Counts towards the slot's capacity when availability is checked; if missing, it adds 0.
   */
  maxAmount?: Maybe<number>;
  defaultAmount?: Maybe<number>;
  /** Costs extra in the combo, and is rung up under the combo's code. */
  isPremium?: Maybe<boolean>;
}

export interface ComboSlot {
  _id: string;
  _type: 'comboSlot';
  name?: Maybe<LocaleText>;
  /**
   * The slot needs a config of its own for the vendor, or it is refused before its options are
   * looked at.
   */
  vendorConfigs?: Maybe<VendorConfigs>;
  /**
   * The available options must together allow at least this many. Missing means 0 there, but a
   * quantity-based code is looked up for 1 when this is missing or 0.
   */
  minAmount?: Maybe<number>;
  maxAmount?: Maybe<number>;
  respectMaximum?: Maybe<boolean>;
  uiPattern?: Maybe<ComboSlotUiPattern>;
  options?: Maybe<ComboSlotOption[]>;
}

export interface Combo extends Orderable {
  _type: 'combo';
  vendorConfigs?: Maybe<VendorConfigs>;
  /**
   * Held directly, not wrapped in a choice as slot items are. A combo may lack one, but one that
   * is present must be available for the combo to be sold.
   */
  mainItem?: Maybe<Item>;
  options?: Maybe<ComboSlot[]>;
  hideMainItemDescription?: Maybe<boolean>;
}

export interface PickerAspectOption {
  _key?: string;
  /**
   * The text by which a `PickerItemMapping` refers to this value.
   */
  identifier: string;
  name?: Maybe<LocaleText>;
  description?: Maybe<LocaleText>;
  image?: Maybe<ContentImage>;
  showInStaticMenu?: Maybe<boolean>;
}

export interface PickerAspect {
  _id: string;
  _type: 'pickerAspect';
  name?: Maybe<LocaleText>;
  uiPattern?: Maybe<string>;
  pickerAspectOptions?: Maybe<PickerAspectOption[]>;
}

/**
 * Says which value of one aspect an option stands for: a small hot coffee has one mapping for size
 * and one for heat. `pickerAspect` is null in raw documents if the aspect isn't published;
 * `toMenuObject` removes those mappings, and the choice then rests on the remaining aspects.
 */
interface PickerItemMapping {
  pickerAspect: { _id: string };
  pickerAspectValueIdentifier: string;
}

export interface PickerOption {
  _key?: string;
  _type: 'pickerOption';
  option: Item | Combo;
  pickerItemMappings?: Maybe<PickerItemMapping[]>;
}

/** Resolves a few choices, such as size and flavour, to one item or combo. */
export interface Picker extends Orderable {
  _type: 'picker';
  pickerAspects?: Maybe<PickerAspect[]>;
  options?: Maybe<PickerOption[]>;
  pickerAspectItemOptionMappings?: Maybe<
    { pickerAspect?: Maybe<{ _id: string }>; options?: Maybe<{ value?: Maybe<string> }[]> }[]
  >;
}

export interface Section extends MenuEntry {
  _type: 'section';
  /**
   * May contain sections in turn, so code that walks a menu has to recurse.
   */
  options?: Maybe<MenuObject[]>;
  /** Without day parts the section always shows. */
  daypart?: Maybe<string[]>;
}

export type Product = Item | Combo | Picker;
/**
 * Offers are left out, so `toMenuObject` gives null for an `OfferDocument`.
 */
export type MenuObject = Product | Section;

interface OfferDiscount {
  _id: string;
  _type: 'offerDiscount';
  discountType?: Maybe<OfferDiscountTypes>;
  discountValue?: Maybe<number>;
}

/** An offer of the older model, as far as the menu reads it. */
export interface OfferDocument {
  _id: string;
  _type: 'offer';
  daypart?: Maybe<string[]>;
  /**
   * Looking up a store's entries for an offer goes on through this object to its parts; a discount
   * has none.
   */
  option?: Maybe<MenuObject | OfferDiscount>;
  vendorConfigs?: Maybe<VendorConfigs>;
  marketPrice?: Maybe<{ vendorConfigs?: Maybe<VendorConfigs> }>;
  /** Cents. */
  offerPrice?: Maybe<number>;
}

/**
 * Ties the text to the kind at compile time: `hasType<Item>('combo')` is a type error. `false` and
 * undefined are turned into null first, so the result of `condition && object` can be passed
 * straight in.
 */
const hasType =
  <Kind extends { _type: string }>(type: Kind['_type']) =>
  (value: Maybe<object | false>): value is Kind =>
    propIs('_type', type)(value || null);

export const isItem = hasType<Item>(MenuObjectTypes.ITEM);
export const isCombo = hasType<Combo>(MenuObjectTypes.COMBO);
export const isPicker = hasType<Picker>(MenuObjectTypes.PICKER);
export const isSection = hasType<Section>(MenuObjectTypes.SECTION);
/**
 * Written as a literal because `MenuObjectTypes` has no entry for offers.
 */
export const isOfferDocument = hasType<OfferDocument>('offer');

/** Menu documents say their kind in `_type`, cart lines in `type`. */
export const getType = (value: { _type?: Maybe<string>; type?: Maybe<string> }) => value._type ?? value.type;

export const isUiPatternRadio = ({ uiPattern }: { uiPattern?: Maybe<string> }) =>
  uiPattern === PickerAspectUiPattern.RADIO;

const DESKTOP_LARGE_FROM = 990;

/**
 * There is no lower bound, so phone widths are true as well: 989 gives true and 990 false.
 */
export const isDesktopMediumViewPort = (width: number) => width < DESKTOP_LARGE_FROM;
