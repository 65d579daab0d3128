/*
 * Lists the selected item's modifiers in groups that share a display name, with a reset button
 * beside the heading. Selections flow down from the parent's map through the groups to the single
 * controls. A change comes back up together with the modifier it belongs to, so that one handler
 * can serve every control. Nothing is stored here.
 */
import { useIntl } from 'react-intl';
import type { Item, ItemOption } from '@/menu/model/menuObject';
import { ListItemGroup } from '@/ui/product-list/ListItemGroup';
import { Box } from '@/universal-components';
import { type GroupedModifier, groupModifiersByDisplayName } from '../model/modifiers/modifierGroups';
import { differsFromDefaults, type ModifierDefaults } from '../model/modifiers/userModifications';
import type { ModifierGroupSelections, ModifierSelectionsMap } from '../model/userSelections';
import Modifier from './controls/Modifier';
import ProductCustomizationReset from './ProductCustomizationReset';

/**
 * When false, the groups are drawn without their names.
 */
const SHOW_LIST_ITEM_GROUP_HEADER = true;

/**
 * Takes the new selections of one modifier, and as `option` the modifier they were made in, not
 * the choice within it.
 */
type SelectionsHandler = (selections: ModifierGroupSelections, option: ItemOption) => void;

interface ModifierGroupProps {
  displayGroupName: string;
  modifiers: readonly GroupedModifier[];
  onModifierSelectionChange: SelectionsHandler;
  selectedItem: Item;
}

/**
 * Each control reports just its selections, and the closure here adds the modifier. The keys are
 * built from the modifiers' names, so names within a group must differ for React to tell the rows
 * apart.
 */
export const ModifierGroupBase = ({
  displayGroupName,
  modifiers,
  onModifierSelectionChange,
  selectedItem,
}: ModifierGroupProps) => (
  <ListItemGroup
    isNested
    header={SHOW_LIST_ITEM_GROUP_HEADER ? displayGroupName : undefined}
    items={modifiers.map(({ modifier, selections }) => (
      <Modifier
        key={`modifier-${modifier.name?.locale}`}
        modifier={modifier}
        selections={selections}
        selectedItem={selectedItem}
        onSelectionsChange={(changed) => onModifierSelectionChange(changed, modifier)}
      />
    ))}
  />
);

export const ModifierGroup = (props: ModifierGroupProps) => <ModifierGroupBase {...props} />;

const GroupSeparator = Box.withConfig({ height: '2', bg: 'token.background-default' });

interface ProductCustomizationModifiersProps {
  modifierSelections: ModifierSelectionsMap;
  /**
   * Compared with the current selections to decide whether the reset button shows.
   */
  modifierDefaults: ModifierDefaults;
  /** Must read the latest selections itself, because controls aren't redrawn for a new handler. */
  onModifierSelectionsChange: SelectionsHandler;
  /**
   * Runs through the reset button's confirmation dialog, not directly on the press.
   */
  onResetModifierSelections: () => void;
  pickerAspectExclusions?: ReadonlySet<string>;
  selectedItem: Item;
}

export function ProductCustomizationModifiers({
  modifierSelections,
  modifierDefaults,
  onModifierSelectionsChange,
  onResetModifierSelections,
  pickerAspectExclusions,
  selectedItem,
}: ProductCustomizationModifiersProps) {
  const { formatMessage } = useIntl();
  // An item without options yields an empty list to group. The result is read as pairs of name and
  // members, and each name also serves as the key of its group.
  const groups = groupModifiersByDisplayName({
    modifiers: selectedItem.options ?? [],
    modifiersMap: modifierSelections,
    pickerAspectExclusions,
  });
  return (
    <ListItemGroup
      header={formatMessage({ id: 'customize' })}
      headerAction={
        <ProductCustomizationReset
          showButton={differsFromDefaults(modifierDefaults, modifierSelections)}
          onReset={onResetModifierSelections}
        />
      }
      ItemSeparator={<GroupSeparator />}
      items={[...groups].map(([name, members]) => (
        <ModifierGroup
          key={name}
          displayGroupName={name}
          modifiers={members}
          onModifierSelectionChange={onModifierSelectionsChange}
          selectedItem={selectedItem}
        />
      ))}
    />
  );
}
