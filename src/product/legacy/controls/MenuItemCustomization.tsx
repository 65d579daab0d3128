/*
 * Puts together the controls for one item or combo: the main item's line, the quick
 * configurations, then the modifiers. Selections and handlers pass through to the lists.
 */
import { type Combo, type Item, isCombo, type QuickConfig } from '@/menu/model/menuObject';
import { getItemCalories } from '@/menu/model/nutrition/calories';
import { SimpleWizardItem } from '../wizardParts';
import { type ModifierHandlers, Modifiers } from './Modifiers';
import { QuickConfigs } from './QuickConfigs';

interface MenuItemCustomizationProps extends ModifierHandlers {
  menuItem: Item | Combo;
  excludesForPickerAspects?: readonly string[];
  quickConfigs?: readonly QuickConfig[];
  showModifiers?: boolean;
}

/** The options of an item, or of a combo's main item. */
export function MenuItemCustomization({
  menuItem,
  quickConfigs,
  showModifiers = true,
  ...listProps
}: MenuItemCustomizationProps) {
  // A combo may have no main item; its title line and modifiers are then left out.
  const mainItem = isCombo(menuItem) ? menuItem.mainItem : menuItem;
  // Quick configurations get the whole menu item, but modifiers get the main item, whose id their
  // selections are matched against.
  return (
    <>
      {isCombo(menuItem) && mainItem && !menuItem.hideMainItemDescription && (
        <SimpleWizardItem title={mainItem.name?.locale ?? ''} calories={getItemCalories(mainItem)} />
      )}
      <QuickConfigs
        quickConfigs={quickConfigs}
        pickerSelection={menuItem}
        modifierSelections={listProps.modifierSelections}
        handleModifierSelection={listProps.handleModifierSelection}
      />
      {showModifiers && mainItem && <Modifiers item={mainItem} {...listProps} />}
    </>
  );
}
