/*
 * Lists an item's options and lets the guest change them. Modifiers drops the options that should
 * not show, groups the rest, and draws each through OptionControl, which picks a stepper, a
 * checkbox or a list of choices by the option's style. The selections come from above and are only
 * read here; a change is reported through the handlers with the item's id, since one list can hold
 * selections of several items.
 */
import { useMenuContext } from '@/menu/menuContext';
import {
  type Item,
  type ItemOption,
  type ItemOptionModifier,
  ModifierComponentStyle,
} from '@/menu/model/menuObject';
import {
  groupItemOptionsUsingDisplayGroups,
  isModifierSelected,
  isSelector,
  shouldDisplayItemOption,
} from '@/menu/model/product/modifiers';
import type { ModifierSelection } from '@/menu/model/selections';
import { useFormatCalories } from '@/menu/nutrition/energyFormatters';
import { Box, Checkbox, HStack } from '@/universal-components';
import { toChosenModifier } from '../../model/modifiers/modifierGroups';
import { getModifierOptionName } from '../../model/modifiers/modifierKinds';
import { MenuLineItem, ModifierPrice } from './MenuLineItem';
import { MenuOptionSelector, type QuantityHandler, useCalorieDetails } from './MenuOptionSelector';
import { MenuOptionStepper } from './MenuOptionStepper';
import SelectionContainerInternalState from './SelectionContainer';

export interface ModifierHandlers {
  modifierSelections: readonly ModifierSelection[];
  handleModifierSelection: (itemId: string, modifier: ItemOptionModifier, option: ItemOption) => void;
  handleModifierQuantityUpdate: QuantityHandler;
}

type OptionControlProps = ModifierHandlers & { item: Item; option: ItemOption };

/** One item option, in the control of its style. */
function OptionControl({
  item,
  option,
  modifierSelections,
  handleModifierSelection,
  handleModifierQuantityUpdate,
}: OptionControlProps) {
  const { priceForItemOptionModifier } = useMenuContext();
  const formatCalories = useFormatCalories();
  const getCalorieDetails = useCalorieDetails();
  const name = option.name?.locale ?? '';
  const modifiers = option.options ?? [];
  // Both keys must match, or the same option on another item of a combo would count as chosen
  // here.
  const chosen = modifierSelections.filter(({ _key, itemId }) => _key === option._key && itemId === item._id);
  // A place with no modifier gives undefined, and then nothing is reported.
  const choose = (modifier?: ItemOptionModifier) =>
    modifier && handleModifierSelection(item._id, modifier, option);
  // Calories of zero are left out like missing ones. Without a modifier both values are undefined,
  // so callers may pass a place that doesn't exist.
  const describe = (modifier?: ItemOptionModifier) => ({
    // A modifier's calories are a difference, and a doughnut of the dozen makes none.
    calories: modifier?.nutrition?.calories ? formatCalories(modifier.nutrition.calories) : undefined,
    price:
      modifier &&
      priceForItemOptionModifier({ item, itemOption: option, modifier: toChosenModifier(modifier) }),
  });

  if (option.componentStyle === ModifierComponentStyle.Stepper) {
    // With nothing chosen, or a chosen key no longer in the list, `findIndex` gives -1 and the
    // stepper stands on the first modifier. If the third is chosen, the index is 2.
    const index = Math.max(
      0,
      modifiers.findIndex(({ _key }) => _key === chosen[0]?.modifier._key),
    );
    return (
      <MenuOptionStepper
        name={name}
        index={index}
        itemOption={option}
        onChange={(place) => choose(modifiers[place])}
        {...describe(modifiers[index])}
      />
    );
  }
  if (option.componentStyle === ModifierComponentStyle.Boolean) {
    // The second modifier is the one the checkbox stands for, so its price and calories are shown
    // whether or not the box is ticked.
    const { calories, price } = describe(modifiers[1]);
    return (
      <MenuLineItem
        name={name}
        details={getCalorieDetails(calories)}
        indicator={
          <HStack alignItems="center" space="3">
            <ModifierPrice price={price} />
            <Checkbox
              value={option._key}
              accessibilityLabel={name}
              isChecked={isModifierSelected(option, chosen)}
              onChange={() => choose(modifiers[1])}
            />
          </HStack>
        }
      />
    );
  }
  return (
    <Box role={option.allowMultipleSelections ? 'group' : 'radiogroup'} accessibilityLabel={name}>
      {modifiers.map((modifier) => {
        // At most one selection is looked up per modifier. Without one the choice is unchecked and
        // its quantity is 0.
        const selection = chosen.find((each) => each.modifier._key === modifier._key);
        // The plain calorie text is passed on, because MenuOptionSelector applies the flags
        // itself; the checkbox line above has to do it on its own.
        const { calories, price } = describe(modifier);
        return (
          <MenuOptionSelector
            key={modifier._key}
            name={getModifierOptionName(modifier)}
            subtitle={calories}
            price={price}
            checked={Boolean(selection)}
            quantity={selection?.modifier.quantity ?? 0}
            itemId={item._id}
            itemOption={option}
            value={modifier._key}
            onPress={() => choose(modifier)}
            onQuantityUpdate={handleModifierQuantityUpdate}
          />
        );
      })}
    </Box>
  );
}

interface ModifiersProps extends ModifierHandlers {
  item: Item;
  /** Keys of the options that a picker's aspects decide. */
  excludesForPickerAspects?: readonly string[];
}

/** An item's options. A lone stepper or switch is a line of its own; lists open from a row that says what is chosen. */
export function Modifiers({ item, excludesForPickerAspects = [], ...handlers }: ModifiersProps) {
  // Options settled by a picker's aspects are left out, so that the guest is not asked for the
  // same thing twice.
  const shown = item.options?.filter(
    (option) => shouldDisplayItemOption(option) && !excludesForPickerAspects.includes(option._key),
  );
  // Names what was chosen for the closed row. A choice from a list is named even if it is the
  // default, but a stepper or checkbox only when it departs from its default. With "Oat Milk"
  // picked from a list, a syrup stepper left at its default and another set to "Extra", the row
  // names two things, in the order of the selections and joined by a comma.
  const describeChoices = (options: readonly ItemOption[]) =>
    handlers.modifierSelections
      .filter(({ _key, itemId }) => itemId === item._id && options.some((option) => option._key === _key))
      .filter((selection) => isSelector(selection) || !selection.modifier.default)
      .map(({ modifier }) => getModifierOptionName(modifier))
      .join(', ');

  return groupItemOptionsUsingDisplayGroups(shown).map(({ title, options }) => {
    const controls = options.map((option) => (
      <OptionControl key={option._key} item={item} option={option} {...handlers} />
    ));
    // A group of one stepper or checkbox needs no row to open. A lone list still gets one, as do
    // two or more options of whatever style.
    if (options.length === 1 && !options.some(isSelector)) return controls[0];
    return (
      <SelectionContainerInternalState key={title} title={title} selection={describeChoices(options)}>
        {controls}
      </SelectionContainerInternalState>
    );
  });
}
