/*
 * Lays out the single line that `HeaderBar` and `LandingHeader` share.
 */
import type { PropsWithChildren } from 'react';
import { kit } from '../../../kit';
import { HStack } from '../../primitives/layout/layout';
import type { HeaderSlots } from './headerProps';

/**
 * The sums below hold for slots of one icon each. A wider slot on one side moves the title off
 * centre.
 */
const ICON_WIDTH = 24;

/** A title between the slots. Each side is given the room that the other needs, so that the title stands centred. */
export function HeaderRow({
  leftSlot,
  primaryRightSlot,
  secondaryRightSlot,
  mb,
  children,
}: PropsWithChildren<HeaderSlots & { mb?: string }>) {
  const { space } = kit.useTheme();
  const rightSlots = [primaryRightSlot, secondaryRightSlot].filter(Boolean).length;
  // Indexed by the number of filled right slots. Two of them need 24 + 24 plus the gap of
  // `space[4]`, so the left side gets at least that much.
  const leftWidths = [undefined, ICON_WIDTH, 2 * ICON_WIDTH + space[4]];
  return (
    <HStack height={24} width="full" justifyContent="space-between" alignItems="center" mb={mb}>
      <HStack justifyContent="flex-start" alignItems="center" minWidth={leftWidths[rightSlots]}>
        {leftSlot}
      </HStack>
      {children}
      <HStack
        justifyContent="flex-end"
        alignItems="center"
        space="4"
        minWidth={leftSlot ? ICON_WIDTH : undefined}
      >
        {primaryRightSlot}
        {secondaryRightSlot}
      </HStack>
    </HStack>
  );
}
