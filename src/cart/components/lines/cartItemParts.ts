/*
 * Holds the styled building blocks of a cart line, each a universal component with preset props.
 * Colours used by several of them come from cartItemTheme, so a change there reaches the
 * containers, the description and the button together.
 */
import Styles from '@/ui/legacy-styles/styles';
import { Box, Button, HStack, Text, VStack } from '@/universal-components';

/**
 * The const assertion keeps values such as 'link' as literal types, where a plain object would
 * widen them to string.
 */
export const cartItemTheme = {
  cartItemContainerBorder: 'token.border-color-default',
  cartItemDescriptionColor: Styles.color.black,
  headerColor: Styles.color.black,
  cartItemButtonVariant: 'link',
  cartItemButtonColor: 'token.text-default',
} as const;

/**
 * Renamed to borderColor so that both bordered containers can take it as a shorthand prop.
 */
const { cartItemContainerBorder: borderColor } = cartItemTheme;

export const CartItemContainer = Box.withConfig({
  borderWidth: 1,
  borderColor,
  borderRadius: Styles.borderRadius,
});
export const Item = VStack.withConfig({ bg: Styles.color.white, borderRadius: Styles.borderRadius });
export const CartItemName = Text.withConfig({ variant: 'copyOne', fontSize: 'lg', fontWeight: 'bold' });
export const CartItemDescription = Text.withConfig({
  variant: 'copyTwo',
  fontSize: 'sm',
  lineHeight: 20,
  color: cartItemTheme.cartItemDescriptionColor,
});
export const QuantityAndPrice = HStack.withConfig({
  alignItems: 'flex-start',
  justifyContent: 'space-between',
  space: '2',
});
/**
 * Draws just a top border, which separates the editing controls from what stands above them, and
 * wraps them when the row is too narrow.
 */
export const CartItemEditContainer = HStack.withConfig({
  alignItems: 'center',
  justifyContent: 'space-between',
  flexWrap: 'wrap',
  borderTopWidth: 1,
  borderColor,
  pl: '3',
  pr: '1',
});
export const CartItemEditButtonContainer = HStack.withConfig({ alignItems: 'center' });
export const CartItemButton = Button.withConfig({
  variant: cartItemTheme.cartItemButtonVariant,
  size: 'md',
  px: '2',
  minHeight: 44,
  _text: { color: cartItemTheme.cartItemButtonColor, fontSize: 'sm' },
});
