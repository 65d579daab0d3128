/*
 * Holds the styled boxes and text that give the product screens their spacing, borders and
 * colours; none has state or behaviour.
 */
import Styles from '@/ui/legacy-styles/styles';
import { Box, primitive, Text, VStack } from '@/universal-components';

export const LayoutContainer = Box.withConfig({ flex: 1, height: 'full' });
/**
 * Spreads its children apart, so that a footer after the scrolling part sits at the bottom even
 * when the content is short.
 */
export const LayoutContainerWrapper = Box.withConfig({
  flex: 1,
  justifyContent: 'space-between',
  bg: Styles.color.white,
});
/**
 * Vertical padding applies on small screens and drops to zero from the md breakpoint.
 */
export const ProductSelectionsContainer = VStack.withConfig({ py: { base: '6', md: '0' } });
export const ProductListWrapper = Box.withConfig({ flexGrow: 1, mb: { base: '1', md: '0' } });
/** Lies beneath the border of a pressable row, so that the two make one line. */
export const ProductListItemSeparator = Box.withConfig({
  mt: -1,
  zIndex: -1,
  height: '1px',
  mx: '4%',
  bg: primitive.$blackOpacity10,
});
export const ProductNoteText = Text.withConfig({ variant: 'copyTwo' });

export const ProductCustomizationPanel = Box.withConfig({ flex: 1, height: 'full' });
export const ProductCustomizationFixedHeader = Box.withConfig({
  borderBottomWidth: 1,
  borderBottomColor: 'token.border-color-default',
  bg: 'token.background-pattern',
});
export const BackButtonContainer = Box.withConfig({
  alignItems: 'flex-start',
  bg: Styles.color.cardBackground,
});
