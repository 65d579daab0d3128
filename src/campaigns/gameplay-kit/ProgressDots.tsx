/*
 * Draws a row of dots that marks one step among several, hidden from screen readers. It keeps no
 * state; the parent moves the mark.
 */
import Styles from '@/ui/legacy-styles/styles';
import { Box, HStack } from '@/universal-components';

const activeColors = {
  primary: Styles.color.primary,
  secondary: Styles.color.secondary,
  inverted: Styles.color.white,
};

interface ProgressDotsProps {
  dotCount?: number;
  /**
   * Counts from zero: with four dots, 3 marks the last, and 4 or -1 marks none.
   */
  activeDotIndex?: number;
  color?: keyof typeof activeColors;
}

/** Lies at the bottom of its parent. */
export function ProgressDots({ dotCount = 4, activeDotIndex = 0, color = 'primary' }: ProgressDotsProps) {
  return (
    <HStack position="absolute" bottom={0} width="full" space="2" justifyContent="center" aria-hidden>
      {Array.from({ length: dotCount }, (_, dot) => dot).map((dot) => (
        <Box
          key={dot}
          size="2"
          rounded="full"
          bg={dot === activeDotIndex ? activeColors[color] : 'token.border-color-disabled'}
        />
      ))}
    </HStack>
  );
}
