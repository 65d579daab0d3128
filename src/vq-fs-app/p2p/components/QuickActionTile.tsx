/*
 * Draws the two states of a composer tile: one that invites the guest to fill it in, and one that
 * shows the value chosen. Both read the composer's lock and ignore presses while it is set, so the
 * tiles need no prop for it.
 */
import type { PropsWithChildren } from 'react';
import { HStack, Pressable, Text, VStack } from '@/vq-design-system/src';
import { QuickActionItem } from '../../components/controls/QuickActionItem';
import { getCopy } from '../../copy/copy';
import { useComposerLock } from '../composerLock';

interface TileProps {
  heading: string;
  onPress: () => void;
}

/** A tile of the composer that has no value yet. */
export const QuickActionTile = ({ heading, subHeading, onPress }: TileProps & { subHeading: string }) => (
  <QuickActionItem paddingX={0} disabled={useComposerLock()} onPress={onPress}>
    <Text variant="headingXs">{heading}</Text>
    <Text color="secondary_2" mt="1">
      {subHeading}
    </Text>
  </QuickActionItem>
);

/** A tile that shows its value, at its whole width, under the heading. */
export function FilledTile({ heading, onPress, children }: PropsWithChildren<TileProps>) {
  // Read once for two uses: a locked tile can't be pressed, and it also drops its "edit" label,
  // which would otherwise promise something that the tile doesn't do. The value itself stays in
  // view.
  const isLocked = useComposerLock();
  return (
    <Pressable accessibilityRole="button" py={20} disabled={isLocked} onPress={onPress}>
      <VStack space="2">
        <HStack justifyContent="space-between" alignItems="center" space="4">
          <Text variant="headingXs" flexShrink={1}>
            {heading}
          </Text>
          {!isLocked && (
            <Text variant="labelS" color="base.alwaysRed">
              {getCopy().p2pComposer.edit}
            </Text>
          )}
        </HStack>
        {children}
      </VStack>
    </Pressable>
  );
}
