/*
 * Draws a plain item's modifiers and hands the modal the button that adds it. There are no steps,
 * so a press adds at once.
 */
import { useEffect } from 'react';
import type { Item } from '@/menu/model/menuObject';
import { Box } from '@/universal-components';
import { type ModifierHandlers, Modifiers } from './controls/Modifiers';
import type { CtaProps } from './useModalCta';

interface ItemUIProps extends CtaProps, ModifierHandlers {
  item: Item;
  excludesForPickerAspects?: readonly string[];
}

/** The body of a plain item. */
export function ItemUI({
  addToOrder,
  addToOrderText,
  currentPrice,
  item,
  setModalCta,
  ...listProps
}: ItemUIProps) {
  // In an effect, as a parent's state mustn't be set during rendering. `addToOrder` should keep
  // its identity between renders, or this runs after each one.
  useEffect(() => {
    setModalCta({ children: [addToOrderText, currentPrice], onClick: () => addToOrder(item) });
  }, [addToOrder, addToOrderText, currentPrice, item, setModalCta]);
  return (
    <Box mt="2">
      <Modifiers item={item} {...listProps} />
    </Box>
  );
}
