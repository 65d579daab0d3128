/*
 * Draws the activation steps as a vertical timeline, one row for each label, with a marker between
 * two pieces of line. Progress isn't read from anywhere: the position in the list alone decides
 * what is done.
 */
import { Box, HStack, Icons, Text } from '@/vq-design-system/src';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';

const FULL = 'base.coffeeBrown';
const FADED = 'secondary_2';

/**
 * Both pieces in a row grow equally, which keeps the marker in the middle and joins the line to
 * the next row when a label wraps.
 */
const Track = ({ color }: { color: string }) => (
  <Box width={2} flex={1} minHeight={6} backgroundColor={color} testID={getTestID('vertical-line')} />
);

const disc = { width: 24, height: 24, borderRadius: 'full' } as const;

const Marker = ({ isDone }: { isDone: boolean }) =>
  isDone ? (
    <Box
      {...disc}
      backgroundColor={FULL}
      alignItems="center"
      justifyContent="center"
      testID={getTestID('checked-icon')}
    >
      <Icons.Check variant="small" color="base.freshWhite" />
    </Box>
  ) : (
    <Box {...disc} borderWidth={2} borderColor={FADED} testID={getTestID('circle-icon')} />
  );

/** The way to a working card, of which only the last step is left. */
export function CardActivationSteps() {
  const { createAccount, confirmAddress, setPin, activateYourCard } = getCopy().activateCard;
  // The labels also serve as keys, so no two may be the same.
  const labels = [createAccount, confirmAddress, setPin, activateYourCard];
  return (
    <Box testID={getTestID('card-activation-steps')}>
      {labels.map((label, index) => {
        // With four labels, indexes 0 to 2 are done and 3 is open. The outer ends of the line are
        // transparent instead of left out, so they still take up their space.
        const isDone = index < labels.length - 1;
        const tone = isDone ? FULL : FADED;
        return (
          <HStack key={label} space="3">
            <Box alignItems="center">
              <Track color={index === 0 ? 'transparent' : tone} />
              <Marker isDone={isDone} />
              <Track color={isDone ? FULL : 'transparent'} />
            </Box>
            <Text flex={1} alignSelf="center" color={tone}>
              {label}
            </Text>
          </HStack>
        );
      })}
    </Box>
  );
}
