import type { ComponentProps } from 'react';
import { Box } from '../../primitives/layout/Box';

/** A slide of a carousel. */
export const CarouselItem = (props: ComponentProps<typeof Box>) => <Box {...props} />;
