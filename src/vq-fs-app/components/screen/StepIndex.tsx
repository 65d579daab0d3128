/*
 * Shows progress through a flow as a circle with a line of text beside it. The circle is hidden
 * from screen readers, because the text says the same.
 */
import { HStack, ProgressCircle, Text } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';

interface StepIndexProps {
  /**
   * Printed as given, so counting starts at 1: an index of 2 with the default steps shows 2 and 5.
   */
  index: number;
  steps?: number;
  noProgressBar?: boolean;
  /**
   * Passed to the circle only, so it isn't called when `noProgressBar` is set.
   */
  onAnimationComplete?: () => void;
}

export function StepIndex({ index, steps = 5, noProgressBar = false, onAnimationComplete }: StepIndexProps) {
  const copy = getCopy().stepIndex;
  return (
    <HStack space="2" alignItems="center">
      {!noProgressBar && (
        <ProgressCircle
          steps={steps}
          currentStep={index}
          backgroundColor="interface.coffeeBrown.16"
          onAnimationComplete={onAnimationComplete}
          aria-hidden
        />
      )}
      <Text variant="bodyS" fontWeight="500">{`${copy.step} ${index} ${copy.of} ${steps}`}</Text>
    </HStack>
  );
}
