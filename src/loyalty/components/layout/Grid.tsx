/*
 * Lays keyed elements out in rows, with an item width computed from the window rather than from
 * the parent. It therefore suits a parent that spans the window.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box, HStack, spaces, VStack } from '@/vq-design-system/src';

export interface KeyedElement {
  key: string;
  element: ReactNode;
}

type Space = `${keyof typeof spaces}` & `${number}`;

interface GridProps {
  columns: number;
  mx: Space;
  /** Between the items of a row. */
  space: Space;
  rowSpace: Space;
  elements: readonly KeyedElement[];
}

/** Columns of equal width across the window. The items of a row are equally high. */
export function Grid({ columns, mx, space, rowSpace, elements }: GridProps) {
  const { width } = useWindowDimensions();
  // Margins and gaps are taken off before dividing: a window of 390 with margins of 16, one gap of
  // 12 and two columns gives (390 - 32 - 12) / 2 = 173.
  const itemWidth = (width - 2 * spaces[mx] - (columns - 1) * spaces[space]) / columns;
  // Five elements in two columns make three rows, the last with one item. No row is ever empty, so
  // `row[0]` can serve as its key.
  const rows = Array.from({ length: Math.ceil(elements.length / columns) }, (_, row) =>
    elements.slice(row * columns, (row + 1) * columns),
  );
  return (
    <VStack mx={mx} space={rowSpace}>
      {rows.map((row) => (
        <HStack key={row[0].key} space={space}>
          {row.map(({ key, element }) => (
            <Box key={key} width={`${itemWidth}px`} flexShrink={1}>
              {element}
            </Box>
          ))}
        </HStack>
      ))}
    </VStack>
  );
}
