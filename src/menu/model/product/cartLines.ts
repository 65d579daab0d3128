/*
 * Turns an item or a combo and the choices made in it into cart lines, priced by functions that
 * the caller passes in. Modifiers are filtered first, so defaults that the till needn't hear of
 * appear in no line. An item gives one line. A combo gives a main line with the units that fit its
 * slots, and another line for each choice with units left over. A line that can't be built is
 * logged and left out, and the caller gets no exception for it.
 */
import type { CartEntry } from '@/cart/model/cartEntry';
import { type CartEntryInput, createCartEntry } from '@/cart/model/createCartEntry';
import type { AnalyticsContextValue } from '@/core/analytics/analyticsContext';
import { CustomEventNames, EventTypes } from '@/core/analytics/eventVocabulary';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { isCombo, isItem, type MenuObject } from '../menuObject';
import type { ComboSlotPricingFunction, ModifierPricingFunction, PricingFunction } from '../pricing/prices';
import type { ComboSlotSelections, ModifierSelection, PickerSelections } from '../selections';
import { partitionModalState } from './comboSlots';
import { reachesTheTill } from './modifiers';

export interface TransformOptions {
  quantity?: number;
  modifierSelections?: readonly ModifierSelection[];
  pickerSelections?: PickerSelections;
  comboSlotSelections?: ComboSlotSelections;
  /** If true, a line that can't be built is reported to analytics as a failed offer. */
  shouldLogEvents?: boolean;
  mParticle?: Pick<AnalyticsContextValue, 'logEvent'>;
  /** The id of the line being edited, which the main line takes over. */
  existingCartId?: string | null;
  pathname?: string;
  reorder?: boolean;
  menuObjectSettings?: CartEntry['menuObjectSettings'];
}

export interface CartLines {
  /** Missing when the line could not be built. */
  mainEntry?: CartEntry;
  /** Units that exceed a combo slot's maximum. They become separate lines. */
  upsellEntries: CartEntry[];
  modifiersInjected: ModifierSelection[];
}

/**
 * Catching here, for each line, lets the other lines of a combo survive when one fails. The error
 * is logged in either case, but the event needs both shouldLogEvents and a context to send it.
 */
function tryCreateCartEntry(input: CartEntryInput, { shouldLogEvents, mParticle }: TransformOptions) {
  try {
    return createCartEntry(input);
  } catch (error) {
    defaultLogger.error({ message: 'Create cart entry failure', error });
    if (shouldLogEvents)
      mParticle?.logEvent(CustomEventNames.OFFER_ADDED, EventTypes.Other, { Status: 'Failure' });
    return undefined;
  }
}

/** Turns the guest's choices for an item or a combo into cart lines. */
export function transformMenuObjectToCartItem(
  menuObject: MenuObject | null | undefined | false,
  priceForItemOptionModifier: ModifierPricingFunction,
  pricingFunction: PricingFunction,
  priceForComboSlotSelection?: ComboSlotPricingFunction | null,
  options: TransformOptions = {},
): CartLines {
  const { quantity = 1, pickerSelections = {}, comboSlotSelections = {}, pathname, reorder } = options;
  const modifiersInjected = (options.modifierSelections ?? []).filter(reachesTheTill);
  // Whatever is neither an item nor a combo, null and false included, gives no line, but the
  // filtered modifiers are still returned.
  if (!isItem(menuObject) && !isCombo(menuObject)) return { upsellEntries: [], modifiersInjected };

  const createLine = (input: CartEntryInput) =>
    tryCreateCartEntry(
      {
        pathname,
        reorder,
        // Joins the item, given first, with the option and modifier given later into the one
        // object that the pricing function expects.
        curriedModifierPricingFunction: (item) => (itemOption, modifier) =>
          priceForItemOptionModifier({ item, itemOption, modifier }),
        ...input,
      },
      options,
    );
  // The price covers the full quantity but none of the choices, so two lunches at 900 have 1800
  // here. The choices carry prices of their own, and including them here would charge them twice.
  const main: CartEntryInput = {
    item: menuObject,
    cartId: options.existingCartId,
    price: pricingFunction(menuObject, quantity),
    quantity,
    modifierSelections: modifiersInjected,
    pickerSelections,
    menuObjectSettings: options.menuObjectSettings,
  };
  if (isItem(menuObject)) {
    const line = createLine(main);
    const { rewardEligible, labelAsPerPerson } = menuObject;
    // A mark that isn't set is left out altogether, so the line has no key with a false value.
    const marks = {
      ...(rewardEligible && { rewardEligible }),
      ...(labelAsPerPerson && { labelAsPerPerson }),
    };
    // The check for a line matters: spreading undefined would yield an entry made of nothing but
    // the marks.
    return { mainEntry: line && { ...line, ...marks }, upsellEntries: [], modifiersInjected };
  }

  // The split comes before the main line is built, so that the combo doesn't also contain the
  // units that get lines of their own.
  const { includedComboSlotSelections, prunedItems } = partitionModalState(
    menuObject,
    comboSlotSelections,
    modifiersInjected,
  );
  const mainEntry = createLine({
    ...main,
    comboSlotSelections: includedComboSlotSelections,
    // Without a pricing function for slots, a premium choice adds 0.
    pricePremiumComboSlot: (comboSlot, selectedOption) =>
      priceForComboSlotSelection?.({ combo: menuObject, comboSlot, selectedOption }) ?? 0,
  });
  // No cartId is passed here, because the id of the edited line belongs to the main line alone.
  // The empty list makes flatMap drop a line that could not be built.
  const upsellEntries = prunedItems.flatMap(
    ({ item, modifierSelections }) =>
      createLine({
        item,
        modifierSelections,
        quantity: item.quantity,
        price: pricingFunction(item, item.quantity),
      }) ?? [],
  );
  return { mainEntry, upsellEntries, modifiersInjected };
}
