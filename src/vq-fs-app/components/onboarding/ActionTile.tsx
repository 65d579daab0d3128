import { type RefObject, useEffect, useRef, useState } from 'react';
import { pause } from '@/core/utils/general';
import noop from '@/core/utils/noop';
import { Icons, Pressable, Text } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import type { IconName } from '../controls/PressableIcon';
import { getTestID } from '../getTestID';
import type { FollowUp, TileAction } from './useUpdateAction';

export const DEFAULT_DELAY = 500;

interface ActionTileProps {
  /**
   * The lock that a screen's tiles share, from `useUpdateAction`. After several quick presses only one follow-up
   * runs.
   */
  ref?: RefObject<boolean>;
  label: string;
  icon?: IconName;
  onPress: TileAction;
  selected?: boolean;
  /** Milliseconds for which the choice is shown before the follow-up runs. With "inf" there is no follow-up. */
  delay?: number | 'inf';
  testID?: string;
}

async function runLocked(followUp: FollowUp, lock?: RefObject<boolean>) {
  if (lock?.current) return;
  if (lock) lock.current = true;
  try {
    await followUp();
  } catch (error) {
    // The screen stays open after a failure, so the tiles are unlocked.
    if (lock) lock.current = false;
    throw error;
  }
}

export function ActionTile({
  ref: lock,
  label,
  icon,
  onPress,
  selected = false,
  delay = DEFAULT_DELAY,
  testID = 'action-tile',
}: ActionTileProps) {
  const [isSelected, setIsSelected] = useState(selected);
  const isStillSelected = useRef(selected);
  const select = (value: boolean) => {
    isStillSelected.current = value;
    setIsSelected(value);
  };
  useEffect(() => {
    isStillSelected.current = selected;
    setIsSelected(selected);
    return () => {
      isStillSelected.current = false;
    };
  }, [selected]);

  const choose = async () => {
    select(true);
    if (delay === 'inf') return void (await onPress());
    const [followUp] = await Promise.all([onPress(), pause(delay)]);
    // `noop` means that there is no follow-up, so the tiles aren't locked.
    if (isStillSelected.current && followUp && followUp !== noop) await runLocked(followUp, lock);
  };
  const handlePress = async () => {
    await choose().catch(logFsFailure('A tile’s action failed'));
    if (delay !== 'inf') select(false);
  };

  const Icon = icon && Icons[icon];
  const borderWidth = isSelected ? 2 : 1;
  return (
    <Pressable
      width="full"
      // Makes up for the thicker border of a selected tile, so that its content doesn't move.
      p={17 - borderWidth}
      rowGap="2"
      borderRadius="s"
      borderWidth={borderWidth}
      borderColor={isSelected ? 'base.coffeeBrown' : 'interface.coffeeBrown.16'}
      backgroundColor="surface_3"
      accessibilityRole="button"
      testID={getTestID(testID)}
      onPress={handlePress}
    >
      {Icon && <Icon testID={getTestID(`${testID}-icon`)} />}
      <Text variant="headingXs" testID={getTestID(`${testID}-text`)}>
        {label}
      </Text>
    </Pressable>
  );
}
