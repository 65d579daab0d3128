/*
 * Draws a combo's choices and reports its button to the surrounding modal. `ComboUI` reads the
 * step from the wizard, shows the main item's options if that step has them, and draws one
 * `ComboSlotUI` for each slot of the step. The selections are held by the caller: a press on a row
 * only calls `handleSlotSelection` with the wanted quantity, and the new state comes back through
 * the props. Modifiers follow the same way, with handlers fetched by slot id.
 */
import { ComboSlotUiPattern } from '@/core/constants/ordering';
import noop from '@/core/utils/noop';
import { useMenuContext } from '@/menu/menuContext';
import type { Combo, ComboSlot, ComboSlotOption } from '@/menu/model/menuObject';
import { getItemCalories } from '@/menu/model/nutrition/calories';
import type { ComboSlotSelections } from '@/menu/model/selections';
import { useFormatCalories } from '@/menu/nutrition/energyFormatters';
import { Box } from '@/universal-components';
import { getShouldShowModifiers, getSlotsOfStep } from '../model/legacy/wizardUtils';
import { ProductWizardUtils } from '../model/productWizardUtils';
import { MenuItemCustomization } from './controls/MenuItemCustomization';
import { MenuOptionSelector } from './controls/MenuOptionSelector';
import { type ModifierHandlers, Modifiers } from './controls/Modifiers';
import { Information } from './layoutStyles';
import { type CtaProps, useModalCta } from './useModalCta';
import { useWizard } from './wizardContext';

export interface ComboSlotProps {
  combo: Combo;
  comboSlotSelections: ComboSlotSelections;
  handleSlotSelection: (slot: ComboSlot, option: ComboSlotOption, quantity: number) => void;
  /** The modifiers of the items in that slot, or of the main item. */
  getModifierHandlers: (comboSlotId?: string) => ModifierHandlers;
}

/** What may fill one slot, and beneath it the options of what does. */
export function ComboSlotUI({
  combo,
  slot,
  comboSlotSelections,
  handleSlotSelection,
  getModifierHandlers,
}: ComboSlotProps & { slot: ComboSlot }) {
  const { priceForComboSlotSelection } = useMenuContext();
  const formatCalories = useFormatCalories();
  // Comes after the hooks, which have to run in the same order on each render, also for a hidden
  // slot.
  if (slot.uiPattern === ComboSlotUiPattern.HIDDEN) return null;

  const name = slot.name?.locale ?? '';
  // A slot without an entry counts as empty, so all of its rows have a quantity of 0.
  const chosen = comboSlotSelections[slot._id]?.selections ?? [];
  const isFixed = ProductWizardUtils.IsComboSlotLockedOrCollapsed(slot);
  // A missing `maxAmount` means one. This decides between radio and group behaviour and whether a
  // row may offer a quantity.
  const takesSeveral = (slot.maxAmount ?? 1) > 1;
  const toRow = (option: ComboSlotOption) => {
    const item = option.option;
    // Matched by the item's `_id` and not by the option's `_key`, so the chosen entry needn't be
    // the same object as the option.
    const quantity = chosen.find((entry) => entry.option.option._id === item._id)?.quantity ?? 0;
    // A choice of one can be cleared only if the slot has no minimum. With `maxAmount` 1 and
    // `minAmount` 1, pressing the chosen row sends 1 again; with `minAmount` 0 it sends 0. Where
    // several are allowed, a row can be taken off in any case, and the minimum isn't checked here.
    const mayBeTakenOff = takesSeveral || !slot.minAmount;
    // A fixed slot lists only what it holds, as disabled rows; its other options are of no use to
    // the guest.
    if (isFixed && quantity === 0) return null;
    return (
      <MenuOptionSelector
        key={option._key}
        name={item.name?.locale ?? ''}
        subtitle={formatCalories(getItemCalories(item))}
        price={priceForComboSlotSelection({ combo, comboSlot: slot, selectedOption: option })}
        checked={quantity > 0}
        disabled={isFixed}
        quantity={quantity}
        itemId={item._id}
        value={option._key}
        itemOption={{
          _key: slot._id,
          maxAmount: option.maxAmount,
          allowMultipleSelections: takesSeveral && !isFixed,
        }}
        onPress={() => handleSlotSelection(slot, option, quantity > 0 && mayBeTakenOff ? 0 : 1)}
        onQuantityUpdate={(wanted) => handleSlotSelection(slot, option, wanted)}
      />
    );
  };
  // A fixed slot shows no modifiers. Otherwise each chosen item gets its own list, with handlers
  // bound to this slot, so that a change isn't put down to the main item.
  return (
    <Box mt="6">
      <Information aria-level={2}>{name}</Information>
      <Box role={takesSeveral ? 'group' : 'radiogroup'} accessibilityLabel={name}>
        {slot.options?.map(toRow)}
      </Box>
      {!isFixed &&
        chosen.map(({ option: { option: item } }) => (
          <Modifiers key={item._id} item={item} {...getModifierHandlers(slot._id)} />
        ))}
    </Box>
  );
}

/** The body of a combo: all of it at once, or in series the main item and then a slot at each step. */
export function ComboUI({
  addToOrder,
  addToOrderText,
  currentPrice,
  setModalCta,
  ...slotProps
}: ComboSlotProps & CtaProps) {
  // Taken out of `slotProps` but also left in it, as every slot needs both.
  const { combo, getModifierHandlers } = slotProps;
  const wizard = useWizard();
  // Without a wizard the body counts as step 0 and as the final step, so the button has no further
  // step to lead to.
  const { currentStep = 0, isFinalStep = true } = wizard?.state ?? {};
  const incrementStep = wizard?.actions.incrementStep ?? noop;
  useModalCta({ addToOrder, addToOrderText, currentPrice, incrementStep, isFinalStep, setModalCta });

  // Calling `getModifierHandlers` without an id gives the handlers of the main item. The options
  // and the slots are chosen by separate functions, so a step may show both.
  return (
    <>
      {getShouldShowModifiers(currentStep) && (
        <MenuItemCustomization
          menuItem={combo}
          quickConfigs={combo.quickConfigs ?? []}
          {...getModifierHandlers()}
        />
      )}
      {getSlotsOfStep(combo, currentStep).map((slot) => (
        <ComboSlotUI key={slot._id} slot={slot} {...slotProps} />
      ))}
    </>
  );
}
