/*
 * Shows a line of an order with its name, its details and, unless it is a discount, its quantity
 * and price. The details come from the order model as ready-made strings, and the price is worked
 * out from the entry itself.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { EnablePremiumComboSlotsVariations } from '@/core/flags/flagVariations';
import { priceForCartEntry } from '@/menu/model/pricing/prices';
import Styles from '@/ui/legacy-styles/styles';
import { Currency } from '@/ui/money/Currency';
import { Box, HStack, Text } from '@/universal-components';
import { isDiscountLine, type OrderLine, resolveEntryChild } from '../model/orderLines';

const ItemName = Text.withConfig({ variant: 'copyOne', bold: true });
const EntryDescriptionRow = Text.withConfig({ variant: 'copyTwo' });
const ItemQuantityBadge = Text.withConfig({
  variant: 'copyTwo',
  bold: true,
  textAlign: 'center',
  minWidth: 24,
  px: '1',
  py: '0.5',
  rounded: 'md',
  overflow: 'hidden',
  bg: Styles.color.grey.ten,
});
const ItemPrice = Box.withConfig({ minWidth: '1/6', alignItems: 'flex-end', flexShrink: 0 });

interface CartEntryProps {
  entry: OrderLine;
  currencyFormatter: (cents: number) => string;
}

/** One line of a placed order. */
export function CartEntry({ entry, currencyFormatter }: CartEntryProps) {
  // Any flag value other than NONE turns this on.
  const showsAllPrices =
    useFlag(LaunchDarklyFlag.ENABLE_PREMIUM_COMBO_SLOTS) !== EnablePremiumComboSlotsVariations.NONE;
  // The strings are joined with line breaks into one text, so two rows make two lines. An empty
  // list leaves the text out altogether.
  const rows = resolveEntryChild(entry, currencyFormatter, showsAllPrices);
  // A discount line has neither badge nor price. On other lines a quantity of 0 or none is shown
  // as 1.
  return (
    <HStack alignItems="flex-start" space="3" testID="order-line">
      <Box flex={1}>
        <ItemName>{entry.name}</ItemName>
        {rows.length > 0 && <EntryDescriptionRow>{rows.join('\n')}</EntryDescriptionRow>}
      </Box>
      {!isDiscountLine(entry) && (
        <>
          <ItemQuantityBadge>{entry.quantity || 1}</ItemQuantityBadge>
          <ItemPrice>
            <Currency amount={priceForCartEntry(entry)} />
          </ItemPrice>
        </>
      )}
    </HStack>
  );
}
