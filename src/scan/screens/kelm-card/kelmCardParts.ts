/*
 * Holds the layout boxes and text styles of the KelmCard tab, each a universal component with
 * preset props.
 */
import { Box, Header, HStack, primitive, Text } from '@/universal-components';

/**
 * Shared by the balance and the heading, so that both keep the same colour.
 */
const brown = primitive.vq.$coffeeBrown;

/**
 * Needs the full width, because space-between can only push the children to opposite edges when
 * there is room left over.
 */
export const HeaderContainer = HStack.withConfig({
  width: 'full',
  alignItems: 'center',
  justifyContent: 'space-between',
});
export const KelmCardTextImageContainer = Box.withConfig({ height: '$6', justifyContent: 'flex-end' });
export const Balance = Text.withConfig({ fontSize: 'xl', bold: true, color: brown });
export const ContentBlock = Box.withConfig({ width: 'full', alignItems: 'center' });
/** The room around the code is its quiet zone. */
export const BarcodeContainer = Box.withConfig({ alignItems: 'center', bg: 'white', p: '$4' });
export const KelmCardHeading = Header.withConfig({
  variant: 'headerTwo',
  color: brown,
  textAlign: 'center',
  m: '0',
});
export const KelmCardSubHeading = Text.withConfig({ textAlign: 'center' });
export const SelectPaymentMethodWrapper = Box.withConfig({ width: 'full' });
export const ActionContainer = Box.withConfig({ width: 'full', my: '$2' });
