// biome-ignore-all lint/correctness/noComponentHookFactories: each icon is made once, when the map loads

import type { ComponentProps } from 'react';
import Svg from 'react-native-svg';
import { namePicture } from '@/kit/device/namePicture';
import { Drawn } from '../icons/Drawn';
import type { Shape } from '../icons/drawing';
import { Box } from '../primitives/layout/Box';

const FULL = { width: 36, height: 24 };
const SMALL = { width: 24, height: 16 };

export interface PaymentIconProps extends Omit<ComponentProps<typeof Box>, 'children'> {
  /** "small" draws at 24 by 16, all else at 36 by 24. */
  variant?: string;
}

/** Keeps its colours in every theme, and while a skeleton area loads. */
export function createPaymentIcon(name: string, shapes: readonly Shape[]) {
  function PaymentIcon({ variant, testID = 'payment-icon', ...props }: PaymentIconProps) {
    return (
      <Box {...(variant === 'small' ? SMALL : FULL)} testID={testID} {...namePicture(props)} {...props}>
        <Svg
          viewBox="0 0 36 24"
          width="100%"
          height="100%"
          fill="none"
          accessibilityRole="image"
          {...namePicture()}
        >
          <Drawn shapes={shapes} clip={FULL} />
        </Svg>
      </Box>
    );
  }
  PaymentIcon.displayName = `Svg${name}`;
  return PaymentIcon;
}
