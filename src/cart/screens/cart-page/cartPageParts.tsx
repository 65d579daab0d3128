/*
 * Holds the styled blocks of the cart page, derived from shared components through withConfig;
 * they carry layout and no state.
 */
import Styles from '@/ui/legacy-styles/styles';
import { Box, VStack } from '@/universal-components';
import { cartSectionTitle, SectionContainer } from '../../components/cartSectionParts';

/** The page's white sections, with a band of its ground between them. */
export const Sections = VStack.withConfig({ space: '2', pt: '2' });
/**
 * Fills the width up to the layout's maximum and is centred beyond it. The paddings are defaults,
 * which Order overrides on single sections.
 */
export const Section = SectionContainer.withConfig({
  alignSelf: 'center',
  width: 'full',
  maxWidth: Styles.layout.smallerSectionMaxWidth,
  pt: '4',
  px: '4',
});
export const SectionTitle = cartSectionTitle.withConfig({ m: '0' });

/**
 * Without insetTop the content starts at the very top, with a margin of 0.
 */
export const CartContentWrapper = Box.withConfig(({ insetTop = 0 }: { insetTop?: number }) => ({
  width: 'full',
  mx: 'auto',
  mt: insetTop,
  mb: 0,
}));
