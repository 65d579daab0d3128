/*
 * Draws the item being customized as a product row, with the price, chosen modifiers and calories
 * it has in the draft. Where the slot offers a choice, the row also works as the switch that folds
 * the option list below. The folded state belongs to the parent, which passes it in together with
 * the toggle.
 */
import { useMenuContext } from '@/menu/menuContext';
import type { ComboSlot } from '@/menu/model/menuObject';
import { useMenuCalories } from '@/menu/nutrition/useMenuCalories';
import { ProductListItem } from '@/ui/product-list/ProductListItem';
import { Box, Icon } from '@/universal-components';
import { useProductPropsSelections } from '../hooks/useProductPropsSelections';
import { getPremiumPrice, toItemRow } from '../model/summaryItems';
import type { ModifierSelectionsMap, SlotItem } from '../model/userSelections';
import { ProductNoteText } from '../page/layoutParts';
import { useProductWizardContext } from '../productWizardContext';

interface ProductCustomizationHeaderProps {
  /**
   * Without a slot, the row is built with no note from here.
   */
  comboSlot?: ComboSlot | null;
  isClickable: boolean;
  isCollapsed: boolean;
  selectedItem: SlotItem;
  toggleCollapse: () => void;
  modifierSelections: ModifierSelectionsMap;
}

/** The item being customized, as it stands now. */
export function ProductCustomizationHeader({
  comboSlot,
  isClickable,
  isCollapsed,
  selectedItem,
  toggleCollapse,
  modifierSelections,
}: ProductCustomizationHeaderProps) {
  const { selectedProduct } = useProductWizardContext();
  const { priceForComboSlotSelection } = useMenuContext();
  const { buildProductPropsSelections } = useProductPropsSelections();
  const { formatCalories } = useMenuCalories();
  // The modifiers go in twice, once turned into display selections and once as the raw map.
  const { productProps } = toItemRow(selectedItem, {
    price: getPremiumPrice(selectedProduct, comboSlot, selectedItem, priceForComboSlotSelection),
    productNote: comboSlot?.name?.locale,
    selections: buildProductPropsSelections(modifierSelections),
    modifierSelections,
  });
  // One icon serves both states. It is turned by 90 degrees when folded and by 270 when open, so
  // the two point in opposite directions.
  const chevron = (
    <Box style={{ transform: [{ rotate: isCollapsed ? '90deg' : '270deg' }] }}>
      <Icon variant="next" size="4" color="token.icon-default" testID="next-icon" />
    </Box>
  );
  // The spread comes first so that the values after it win. Calories are turned into a number
  // before formatting, so "250" is formatted as 250, while a missing value is passed on
  // unformatted. The chevron is drawn only when the row can be pressed.
  return (
    <ProductListItem
      isClickable={isClickable}
      onProductClick={toggleCollapse}
      controls={isClickable && chevron}
      productProps={{
        ...productProps,
        imageSize: 'extraLarge',
        expandable: false,
        calories: productProps.calories && formatCalories(Number(productProps.calories)),
        note: productProps.note ? <ProductNoteText>{productProps.note}</ProductNoteText> : undefined,
      }}
    />
  );
}
