/*
 * Adapts the design system's carousel to keyed elements, the same input that `Grid` takes. The gap
 * is a right margin inside each slide, left out on the last one so that no empty space trails
 * after it.
 */
import type { ComponentProps } from 'react';
import { Box, Carousel as DesignSystemCarousel } from '@/vq-design-system/src';
import type { KeyedElement } from './Grid';

interface CarouselProps extends Omit<ComponentProps<typeof DesignSystemCarousel>, 'gap'> {
  elements: readonly KeyedElement[];
  /** A step of the spacing scale. */
  gap: number;
}

/**
 * A caller may override `flex`, which stands before the spread props, but not the dot count, which
 * follows them and matches the number of elements.
 */
export const Carousel = ({ elements, gap, ...props }: CarouselProps) => (
  <DesignSystemCarousel
    flex={undefined}
    {...props}
    displayDot={elements.length}
    _paginationDotsContainer={{ mb: '0' }}
  >
    {elements.map(({ key, element }, index) => (
      <DesignSystemCarousel.Item key={key}>
        <Box flexGrow={1} mr={index < elements.length - 1 ? String(gap) : '0'}>
          {element}
        </Box>
      </DesignSystemCarousel.Item>
    ))}
  </DesignSystemCarousel>
);
