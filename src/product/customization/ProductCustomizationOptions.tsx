/*
 * Offers the items that can fill a slot as radio rows in two lists. Both lists are built by the
 * same row function from the same options, so they differ in what they hold and not in how a row
 * looks or acts. A press reports the option to the parent, and the mark moves when the parent
 * passes a new selected item.
 */
import { useIntl } from 'react-intl';
import { useMenuContext } from '@/menu/menuContext';
import { type ComboSlot, type ComboSlotOption, type Item, isItem } from '@/menu/model/menuObject';
import { useMenuCalories } from '@/menu/nutrition/useMenuCalories';
import { RadioIndicator } from '@/ui/controls/RadioIndicator';
import { ListItemGroup } from '@/ui/product-list/ListItemGroup';
import { ProductListItem } from '@/ui/product-list/ProductListItem';
import { Box } from '@/universal-components';
import { getPremiumPrice, transformItemToProductListItemProps } from '../model/summaryItems';
import { ProductListItemSeparator } from '../page/layoutParts';
import { useProductWizardContext } from '../productWizardContext';

interface ProductCustomizationOptionsProps {
  comboSlot?: ComboSlot | null;
  comboSlotOptions: readonly ComboSlotOption[];
  selectedItem: Item;
  /**
   * Receives the slot's whole entry, of which the item is the `option` field.
   */
  onSelectComboSlot: (option: ComboSlotOption) => void;
}

/** What may fill a combo's slot: first what the combo's price covers, then what costs more. */
export function ProductCustomizationOptions({
  comboSlot,
  comboSlotOptions,
  selectedItem,
  onSelectComboSlot,
}: ProductCustomizationOptionsProps) {
  const { formatMessage } = useIntl();
  const { selectedProduct } = useProductWizardContext();
  const { priceForComboSlotSelection } = useMenuContext();
  const { formatCalories } = useMenuCalories();

  // A row is drawn for each entry, but a press counts only when its option is an item. Other kinds
  // are shown and do nothing when pressed.
  const toRow = (entry: ComboSlotOption) => {
    const { option } = entry;
    // Compares ids and not objects, so a different object for the same item is still marked.
    const isSelected = option._id === selectedItem._id;
    return (
      <ProductListItem
        key={option._id}
        isClickable
        isSelected={isSelected}
        onProductClick={() => isItem(option) && onSelectComboSlot(entry)}
        controls={<RadioIndicator isSelected={isSelected} />}
        productProps={{
          ...transformItemToProductListItemProps(option).productProps,
          calories: formatCalories(option.nutrition?.calories),
          price: getPremiumPrice(selectedProduct, comboSlot, option, priceForComboSlotSelection),
        }}
      />
    );
  };

  const separator = <ProductListItemSeparator />;
  // Each option lands in exactly one list, and a missing `isPremium` counts as not premium.
  // Options A, B and C with B premium give A and C above and B below, in their given order.
  return (
    <Box
      testID="product-customization-options"
      role="radiogroup"
      accessibilityLabel={comboSlot?.name?.locale ?? ''}
    >
      <ListItemGroup
        ItemSeparator={separator}
        items={comboSlotOptions.filter(({ isPremium }) => !isPremium).map(toRow)}
      />
      <ListItemGroup
        header={formatMessage({ id: 'premiumOptions' })}
        ItemSeparator={separator}
        items={comboSlotOptions.filter(({ isPremium }) => isPremium).map(toRow)}
      />
    </Box>
  );
}
