/*
 * Presets the shared box and header for cart sections; side padding is zero until the md
 * breakpoint.
 */
import { Box, Header } from '@/universal-components';

export const SectionContainer = Box.withConfig({
  bg: 'token.background-pattern',
  borderRadius: 'lg',
  pt: '$6',
  pb: '$4',
  px: { base: 0, md: '$4' },
});

export const cartSectionTitle = Header.withConfig({
  variant: 'headerTwo',
  fontSize: 'xl',
  color: 'token.text-default',
  textAlign: 'left',
  flexGrow: 3,
});
