/*
 * Keeps the open wizard's choices in one state object and turns presses on its controls into
 * reducer actions. getModifierHandlers narrows that state to one combo slot, or to the choices
 * outside slots, and its handlers send actions back through change. Additions also take a number
 * from a shared counter, by which the reducer later finds the oldest unit.
 */
import { useRef, useState } from 'react';
import type { CartEntry } from '@/cart/model/cartEntry';
import {
  type ComboSlot,
  type ComboSlotOption,
  type ItemOption,
  ModifierComponentStyle,
  type Product,
} from '@/menu/model/menuObject';
import { findDefaultModifier, isSelector } from '@/menu/model/product/modifiers';
import { isModifierSelected } from '../model/legacy/modifierSelectionsReducer';
import {
  applyModifierAction,
  choosePickerAspect,
  chooseSlotOption,
  FIRST_FIFO_COUNTER,
  getStartingSelections,
  type WizardSelections,
} from '../model/legacy/wizardSelections';
import { toChosenModifier } from '../model/modifiers/modifierGroups';
import type { ModifierHandlers } from './controls/Modifiers';

/** Deselecting an optional modifier selects the default, because that is what the kitchen would make. */
function findReplacement(option: ItemOption) {
  // An option with a minAmount of 1, or one that allows several modifiers, gets no replacement, so
  // the caller removes the modifier instead.
  const isOptional = !option.allowMultipleSelections && !option.minAmount;
  const usual = isOptional ? findDefaultModifier(option) : undefined;
  return usual && toChosenModifier(usual);
}

/** The choices of the open wizard, and the handlers by which its controls change them. */
export function useWizardSelections(product: Product, editedLine: CartEntry | null) {
  // The initializer runs on the first render alone; a later change of product or editedLine
  // doesn't reset the choices.
  const [selections, setSelections] = useState(() => getStartingSelections(product, editedLine));
  // Set by the first change and not reset, even if the guest returns to the starting choices.
  const [itemModified, setItemModified] = useState(false);
  // A ref, because a new number needs no render and must be readable at once by the next change.
  const fifoCounter = useRef(FIRST_FIFO_COUNTER);

  // Passing a function to setSelections lets several changes in one press build on each other, as
  // when a quick config selects several modifiers.
  const change = (step: (before: WizardSelections) => WizardSelections) => {
    setItemModified(true);
    setSelections(step);
  };
  const send = (action: Parameters<typeof applyModifierAction>[1]) =>
    change((before) => applyModifierAction(before, action));
  // Raises the counter before returning it, so the first number given out is FIRST_FIFO_COUNTER +
  // 1. Callers take it outside the state updater, which React may run twice.
  const takeCounter = () => {
    fifoCounter.current += 1;
    return fifoCounter.current;
  };

  const getModifierHandlers = (comboSlotId?: string): ModifierHandlers => {
    // Without a comboSlotId this keeps the selections that have none, not the whole list.
    const modifierSelections = selections.modifierSelections.filter(
      (each) => each.comboSlotId === comboSlotId,
    );
    return {
      modifierSelections,
      handleModifierSelection: (itemId, modifier, option) => {
        const target = { itemId, comboSlotId, option, modifier: toChosenModifier(modifier) };
        if (option.componentStyle === ModifierComponentStyle.Boolean) {
          send({ type: 'TOGGLE_BOOLEAN_SELECTION', ...target });
        } else if (option.componentStyle === ModifierComponentStyle.Stepper) {
          send({ type: 'MOVE_STEPPER_SELECTION', ...target });
        } else if (isSelector(option)) {
          const isChosen = modifierSelections.some((each) => isModifierSelected(each, target));
          // Pressing a chosen default finds that same default as its replacement, so it stays
          // selected.
          const added = isChosen ? findReplacement(option) : target.modifier;
          if (!added) return send({ type: 'REMOVE_SELECTION', ...target });
          // The modifier must come after the spread, because it replaces the pressed one when a
          // default steps in.
          send({ type: 'ADD_SELECTION', fifoCounter: takeCounter(), ...target, modifier: added });
        }
      },
      handleModifierQuantityUpdate: (
        quantity,
        optionKey,
        itemId,
        modifierKey,
        previousQuantity,
        maxAmount,
      ) => {
        const chosen = modifierSelections.find(
          (each) => each.itemId === itemId && each._key === optionKey && each.modifier._key === modifierKey,
        );
        // A quantity can change only for a modifier that is selected already.
        if (!chosen) return;
        // The selection stands in for the option here: the reducer needs its _key to match and
        // maxAmount to know when the option is full.
        const target = {
          itemId,
          comboSlotId,
          option: { ...chosen, maxAmount },
          modifier: chosen.modifier,
          quantity,
        };
        // Going from 2 to 3 takes a new position and may push out another modifier's unit; an
        // equal or lower quantity is just written down.
        send(
          quantity > previousQuantity
            ? { type: 'ADD_QUANTITY', fifoCounter: takeCounter(), ...target }
            : { type: 'REMOVE_QUANTITY', ...target },
        );
      },
    };
  };

  return {
    selections,
    itemModified,
    getModifierHandlers,
    handlePickerSelection: (aspectId: string, identifier: string) =>
      change((before) => choosePickerAspect(before, product, aspectId, identifier)),
    handleSlotSelection: (slot: ComboSlot, option: ComboSlotOption, quantity: number) =>
      change((before) => chooseSlotOption(before, slot, option, quantity)),
  };
}
