import type { ComponentProps } from 'react';
import { useInsets } from '@/kit/device/useInsets';
import { Box, spaces } from '@/vq-design-system/src';

interface FooterProps extends Omit<ComponentProps<typeof Box>, 'paddingY'> {
  paddingY?: `${keyof typeof spaces}`;
}

/** The bar for a screen's main button. It keeps clear of the home bar. */
export const Footer = ({ paddingY = '4', ...props }: FooterProps) => (
  <Box
    backgroundColor="base.freshWhite"
    width="100%"
    alignSelf="flex-end"
    mt="auto"
    px="4"
    pt={paddingY}
    pb={spaces[paddingY] + useInsets().bottom}
    rowGap="2"
    shadow="1"
    {...props}
  />
);
