/*
 * Draws a challenge's progress, either as a line of numbered nodes or as checklist items with
 * pictures. Both build on `Circle`, which swaps its content for a check mark when the step is
 * complete. In a line, the status of a node follows from comparing its number with the current
 * step, whereas an item carries its own flag.
 */
import { type ComponentProps, Fragment, type PropsWithChildren } from 'react';
import { Box, HStack, Icons, Image, Text } from '@/vq-design-system/src';
import type { OfferCheckpoint } from '../../offers-module/offerModuleEntry';

interface CircleProps extends PropsWithChildren {
  size: number;
  isComplete: boolean;
  ring: { borderWidth: number; borderColor: string };
}

/**
 * Half the size as radius makes the box round: 28px gets 14px. A completed circle is filled and
 * drops both the ring and its children, so the number or picture appears only while the step is
 * open.
 */
const Circle = ({ size, isComplete, ring, children }: CircleProps) => (
  <Box
    size={`${size}px`}
    borderRadius={`${size / 2}px`}
    alignItems="center"
    justifyContent="center"
    overflow="hidden"
    {...(isComplete ? { bg: 'primary' } : { bg: 'surface_2', ...ring })}
  >
    {isComplete ? <Icons.Check variant="small" color="surface_2" testID="step-complete" /> : children}
  </Box>
);

type NodeStatus = 'complete' | 'current' | 'future';

export function Node({ status, number }: { status: NodeStatus; number: number }) {
  const isCurrent = status === 'current';
  const ring = { borderWidth: 3, borderColor: isCurrent ? 'primary' : 'secondary_4' };
  return (
    <Circle size={28} isComplete={status === 'complete'} ring={ring}>
      <Text variant="labelS" color={isCurrent ? 'primary' : 'secondary_1'}>
        {number}
      </Text>
    </Circle>
  );
}

interface NodeLineProps extends ComponentProps<typeof HStack> {
  count: number;
  /** The step in progress, counted from 1. */
  current: number;
}

/**
 * A current step outside the line is allowed: 0 makes all nodes future, and `count + 1` makes them
 * all complete.
 */
function statusOf(number: number, current: number): NodeStatus {
  if (number === current) return 'current';
  return number < current ? 'complete' : 'future';
}

/**
 * Bars stand between nodes, one fewer than there are nodes, and share the remaining width equally.
 * A bar is coloured once the step before it is complete: with 5 steps and step 3 current, the bars
 * after 1 and 2 are coloured, those after 3 and 4 are not.
 */
export const NodeLine = ({ count, current, ...props }: NodeLineProps) => (
  <HStack {...props}>
    {Array.from({ length: count }, (_, index) => index + 1).map((number) => (
      <Fragment key={number}>
        <Node status={statusOf(number, current)} number={number} />
        {number < count && (
          <Box flex={1} justifyContent="center">
            <Box height="3px" bg={number < current ? 'primary' : 'secondary_4'} />
          </Box>
        )}
      </Fragment>
    ))}
  </HStack>
);

/** A row of a challenge's checklist. */
export const Item = ({ name, isComplete, iconURL }: Omit<OfferCheckpoint, 'id'>) => (
  <HStack space="2" alignItems="center" flexGrow={1} flexBasis="128px">
    <Circle size={32} isComplete={isComplete} ring={{ borderWidth: 1, borderColor: 'secondary_4' }}>
      <Image source={{ uri: iconURL }} alt="" width="25px" height="25px" />
    </Circle>
    <Text variant="labelS" flexShrink={1}>
      {name}
    </Text>
  </HStack>
);
