/*
 * Centres the loading animation in an absolutely positioned box that is wider on desktop.
 */
import type { ComponentProps } from 'react';
import { useIsDesktopBp } from '@/ui/breakpoints/breakpoints';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { Box } from '@/universal-components';

export const LoyaltyLoaderContainer = Box.withConfig({
  height: 'full',
  position: 'absolute',
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
});

/**
 * `width` stands after the spread, so a caller's width has no effect, unlike the other props.
 */
export const LoyaltyLoader = (props: ComponentProps<typeof Box>) => (
  <LoyaltyLoaderContainer {...props} width={useIsDesktopBp() ? '180px' : '140px'}>
    <LoadingAnimation />
  </LoyaltyLoaderContainer>
);
