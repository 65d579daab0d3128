/*
 * Sets the suggestions in from the left and passes no props, so isInCart stays unset.
 */
import { Box } from '@/universal-components';
import { UpsellStrategy } from './UpsellStrategy';

export const UpsellCarouselWrapper = Box.withConfig({ ml: '4' });

/** The suggestions below a product's choices. */
export function ProductUpsell() {
  return (
    <UpsellCarouselWrapper>
      <UpsellStrategy />
    </UpsellCarouselWrapper>
  );
}
