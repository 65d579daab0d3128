/*
 * Connects the aspects of a picker to the guest's selections. A tap goes to one handler, which
 * either applies the change at once or, when there are customizations to lose, holds it as pending
 * in the confirmation dialog. What a group offers and which calories it shows depend on the
 * choices in the aspects before it.
 */
import { memo } from 'react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { ClickEventComponentNames, CustomEventNames, EventTypes } from '@/core/analytics/eventVocabulary';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import type { Picker } from '@/menu/model/menuObject';
import { buildCalorieMapForPickerPossibilities } from '@/menu/model/nutrition/calorieTexts';
import type { PickerSelections } from '@/menu/model/selections';
import { useResetConfirmDialog } from '../customization/useResetConfirmDialog';
import {
  changeAspect,
  createPickerPromotionMap,
  getChosenIdentifiers,
  getShownValues,
  walkCalorieMap,
} from '../model/pickerAspects';
import { useProductWizardContext } from '../productWizardContext';
import { type AspectChange, PickerAspectGroup } from './PickerAspectGroup';

interface PickerAspectsProps {
  pickerData: Picker;
  userSelectedPickerAspects?: PickerSelections;
}

/**
 * A single shared object, so that the default keeps the same identity between renders; a literal
 * in the parameter list would be a new one each time.
 */
const nothingChosen: PickerSelections = {};

/** A list for each aspect of the picker. A change that would undo the guest's customizations is confirmed first. */
export const PickerAspects = memo(function PickerAspects({
  pickerData,
  userSelectedPickerAspects: chosen = nothingChosen,
}: PickerAspectsProps) {
  const { updatePickerAspectSelections, isDirty } = useProductWizardContext();
  const { logORXEvent } = useMParticleContext();
  const withModifiers = useFlag(LaunchDarklyFlag.DISPLAY_NUTRITION_WITH_MODIFIERS_FROM_SANITY);
  const calorieMap = buildCalorieMapForPickerPossibilities(pickerData, withModifiers);
  const promotionMap = createPickerPromotionMap(pickerData.options);
  const aspects = pickerData.pickerAspects ?? [];

  // Used both directly and by the dialog, which may pass null; null changes nothing. The new
  // selections are worked out from the current ones when the change is applied, not when it is
  // tapped.
  const apply = (change: AspectChange | null) => {
    if (change)
      updatePickerAspectSelections(changeAspect(pickerData, chosen, change.index, change.optionIdentifier));
  };
  // While pending is set, the group whose index matches shows the pending value as marked, and the
  // other groups keep showing the applied choices.
  const { openConfirmationDialog, ResetConfirmDialog, pending } = useResetConfirmDialog(
    'Confirmation: picker aspect will reset customizations to default',
    apply,
  );

  const handlePickerAspectChange = (change: AspectChange) => {
    // isDirty tells that there are customizations which the change would reset. Without them the
    // dialog is skipped.
    if (isDirty) openConfirmationDialog(change);
    else apply(change);
    // Logged for each tap that reaches the handler, whether it is applied or waits for the dialog,
    // so a change that is cancelled later is logged as well.
    logORXEvent({
      name: CustomEventNames.CLICK_EVENT,
      type: EventTypes.Other,
      attributes: {
        component: ClickEventComponentNames.PRODUCT_SELECTION_MODIFICATION,
        text: change.optionIdentifier,
        headerText: change.aspect.name?.locale ?? '',
        componentId: change.aspect._id,
      },
    });
  };

  // Each aspect walks the calorie map along the choices of the earlier aspects only. The third one
  // (index 2) follows the choices of the aspects at 0 and 1, and the first, with nothing before
  // it, starts from the whole map.
  return (
    <>
      {aspects.map((aspect, index) => (
        <PickerAspectGroup
          key={aspect._id}
          aspectIndex={index}
          pickerAspect={{ ...aspect, pickerAspectOptions: getShownValues(pickerData, chosen, index) }}
          // The mark moves at the tap, and goes back when the dialog is cancelled.
          shownChoice={pending?.index === index ? pending.optionIdentifier : chosen[aspect._id]}
          calorieMap={walkCalorieMap(calorieMap, getChosenIdentifiers(aspects.slice(0, index), chosen))}
          promotionMap={promotionMap}
          handlePickerAspectChange={handlePickerAspectChange}
        />
      ))}
      {ResetConfirmDialog}
    </>
  );
});
