/*
 * Lays out the given elements side by side in equal shares, skipping empty ones before any cell is
 * made, so that they leave no gap.
 */
import type { ReactNode } from 'react';
import { Box, designTokens, HStack } from '@/universal-components';
import { FIXED_STICKY_FOOTER_HEIGHT } from '../mobileFooterContext';

/**
 * The height is a minimum taken from the footer's shared constant, so taller contents can still
 * stretch the row.
 */
const StyledProductCtaWrapper = HStack.withConfig({
  width: 'full',
  minHeight: FIXED_STICKY_FOOTER_HEIGHT,
  px: '4',
  py: '2',
  space: '3',
  bg: designTokens['background-pattern'],
  style: { boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.1)' },
});
const StyledProductCtaWrapperChild = Box.withConfig({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
});

/** The row at the foot of the product page. */
export const ProductCtaWrapper = ({ elements }: { elements: readonly { element?: ReactNode }[] }) => (
  <StyledProductCtaWrapper testID="product-cta">
    {elements
      .filter(({ element }) => element)
      .map(({ element }, index) => (
        <StyledProductCtaWrapperChild key={index}>{element}</StyledProductCtaWrapperChild>
      ))}
  </StyledProductCtaWrapper>
);
