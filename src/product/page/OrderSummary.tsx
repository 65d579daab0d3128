/*
 * Lists the slots of the product on the page and lets the guest open the ones that can be
 * customized. The rows come ready from the summary model; this component formats their calories,
 * wraps their notes and links each row to the customization of its slot. The slot key is both the
 * React key and the target of that link.
 */
import { useIntl } from 'react-intl';
import { useMenuContext } from '@/menu/menuContext';
import { useMenuCalories } from '@/menu/nutrition/useMenuCalories';
import { ListItemGroup } from '@/ui/product-list/ListItemGroup';
import { ProductListItem } from '@/ui/product-list/ProductListItem';
import { Box, Icon } from '@/universal-components';
import { FallbackImageSvg } from '../customization/controls/FallbackImageSvg';
import { useProductPropsSelections } from '../hooks/useProductPropsSelections';
import { useProductWizardFlow } from '../hooks/useProductWizardFlow';
import { transformUserSelectionsToSummaryItems } from '../model/summaryItems';
import { useProductWizardContext } from '../productWizardContext';
import { ProductListItemSeparator, ProductNoteText } from './layoutParts';

/** What the product consists of, with one row for each slot. */
export function OrderSummary() {
  const { formatMessage } = useIntl();
  const { selectedProduct, userSelections } = useProductWizardContext();
  const { goToCustomizeProduct } = useProductWizardFlow();
  const { priceForComboSlotSelection } = useMenuContext();
  const { buildProductPropsSelections } = useProductPropsSelections();
  const { formatCalories } = useMenuCalories();

  // Calories arrive as bare number text, such as "240", and are turned back into a number for
  // formatting below. A virtual item has none and stays without; "0" is a non-empty text and is
  // still formatted.
  const items = transformUserSelectionsToSummaryItems({
    buildProductPropsSelections,
    priceForComboSlotSelection,
    selectedProduct,
    userSelections,
  });
  // One row that can be opened is enough for the title that mentions customizing. Each row still
  // decides for itself whether it shows the arrow.
  const isCustomizable = items.some(({ productListItemProps }) => productListItemProps.isClickable);
  // The fallback picture is given to the rows only if at least one has an image of its own, so a
  // list without any images isn't filled with placeholders.
  const hasImages = items.some(({ productListItemProps }) => productListItemProps.productProps.image);

  return (
    <Box testID="order-summary">
      <ListItemGroup
        header={formatMessage({
          id: isCustomizable ? 'productDetailSummaryCustomizableTitle' : 'productDetailSummaryTitle',
        })}
        ItemSeparator={<ProductListItemSeparator />}
        items={items.map(({ slotKey, productListItemProps: { isClickable, productProps } }) => (
          <ProductListItem
            key={slotKey}
            isClickable={isClickable}
            onProductClick={() => goToCustomizeProduct(slotKey)}
            controls={
              isClickable && <Icon variant="next" size="4" color="token.icon-default" testID="next-icon" />
            }
            productProps={{
              ...productProps,
              calories: productProps.calories && formatCalories(Number(productProps.calories)),
              note: productProps.note ? <ProductNoteText>{productProps.note}</ProductNoteText> : undefined,
              fallbackImage: hasImages ? FallbackImageSvg : undefined,
            }}
          />
        ))}
      />
    </Box>
  );
}
