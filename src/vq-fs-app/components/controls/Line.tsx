/*
 * Draws a thin horizontal rule as a filled box.
 */
import { Box } from '@/vq-design-system/src';
import { getTestID } from '../getTestID';

interface LineProps {
  marginX?: string | number;
  /** Pass "0" for no margin. */
  marginY?: string | number;
  color?: string;
  height?: number;
}

/**
 * The number 0 is falsy, so a `marginY` of 0 turns into '2', while the string "0" is truthy and is
 * kept.
 */
export const Line = ({ marginX, marginY, color, height = 1 }: LineProps) => (
  <Box
    mx={marginX || '0'}
    my={marginY || '2'}
    height={height}
    backgroundColor={color || 'interface.coffeeBrown.16'}
    testID={getTestID('Line')}
  />
);
