/*
 * Frames a carousel card. The look is a function because an unavailable card gets a fixed height
 * outside the web, while others grow from `minHeight`.
 */
import { isWebPlatform } from '@/core/config/environment';
import type { ComponentLook } from '@/kit/theme/theme';

export const HorizontalCarouselItemLook: ComponentLook = {
  baseStyle: ({ unavailable }) => ({
    bg: 'white',
    borderRadius: 12,
    justifyContent: 'space-between',
    width: { base: 253, sm: 308 },
    height: unavailable && !isWebPlatform() ? 152 : undefined,
    minHeight: { base: 152, sm: 166 },
    borderColor: 'token.border-color-default',
    borderWidth: 1,
  }),
};
