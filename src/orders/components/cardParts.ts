/*
 * Defines the shared look of the order cards by presetting the props of general components, so
 * that spacing, colours and text styles are changed in one place.
 */
import Styles from '@/ui/legacy-styles/styles';
import { Box, Header, Text, VStack } from '@/universal-components';

export const PAGE_BACKGROUND = Styles.color.grey.ten;

/** The column in which an order's cards stand. */
export const CardColumn = VStack.withConfig({
  width: 'full',
  maxWidth: 520,
  alignSelf: 'center',
  p: '4',
  space: '4',
});
/**
 * The presets are defaults: a card can still pass its own padding, as the note about a closed
 * store does.
 */
export const Card = Box.withConfig({
  bg: Styles.color.cardBackground,
  rounded: 16,
  p: 22,
  borderWidth: 1,
  borderColor: Styles.color.grey.four,
});
export const CardHeading = Header.withConfig({ variant: 'headerTwo', m: '0' });
export const CardText = Text.withConfig({ variant: 'copyOne' });
export const Divider = Box.withConfig({ height: 1, my: '4', bg: Styles.color.grey.four });
