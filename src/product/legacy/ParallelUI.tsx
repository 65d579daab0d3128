/*
 * Draws a picker, where a choice in each aspect, such as a size, together leads to one item or
 * combo. The choices are held by the caller: `handlePickerSelection` reports a press, and the new
 * identifiers and the resolved `pickerSelection` come back as props. From these each list works
 * out which options are possible and which calories to show. Beneath the lists stand the options
 * of the resolved product, and the button goes to the modal through `useModalCta`.
 */
import noop from '@/core/utils/noop';
import type { Combo, Item, PickerAspect, PickerOption, QuickConfig } from '@/menu/model/menuObject';
import {
  formattedCalorieMapForPickerAspectCalorieMap,
  type PickerCalorieMap,
  reducePickerCalorieMapToRanges,
} from '@/menu/model/nutrition/calorieTexts';
import { pickerAspectOptHasResolution } from '@/menu/model/pickers';
import type { PickerSelections } from '@/menu/model/selections';
import { useFormatCalories } from '@/menu/nutrition/energyFormatters';
import { useShowStaticMenu } from '../hooks/useShowStaticMenu';
import { getChosenIdentifiers, walkCalorieMap } from '../model/pickerAspects';
import { MenuItemCustomization } from './controls/MenuItemCustomization';
import type { ModifierHandlers } from './controls/Modifiers';
import { PickerDetail } from './controls/PickerDetail';
import SelectionContainerInternalState from './controls/SelectionContainer';
import { type CtaProps, useModalCta } from './useModalCta';
import { useWizard } from './wizardContext';

interface ParallelUIProps extends CtaProps, ModifierHandlers {
  pickerAspects: readonly PickerAspect[];
  pickerOptions: readonly PickerOption[];
  selectedPickerIdentifiers: PickerSelections;
  /** What the chosen aspects resolve to. */
  pickerSelection?: Item | Combo;
  /**
   * Nested by aspect, in the order of `pickerAspects`; without it the lists have no calories to
   * show.
   */
  calorieMap?: PickerCalorieMap;
  excludesForPickerAspects?: readonly string[];
  quickConfigs?: readonly QuickConfig[];
  handlePickerSelection: (aspectId: string, identifier: string) => void;
}

/** The body of a picker: its aspects on the first step, and the chosen item's options on every step. */
export function ParallelUI({
  pickerAspects,
  pickerOptions,
  selectedPickerIdentifiers: chosen,
  pickerSelection,
  calorieMap = {},
  handlePickerSelection,
  addToOrder,
  addToOrderText,
  currentPrice,
  setModalCta,
  ...customization
}: ParallelUIProps) {
  const showStaticMenu = useShowStaticMenu();
  const formatCalories = useFormatCalories();
  const wizard = useWizard();
  // The defaults serve a picker drawn outside a wizard: its only step is both the first and the
  // last.
  const { currentStep = 0, isFinalStep = true } = wizard?.state ?? {};
  const incrementStep = wizard?.actions.incrementStep ?? noop;
  useModalCta({ addToOrder, addToOrderText, currentPrice, incrementStep, isFinalStep, setModalCta });

  const toList = (aspect: PickerAspect, index: number) => {
    // Each option is tried in place of this aspect's choice, with the other choices kept. With
    // size 'L' and kind 'A' chosen, kind 'B' is tested as 'L' and 'B', and is disabled if no
    // picker option fits that pair. Later aspects count as well as earlier ones.
    const options = (aspect.pickerAspectOptions ?? []).map((option) => ({
      ...option,
      disabled: !pickerAspectOptHasResolution({ ...chosen, [aspect._id]: option.identifier }, pickerOptions),
    }));
    // Only the aspects before this one narrow the map. The first list starts from the whole map,
    // and the third from the branch of the first two choices. What is still open below an option
    // is then reduced to a range, so a change in a later aspect doesn't alter the calories here.
    const calories = walkCalorieMap(calorieMap, getChosenIdentifiers(pickerAspects.slice(0, index), chosen));
    return (
      <SelectionContainerInternalState
        key={aspect._id}
        title={aspect.name?.locale ?? ''}
        uiPattern={aspect.uiPattern}
        selection={options.find(({ identifier }) => identifier === chosen[aspect._id])?.name?.locale ?? ''}
      >
        <PickerDetail
          aspect={{ ...aspect, pickerAspectOptions: options }}
          selectedPickerIdentifiers={chosen}
          calorieMap={formattedCalorieMapForPickerAspectCalorieMap(
            reducePickerCalorieMapToRanges(calories),
            formatCalories,
          )}
          handleSelection={handlePickerSelection}
          isInStaticMenu={showStaticMenu}
        />
      </SelectionContainerInternalState>
    );
  };

  // While the choices don't resolve to a product there is nothing to customize, and only the lists
  // show. On later steps the lists are gone but the choices still hold, as they live in the
  // caller. `customization` carries the modifier handlers, the quick configs and the exclusions on
  // unchanged.
  return (
    <>
      {currentStep === 0 && pickerAspects.map(toList)}
      {pickerSelection && (
        <MenuItemCustomization menuItem={pickerSelection} showModifiers {...customization} />
      )}
    </>
  );
}
